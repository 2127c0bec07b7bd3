/*
 * Lists bullets and the three logos for a look at them side by side. Nothing here holds state or
 * reacts to a press.
 */
import { CenteredContentLogo } from '#/ui/CenteredContentLogo'
import { ContentLogo } from '#/ui/ContentLogo'
import { HeaderLogo } from '#/ui/HeaderLogo'
import { BulletList, FilledCircleBullet } from '#/ui/text/BulletList'
import { Sample } from './Sample'

/**
 * Both lists share these texts, so only their colour differs; the longer second one is likelier to
 * wrap.
 */
const points = [
  'More volume on fewer exercises',
  'For lifters who recover well and want to bring one lift forward fast',
]

export const Bullets = () => (
  <>
    <Sample of="BulletList">
      <BulletList data={points} />
      <BulletList data={points} semanticColor="onSurface" />
      <FilledCircleBullet size={6} />
    </Sample>
    <Sample of="HeaderLogo, ContentLogo, CenteredContentLogo" style={{ gap: 16 }}>
      <HeaderLogo />
      <ContentLogo />
      <CenteredContentLogo />
    </Sample>
  </>
)
