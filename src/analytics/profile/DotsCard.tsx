/*
 * Shows the lifter's DOTS score in two ways: as a share of all lifters in a sentence, and as
 * progress within a strength level in a row with badge, bar and numbers. Card and row both read
 * the score and sex from the same hook, so nothing is handed from one to the other.
 */
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { HorizontalFilledProgressBar } from '#/ui/progress/HorizontalFilledProgressBar'
import { Card } from '../kit/Card'
import { calculatePercentile } from '../kit/percentile'
import { Badge } from './Badge'
import { selectBadgeAndTitle } from './strengthLevel'
import { useDotsScore } from './useDotsScore'

/**
 * Returns a number, so 62.349 becomes 62.3 but 50 stays "50" without a decimal.
 */
const withOneDecimal = (value: number) => Math.round(10 * value) / 10

/** How strong the lifter is beside all others, and how far from the next level. */
export function DotsCard() {
  const { DOTSScore, sex } = useDotsScore()
  // Takes the percentile as a fraction from 0 to 1: at 0.9 the lifter is in the top 10.0%.
  const share = 100 * (1 - calculatePercentile(DOTSScore))
  return (
    <Card gap="m">
      <BodyText1>
        You’re in the top {share.toFixed(1)}% of all {sex} drug-free powerlifters
      </BodyText1>
      <HorizontalLine />
      <DotsScoreProgressRow />
    </Card>
  )
}

function DotsScoreProgressRow() {
  const { DOTSScore, sex } = useDotsScore()
  // Progress is already in percent; bar and label round it alike and so agree.
  const { badgeColor, badgeTitle, progress } = selectBadgeAndTitle(DOTSScore, sex)
  return (
    <Row style={{ flexWrap: 'wrap', rowGap: spacing.xs }}>
      <Badge color={badgeColor} />
      <LabelMediumText>{badgeTitle}</LabelMediumText>
      <View style={{ flexGrow: 1, flexBasis: 60 }}>
        <HorizontalFilledProgressBar
          height={8}
          progress={`${withOneDecimal(progress)}%`}
          backgroundColor="surfaceContainerLowest"
          progressColor="primary"
          backgroundStyle={{ borderRadius: 100 }}
          progressStyle={{ borderRadius: 100 }}
        />
      </View>
      <LabelMediumText>
        {withOneDecimal(progress)}% ({DOTSScore}/ DOTS)
      </LabelMediumText>
    </Row>
  )
}
