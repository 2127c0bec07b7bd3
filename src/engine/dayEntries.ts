import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { SlotKey, SlotPreferences } from '#/model/slotTypes'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { LiftExercise, ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { isBridgeWeek, isLastWeekOfBlock, isPreparatoryWeek } from '#/model/weekCode'
import { getBenchmarks } from './dayBenchmarks'
import { getRehabRows, type RehabProgressionRow } from './rehabilitation'

export type DayLift = ProgramDayLift | RehabProgressionRow
/** A card of the workout: one lift, or accessories that are done together. */
export type DayEntry = DayLift | ProgramDayLift[]

export interface AssembledDay {
  allLiftingData: DayEntry[]
  /** The exercises whose documents the day needs, repeated where lifts share one. */
  liftsToFind: string[]
}

/** The id of the lift's document of preferences: "SQ1". A lift without a movement or slot has none. */
export function getSlotKey(lift: { exercise?: LiftExercise } | null | undefined): SlotKey | null {
  const { movement, type } = lift?.exercise ?? {}
  return movement && type ? (`${movement}${type}` as SlotKey) : null
}

/** The slots whose preferences steer the day, and whether the program has put an exercise there. */
export function getPreferenceSlots(
  mainLifts: readonly ProgramDayLift[] | null | undefined,
): { slotKey: SlotKey; hasExercise: boolean }[] {
  const slots = new Map<SlotKey, boolean>()
  for (const lift of mainLifts ?? []) {
    const slotKey = getSlotKey(lift)
    if (slotKey && !slots.has(slotKey)) slots.set(slotKey, Boolean(lift.exercise.exerciseShortcode))
  }
  return Array.from(slots, ([slotKey, hasExercise]) => ({ slotKey, hasExercise }))
}

function getDayNumber({ day, dayName, id }: ProgramDay): number {
  return day || WEEK_DAYS.findIndex(name => name === dayName?.toLowerCase()) + 1 || Number(id?.slice(-1)) || 1
}

/** What the lifter does, or did, in a lift's place. */
export const getDoneExercise = ({ exercise }: { exercise: LiftExercise }): string | undefined =>
  exercise.blockPreferenceExerciseShortcode || exercise.exerciseShortcode

/** A lift that was swapped on its day names the new exercise in both places. */
const isSwappedOnDay = ({ exerciseShortcode, blockPreferenceExerciseShortcode }: LiftExercise) =>
  !!exerciseShortcode && blockPreferenceExerciseShortcode === exerciseShortcode

/**
 * Whether a lift has the exercise that the lifter chooses for its slot. What was done keeps its own, also once the day is
 * open again, and so does a lift that was swapped on its day, until the next choice for the slot.
 */
export const followsSlot = (
  { blockType, status }: Pick<ProgramDay, 'blockType' | 'status'>,
  { exercise, results }: ProgramDayLift,
): boolean => Boolean(blockType) && status !== 'complete' && !results && !isSwappedOnDay(exercise)

function withSlotPreference(lift: ProgramDayLift, preferences: SlotPreferences | undefined): ProgramDayLift {
  const chosen = preferences?.exercises?.exerciseShortcode
  const exercise = chosen ? { ...lift.exercise, blockPreferenceExerciseShortcode: chosen } : lift.exercise
  return { ...lift, exercise, isAccessory: false, type: 'mainLift' }
}

const isPrescribed = ({ sets, isBridge, topSets, isTaper }: ProgramDayLift) =>
  Boolean(sets || isBridge || topSets || isTaper)

/** Powerlifters do accessories one by one, and so does everyone in light weeks and close to the meet. */
function hasSingleAccessories({ blockType, isTaper }: ProgramDay, programIndex: number | undefined): boolean {
  return (
    programIndex === 0 ||
    !blockType ||
    isPreparatoryWeek(blockType) ||
    isBridgeWeek(blockType) ||
    (blockType.startsWith('P') && isLastWeekOfBlock(blockType)) ||
    Boolean(isTaper)
  )
}

/** An object lists whole numbers first, rising, then the other keys as they came: that is the groups' order. */
function groupAccessories(accessories: readonly ProgramDayLift[]): ProgramDayLift[][] {
  const groups: Record<string, ProgramDayLift[]> = {}
  accessories.forEach((lift, index) => (groups[lift.accID ?? `acc${index}`] ??= []).push(lift))
  return Object.values(groups)
}

function getShortcodes({ exercise }: { exercise?: LiftExercise }): string[] {
  const programmed = exercise?.exerciseShortcode
  const chosen = exercise?.blockPreferenceExerciseShortcode
  return [programmed, chosen === programmed ? null : chosen].flatMap(code => code || [])
}

/** Everything the lifter does on a training day, in order: rehabilitation, main lifts, accessories. */
export function assembleDay({
  day,
  week,
  programIndex,
  slotPreferences,
  exercises,
}: {
  /** null: there is no such document. */
  day: ProgramDay | null
  week: Pick<ProgramWeek, 'trainingDayStatus'> | null
  /** 0 is powerlifting. */
  programIndex: number | undefined
  /** By slot key, of the day's own block type. */
  slotPreferences: Readonly<Partial<Record<string, SlotPreferences>>>
  /** By shortcode; nothing while they load. */
  exercises: Readonly<Record<string, ExerciseSettings | null>> | null | undefined
}): AssembledDay {
  if (!day) return { allLiftingData: [], liftsToFind: [] }

  const rehab = getRehabRows(day.rehab, week?.trainingDayStatus?.length ?? 0, getDayNumber(day))
  const mainLifts = (day.mainLifts ?? [])
    .filter(({ exercise }) => !rehab.movements.some(movement => movement === exercise?.movement))
    .map(lift =>
      withSlotPreference(lift, followsSlot(day, lift) ? slotPreferences[getSlotKey(lift) ?? ''] : undefined),
    )
  const accessories = (day.accLifts ?? []).filter(isPrescribed).map(lift => ({ ...lift, isAccessory: true }))

  const dayProgramming: DayEntry[] = [
    ...rehab.rows,
    ...mainLifts,
    ...(hasSingleAccessories(day, programIndex) ? accessories : groupAccessories(accessories)),
  ]
  return {
    allLiftingData: exercises
      ? getBenchmarks({ dayProgramming, blockType: day.blockType, exercisesWithSettings: exercises })
      : dayProgramming,
    liftsToFind: [
      ...rehab.rows.flatMap(getShortcodes),
      // Rehabilitation loads are fractions of the competition lifts' maxes.
      ...rehab.movements.map(movement => `${movement}0`),
      ...[...mainLifts, ...accessories].flatMap(getShortcodes),
    ],
  }
}
