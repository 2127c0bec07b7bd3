/*
 * Works out how far the loads of the open day's main lifts should shift, grouped by movement. For
 * each main lift it gathers the exercise, the lifter's program data and the days of the week
 * before from the store, and hands them to the engine's calculation. Everything is read from the
 * state passed in and nothing is written, so the result is only as complete as the documents
 * loaded so far.
 */
import { getSlotKey, type DayEntry, type DayLift } from '#/engine/dayEntries'
import { getWeekSetCount } from '#/engine/newer/progressions'
import { getDaySetValues } from '#/engine/older/liftSettings'
import { getShifterWeight } from '#/engine/older/shifter'
import type { AdjustmentValues } from '#/engine/readiness'
import { readMovementCode } from '#/model/movements'
import type { MainLift } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import type { RootState } from '#/state/store'
import { selectCycleStructure, selectProgramData } from '../../documents/programDocuments'
import { selectUserDocuments } from '../../documents/userDocuments'
import { selectExercises } from '../../exercises/useExercises'
import { selectSlot } from '../../slots/slotPreferences'
import { selectAllLiftingData, type AllLiftingData } from '../allLiftingData'

/**
 * A movement code that isn't listed here gives undefined, and its lift is left out of the result.
 */
const MOVEMENTS: Readonly<Record<string, MainLift>> = {
  SQ: 'squat',
  BN: 'bench',
  DL: 'deadlift',
  UP: 'upperPull',
}

/** In the newer engine the lifter's preference for the slot says how many sets a week has. */
function withSetsOfWeek(state: RootState, lift: DayLift, blockType: string | undefined): DayLift {
  // Lifts of the older engine, and those without a slot, come back as they are. Others are copied
  // with a new `sets`, so the lift in the store isn't changed.
  const slotKey = getSlotKey(lift)
  if (!lift.isOrvaneProgram || !slotKey) return lift
  const preference = selectSlot(state, getBlockTypeFromWeek(blockType), slotKey)
  const cycleStructure = selectCycleStructure(state)
  return { ...lift, sets: getWeekSetCount({ lift, preference, blockType, cycleStructure }) }
}

function getAdjustment(state: RootState, lift: DayLift, open: AllLiftingData): number {
  const { activeDay: day, activeWeek: week } = open
  const exercises = selectExercises(state)
  const exerciseDetails = exercises[lift.exercise.exerciseShortcode ?? '']
  const currentWeek = day?.week ?? 0
  // The shifter looks one week back: in week 3 it gets the days of week 2. With no day open the
  // query asks for week -1.
  const programDays = selectUserDocuments(state, 'programDays', ['week', '==', currentWeek - 1])
  return getDaySetValues({
    lift: withSetsOfWeek(state, lift, day?.blockType),
    exerciseDetails,
    exercises,
    day,
    week,
    userProgramData: selectProgramData(state),
    shifter: getShifterWeight({
      lift,
      currentWeek,
      exerciseDetails,
      programDays: Object.values(programDays ?? {}),
    }),
  }).adjustment
}

/** What the open day's main lifts have shown, worked out from the day itself: no card has to be on the screen. */
export function getAdjustmentValues(state: RootState): AdjustmentValues {
  const values: AdjustmentValues = { squat: {}, bench: {}, deadlift: {}, upperPull: {} }
  const open = selectAllLiftingData(state)
  const isMainLift = (entry: DayEntry): entry is DayLift => !Array.isArray(entry) && !entry.isAccessory
  // The key is the place in the whole list, and skipped entries still count. With a squat first
  // and a bench second, the result is `squat: { 0: … }` and `bench: { 1: … }`. While the list is
  // undefined, all four movements stay empty.
  open.allLiftingData?.forEach((entry, index) => {
    if (!isMainLift(entry)) return
    const movement = MOVEMENTS[readMovementCode(entry.movement)]
    if (movement) values[movement][index] = getAdjustment(state, entry, open)
  })
  return values
}
