import { getExerciseUnit, readUnit } from '#/engine/loggedSets'
import { defaultBarWeight, defaultWeightPerCollar, smallestStep } from '#/engine/warmups/warmupDefaults'
import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { roundToIncrement } from '#/model/rounding'
import { convertKgToLbs, convertLbsToKg } from '#/model/units'
import { db, deleteField, getDocsFromCache, writeBatch } from '#/state/firebase/client'
import type { Fields } from '#/state/mirror/slice'
import { currentUserDocRef } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { inTurn, newestFields, userCollection } from '../documents/documents'
import { operation } from '../documents/operation'
import { selectWeightUnit } from './exerciseDocuments'

/** In the other unit, as near as its smallest plates come. A default stays one: the other unit's bar is another bar. */
function convertWeight(weight: number | undefined, usual: number, units: WeightUnit) {
  if (weight === undefined || weight === usual) return deleteField()
  const converted = units === 'kg' ? convertLbsToKg(weight) : convertKgToLbs(weight)
  return roundToIncrement(converted, smallestStep(units))
}

const inUnit = (
  { barWeight, weightPerCollar }: ExerciseSettings,
  old: WeightUnit,
  units: WeightUnit,
): Fields => ({
  units,
  weightIncrement: deleteField(),
  barWeight: convertWeight(barWeight, defaultBarWeight(old), units),
  weightPerCollar: convertWeight(weightPerCollar, defaultWeightPerCollar, units),
})

/**
 * Changes the unit that a lifter trains in, with that of every exercise that has had it: their own units win over his. An
 * exercise in the other unit was set apart, and stays as it is.
 */
export const changeWeightUnit = operation(
  { name: 'changeWeightUnit', failure: 'Your units could not be saved.' },
  ({ getState, settle }, units: WeightUnit) =>
    inTurn(async () => {
      const profile = currentUserDocRef()
      const { warmups } = (await newestFields<UserProfile>(profile, getState().firebase.profile)) ?? {}
      const old = readUnit(warmups?.units ?? selectWeightUnit(getState()))
      const exercises = await getDocsFromCache(userCollection('exercises'))
      const batch = writeBatch(db)
      batch.set(profile, { warmups: { units } }, { merge: true })
      for (const document of exercises.docs) {
        const exercise: ExerciseSettings = document.data()
        if (old !== units && getExerciseUnit(exercise) === old)
          batch.set(document.ref, inUnit(exercise, old, units), { merge: true })
      }
      await settle(batch.commit(), profile)
    }),
)
