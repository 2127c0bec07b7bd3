import { getMidnight, parseIsoDay } from '#/model/dates'
import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import type { BothUnits, TrainedSet } from './trainedSets'

/** A logged set as the views of one exercise use it. Its weights are what was lifted, or the max that it points to. */
export interface SetRecord {
  weightKG: number
  weightLB: number
  /** Of the set as it was logged. */
  unit: WeightUnit
  reps: number
  /** Absent when the effort wasn't logged. */
  RPE: number | undefined
  /** "YYYY-MM-DD" */
  date: string
  week: number
  day: number
  exerciseIndex: number
  /** Its place in the day, counted in seconds from midnight: the same for a set's two records, and in their order. */
  timestamp: { seconds: number }
}

/** An exercise's settings with the records of all its sets, the oldest first. */
export interface ExerciseAnalyticsRecord extends ExerciseSettings {
  /** Also of sets without a load: their weight is 0. */
  heaviest: SetRecord[]
  highestEstimatedMaxes: SetRecord[]
}

const midnights = new Map<string, number>()

function getMidnightSeconds(day: string): number {
  let seconds = midnights.get(day)
  if (seconds === undefined) {
    seconds = getMidnight(parseIsoDay(day), null).getTime() / 1000
    midnights.set(day, seconds)
  }
  return seconds
}

export const toRecord = (set: TrainedSet, weight: BothUnits): SetRecord => ({
  weightKG: weight.kg,
  weightLB: weight.lb,
  unit: set.units,
  reps: set.reps,
  RPE: set.rpe,
  date: set.day,
  week: set.week,
  day: set.weekDay,
  exerciseIndex: set.exerciseIndex,
  timestamp: { seconds: getMidnightSeconds(set.day) + set.place },
})

export const createExerciseRecord = (
  settings: ExerciseSettings | undefined,
  sets: readonly TrainedSet[],
): ExerciseAnalyticsRecord => ({
  ...settings,
  heaviest: sets.map(set => toRecord(set, set.weight)),
  highestEstimatedMaxes: sets.flatMap(set => (set.estimatedMax ? toRecord(set, set.estimatedMax) : [])),
})
