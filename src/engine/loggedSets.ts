import type { ExerciseSettings, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import { convertDecimal } from './loadUnits'

/** A logged set in numbers; what the lifter left empty is 0. */
export interface LoggedSet {
  weight: number
  reps: number
  rpe: number
  units: WeightUnit
}

/** What a set holds before it is logged. */
export interface EmptyPerformance {
  weight: ''
  units: ''
  reps: ''
  rpe: ''
}

export const createEmptyPerformance = (): EmptyPerformance => ({ weight: '', units: '', reps: '', rpe: '' })

/** A missing unit counts as kilograms. */
export const readUnit = (units: string | null | undefined): WeightUnit =>
  units?.toLowerCase() === 'lb' ? 'lb' : 'kg'

export const getExerciseUnit = (exerciseDetails: ExerciseSettings | null | undefined): WeightUnit =>
  readUnit(exerciseDetails?.units)

/** How finely the loads of an exercise are set. */
export const getWeightIncrement = (exerciseDetails: ExerciseSettings | null | undefined): number =>
  exerciseDetails?.weightIncrement || (getExerciseUnit(exerciseDetails) === 'kg' ? 2.5 : 5)

/** Stored as the lifter typed it, in older documents with a decimal comma or as a number. */
const readNumber = (value: unknown): number => Number.parseFloat(convertDecimal(String(value ?? ''))) || 0

export const readLoggedSet = (performance: Partial<SetPerformance | EmptyPerformance>): LoggedSet => ({
  weight: readNumber(performance.weight),
  reps: readNumber(performance.reps),
  rpe: readNumber(performance.rpe),
  units: readUnit(performance.units),
})

/** A lift's logged sets by set number, in the order of the sets. */
export function readLoggedSets(
  performance: Readonly<Record<string, SetPerformance>> | null | undefined,
): ReadonlyMap<number, LoggedSet> {
  return new Map(
    Object.entries(performance ?? {})
      .filter(([, set]) => !!set)
      .map(([key, set]): [number, LoggedSet] => [Number(key), readLoggedSet(set)])
      .sort(([a], [b]) => a - b),
  )
}

/** Whether a set was logged before its lift was swapped. */
export const isOfOtherExercise = (
  set: SetPerformance | EmptyPerformance | undefined,
  shortcode: string | undefined,
): boolean =>
  !!set && 'exerciseShortcode' in set && !!set.exerciseShortcode && set.exerciseShortcode !== shortcode

/** For the loads of an exercise: the sets of another one are done, but say nothing about them. */
export const hideOtherLoads = (
  performance: Readonly<Record<string, SetPerformance>> | undefined,
  shortcode: string | undefined,
): Record<string, SetPerformance> =>
  Object.fromEntries(
    Object.entries(performance ?? {}).map(([key, set]) => [
      key,
      isOfOtherExercise(set, shortcode) ? { ...set, weight: '', rpe: '' } : set,
    ]),
  )

/** The number of the last logged set, 0 without any. */
export const getLastLogged = (performance: Parameters<typeof readLoggedSets>[0]): number =>
  Math.max(0, ...readLoggedSets(performance).keys())
