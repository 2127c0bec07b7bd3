import type { ExerciseSettings } from '#/model/exerciseTypes'
import {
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
  const [low, high] = [Math.min(...counts), Math.max(...counts)]
  return { count: low, setRange: low === high ? [low] : [low, high] }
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
  if (isRehab(lift)) return fromRange(toList(lift.SRI?.[0]).map(Number))
  if (isBridge(lift)) return countBridgeLift(lift, exerciseDetails)
  return isSetProgram(lift) ? countSetProgram(lift) : undefined
}

/** Of a lift. Nobody does as many, but the lists that follow from a stored count must end. */
const MOST_SETS = 100

interface SetCount extends PlannedCount {
  /** Sets that are planned or wished for. `count` has those, too, that are only logged. */
  askedCount: number
}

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
}): SetCount {
  const { count, setRange } = countPlanned(lift, exerciseDetails) ?? { count: sets }
  const lastLogged = getLastLogged(lift.performance)
  const offset = isBridge(lift) ? 0 : setOffset
  // A bad day costs sets, never the whole lift: the last heavy single in front of a meet is a single set.
  const today = offset === 'half' ? Math.ceil(count / 2) : Math.max(count + offset, Math.min(count, 1))
  // Each press on plus or minus is worth a whole set, however many are planned today.
  const askedCount = clamp(today + userAddedSets + userRemovedSets, 0, MOST_SETS)
  // The sets behind a gap in the log must not disappear.
  return { count: Math.min(Math.max(askedCount, lastLogged), MOST_SETS), askedCount, setRange }
}
