/*
 * Explains in words and numbers how the fine-tuned targets came about: first the estimated
 * expenditure before and after, then the average calorie target and the weekly goal behind it. The
 * numbers arrive finished in the results; here they are only rounded, converted to the lifter's
 * units and put into sentences.
 */
import { View } from 'react-native'
import { roundDecimals } from '#/model/numbers'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { isStandard } from '#/model/units'
import type { FineTunedTargets } from '#/program/targets/fineTunedTargets'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeadlineText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { useUnitsIndex } from '../weight/useUnitsIndex'
import { ValueText } from './ValueText'

interface ExplanationProps {
  /**
   * Null when there is no earlier estimate: the place before the arrow then gets null instead of a
   * number.
   */
  previousTdee: number | null
  results: FineTunedTargets
}

/** What the targets follow from. */
export function Explanation({ previousTdee, results }: ExplanationProps) {
  const unitsIndex = useUnitsIndex()
  const { currentTdee, targets } = results
  return (
    <View style={{ gap: spacing.m }}>
      <HeadlineText role="heading">Estimated Expenditure</HeadlineText>
      <Row>
        <ValueText>{previousTdee && Math.round(previousTdee)}</ValueText>
        <SvgIcon type="arrow-right" semanticColor="labelSecondary" />
        <ValueText>{currentTdee}</ValueText>
      </Row>
      <BodyText1>
        As you use Tovrin, your estimated energy expenditure will be continuously refined and adjusted.
      </BodyText1>
      <BodyText1>
        {`Based on your onboarding data, we determined that your daily energy expenditure is approximately ${currentTdee} Calories.`}
      </BodyText1>
      <HeadlineText role="heading">Average Target</HeadlineText>
      <ValueText>{`${Math.round(targets.dailyCalorieTarget)} calories`}</ValueText>
      <BodyText1>{describeGoal(results, unitsIndex)}</BodyText1>
    </View>
  )
}

/**
 * Builds the sentence about the goal. It needs the units index because the weekly change is
 * converted for display.
 */
function describeGoal(results: FineTunedTargets, unitsIndex: number): string {
  const { weightChangePerWeek, weightDifference, targets } = results
  // Only a change of exactly 0 counts as maintaining. It returns first, so the sentence about
  // gaining or losing is never built for it.
  if (weightChangePerWeek === 0)
    return 'You have chosen a weight that is very close to your current weight, therefore you will eat to maintain your current bodyweight.'
  const change = toShownWeight(weightChangePerWeek, unitsIndex)
  // toFixed pads to two decimals, so 0.5 reads 0.50. In standard units the change is first rounded
  // to one decimal, so the second digit is a 0, as in 1.10.
  const amount = (isStandard(unitsIndex) ? roundDecimals(change, 1) : change).toFixed(2)
  // The direction follows from the whole difference in weight, not from the weekly change.
  const direction = weightDifference > 0 ? 'gain' : 'lose'
  return `Your goal is to ${direction} ${amount} ${getShownUnit(unitsIndex)} of body weight per week, so your daily average Calorie goal should be around ${Math.round(targets.dailyCalorieTarget)} Calories.`
}
