/*
 * Builds a training split from the days of a week, and counts the weekly sets of such a split. The
 * days become a structure in which each distinct exercise has a numbered container, and each day
 * lists its slots, its sets and its containers. The frequencies are then read back from the
 * containers of the days. The volume is computed from the slots and sets alone, which are matched
 * by position.
 */
import { COMBINED_CONTAINER_KEYS, STRUCTURE_DAYS } from '#/engine/split/containers'
import { isMovementCode, orvaneMainAndAccessoryLiftShortcodes } from '#/model/orvaneMovements'
import { formatIsoDay, formatShortDay, getCalendarDay } from '#/model/dates'
import type { CustomTrainingSplit, OrvaneBlockTypePreference, UserProgramData } from '#/model/detailsTypes'
import type { ContainerMovementCode, MovementCode, SlotKey, TrainingStructure } from '#/model/slotTypes'
import { createTrainingDays } from '#/model/trainingDays'
import type { ProgramWeek } from '#/model/types'
import { getBlockTypeShortNameFromWeek } from '#/model/weekCode'
import type { WeekExercise } from './weekExercises'

// A week of the program as a training split of the lifter's own.

type SourceExercise = Partial<Pick<WeekExercise, 'exerciseShortcode' | 'movement' | 'type' | 'sets'>>

export interface SplitSourceDay {
  /** From 1. */
  day: number
  exercises: readonly SourceExercise[]
}

const CONTAINER_CODES: readonly ContainerMovementCode[] = [
  ...orvaneMainAndAccessoryLiftShortcodes,
  'SH',
  'BA',
]
const CONTAINERS_PER_CODE = 24
const DEFAULT_SETS = 3

/**
 * Every code gets the keys 1 to 24, such as "SQ1" to "SQ24", each with an array of its own, so
 * containers that the week doesn't fill are present but empty.
 */
const createEmptyContainers = (): Record<string, SlotKey[]> =>
  Object.fromEntries(
    CONTAINER_CODES.flatMap(code =>
      Array.from({ length: CONTAINERS_PER_CODE }, (_, index) => [`${code}${index + 1}`, []]),
    ),
  )

/**
 * Movement and type are simply joined: "SQ" and "11" give "SQ11".
 */
const slotOf = ({ movement, type }: SourceExercise) => `${movement}${type}` as SlotKey
/** Tells one exercise in one kind of slot from all others of the week. */
const identityOf = (exercise: SourceExercise) => `${slotOf(exercise)} ${exercise.exerciseShortcode}`
/**
 * A type that doesn't start with a number counts as 0 and so sorts before the numbered ones.
 */
const typeNumberOf = ({ type }: SourceExercise) => Number.parseInt(String(type), 10) || 0

/** Numbers the exercises of each movement by their slot types: "SQ1", "SQ2" and so on. */
function assignContainers(exercises: readonly SourceExercise[]): Map<string, string> {
  // An exercise that recurs in the same slot type on several days shares one container. The same
  // exercise in another slot type gets another.
  const distinct = new Map(exercises.map(exercise => [identityOf(exercise), exercise]))
  // Compares as numbers, since as text "11" would come before "2". Equal types keep the order in
  // which the week first has them.
  const inOrder = [...distinct.values()].sort((a, b) => typeNumberOf(a) - typeNumberOf(b))
  const counts: Record<string, number> = {}
  return new Map(
    inOrder.map(exercise => {
      // Never missing here, because `createStructure` drops exercises without a movement
      // beforehand.
      const movement = exercise.movement!
      counts[movement] = (counts[movement] ?? 0) + 1
      return [identityOf(exercise), `${movement}${counts[movement]}`]
    }),
  )
}

/**
 * Sets may be a number or a list, of which the first entry counts. Missing sets, an empty list and
 * 0 all become 3.
 */
const setsOf = ({ sets }: SourceExercise): number => (Array.isArray(sets) ? sets[0] : sets) || DEFAULT_SETS

