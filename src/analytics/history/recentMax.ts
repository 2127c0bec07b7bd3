/*
 * Sums up dated weights as one recent max and compares a max with its trend. getMostRecentEstMax
 * works on a flat list, whereas isEstMaxIncreasing needs records grouped by day, as getMaxesByDate
 * returns them. Both pick the best weight through getHighest.
 */
import { DAY, formatIsoDay, parseIsoDay } from '#/model/dates'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { SetRecord } from './exerciseRecords'

export interface EstimatedMaxSummary {
  max: number
  unit: WeightUnit
}

type Weights = Pick<SetRecord, 'weightKG' | 'weightLB'>

/**
 * Any unit but 'kg', also an absent one, reads pounds. The 0 keeps an empty list from giving
 * -Infinity.
 */
const getHighest = (records: readonly Weights[], units: string | undefined) =>
  Math.max(0, ...records.map(({ weightKG, weightLB }) => (units === 'kg' ? weightKG : weightLB)))

export function getMaxesByDate<Record extends { date: string }>(
  records: readonly Record[] = [],
): Map<string, Record[]> {
  const days = new Map<string, Record[]>()
  for (const record of records) {
    const day = days.get(record.date)
    if (day) day.push(record)
    else days.set(record.date, [record])
  }
  return days
}

/** The best estimate of the last trained day and the day before it; 0 without any. */
export function getMostRecentEstMax(
  records: readonly (Weights & { date: string })[],
  units: WeightUnit = 'lb',
): EstimatedMaxSummary | 0 {
  // ISO days compare correctly as text, so the records can come in any order.
  const latest = records.reduce((last, { date }) => (date > last ? date : last), '')
  if (!latest) return 0
  // Counting in whole days crosses months: 2024-03-01 gives 2024-02-29.
  const before = formatIsoDay(parseIsoDay(latest) - 1)
  const recent = records.filter(({ date }) => date === latest || date === before)
  return { max: getHighest(recent, units), unit: units }
}

const TREND = 84 * DAY

/** Whether the max is at least the mean of each day's best estimate over the last twelve weeks. */
export function isEstMaxIncreasing(
  days: ReadonlyMap<string, readonly Weights[]> | undefined,
  units: string | undefined,
  currentMax: number | undefined,
  now = Date.now(),
): boolean {
  // A day counts once however many sets it has, and days without training don't pull the mean
  // down.
  const maxes = [...(days ?? [])].flatMap(([day, records]) =>
    parseIsoDay(day) * DAY >= now - TREND ? getHighest(records, units) : [],
  )
  if (!maxes.length || !currentMax) return false
  return currentMax >= maxes.reduce((sum, max) => sum + max, 0) / maxes.length
}
