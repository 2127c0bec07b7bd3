import { DEFAULT_DECIMAL_DIGITS, roundDecimals } from '#/model/numbers'
import { getShownUnit } from '#/model/shownWeight'
import { isStandard } from '#/model/units'
import { weightRules, type NumberRules } from './numberRules'

// In the unit that the lifter sees.

/** How far from their weight a lifter may set their goal. */
const getReach = (unitsIndex: number) => (isStandard(unitsIndex) ? 30 : 15)

// Differences of decimal numbers carry noise, which would show in messages and break comparisons.
const withoutNoise = (value: number) => roundDecimals(value, 8)

export const getGoalWeightRules = (currentWeight: number, unitsIndex: number): NumberRules =>
  weightRules({
    min: withoutNoise(Math.max(currentWeight - getReach(unitsIndex), 0)),
    max: withoutNoise(Math.min(currentWeight + getReach(unitsIndex), isStandard(unitsIndex) ? 500 : 225)),
    decimals: DEFAULT_DECIMAL_DIGITS,
    unit: getShownUnit(unitsIndex),
  })

/** Empty where there is nothing to say. */
export function getGoalWeightAdvice(currentWeight: number, goalWeight: number, unitsIndex: number): string {
  const reach = getReach(unitsIndex)
  const difference = withoutNoise(Math.abs(currentWeight - goalWeight))
  if (difference < reach) return ''
  if (difference === reach) return 'Maximum recommended weight change'
  return `Not Recommended: use ±${reach}${isStandard(unitsIndex) ? 'lbs' : 'kg'} from current bodyweight`
}
