/*
 * Fills a modal header's background with a video as wide as the screen and 0.56 times as high: a
 * width of 400 gives a height of 224. Header and player get the same height, so neither outgrows
 * the other.
 */
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { AndroidStatusBarOffset } from '#/ui/headers/AndroidStatusBarOffset'
import { useScreen } from '#/ui/platform/screen'
import { VideoPlayer } from '#/ui/platform/VideoPlayer'

/** Height by width. */
const SHAPE = 0.56

interface VideoProps {
  videoId: string
  onClose: () => void
}

/** A header in which the exercise is shown. */
export function Video({ videoId, onClose }: VideoProps) {
  const { width } = useScreen()
  const height = SHAPE * width
  return (
    <ModalScreenHeader
      backgroundColor="surfaceContainer"
      backgroundHeight={height}
      closeButtonVariant="onImage"
      onClose={onClose}
      background={
        <>
          <AndroidStatusBarOffset />
          <VideoPlayer {...{ videoId, width, height }} />
        </>
      }
    />
  )
}
