import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { DocumentReference, WriteBatch } from '#/state/firebase/client'
import type { RootState } from '#/state/store'
import { newestFields, userDoc } from '../documents/documents'
import { selectWeightUnit } from './exerciseDocuments'

/** New values of fields, each replaced whole; `benchmark` and `autoTimer` can also change in one part. */
export type ExerciseChange = Partial<ExerciseSettings> & {
  [part in `${'benchmark' | 'autoTimer'}.${string}`]?: unknown
}

/**
 * What an exercise's record starts with when there is none yet: one that the lifter has just chosen, or never done.
 * Only a device that knows their exercises can say so, and the lifter's own are in no catalogue.
 */
async function newFields(
  state: RootState,
  shortcode: string,
  document: DocumentReference,
): Promise<ExerciseSettings> {
  const { allExercises } = state.firestore.data
  const known = await newestFields(document, allExercises?.[shortcode])
  const exercise = findExercise(shortcode)
  const isMissing = allExercises && !known?.exerciseShortcode
  if (!isMissing || !exercise) return {}
  const { isAccessory, isPerSide, ...fields } = newExerciseSettings(exercise, selectWeightUnit(state))
  return fields // the catalogue answers for the two others
}

/** Adds a change of an exercise's record to a batch, whether there is a record or not. Returns its document. */
export async function changeExercise(
  batch: WriteBatch,
  state: RootState,
  shortcode: string,
  change: ExerciseChange,
): Promise<DocumentReference> {
  const document = userDoc(`exercises/${shortcode}`)
  const fields: Record<string, unknown> = { ...(await newFields(state, shortcode, document)) }
  const changed = new Set(Object.keys(fields))
  for (const [path, value] of Object.entries(change)) {
    const [name, part] = path.split('.') as [string, string?]
    fields[name] = part ? { ...(fields[name] as object | undefined), [part]: value } : value
    if (!changed.has(name)) changed.add(path)
  }
  batch.set(document, fields, { mergeFields: [...changed] })
  return document
}
