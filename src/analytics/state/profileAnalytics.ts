import { createSelector } from '@reduxjs/toolkit'
import { describeExercise } from '#/engine/exerciseNames'
import type { ExerciseMax, ExerciseSettings } from '#/model/exerciseTypes'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import { selectKnownHistory, selectWorkoutHistory } from '#/program/documents/workoutHistory'
import type { ById } from '#/state/mirror/documents'
import type { RootState } from '#/state/store'
import { createExerciseRecord, type ExerciseAnalyticsRecord } from '../history/exerciseRecords'
import {
  getMaxesByDate,
  getMostRecentEstMax,
  isEstMaxIncreasing,
  type EstimatedMaxSummary,
} from '../history/recentMax'
import { readTrainedSets, type TrainedSet } from '../history/trainedSets'

// What the analytics show, straight from the store's live documents: a set that was logged a moment ago is in it.
// Undefined is "not loaded yet", and never means "nothing trained".

const noSets: readonly TrainedSet[] = []
const noExercises: ById<ExerciseSettings> = {}
const NO_FAVORITES: readonly string[] = []

export const selectTrainedSets = createSelector(
  [selectWorkoutHistory],
  history => history && readTrainedSets(history),
)

export const selectSetsByExercise = createSelector([selectTrainedSets], sets => {
  const byExercise = new Map<string, TrainedSet[]>()
  for (const set of sets ?? []) {
    const others = byExercise.get(set.exerciseShortcode)
    if (others) others.push(set)
    else byExercise.set(set.exerciseShortcode, [set])
  }
  return byExercise
})

const selectExerciseDocuments = ({ firestore }: RootState) => firestore.data.allExercises ?? noExercises

/** By the exercise's own document, else by the catalogue's entry. */
export const selectExerciseName = (state: RootState, shortcode: string): string =>
  describeExercise(shortcode, selectExerciseDocuments(state))

interface KnownRecord {
  settings: ExerciseSettings | undefined
  sets: readonly TrainedSet[]
  record: ExerciseAnalyticsRecord
}
const records = new Map<string, KnownRecord>()

/** An exercise with all its records; undefined until the history has arrived. */
export function selectExerciseRecord(
  state: RootState,
  exerciseShortcode: string,
): ExerciseAnalyticsRecord | undefined {
  if (!selectWorkoutHistory(state)) return undefined
  const sets = selectSetsByExercise(state).get(exerciseShortcode) ?? noSets
  const settings = selectExerciseDocuments(state)[exerciseShortcode]
  const known = records.get(exerciseShortcode)
  if (known?.settings === settings && known?.sets === sets) return known.record
  const exerciseName = selectExerciseName(state, exerciseShortcode)
  const record = createExerciseRecord({ ...settings, exerciseShortcode, exerciseName }, sets)
  records.set(exerciseShortcode, { settings, sets, record })
  return record
}

export const COMPETITION_LIFTS = { squat: 'SQ0', bench: 'BN0', deadlift: 'DL0' } as const

interface LiftSummary {
  max: ExerciseMax | null | undefined
  /** 0 without a logged set that says anything about it. */
  mostRecentEstMax: EstimatedMaxSummary | 0
  isEstMaxIncreasing: boolean
}

export function summarizeLift({ max, highestEstimatedMaxes }: ExerciseAnalyticsRecord): LiftSummary {
  // Without a stored max the last set tells which plates they use.
  const units = max?.units ?? highestEstimatedMaxes.at(-1)?.unit
  const mostRecentEstMax = getMostRecentEstMax(highestEstimatedMaxes, units)
  return {
    max,
    mostRecentEstMax,
    isEstMaxIncreasing: isEstMaxIncreasing(
      getMaxesByDate(highestEstimatedMaxes),
      units,
      mostRecentEstMax ? mostRecentEstMax.max : undefined,
    ),
  }
}

/** Codes in the order in which the lifter chose them; "" is an empty slot. */
export const selectFavorites = ({ firebase }: RootState): readonly string[] =>
  firebase.profile.favoriteCardExercises ?? NO_FAVORITES

/**
 * Whoever has trained has checked in. Without connection a device can't know of it that has never asked, and an empty
 * answer of its cache then means "not loaded yet".
 */
function selectLoadedReadiness(state: RootState) {
  const { data, answered } = state.firestore
  const isEmpty = Object.keys(data.readiness ?? {}).length === 0
  const hasTrained = Object.keys(selectKnownHistory(state)).length > 0
  return isEmpty && hasTrained && !answered.readiness ? undefined : data.readiness
}

/** How the lifter felt and how it went, session by session, in the order of the documents. */
export const selectAllReadiness = createSelector(
  [selectLoadedReadiness],
  (readiness): readonly ReadinessCheckin[] | undefined =>
    readiness &&
    Object.keys(readiness)
      .sort()
      .flatMap(id => (readiness[id]!.date ? readiness[id]! : [])),
)
