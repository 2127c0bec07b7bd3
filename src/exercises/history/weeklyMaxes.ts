import type { EstimatedMaxRecord, WeightUnit } from '#/model/exerciseTypes'
import type { OrvaneSetType } from '#/model/slotTypes'
import { countDaysSince } from './ages'
import { getWeight } from './loggedSets'

/** The best estimate of a week. */
export interface WeeklyMax {
  /** 1 to 12; the last one ends today. */
  week: number
  maxValue: number
  date: string
}

const WEEKS = 12

type Estimate = Pick<EstimatedMaxRecord, 'date' | 'weightKG' | 'weightLB'> &
  Partial<Pick<EstimatedMaxRecord, 'orvaneSetType' | 'subFourRpe'>>

/** Of the last twelve weeks; those without an estimate are left out. */
export function getWeeklyMaxes(
  estimates: Iterable<Estimate>,
  orvaneSetType: OrvaneSetType,
  units: WeightUnit,
  now = new Date(),
): WeeklyMax[] {
  const best = new Map<number, WeeklyMax>()
  for (const estimate of estimates) {
    if (estimate.orvaneSetType !== orvaneSetType || estimate.subFourRpe) continue
    const week = WEEKS - Math.floor(countDaysSince(estimate.date, now) / 7)
    const maxValue = getWeight(estimate, units)
    if (week >= 1 && week <= WEEKS && maxValue > (best.get(week)?.maxValue ?? 0))
      best.set(week, { week, maxValue, date: estimate.date })
  }
  return [...best.values()].sort((a, b) => a.week - b.week)
}
