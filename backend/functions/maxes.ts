import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import { VARIATIONS } from '#/data/exercises/variations'
import { getKilograms, moveEstimate, toAmount, type MaxChange } from '#/engine/storedMax'
import { HEAVIEST_MAX } from '#/model/detailsDefaults'
import type { ExerciseMax, MaxHistoryEntry, WeightUnit } from '#/model/exerciseTypes'
import { COMPETITION_EXERCISES, COMPETITION_LIFTS } from '#/model/meetDay'
import type { CompetitionLift } from '#/model/types'
import { weightUnitFromIndex } from '#/model/units'
import { invalid, isRecord, readPayload } from './payload'
import { pathOf } from './programDocuments'
import type { BackendFunction, Fields, FunctionContext, FunctionWrite } from './types'

// One-rep maxes of the competition lifts as the lifter gives them, and what they say about the variations.

interface Maxes {
  /** In kilograms; lifts that the lifter doesn't do have none. */
  kilograms: [CompetitionLift, number][]
  unit: WeightUnit
}

function readMaxes(data: unknown, context: FunctionContext): Maxes {
  const { userLiftingData, unitsIndex } = readPayload(data, context)
  const unit = weightUnitFromIndex(typeof unitsIndex === 'number' ? unitsIndex : null)
  if (!unit) throw invalid('unit')
  if (!isRecord(userLiftingData)) throw invalid('lifting data')
  const kilograms = COMPETITION_LIFTS.map((name): [CompetitionLift, number] => {
    const lift = userLiftingData[name]
    const max = isRecord(lift) ? lift.max : undefined
    if (typeof max !== 'number' || !(max >= 0 && max <= HEAVIEST_MAX)) throw invalid(`${name} max`)
    return [name, max]
  })
  return { kilograms: kilograms.filter(([, max]) => max > 0), unit }
}

/** A document that lacks its catalogue fields would never be completed later; the lifter's own exercises have none. */
export function storeMax(
  path: string,
  code: string,
  stored: Fields | undefined,
  max: ExerciseMax,
): FunctionWrite {
  const exercise = findExercise(code)
  const settings = exercise ? newExerciseSettings(exercise, max.units) : {}
  const missing = Object.entries(settings).filter(([name]) => stored?.[name] === undefined)
  return { path, update: { ...Object.fromEntries(missing), max } }
}

async function storeCompetitionMaxes({ kilograms, unit }: Maxes, context: FunctionContext) {
  return Promise.all(
    kilograms.map(async ([lift, max]) => {
      const code = COMPETITION_EXERCISES[lift]
      const path = pathOf(context, `exercises/${code}`)
      const entry = { amount: toAmount(max, unit), units: unit, isEstimate: false, date: context.now }
      return storeMax(path, code, await context.db.get(path), entry)
    }),
  )
}

/** What the lifter has shown in the exercise or entered himself counts for more than a share of another lift. */
async function estimateVariation(
  code: string,
  kilograms: number,
  unit: WeightUnit,
  context: FunctionContext,
): Promise<FunctionWrite[]> {
  const path = pathOf(context, `exercises/${code}`)
  const stored = await context.db.get(path)
  const max = stored?.max
  if (isRecord(max) && (max.isEstimate !== true || max.isLearned === true)) return []
  const estimate = { amount: toAmount(kilograms, unit), units: unit, isEstimate: true, date: context.now }
  const entry: MaxHistoryEntry = { ...estimate, type: 'AIEstimate' }
  return [storeMax(path, code, stored, estimate), { path: `${path}/history/AIEstimate`, set: { ...entry } }]
}

export const estimateMaxes: BackendFunction = async (data, context) => {
  const maxes = readMaxes(data, context)
  const estimates = maxes.kilograms.flatMap(([lift, max]) =>
    Object.entries(VARIATIONS[lift]).map(([code, share]) =>
      estimateVariation(code, max * share, maxes.unit, context),
    ),
  )
  const writes = [storeCompetitionMaxes(maxes, context), ...estimates]
  await context.db.write((await Promise.all(writes)).flat())
}

/** Estimates of variations go along with the competition lift, whose max the lifter has named anew. */
async function moveVariation(
  code: string,
  usualShare: number,
  change: MaxChange,
  context: FunctionContext,
): Promise<FunctionWrite[]> {
  const path = pathOf(context, `exercises/${code}`)
  const stored = await context.db.get(path)
  const moved = moveEstimate(stored?.max as ExerciseMax | undefined, usualShare, change)
  return moved ? [storeMax(path, code, stored, { ...moved, date: context.now })] : []
}

export const updateCompMaxes: BackendFunction = async (data, context) => {
  const maxes = readMaxes(data, context)
  const variations = maxes.kilograms.map(async ([lift, kilograms]) => {
    const stored = await context.db.get(pathOf(context, `exercises/${COMPETITION_EXERCISES[lift]}`))
    const change = { before: getKilograms(stored?.max as ExerciseMax | undefined), after: kilograms }
    const moved = Object.entries(VARIATIONS[lift]).map(([code, share]) =>
      moveVariation(code, share, change, context),
    )
    return (await Promise.all(moved)).flat()
  })
  const writes = [storeCompetitionMaxes(maxes, context), ...variations]
  await context.db.write((await Promise.all(writes)).flat())
}