function createStructure(days: readonly SplitSourceDay[], dayCount: number): TrainingStructure {
  // The weeks before a meet have more days than a split.
  const named = days.slice(0, STRUCTURE_DAYS.length).map(({ day, exercises }) => ({
    day,
    exercises: exercises.filter(exercise => exercise.exerciseShortcode && exercise.movement),
  }))
  // Containers are numbered over all days at once, before any day is written, so that a container
  // means the same exercise throughout the week.
  const containers = assignContainers(named.flatMap(({ exercises }) => exercises))
  const structure: Record<string, SlotKey[] | number[]> = createEmptyContainers()
  // The identity starts with the slot and a space, so "SQ11 SQ300" puts "SQ11" into its container.
  for (const [identity, container] of containers) structure[container] = [identity.split(' ')[0] as SlotKey]

  // Each key starts as empty text, so days without exercises still have an entry.
  const combined: Record<string, string> = Object.fromEntries(COMBINED_CONTAINER_KEYS.map(key => [key, '']))
  for (const { day, exercises } of named) {
    // Slots and sets come from the same filtered list and must stay parallel:
    // `createVolumeFromMicrocycle` pairs them by index.
    structure[`day${day}`] = exercises.map(slotOf)
    structure[`day${day}Sets`] = exercises.map(setsOf)
    combined[`combinedContainerMainAndAccessory_${day}`] = exercises
      .map(exercise => `C-${containers.get(identityOf(exercise))}`)
      .join(',')
  }
  // Counts days, not exercises: "C-SQ2,C-SQ1" is one squat session.
  const sessionsOf = (movement: string) =>
    Object.values(combined).filter(text => text.includes(`C-${movement}`)).length
  return {
    ...structure,
    combinedContainer: combined as TrainingStructure['combinedContainer'],
    goal: 'PB',
    days: `${dayCount}Day`,
    frequency: ['SQ', 'BN', 'DL'].map(sessionsOf).join(''),
    style: '1',
    earlyLate: '0',
  }
}

function getTrainingDays(
  preference: Partial<OrvaneBlockTypePreference> | undefined,
  userProgramData: Partial<UserProgramData>,
) {
  const split = userProgramData.customTrainingSplits?.manuallyCreated?.[preference?.programName ?? '']
  // In manual mode the block's own weekdays are not consulted: if the named split isn't found, the
  // default weekdays apply.
  const chosen = preference?.mode === 'manual' ? split?.trainingDays : preference?.trainingDays
  return chosen ?? createTrainingDays()
}

/** The split is not stored yet. */
export function createMicrocycleFromProgramDays(
  weeklyProgramDays: readonly SplitSourceDay[],
  activeWeek: Pick<ProgramWeek, 'blockType' | 'trainingDaysCount'>,
  blockTypePreference: Partial<OrvaneBlockTypePreference> | undefined,
  userProgramData: Partial<UserProgramData>,
  now = new Date(),
): CustomTrainingSplit & { newStructure: TrainingStructure } {
  const today = getCalendarDay(now)
  const newStructure = createStructure(weeklyProgramDays, activeWeek.trainingDaysCount)
  // Reads one digit per lift, in the order squat, bench press, deadlift: "221" gives 2, 2 and 1.
  // This relies on each count staying below 10.
  const [squatFrequency, benchFrequency, deadliftFrequency] = [...newStructure.frequency].map(Number)
  // The name drops the century from the ISO date, so a week with the short name HYP on 1 June 2024
  // gives "HYP-24-06-01".
  return {
    programName: `${getBlockTypeShortNameFromWeek(activeWeek.blockType)}-${formatIsoDay(today).slice(2)}`,
    description: '',
    date: formatShortDay(today),
    timestamp: now.getTime(),
    combinedFrequency: newStructure.frequency,
    squatFrequency: squatFrequency!,
    benchFrequency: benchFrequency!,
    deadliftFrequency: deadliftFrequency!,
    daysPerWeek: activeWeek.trainingDaysCount,
    trainingDays: getTrainingDays(blockTypePreference, userProgramData),
    newStructure,
    isDraft: false,
  }
}

/** Weekly sets of every movement; one that the structure doesn't train has 3. */
export function createVolumeFromMicrocycle(
  newStructure: Partial<TrainingStructure> | null | undefined,
): Record<MovementCode, number> {
  const trained: Partial<Record<MovementCode, number>> = {}
  for (const day of STRUCTURE_DAYS) {
    newStructure?.[`day${day}`]?.forEach((slot, index) => {
      // The first two letters of a slot are its movement: "SQ11" counts towards "SQ".
      const movement = slot.slice(0, 2).toUpperCase()
      const sets = newStructure[`day${day}Sets`]?.[index]
      // Missing or 0 sets create no entry, so a movement with nothing else falls back to 3 below
      // instead of showing 0.
      if (sets && isMovementCode(movement)) trained[movement] = (trained[movement] ?? 0) + sets
    })
  }
  return Object.fromEntries(
    orvaneMainAndAccessoryLiftShortcodes.map(movement => [movement, trained[movement] ?? DEFAULT_SETS]),
  ) as Record<MovementCode, number>
}
