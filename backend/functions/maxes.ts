import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import { VARIATIONS } from '#/data/exercises/variations'
import { getEstimateUnit, getKilograms, toAmount } from '#/engine/storedMax'
import { HEAVIEST_MAX } from '#/model/detailsDefaults'
import type { ExerciseMax, ExerciseSettings, MaxHistoryEntry, WeightUnit } from '#/model/exerciseTypes'
import { COMPETITION_EXERCISES, COMPETITION_LIFTS } from '#/model/meetDay'
import type { CompetitionLift } from '#/model/types'
import { convertKgToLbsAndRoundToNearestFive, weightUnitFromIndex } from '#/model/units'
import { invalid, isRecord, readPayload } from './payload'
import { pathOf } from './programDocuments'
import type { BackendFunction, Fields, FunctionContext, FunctionWrite } from './types'

// One-rep maxes of the competition lifts as the lifter gives them, and what they say about the variations.

interface MaxAnswers {
  userLiftingData?: unknown
  unitsIndex?: unknown
}

interface Maxes {
  /** In kilograms; lifts that the lifter doesn't do have none. */
  kilograms: [CompetitionLift, number][]
  unit: WeightUnit
}

function readMaxes({ userLiftingData, unitsIndex }: MaxAnswers): Maxes {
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

/** Another max of a competition lift, in kilograms. */
interface MaxChange {
  /** 0 when it had none. */
  before: number
  after: number
}

/**
 * A variation's max after its competition lift has got another one. An estimate keeps its share: the one that the
 * lifter has shown, or else the usual one. Nothing when the max stays: one that the lifter has named, or has shown
 * beside no other max.
 */
function moveEstimate(
  exercise: ExerciseSettings,
  usualShare: number,
  { before, after }: MaxChange,
): ExerciseMax | undefined {
  const { max } = exercise
  if (!max?.isEstimate || !after || (max.isLearned && !before)) return undefined
  const share = max.isLearned ? getKilograms(max) / before : usualShare
  const units = getEstimateUnit(exercise, max.units)
  return { ...max, amount: toAmount(share * after, units), units }
}

/** What the lifter has shown in the exercise or entered themselves counts for more than a share of another lift. */
async function estimateVariation(
  [code, share]: [code: string, share: number],
  change: MaxChange,
  unit: WeightUnit,
  context: FunctionContext,
): Promise<FunctionWrite[]> {
  const path = pathOf(context, `exercises/${code}`)
  const stored = (await context.db.get(path)) as (ExerciseSettings & Fields) | undefined
  if (stored?.max) {
    const moved = moveEstimate(stored, share, change)
    return moved ? [storeMax(path, code, stored, { ...moved, date: context.now })] : []
  }
  const amount = toAmount(share * change.after, unit)
  const estimate = { amount, units: unit, isEstimate: true, date: context.now }
  const entry: MaxHistoryEntry = { ...estimate, type: 'AIEstimate' }
  return [storeMax(path, code, stored, estimate), { path: `${path}/history/AIEstimate`, set: { ...entry } }]
}

/** The questions show pounds in steps of five. A max that comes back as they showed it is still the one from before. */
function isUntouched({ before, after }: MaxChange, unit: WeightUnit): boolean {
  if (!before) return false
  const amount = toAmount(after, unit)
  return (
    amount === toAmount(before, unit) ||
    (unit === 'lb' && amount === convertKgToLbsAndRoundToNearestFive(before))
  )
}

/** The competition lifts' maxes as the lifter names them for a program, and the variations', which follow. */
export async function changeMaxes(answers: MaxAnswers, context: FunctionContext): Promise<FunctionWrite[]> {
  const { kilograms, unit } = readMaxes(answers)
  const writes = kilograms.map(async ([lift, answer]) => {
    const code = COMPETITION_EXERCISES[lift]
    const path = pathOf(context, `exercises/${code}`)
    const stored = await context.db.get(path)
    const before = getKilograms(stored?.max as ExerciseMax | undefined)
    const isSame = isUntouched({ before, after: answer }, unit)
    const after = isSame ? before : answer
    const change = { before, after }
    const max = { amount: toAmount(after, unit), units: unit, isEstimate: false, date: context.now }
    const variations = Object.entries(VARIATIONS[lift]).map(variation =>
      estimateVariation(variation, change, unit, context),
    )
    return [storeMax(path, code, stored, max), ...(await Promise.all(variations)).flat()]
  })
  return (await Promise.all(writes)).flat()
}

export const estimateMaxes: BackendFunction = async (data, context) =>
  context.db.write(await changeMaxes(readPayload(data, context), context))
