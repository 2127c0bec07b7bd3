/*
 * Turns a weekly rate and percentage into five lines: weeks to the goal, the date, the change per
 * week and per month, and daily calories. The weights and the energy figures come from the store,
 * while `rate` and `percent` come from the parent, so each new choice recalculates all the lines.
 * Nothing is written back.
 */
import { StyleSheet, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { DAY } from '#/model/dates'
import { roundDecimals } from '#/model/numbers'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { getDailyCalories, getWeeksToGoal } from '#/nutrition/questions/rateOfChange'
import { getTdee } from '#/program/targets/calculatedResults'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Typography } from '#/ui/text/Typography'

/**
 * In milliseconds, as it is added to `Date.now()`.
 */
const WEEK = 7 * DAY
/**
 * A rate of 0.5 a week is shown as 2.1 a month.
 */
const WEEKS_A_MONTH = 4.2

const writeDateIn = (weeks: number) => new Date(Date.now() + weeks * WEEK).toLocaleDateString()

interface EstimatedTargetsProps {
  /** A week, in the lifter's unit. */
  rate: number
  /** Of their weight. */
  percent: number
}

/** What a weekly change means, while the lifter chooses it. */
export function EstimatedTargets({ rate, percent }: EstimatedTargetsProps) {
  const { unitsIndex, ...bio } = useTypedSelector(({ signUp }) => signUp.userBioData)
  // Compared field by field, so a new object with the same numbers causes no render.
  const { initialBmr, currentTdee } = useTypedSelector(getTdee, shallowEqual)
  // NaN satisfies the number type and carries through the arithmetic, where a 0 would pass for a
  // real weight.
  const bodyweight = bio.bodyweight ?? NaN // both are asked before
  const goalWeight = bio.goalWeight ?? NaN
  // Goal minus current weight, so it is negative for a loss: from 80 to 75 gives -5.
  const difference = roundDecimals(goalWeight - bodyweight, 2)

  const unit = getShownUnit(unitsIndex)
  // The difference is converted first because `rate` is already in the shown unit; the calories
  // below take the stored weights unconverted.
  const weeks = getWeeksToGoal(toShownWeight(difference, unitsIndex), rate)
  const calories = getDailyCalories(bodyweight, goalWeight, percent, difference, currentTdee, initialBmr)
  // The label is also the React key, so no two may be equal; the week and month lines differ by
  // their endings.
  const lines = [
    [weeks, 'Weeks To Goal'],
    [writeDateIn(weeks), 'Estimated Completion Date'],
    [`${rate} ${unit}`, `(${percent} % BW) per Week`],
    [
      `${roundDecimals(WEEKS_A_MONTH * rate, 2)} ${unit}`,
      `(${roundDecimals(WEEKS_A_MONTH * percent, 2)} % BW) per Month`,
    ],
    [Math.round(calories), 'Daily Calories'],
  ]
  return (
    <View style={styles.list}>
      <Typography role="heading" variant="sectionSubHeader">
        Estimated Targets:
      </Typography>
      {lines.map(([value, label]) => (
        <View key={label} style={styles.line}>
          <Typography variant="sectionDescription">{value}</Typography>
          <Typography variant="sectionDescription" color="descriptionGray">
            {label}
          </Typography>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { marginTop: spacing.l, gap: spacing.s },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
})
