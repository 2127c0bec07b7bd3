import { shallowEqual } from 'react-redux'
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

type UnitSettings = Pick<ExerciseSettings, 'units' | 'weightIncrement' | 'barWeight' | 'weightPerCollar'>

const readSettings = ({
  units,
  weightIncrement,
  barWeight,
  weightPerCollar,
}: ExerciseSettings): UnitSettings => ({ units, weightIncrement, barWeight, weightPerCollar })

/** In the other unit, as near as its smallest plates come. A default stays one: the other unit's bar is another bar. */
function convertWeight(weight: number | undefined, usual: number, units: WeightUnit) {
  if (weight === undefined || weight === usual) return undefined
  const converted = units === 'kg' ? convertLbsToKg(weight) : convertKgToLbs(weight)
  return roundToIncrement(converted, smallestStep(units))
}

const inUnit = (
  { barWeight, weightPerCollar }: ExerciseSettings,
  old: WeightUnit,
  units: WeightUnit,
): UnitSettings => ({
  units,
  weightIncrement: undefined,
  barWeight: convertWeight(barWeight, defaultBarWeight(old), units),
  weightPerCollar: convertWeight(weightPerCollar, defaultWeightPerCollar, units),
})

/** The unit that the lifter trained in before their last change, with the exercises as they were then. */
export interface FormerUnit {
  units?: WeightUnit
  exercises?: ReadonlyMap<string, ExerciseSettings>
}

/** What an exercise that has the `old` unit becomes; nothing when it was set apart. `former` is what it was before. */
function changeSettings(
  exercise: ExerciseSettings,
  former: ExerciseSettings | undefined,
  old: WeightUnit,
  units: WeightUnit,
): UnitSettings | undefined {
  if (former && getExerciseUnit(former) === old) return undefined
  const isUntouched = former && shallowEqual(readSettings(exercise), inUnit(former, units, old))
  return isUntouched ? readSettings(former) : inUnit(exercise, old, units)
}

const toFields = (settings: UnitSettings): Fields =>
  Object.fromEntries(Object.entries(settings).map(([name, value]) => [name, value ?? deleteField()]))

/**
 * Changes the unit that a lifter trains in, with that of every exercise that has had it: an exercise's own unit wins
 * over the lifter's. One in the other unit was set apart, and stays as it is. Whoever keeps `former` from one change to
 * the next gives the lifter back what the first one took when they change their mind.
 */
export const changeWeightUnit = operation(
  { name: 'changeWeightUnit', failure: 'Your units could not be saved.' },
  ({ getState, settle }, units: WeightUnit, former: FormerUnit = {}) =>
    inTurn(async () => {
      const profile = currentUserDocRef()
      const { warmups } = (await newestFields<UserProfile>(profile, getState().firebase.profile)) ?? {}
      const old = readUnit(warmups?.units ?? selectWeightUnit(getState()))
      const { docs } = await getDocsFromCache(userCollection('exercises'))
      const exercises = new Map(docs.map(document => [document.id, document.data() as ExerciseSettings]))
      const known = former.units === units ? former.exercises : undefined
      const batch = writeBatch(db)
      batch.set(profile, { warmups: { units } }, { merge: true })
      for (const { id, ref } of docs) {
        const exercise = exercises.get(id)!
        if (old === units || getExerciseUnit(exercise) !== old) continue
        const changed = changeSettings(exercise, known?.get(id), old, units)
        if (changed) batch.set(ref, toFields(changed), { merge: true })
      }
      await settle(batch.commit(), profile)
      if (old !== units) Object.assign(former, { units: old, exercises })
    }),
)
