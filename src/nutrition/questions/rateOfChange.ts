import { getDailyCalorieTarget, getWeightChangePerWeek } from '#/program/targets/targetRules'
import { dietGoalString, getDietGoalIndex } from '#/model/dietGoals'
import { DAY, formatMonthAndDay, getCalendarDay } from '#/model/dates'
import { roundDecimals } from '#/model/numbers'
import { toShownWeight } from '#/model/shownWeight'
import { convertLbsToKg, isStandard } from '#/model/units'

// How fast a bodyweight changes in a week. A rate and a weight given together are in one unit.

const round = (rate: number) => roundDecimals(rate, 2)
/** Products like 0.1 × 80 carry noise, which must not lift a value over the next whole number. */
const share = (fraction: number, weight: number) => roundDecimals(fraction * weight, 8)

export const getMinTargetRateOfChange = (weight: number) => round(Math.ceil(share(0.1, weight)) / 100)
export const getMaxTargetRateOfChange = (weight: number) => round(0.007 * weight)

/** Where the question starts: at the stored rate in kilograms or else the usual one, unless the weight is too low for it. */
export function getStartRate(storedRate: number, weight: number, unitsIndex: number): number {
  const usualRate = isStandard(unitsIndex) ? 1 : 0.45
  const rate = storedRate > 0 ? toShownWeight(storedRate, unitsIndex) : usualRate
  return Math.min(rate, getMaxTargetRateOfChange(weight))
}

export const getMinRecommendedTargetRateOfChange = (weight: number) => Math.ceil(share(0.2, weight)) / 100
export const getMaxRecommendedTargetRateOfChange = (weight: number) => Math.floor(share(0.4, weight)) / 100

/** In percent of the weight. */
export const getWeightRate = (rate: number, weight: number) => Math.round((10_000 * rate) / weight) / 100

/** Kilograms a week. */
export const getMetricTargetRateOfChange = (unitsIndex: number, rate: number) =>
  isStandard(unitsIndex) ? round(convertLbsToKg(rate)) : rate

/** What is stored of a rate in the unit that the lifter sees. */
export function toStoredRate(rate: number, unitsIndex: number, bodyWeight: number) {
  const targetRateOfChange = getMetricTargetRateOfChange(unitsIndex, rate)
  return { targetRateOfChange, targetRateOfChangePercent: getWeightRate(targetRateOfChange, bodyWeight) }
}

export function inputTagUiData(rate: number, recommendedMin: number, recommendedMax: number) {
  if (rate < recommendedMin) return 'Conservative'
  return rate > recommendedMax ? 'Aggressive' : 'Recommended'
}

export const getWeeksToGoal = (difference: number, rate: number) =>
  Math.abs(Math.round((10 * difference) / rate) / 10)

const WEEK = 7 * DAY

/** Such as "Mar 5" and "2026". */
export function getEstimatedCompletionDate(difference: number, rate: number, now = Date.now()) {
  const date = new Date(now + WEEK * Math.abs(difference / rate))
  return { value: formatMonthAndDay(getCalendarDay(date)), suffix: String(date.getFullYear()) }
}

/** @param rate percent of the bodyweight */
export function getDailyCalories(
  bodyWeight: number,
  goalWeight: number,
  rate: number,
  difference: number,
  tdee: number,
  bmr: number,
): number {
  const isMaintain = dietGoalString(getDietGoalIndex(goalWeight, bodyWeight)) === 'maintain'
  const weightChange = isMaintain ? 0 : getWeightChangePerWeek(rate / 100, bodyWeight)
  return roundDecimals(getDailyCalorieTarget(difference > 0, weightChange, tdee, bmr), 1)
}
