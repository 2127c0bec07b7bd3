/*
 * Turns check-ins into readiness figures: the latest percentage, a mean over twelve weeks and a
 * chart series. Each record becomes a percentage first, and records without scores drop out while
 * the points are sorted by date. The latest figure may exceed 100, whereas the mean and the series
 * use values cut at 100.
 */
import { getCheckinScores } from '#/engine/readiness'
import { average } from '#/model/numberLists'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import { averageOf, createPoints, createSeries, getLastTwelveWeeksItems } from './series'

const PERCENT_A_POINT = 20

/** Percent of full readiness, which a very fresh lifter exceeds. Undefined for a record without scores. */
function getReadinessPercent(record: ReadinessCheckin): number | undefined {
  // Missing scores become NaN, which the finite check below turns into undefined, so
  // `createPoints` skips the record. Three lifts at 6 give 20 * 6 = 120.
  const { squat = NaN, bench = NaN, deadlift = NaN } = getCheckinScores(record) ?? {}
  const score = PERCENT_A_POINT * average([squat, bench, deadlift])
  return Number.isFinite(score) ? score : undefined
}

export function summarizeReadiness(records: readonly ReadinessCheckin[], now = new Date()) {
  const scores = createPoints(records, getReadinessPercent)
  const shown = scores.map(({ date, value }) => ({ date, value: Math.min(100, value) }))
  return {
    latest: scores.at(-1)?.value,
    /** Not a number when there is nothing to compare. */
    baseline: averageOf(getLastTwelveWeeksItems(shown, now)),
    series: createSeries(shown),
  }
}

/**
 * Ascending, because the first bound that isn't exceeded wins: 25 is 'Very low', 25.1 already
 * 'Low'.
 */
const LEVELS = [
  { upTo: 25, level: 'Very low' },
  { upTo: 40, level: 'Low' },
  { upTo: 55, level: 'Average' },
  { upTo: 65, level: 'High' },
]

export const getReadinessLevel = (score: number): string =>
  LEVELS.find(({ upTo }) => score <= upTo)?.level ?? 'Very high'

/**
 * Independent of `LEVELS`: 60 is 'High' there, but 'Adequate recovery' here.
 */
export const READINESS_SCALE = [
  { range: '90-100', description: 'Highly recovered, highly capable', color: '#6081F6' },
  { range: '80-89', description: 'Well-recovered, ready for more', color: '#50AD8D' },
  { range: '70-79', description: 'Recovered, balanced variables', color: '#7ED249' },
  { range: '60-69', description: 'Adequate recovery, common range', color: '#A9CE3E' },
  { range: '50-59', description: 'Moderately fatigued, but manageable', color: '#B7B42D' },
  { range: '40-49', description: 'Fatigued, but manageable', color: '#945B0C' },
  { range: '30-39', description: 'Highly fatigued, reduce volume', color: '#813207' },
  { range: '0-29', description: 'Poor, underperforming expected', color: '#6C0701' },
]
