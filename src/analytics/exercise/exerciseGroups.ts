import { createSelector } from '@reduxjs/toolkit'
import { describeExercise, type ExerciseMap } from '#/engine/exerciseNames'
import { getMidnight, parseIsoDay } from '#/model/dates'
import { roundToFive } from '#/model/rounding'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { RootState } from '#/state/store'
import type { TrainedSet } from '../history/trainedSets'
import { selectSetsByExercise, selectTrainedSets } from '../state/profileAnalytics'

export type ExerciseKind = 'Squat' | 'Bench' | 'Deadlift' | 'Overhead' | 'Accessory'

/** All that was ever logged of an exercise. */
export interface ExerciseSessionGroup {
  exerciseShortcode: string
  exerciseName: string
  /** "SQ": of the slot that it filled at first. */
  exerciseMovement: string
  type: ExerciseKind
  sessionCount: number
  /** The oldest first. */
  performances: readonly TrainedSet[]
  /** "YYYY-MM-DD" of the latest of them. */
  day: string
  /** The same day's midnight. */
  date: Date
}

const KINDS: Readonly<Record<string, ExerciseKind>> = {
  SQ: 'Squat',
  BN: 'Bench',
  DL: 'Deadlift',
  OP: 'Overhead',
}

function createGroup(
  exerciseShortcode: string,
  exerciseName: string,
  performances: readonly TrainedSet[],
): ExerciseSessionGroup {
  const { movement, category = '' } = performances[0]!
  const { day } = performances.at(-1)!
  return {
    exerciseShortcode,
    exerciseName,
    exerciseMovement: movement || category,
    type: KINDS[exerciseShortcode.slice(0, 2)] ?? 'Accessory',
    sessionCount: new Set(performances.map(({ sessionCode }) => sessionCode)).size,
    performances,
    day,
    date: getMidnight(parseIsoDay(day), null),
  }
}

const compareTexts = (a: string, b: string) => Number(a > b) - Number(a < b)

/** The most trained first. */
export const groupExercises = (
  byExercise: ReadonlyMap<string, readonly TrainedSet[]>,
  exercises: ExerciseMap,
): ExerciseSessionGroup[] =>
  Array.from(byExercise, ([code, sets]) => createGroup(code, describeExercise(code, exercises), sets)).sort(
    (a, b) => b.sessionCount - a.sessionCount || compareTexts(a.exerciseName, b.exerciseName),
  )

/** Undefined until the history has arrived. */
export const selectExerciseGroups = createSelector(
  [selectTrainedSets, selectSetsByExercise, ({ firestore }: RootState) => firestore.data.allExercises],
  (sets, byExercise, exercises) => sets && groupExercises(byExercise, exercises),
)

export interface RecentExercise {
  exercise: ExerciseSessionGroup
  /** In the unit in which it was logged; 0 for an exercise without load. */
  heaviestWeight: number
  unit: WeightUnit
  /** How far the best estimated max lies above the mean of all. */
  difference: number
}

function describeRecent(exercise: ExerciseSessionGroup): RecentExercise {
  const { performances } = exercise
  const heaviest = performances.reduce((best, set) => (set.weight.kg >= best.weight.kg ? set : best))
  const unit = heaviest.units
  const maxes = performances.flatMap(({ estimatedMax }) => estimatedMax?.[unit] ?? [])
  const average = maxes.reduce((sum, max) => sum + max, 0) / maxes.length
  return {
    exercise,
    heaviestWeight: heaviest.weight[unit],
    unit,
    difference: maxes.length ? roundToFive(Math.max(...maxes)) - roundToFive(average) : 0,
  }
}

const MOST_RECENT = 8

/** The exercises that were trained last, those of a day in the order in which they were done. */
export function findRecentExercises(groups: readonly ExerciseSessionGroup[]): RecentExercise[] {
  const firstOfDay = ({ day, performances }: ExerciseSessionGroup) =>
    performances.find(set => set.day === day)!.place
  return [...groups]
    .sort((a, b) => compareTexts(b.day, a.day) || firstOfDay(a) - firstOfDay(b))
    .slice(0, MOST_RECENT)
    .map(describeRecent)
}
