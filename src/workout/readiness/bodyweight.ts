import { convertExactly } from '#/engine/loadUnits'
import { getCalendarDay } from '#/model/dates'
import { roundDecimals } from '#/model/numbers'
import { round } from '#/model/rounding'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { UserProfile } from '#/state/profileTypes'
import type { Bodyweight } from '#/model/sessionTypes'

const UNKNOWN = 100
const STEP = 0.25

/**
 * What is known of their weight. Only the weight log keeps it as they typed it; other screens change the program's own
 * record.
 */
export function findBodyweight(
  { bodyweight, units }: Pick<UserProfile, 'bodyweight' | 'units'>,
  kilograms: number | null | undefined,
): Bodyweight {
  const isMetric = (unit: unknown) => unit === 'kg' || unit === 1
  if (bodyweight?.value) {
    const typed = {
      weight: String(bodyweight.value),
      units: isMetric(bodyweight.units) ? 'kg' : 'lb',
    } as const
    const isCurrent =
      !kilograms || Math.abs(convertExactly(bodyweight.value, typed.units, 'kg') - kilograms) < 0.1
    if (isCurrent) return typed
  }
  if (kilograms) return { weight: String(kilograms), units: 'kg' }
  return { weight: String(UNKNOWN), units: isMetric(units) ? 'kg' : 'lb' }
}

/** Also on another device, or at an earlier check-in of the same session. */
export const hasWeighedToday = ({ lastWeighing }: Pick<UserProfile, 'lastWeighing'>): boolean =>
  !!lastWeighing && getCalendarDay(new Date(lastWeighing.date)) === getCalendarDay(new Date())

export const showBodyweight = ({ weight, units }: Bodyweight, shownIn: WeightUnit): string =>
  units === shownIn ? weight : String(roundDecimals(convertExactly(Number(weight), units, shownIn), 1))

export function stepBodyweight(weight: string, direction: 'increase' | 'decrease'): string {
  const value = (Number(weight) || 0) + (direction === 'increase' ? STEP : -STEP)
  return String(Math.max(0, round(value, STEP)))
}
