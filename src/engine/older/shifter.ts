import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import { getSlotType, isAccessory, isBridge, isSetProgram, type EngineLift } from './liftKinds'
import { convertLoad } from '../loadUnits'
import { getExerciseUnit, hideOtherLoads, readLoggedSets } from '../loggedSets'
import { toList } from '#/model/numberLists'

// Some main lifts take their working weight from what the lifter did in the same slot a week before.

/** No shifter applies. */
export const NO_SHIFTER = 0
/** The lift has a shifter, but last week gives no weight. */
const SHIFTER_NOT_FOUND = -1

export const hasShifter = (lift: EngineLift): boolean =>
  lift.shifter !== 'FALSE' && !isSetProgram(lift) && !isBridge(lift) && !isAccessory(lift)

/** Tags end in the lift's id ("SQ_1_0"), which changes from day to day. */
const hasSlot = (day: ProgramDay, slot: string): boolean =>
  !!day.movements?.some(tag => tag.split('_').slice(0, 2).join('_') === slot)

/** The base weight of a shifter lift in the exercise's unit, else `NO_SHIFTER` or `SHIFTER_NOT_FOUND`. */
export function getShifterWeight({
  lift,
  currentWeek,
  exerciseDetails,
  programDays,
}: {
  lift: EngineLift
  currentWeek: number
  exerciseDetails: ExerciseSettings | null | undefined
  /** The program's days, last week's at least. */
  programDays: Iterable<ProgramDay | null | undefined>
}): number {
  if (!hasShifter(lift)) return NO_SHIFTER
  const type = getSlotType(lift)
  const slot = `${lift.exercise?.movement}_${type}`
  const day = [...programDays].find(each => each?.week === currentWeek - 1 && hasSlot(each, slot))
  const lastLift = day?.mainLifts?.find(
    each =>
      each.exercise.exerciseShortcode === exerciseDetails?.exerciseShortcode && getSlotType(each) === type,
  )
  const unit = getExerciseUnit(exerciseDetails)
  const weights = [
    ...readLoggedSets(hideOtherLoads(lastLift?.performance, exerciseDetails?.exerciseShortcode)).values(),
  ]
    .filter(set => set.weight > 0)
    .map(set => convertLoad(set.weight, set.units, unit))
  const [first, ...others] = weights
  if (first === undefined) return SHIFTER_NOT_FOUND
  if (others.length === 0 && lastLift?.dropset) return first * (toList(lift.dropPercentage)[0] ?? 1)
  if (lift.shifter === 'PreviousWeekLightest') return Math.min(...weights)
  return others.length > 0 ? Math.max(...others) : first
}
