import { Badge } from '#/analytics/profile/Badge'
import { ProfileImage } from '#/analytics/profile/ProfileImage'
import { selectBadgeAndTitle } from '#/analytics/profile/strengthLevel'
import { useDotsScore } from '#/analytics/profile/useDotsScore'
import { useProfile } from '#/state/profile'
import { HeaderText4, LabelMediumText } from '#/theme/Text'
import { Column } from '#/ui/layout/Column'
import { Row } from '#/ui/layout/Row'
import { VerticalLine } from '#/ui/layout/VerticalLine'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'

/** The lifter, and what they train for. */
export function ProfileImageAndDetails() {
  const { name, currentProgram } = useProfile()
  return (
    <Column alignItems="center" gap="s">
      <ProfileImage />
      <HeaderText4
        role="heading"
        semanticColor="onBackground"
        textAlign="center"
        style={{ alignSelf: 'stretch' }}
      >
        {name}
      </HeaderText4>
      <Row>
        <StrengthLevel />
        {currentProgram && (
          <>
            <VerticalLine thickness={2} height={16} semanticColor="onSurfaceVariant" />
            <LabelMediumText semanticColor="onSurfaceVariant">
              {capitalizeFirstLetter(currentProgram.toLowerCase())}
            </LabelMediumText>
          </>
        )}
      </Row>
    </Column>
  )
}

function StrengthLevel() {
  const { DOTSScore, sex } = useDotsScore()
  const { badgeColor, badgeTitle } = selectBadgeAndTitle(DOTSScore, sex)
  return (
    <Row gap="xs">
      <Badge color={badgeColor} />
      <LabelMediumText semanticColor="onSurfaceVariant" style={{ flexShrink: 0 }}>
        {badgeTitle}
      </LabelMediumText>
    </Row>
  )
}
