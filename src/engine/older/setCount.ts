import type { ExerciseSettings } from '#/model/exerciseTypes'
import {
  isBenchmarkProgram,
  isBridge,
  isBridgeAccessory,
  isRehab,
  isSetProgram,
  isSpecialBridgeMovement,
  type EngineLift,
} from './liftKinds'
import { getLastLogged } from '../loggedSets'
import { clamp, toList } from '#/model/numberLists'
import { getPrescription, getRepType } from './repTypes'

/** Half the sets, or a number of sets more or less. */
export type SetOffset = number | 'half'

interface PlannedCount {
  count: number
  /** The counts that the program allows. */
  setRange?: number[]
}

function fromRange(counts: readonly number[]): PlannedCount | undefined {
  if (counts.length === 0 || !counts.every(Number.isFinite)) return undefined
  const low = Math.min(...counts)
  return { count: low, setRange: [low, Math.max(...counts)] }
}

/** Taper and preparatory work: the drop sets count when there are any. */
function countSetProgram(lift: EngineLift): PlannedCount | undefined {
  const counts = [...toList(lift.topSets), ...toList(lift.dropSetAmt)]
  const planned = fromRange(counts)
  const hasDropSets = (toList(lift.dropPercentage)[0] ?? 0) > 0
  return planned && hasDropSets ? { ...planned, count: Math.max(...counts) } : planned
}

function countBridgeLift(lift: EngineLift, exerciseDetails: ExerciseSettings): PlannedCount | undefined {
  const sets = toList(lift.sets)
  if (isSpecialBridgeMovement(lift)) {
    if (sets[0] === undefined) return undefined
    return lift.exercise?.category === 'AB' ? { count: sets[0], setRange: [...sets] } : { count: sets[0] }
  }
  const repsPerSet = lift.repsPerSet ?? []
  const isAccessory = isBridgeAccessory(lift)
  const totalReps = isAccessory
    ? (getPrescription(lift, getRepType(exerciseDetails))?.reps ?? [])
    : toList(lift.totalReps)
  return fromRange([
    Math.ceil(Math.min(...totalReps) / Math.max(...repsPerSet)),
    Math.ceil(Math.max(...totalReps) / Math.min(...repsPerSet)) + (isAccessory ? 0 : 1),
  ])
}

function countPlanned(lift: EngineLift, exerciseDetails: ExerciseSettings): PlannedCount | undefined {
  if (isRehab(lift)) return lift.SRI && { count: lift.SRI[0], setRange: [lift.SRI[0]] }
  if (isBridge(lift)) return countBridgeLift(lift, exerciseDetails)
  return isSetProgram(lift) ? countSetProgram(lift) : undefined
}

/** Of a lift. Nobody does as many, but no stored count may keep the back end busy. */
const MOST_SETS = 100

/** How many sets the lifter does today. */
export function getSetCount({
  lift,
  exerciseDetails,
  sets,
  setOffset,
  userAddedSets,
  userRemovedSets,
}: {
  lift: EngineLift
  exerciseDetails: ExerciseSettings
  /** The program's count, for lifts without a rule of their own. */
  sets: number
  setOffset: SetOffset
  userAddedSets: number
  /** Below 0. */
  userRemovedSets: number
}): PlannedCount {
  const { count, setRange } = countPlanned(lift, exerciseDetails) ?? { count: sets }
  const changes = userAddedSets + userRemovedSets
  const offset = isBridge(lift) ? 0 : setOffset
  // A bad day costs sets, never the whole lift: the last heavy single in front of a meet is a single set.
  const today =
    offset === 'half'
      ? Math.ceil((count + changes) / 2)
      : Math.max(count + offset, Math.min(count, 1)) + changes
  // No logged set must disappear. Benchmark lifts follow from the plan's count: with the log it would grow ever further.
  const least = isBenchmarkProgram(lift) ? 0 : getLastLogged(lift.performance)
  return { count: clamp(Math.max(today, least), 0, MOST_SETS), setRange }
}
