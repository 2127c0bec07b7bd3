/*
 * Turns a stored bodyweight into the text of the check-in's field, in the unit shown, and moves
 * that text up or down in quarters.
 */
import { convertExactly } from '#/engine/loadUnits'
import type { WeightUnit } from '#/model/exerciseTypes'
import { roundDecimals } from '#/model/numbers'
import { round } from '#/model/rounding'
import type { UserProfile } from '#/state/profileTypes'

const UNKNOWN = 100
const STEP = 0.25

/** What the lifter weighed last, or what their program knows. */
export function showBodyweight(
  { bodyweight }: Pick<UserProfile, 'bodyweight'>,
  kilograms: number | null | undefined,
  shownIn: WeightUnit,
): string {
  // A stored value of 0 counts as none, so the program's kilograms take over. 80 kg shown in lb
  // gives 176.4.
  const { value, units = shownIn } = bodyweight?.value ? bodyweight : { value: kilograms, units: 'kg' }
  if (!value) return String(UNKNOWN)
  const unit = units === 'kg' || units === 1 ? 'kg' : 'lb'
  return String(unit === shownIn ? value : roundDecimals(convertExactly(value, unit, shownIn), 1))
}

export function stepBodyweight(weight: string, direction: 'increase' | 'decrease'): string {
  // 80.1 less a step is 79.85, which rounds to 79.75. Text that is no number counts as 0.
  const value = (Number(weight) || 0) + (direction === 'increase' ? STEP : -STEP)
  return String(Math.max(0, round(value, STEP)))
}
