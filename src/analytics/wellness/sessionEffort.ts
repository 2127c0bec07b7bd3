/*
 * Sums up how hard sessions were rated: a mean with its name and its place on a bar, a chart
 * series, and the percentage of sessions in each of three ranges. The summary picks the last
 * twelve weeks from the records itself, whereas the shares count whatever points they are given.
 */
import { average, clamp } from '#/model/numberLists'
import { roundToIncrement } from '#/model/rounding'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { SemanticColor } from '#/theme/schemes'
import type { ChartPoint } from '../kit/periods'
import { count, createPoints, createSeries, getLastTwelveWeeksItems } from './series'

const LOWEST = 5
const HIGHEST = 10

/**
 * Ascending, as the first bound that the mean doesn't exceed names it. The mean is compared before
 * rounding: 6.875 is 'Low-Mod', though its figure is 7.
 */
const LEVELS = [
  { upTo: 5, level: 'Very Low' },
  { upTo: 6.5, level: 'Low' },
  { upTo: 7, level: 'Low-Mod' },
  { upTo: 7.5, level: 'Moderate' },
  { upTo: 8, level: 'Mod-High' },
  { upTo: 8.5, level: 'High' },
]

/** How hard the sessions of the last twelve weeks were. 0 without any. */
export function summarizeSessionRPE(records: readonly ReadinessCheckin[], now = new Date()) {
  const efforts = getLastTwelveWeeksItems(records, now).flatMap(
    ({ postSessionReview }) => postSessionReview?.sessionRPE ?? [],
  )
  // Without ratings the mean is 0, which the clamp below lifts to 5, so the position is 0 and not
  // negative.
  const mean = average(efforts) || 0
  return {
    figure: roundToIncrement(mean, 0.25),
    level: LEVELS.find(({ upTo }) => mean <= upTo)?.level ?? 'Very High',
    /** Along the bar from the easiest to the hardest. */
    position: (clamp(mean, LOWEST, HIGHEST) - LOWEST) / (HIGHEST - LOWEST),
  }
}

/**
 * A rating of 0 makes no point here, while the mean above counts it.
 */
export const createSessionRPESeries = (records: readonly ReadinessCheckin[]) =>
  createSeries(createPoints(records, ({ postSessionReview }) => postSessionReview?.sessionRPE || undefined))

interface EffortRange {
  label: string
  range: string
  color: SemanticColor
  includes: (value: number) => boolean
}

/**
 * The limits meet without gap or overlap, so a rating counts once: 6.5 is 'Average', 8.5 'High'.
 */
const RANGES: readonly EffortRange[] = [
  { label: 'Low', range: '5-6', color: 'secondaryDataHighest', includes: value => value < 6.5 },
  {
    label: 'Average',
    range: '6-8.5',
    color: 'secondaryDataMiddle',
    includes: value => value >= 6.5 && value < 8.5,
  },
  { label: 'High', range: '8.5-10', color: 'secondaryDataLowest', includes: value => value >= 8.5 },
]

/** The percentage of the sessions in each range, and the range that holds most of them: the easier one of equals. */
export function getEffortShares(points: readonly ChartPoint[]) {
  const shares = RANGES.map(({ label, range, color, includes }) => ({
    label,
    range,
    color,
    value: points.length ? (100 * count(points, ({ value }) => includes(value))) / points.length : 0,
  }))
  // Taken from the shares themselves, so the exact comparison below finds a match.
  const largest = Math.max(...shares.map(({ value }) => value))
  return { shares, largest: points.length ? shares.find(({ value }) => value === largest) : undefined }
}
