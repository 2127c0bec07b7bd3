import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import { convertExactly } from '#/engine/loadUnits'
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

/**
 * Shares of the competition lift's max, for every barbell lift that a program may have in its place. Other exercises are
 * prescribed by effort until they have a max.
 */
export const VARIATIONS: Readonly<Record<CompetitionLift, Record<string, number>>> = {
  squat: { SQ1: 0.8, SQ2: 0.95, SQ3: 0.9, SQ5: 0.85, SQ6: 0.9, SQ11: 0.8, SQ12: 1, DL134: 0.9 },
  bench: {
    ...{ BN47: 0.92, BN52: 0.95, BN53: 0.95, BN61: 0.9, BN73: 0.92, BN310: 0.88, BN311: 1 },
    ...{ BN62: 0.8, BN65: 0.75, BN80: 0.9, BN82: 0.9, BN95: 1.05, BN98: 1, BN304: 1 },
  },
  deadlift: {
    // From blocks.
    ...{ DL97: 1.05, DL125: 1.05, DL126: 1.05, DL136: 1.05, DL137: 1.05, DL147: 0.8 },
    // From a deficit.
    ...{ DL118: 0.93, DL301: 0.93, DL132: 0.93, DL119: 0.9, DL133: 0.9 },
    ...{ DL101: 0.95, DL102: 1, DL302: 1, DL99: 0.9, DL138: 0.9, DL100: 0.85, DL122: 0.9 },
    ...{ DL150: 0.75, DL14: 0.7 },
  },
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

/** An estimated max of a variation keeps its share of the competition lift, whose max the lifter has named anew. */
async function moveVariation(
  code: string,
  usualShare: number,
  [before, kilograms]: [before: number, kilograms: number],
  context: FunctionContext,
): Promise<FunctionWrite[]> {
  const path = pathOf(context, `exercises/${code}`)
  const stored = await context.db.get(path)
  const max = stored?.max as ExerciseMax | undefined
  if (!max?.isEstimate) return []
  const share = max.isLearned && before ? convertExactly(max.amount, max.units, 'kg') / before : usualShare
  const moved = { ...max, amount: toAmount(share * kilograms, max.units), date: context.now }
  return [storeMax(path, code, stored, moved)]
}

export const updateCompMaxes: BackendFunction = async (data, context) => {
  const maxes = readMaxes(data, context)
  const variations = maxes.kilograms.map(async ([lift, kilograms]) => {
    const stored = await context.db.get(pathOf(context, `exercises/${COMPETITION_EXERCISES[lift]}`))
    const max = stored?.max as ExerciseMax | undefined
    const before = max?.amount ? convertExactly(max.amount, max.units, 'kg') : 0
    const moved = Object.entries(VARIATIONS[lift]).map(([code, share]) =>
      moveVariation(code, share, [before, kilograms], context),
    )
    return (await Promise.all(moved)).flat()
  })
  const writes = [storeCompetitionMaxes(maxes, context), ...variations]
  await context.db.write((await Promise.all(writes)).flat())
}
