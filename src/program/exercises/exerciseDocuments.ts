import { createAsyncThunk } from '@reduxjs/toolkit'
import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import { chunkArray, customLog, logError } from '#/state/errors'
import { db, getDocs, query, where, writeBatch } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import { GET_EXERCISES, setExerciseQuery, UNSET_EXERCISES } from '#/state/slices/userProgram'
import type { AppDispatch, RootState } from '#/state/store'
import { newestFields, userCollection, userDoc } from '../documents/documents'
import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { mirrorProgramDocuments } from '../documents/listeners'
import { selectProgram } from '../documents/programDocuments'

interface ThunkTypes {
  state: RootState
  dispatch: AppDispatch
  rejectValue: string
}

/** One query compares with so many values at most. */
const QUERY_SIZE = 10

/** The shortcodes that have a document, or may have one: without connection nobody can say that there is none. */
async function findExisting(shortcodes: string[]): Promise<string[]> {
  const found = await getDocs(
    query(userCollection('exercises'), where('exerciseShortcode', 'in', shortcodes)),
  )
  return found.metadata.fromCache ? shortcodes : found.docs.map(({ id }) => id)
}

/** Makes sure that each of these exercises has its document. */
export const getExercises = createAsyncThunk<string, readonly string[] | null | undefined, ThunkTypes>(
  GET_EXERCISES,
  async (shortcodes, { dispatch, rejectWithValue }) => {
    if (!getUid()) return rejectWithValue('User not authenticated')
    if (!shortcodes?.length) return rejectWithValue('no exercises to get')
    try {
      const exercises = [...new Set(shortcodes)]
      const found = await Promise.all(chunkArray(exercises, QUERY_SIZE).map(findExisting))
      await dispatch(findMissingExercises({ exercises, foundExercises: found.flat() })).unwrap()
      return 'listeners started'
    } catch (error) {
      logError(error, 'getExercises')
      return rejectWithValue(error instanceof Error ? error.message : String(error))
    }
  },
)

/** Exercises as the device holds them at this moment, by shortcode. */
export async function newestExercises(
  { firestore }: RootState,
  shortcodes: Iterable<string>,
): Promise<Record<string, ExerciseSettings | undefined>> {
  const read = async (shortcode: string) => {
    const known = firestore.data.allExercises?.[shortcode]
    return [shortcode, await newestFields(userDoc(`exercises/${shortcode}`), known)] as const
  }
  return Object.fromEntries(await Promise.all([...shortcodes].map(read)))
}

/** The weight unit of the lifter's new exercises. */
export function selectWeightUnit(state: RootState): WeightUnit {
  const { profile } = state.firebase
  const units = profile.units ?? selectProgram(state).programDetails?.userBioData?.unitsIndex
  return units === 1 || units === 'kg' ? 'kg' : 'lb'
}

/** Starts the missing documents from the catalogue. Exercises that the lifter made are not in there. */
export const findMissingExercises = createAsyncThunk<
  string,
  { exercises: readonly string[]; foundExercises: readonly string[] },
  ThunkTypes
>('##program/findMissingExercises', async ({ exercises, foundExercises }, { getState }) => {
  const missing = exercises.filter(shortcode => !foundExercises.includes(shortcode))
  if (!missing.length) return 'no missing lifts'
  customLog(missing, 'missing lifts')

  await mirrorProgramDocuments() // they know the unit
  const units = selectWeightUnit(getState())
  const batch = writeBatch(db)
  for (const shortcode of missing) {
    const exercise = findExercise(shortcode)
    const document = userDoc(`exercises/${shortcode}`)
    // Another run may have been faster, and the lifter may have changed its settings since.
    const known = await newestFields<ExerciseSettings>(document)
    if (exercise && !known?.exerciseShortcode)
      batch.set(document, newExerciseSettings(exercise, units), { merge: true })
  }
  await settleWrite(batch.commit(), userDoc(`exercises/${missing[0]}`), error =>
    logError(error, 'missing exercises'),
  )
  return `missing lifts added: ${missing.join(',')}`
})

/** Forgets the exercises that were looked for. */
export const unsetExercises = createAsyncThunk<string, void, ThunkTypes>(
  UNSET_EXERCISES,
  async (_, { dispatch }) => {
    dispatch(setExerciseQuery({}))
    return 'no exercises found'
  },
)
