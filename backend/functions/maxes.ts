import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import { roundToIncrement } from '#/model/rounding'
import { HEAVIEST_MAX } from '#/model/detailsDefaults'
import type { ExerciseMax, MaxHistoryEntry, WeightUnit } from '#/model/exerciseTypes'
import type { CompetitionLift } from '#/model/types'
import { convertKgToLbs, weightUnitFromIndex } from '#/model/units'
import { invalid, isRecord, readPayload } from './payload'
import { pathOf } from './programDocuments'
import type { BackendFunction, Fields, FunctionContext, FunctionWrite } from './types'

// One-rep maxes of the competition lifts as the lifter gives them, and what they say about the variations.

const COMPETITION_EXERCISES: Readonly<Record<CompetitionLift, string>> = {
  squat: 'SQ0',
  bench: 'BN0',
  deadlift: 'DL0',
}

/** Shares of the competition lift's max. Other exercises are prescribed by effort until they have a max. */
export const VARIATIONS: Readonly<Record<CompetitionLift, Record<string, number>>> = {
  squat: { SQ3: 0.9, SQ5: 0.85, SQ11: 0.8, DL134: 0.9 },
  bench: { BN47: 0.92, BN52: 0.95, BN310: 0.88, BN311: 1 },
  deadlift: { DL97: 1.05, DL126: 1.05, DL102: 1, DL118: 0.93, DL301: 0.93, DL150: 0.75, DL14: 0.7 },
}

const LIFTS = ['squat', 'bench', 'deadlift'] as const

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
  const kilograms = LIFTS.map((name): [CompetitionLift, number] => {
    const lift = userLiftingData[name]
    const max = isRecord(lift) ? lift.max : undefined
    if (typeof max !== 'number' || !(max >= 0 && max <= HEAVIEST_MAX)) throw invalid(`${name} max`)
    return [name, max]
  })
  return { kilograms: kilograms.filter(([, max]) => max > 0), unit }
}

export const toAmount = (kilograms: number, unit: WeightUnit): number =>
  unit === 'lb' ? Math.round(convertKgToLbs(kilograms)) : roundToIncrement(kilograms, 0.5)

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

export const updateCompMaxes: BackendFunction = async (data, context) => {
  await context.db.write(await storeCompetitionMaxes(readMaxes(data, context), context))
}
