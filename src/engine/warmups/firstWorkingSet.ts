import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OrvaneSetValue } from '#/model/slotTypes'
import {
  convertKgToLbsAndRoundToNearestFive,
  convertLbsToKgAndRoundToNearestTwoPointFive,
} from '#/model/units'
import { average } from '#/model/numberLists'
import { round } from '#/model/rounding'
import { getExerciseUnit } from '../loggedSets'
import type { EngineLift } from '../older/liftKinds'
import { getBaseWeight } from '../older/setRow'
import { withoutNoise, type SetValue } from '../older/setValue'

// Which lifts are warmed up for, and what the warm-ups lead to.

const MAIN_MOVEMENTS = ['SQ', 'BN', 'DL', 'UP']
/** A to E in the older engine, else 1 to 6 of strength work and of each kind of accessory but the heaviest. */
const WARMUP_SLOTS = /^([A-E]|[12]?[1-6])$/

export function isWarmup({ exercise }: EngineLift): boolean {
  const { movement = '', category = '', type } = exercise ?? {}
  const isMain = MAIN_MOVEMENTS.includes(movement) || MAIN_MOVEMENTS.includes(category)
  return isMain && typeof type === 'string' && WARMUP_SLOTS.test(type)
}

type FirstSet = SetValue | OrvaneSetValue

const isOlderSet = (set: FirstSet): set is SetValue => 'intensity' in set

/** 0 when the set has none, -1 for as many as possible. */
export const getFirstWorkingSetRep = (firstSet: FirstSet | null | undefined): number =>
  (firstSet && (isOlderSet(firstSet) ? firstSet.reps : firstSet.data.reps)?.[0]) ?? 0

/**
 * The load of the first working set in the exercise's unit; nothing when it goes by effort or follows from sets that
 * aren't logged yet.
 */
export function getPlannedFirstWorkingSetWeight(
  lift: EngineLift,
  intensities: readonly number[] | null | undefined,
  firstSet: FirstSet | null | undefined,
  setIndex: number,
  exerciseDetails: ExerciseSettings | null | undefined,
  isOrvaneProgram: boolean,
): number | undefined {
  const [first = 0, second = first] = intensities ?? []
  if (lift.isRehab) return first
  if (isOrvaneProgram || !firstSet || !isOlderSet(firstSet) || !exerciseDetails) return undefined
  if (first >= 1 || Number.isInteger(first) || firstSet.shifter === -1) return undefined

  const set = { ...firstSet, set: setIndex }
  const base = getBaseWeight(set, set, exerciseDetails)
  if (!base?.amount) return undefined
  const unit = getExerciseUnit(exerciseDetails)
  const convert =
    unit === 'kg' ? convertLbsToKgAndRoundToNearestTwoPointFive : convertKgToLbsAndRoundToNearestFive
  const amount = base.units === unit ? base.amount : convert(base.amount)
  const load = withoutNoise(amount * (average([first, second]) + set.intensityAdj))
  return round(load, unit === 'lb' ? 5 : 2.5)
}
