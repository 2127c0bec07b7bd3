import type { WeightUnit } from '#/model/exerciseTypes'
import { roundToIncrement } from '#/model/rounding'
import type { ExerciseAnalyticsRecord, SetRecord } from '../../history/exerciseRecords'
import { getMaxesByDate, isEstMaxIncreasing } from '../../history/recentMax'
import { summarizeLift } from '../../state/profileAnalytics'

/** What a card tells of an exercise. */
export interface FavoriteFigures {
  /** The recorded max. */
  value?: number
  unit?: WeightUnit
  /** Absent while no set has been logged that says anything about it. */
  e1RM?: number | '-'
  trend: 'higher' | 'lower'
}

/** To half a kilogram or a whole pound; "-" for nothing. */
export function formatWeight(weight: number | '-' | undefined, unit: WeightUnit | undefined): string {
  if (typeof weight !== 'number') return '-'
  if (unit !== 'kg') return String(Math.round(weight))
  return roundToIncrement(weight, 0.5).toFixed(Number.isInteger(weight) ? 0 : 1)
}

/** Squat, bench and deadlift are judged by the last trained days. */
export function getLiftFigures(record: ExerciseAnalyticsRecord): FavoriteFigures {
  const { max, mostRecentEstMax, isEstMaxIncreasing: isIncreasing } = summarizeLift(record)
  return {
    value: max?.amount,
    unit: mostRecentEstMax ? mostRecentEstMax.unit : max?.units,
    e1RM: mostRecentEstMax ? mostRecentEstMax.max : undefined,
    trend: isIncreasing ? 'higher' : 'lower',
  }
}

const findHeaviest = (records: readonly SetRecord[]): SetRecord | undefined =>
  records.reduce<SetRecord | undefined>(
    (best, record) => (best && best.weightKG >= record.weightKG ? best : record),
    undefined,
  )

/** Absent without a load. */
const getWeight = (record: SetRecord | undefined, unit: WeightUnit | undefined) =>
  (unit === 'kg' ? record?.weightKG : record?.weightLB) || undefined

/** The others by their best sets. */
export function getFavoriteFigures({
  max,
  heaviest,
  highestEstimatedMaxes,
}: ExerciseAnalyticsRecord): FavoriteFigures {
  const heaviestSet = findHeaviest(heaviest)
  const highest = findHeaviest(highestEstimatedMaxes)
  const unit = max?.units ?? heaviestSet?.unit
  const estimatedMax = getWeight(highest, unit)
  return {
    value: max?.amount || getWeight(heaviestSet, unit),
    unit,
    e1RM: estimatedMax ?? '-',
    trend: isEstMaxIncreasing(getMaxesByDate(highestEstimatedMaxes), unit, estimatedMax) ? 'higher' : 'lower',
  }
}
