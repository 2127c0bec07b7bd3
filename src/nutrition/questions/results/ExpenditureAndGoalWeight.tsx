/*
 * Writes one line with the given expenditure, rounded to whole calories, and the goal weight from
 * the sign-up state in the lifter's unit.
 */
import { getShownUnit } from '#/model/shownWeight'
import { useTypedSelector } from '#/state/store'
import { convertKgToLbsAndRoundToNearestPointFive, isStandard } from '#/model/units'
import { LabelLargeText } from '#/theme/Text'
import { writeNumber } from '../numberRules'

export function ExpenditureAndGoalWeight({ expenditure }: { expenditure: number }) {
  const { unitsIndex, ...bio } = useTypedSelector(({ signUp }) => signUp.userBioData)
  // A goal that is not set becomes NaN, so it is not mistaken for a weight of 0.
  const goalWeight = bio.goalWeight ?? NaN
  // The state holds kilograms; pounds are rounded to the nearest half.
  const shownGoal = isStandard(unitsIndex) ? convertKgToLbsAndRoundToNearestPointFive(goalWeight) : goalWeight
  return (
    <LabelLargeText semanticColor="onSurfaceVariant">
      Expenditure: {Math.round(expenditure)} kcal • Goal Weight: {writeNumber(shownGoal, 2)}{' '}
      {getShownUnit(unitsIndex)}
    </LabelLargeText>
  )
}
