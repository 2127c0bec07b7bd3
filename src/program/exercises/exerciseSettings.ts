import { useEffect } from 'react'
import { findExercise, isCustomExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { db, writeBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { useAppDispatch, useTypedSelector, type RootState } from '#/state/store'
import { inTurn, newestFields, userDoc } from '../documents/documents'
import { operation } from '../documents/operation'
import { selectProgram } from '../documents/programDocuments'
import { changeExercise, type ExerciseChange } from './changeExercise'
import { selectWeightUnit } from './exerciseDocuments'

// What a lifter has set for one exercise: its unit, bar, increments, warm-ups, notes.

/** Stores new settings of an exercise, whether it has a record or not. Without connection they are there at once, too. */
export const updateExercise = operation(
  {
    name: 'updateExercise',
    failure:
      'Unable to update exercise, please try again. If this problem persists please reach out to our team.',
  },
  async ({ getState, settle }, shortcode: string, change: ExerciseChange) => {
    const batch = writeBatch(db)
    const exercise = await changeExercise(batch, getState(), shortcode, change)
    await settle(batch.commit(), exercise)
  },
)

/** Stores an exercise as a whole; what it doesn't name stays. No screen uses it. */
export const saveExercise = (shortcode: string, record: ExerciseSettings, units: WeightUnit) =>
  updateExercise(shortcode, { ...record, units })

/** Deletes an exercise that the lifter has made. It is no favourite any more. */
export const deleteExercise = operation(
  { name: 'deleteExercise' },
  ({ getState, settle }, shortcode: string) =>
    inTurn(async () => {
      const exercise = userDoc(`exercises/${shortcode}`)
      const batch = writeBatch(db)
      batch.delete(exercise)
      const profile = await newestFields<UserProfile>(currentUserDocRef(), getState().firebase.profile)
      const favorites = profile?.favoriteCardExercises ?? []
      if (favorites.includes(shortcode)) {
        const favoriteCardExercises = [...favorites.filter(other => other !== shortcode), '']
        batch.set(currentUserDocRef(), { favoriteCardExercises }, { merge: true })
      }
      await settle(batch.commit(), exercise)
    }),
)

/** Only the server knows that an exercise of the lifter's own is gone: to a new device they come one after another. */
export const isDeletedExercise = ({ firestore: { data, answered } }: RootState, shortcode: string) =>
  isCustomExercise(shortcode) && !!answered.allExercises && !data.allExercises?.[shortcode]?.exerciseName

/** An exercise without a record has the catalogue's settings. Nothing for one that nobody knows, or not yet. */
export function selectExerciseSettings(state: RootState, shortcode: string): ExerciseSettings | undefined {
  const stored = state.firestore.data.allExercises?.[shortcode]
  return stored?.exerciseShortcode ? stored : catalogueSettings(shortcode, selectWeightUnit(state), stored)
}

const known = new WeakMap<object, ExerciseSettings>()

/** The same object for the same input, so that nothing is drawn anew for it. */
function catalogueSettings(
  shortcode: string,
  units: WeightUnit,
  stored: ExerciseSettings | undefined,
): ExerciseSettings | undefined {
  const exercise = findExercise(shortcode)
  if (!exercise) return stored
  const key = stored ?? exercise
  const last = known.get(key)
  if (last && last.units === (stored?.units ?? units)) return last
  const settings = { ...newExerciseSettings(exercise, units), ...stored }
  known.set(key, settings)
  return settings
}

/** The live settings of one exercise. */
export const useExerciseSettings = (shortcode: string): ExerciseSettings | undefined =>
  useTypedSelector(state => selectExerciseSettings(state, shortcode))

/** Gives an exercise of the catalogue its record when its settings are opened for the first time. */
export function useUpdateFirebaseExercise(shortcode: string): void {
  const dispatch = useAppDispatch()
  const isMissing = useTypedSelector(state => {
    const { allExercises } = state.firestore.data
    const isKnown = !!allExercises && !!selectProgram(state).programDetails?.userBioData
    return isKnown && !allExercises[shortcode]?.exerciseShortcode && !!findExercise(shortcode)
  })
  useEffect(() => {
    if (isMissing) void dispatch(updateExercise(shortcode, {}))
  }, [isMissing, shortcode, dispatch])
}
