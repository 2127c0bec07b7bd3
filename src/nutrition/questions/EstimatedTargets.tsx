/*
 * Turns the weekly rate that is being typed into four cards: weeks to the goal, completion date,
 * weekly change and daily calories. The text is parsed on each render and combined with the
 * weights, diet goal and expenditure from the store. Nothing is written back. If the rate or the
 * calories are unusable, the cards stay in place but show a dash.
 */
import type { ComponentProps } from 'react'
import { shallowEqual } from 'react-redux'
import { getTdee } from '#/program/targets/calculatedResults'
import { dietGoals } from '#/model/dietGoals'
import { isValidNumber, readTypedNumber, replaceLocalDecimalWithDot } from '#/model/numbers'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText2 } from '#/theme/Text'
import { InfoCard } from '#/ui/cards/InfoCard'
import { Grid } from '#/ui/layout/Grid'
import { SideBySide } from '#/ui/selection/WholeWords'
import {
  getDailyCalories,
  getEstimatedCompletionDate,
  getMetricTargetRateOfChange,
  getWeeksToGoal,
  getWeightRate,
} from './rateOfChange'

const changeWords = { lose: 'loss', maintain: 'maintenance', gain: 'gain' }

/** What a weekly change means, while the lifter chooses it. */
export function EstimatedTargets({ typedRate }: { typedRate: string }) {
  const { unitsIndex, ...bio } = useTypedSelector(({ signUp }) => signUp.userBioData)
  const dietGoal = useTypedSelector(({ signUp }) => signUp.userNutritionData.currentDietGoal)
  const { initialBmr, currentTdee } = useTypedSelector(getTdee, shallowEqual)
  // NaN stands for a missing weight and carries on through the difference, where a zero would pass
  // for a real weight.
  const bodyWeight = bio.bodyweight ?? NaN
  const goalWeight = bio.goalWeight ?? NaN
  const difference = goalWeight - bodyWeight

  // Unfinished or invalid text counts as a rate of 0. Only the format is checked here, not the
  // minimum and maximum of the question.
  const isRate = isValidNumber(replaceLocalDecimalWithDot(typedRate.trim()), 3, 2)
  const rate = isRate ? readTypedNumber(typedRate) : 0
  const metricRate = getMetricTargetRateOfChange(unitsIndex, rate)
  // A share of body weight needs both numbers in one unit: here both are in the shown unit, in the
  // calories call below both are metric.
  const share = getWeightRate(rate, toShownWeight(bodyWeight, unitsIndex))
  const completion = getEstimatedCompletionDate(difference, metricRate)
  const calories = getDailyCalories(
    bodyWeight,
    goalWeight,
    getWeightRate(metricRate, bodyWeight),
    difference,
    currentTdee,
    initialBmr,
  )
  const figures: ComponentProps<typeof InfoCard>[] = [
    { icon: 'timer', title: 'Weeks to goal', value: getWeeksToGoal(difference, metricRate), suffix: 'weeks' },
    { icon: 'flag-goal', title: 'Est. completion', ...completion },
    {
      icon: 'lose',
      title: `Avg. weekly ${changeWords[dietGoals[dietGoal ?? 1] ?? 'maintain']}`,
      value: typedRate,
      suffix: `${getShownUnit(unitsIndex)} (${share} BW)`,
    },
    {
      icon: <SvgIcon type="lightning" variant="gestalt" size={20} semanticColor="onSurfaceVariant" />,
      title: 'Daily calories',
      value: calories,
      suffix: 'calories',
    },
  ]
  // A rate of 0 replaces the value in all four cards with a dash and drops the suffix, while
  // titles and icons remain.
  const isKnown = metricRate > 0 && Number.isFinite(calories)
  return (
    <>
      <BodyText2>Estimated targets:</BodyText2>
      <SideBySide>
        {isStacked => (
          <Grid columns={isStacked ? 1 : 2}>
            {figures.map((figure, index) => (
              <InfoCard key={index} {...figure} {...(!isKnown && { value: '-', suffix: undefined })} />
            ))}
          </Grid>
        )}
      </SideBySide>
    </>
  )
}
