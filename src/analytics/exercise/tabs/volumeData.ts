/*
 * Sums the reps and the tonnage of each day from records grouped once by `groupByDay`. No rep
 * count is filtered out, so a set of 20 still counts in the reps.
 */
import { convertDecimal } from '#/engine/loadUnits'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { ChartPoint } from '../../kit/periods'
import {
  createDayPoints,
  groupByDay,
  toChartedSet,
  type ChartedSet,
  type LoggedRecord,
  type SetsByDay,
} from './loggedRecords'

export const transformHeaviestForIndividualVolumeBottomSheetData = (
  records: readonly LoggedRecord[],
  unit: WeightUnit,
): SetsByDay => groupByDay(records, record => toChartedSet(record, unit))

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0)

/** The repetitions of each day. */
export const calculateTotalRepsDataByDate = (days: SetsByDay): ChartPoint[] =>
  createDayPoints(days, sets => sum(sets.map(({ reps }) => Number(reps))))

/**
 * `value` only decides whether the set counts: 110 kg for '3' reps at a charted RPE gives 330, and
 * without an RPE 0.
 */
const getTonnage = ({ value, weight, reps }: ChartedSet) =>
  value === undefined ? 0 : Number(convertDecimal(String(weight))) * Number(reps)

/** The tonnage of each day, without sets that the RPE chart doesn't know. */
export const calculateAggregateVolumeDataByDate = (days: SetsByDay): ChartPoint[] =>
  createDayPoints(days, sets => sum(sets.map(getTonnage)))
