/*
 * Turns a training structure into display data for one week. getMicrocycleDayData picks the days
 * that have containers, matches them with weekdays and builds a card for each container, with its
 * sets summed. The graph function starts from those cards, so both show the same days in the same
 * order, and keeps only the fields that a bar needs.
 */
import type { GraphColor, GraphContainer, GraphTextColor, MicrocycleGraphDay } from '#/model/microcycleGraph'
import type { ContainerKey, SlotKey, TrainingStructure } from '#/model/slotTypes'
import { placeDays } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { getDayContainers, STRUCTURE_DAYS, type StructureDay } from './containers'
import { getMovementIndexFromCode } from '#/model/orvaneMovements'

// A training week as cards and as a bar graph.

/** By movement index; all accessories share the last. */
const COLORS: readonly GraphColor[] = ['squatData', 'benchData', 'deadliftData', 'gray1']
/**
 * Read with the same index as COLORS, so the two lists must keep the same order and length.
 */
const TEXT_COLORS: readonly GraphTextColor[] = ['onSquatData', 'onBenchData', 'onDeadliftData', 'gray1']

/**
 * Keyed by container, not by movement: SQ2 finds nothing here, so it has no primary movement and
 * gets no MAIN label in the graph.
 */
const PRIMARY_MOVEMENTS: Readonly<Record<string, string>> = { SQ1: 'Squat', BN1: 'Bench', DL1: 'Deadlift' }

export interface MicrocycleContainer extends Omit<GraphContainer, 'label'> {
  movementIndex: number
  /** The kinds of its slots. */
  secondaryText: string
  /** The sets of each slot. */
  exerciseIndices: number[]
  setCount: number
}

export interface MicrocycleDayData {
  /** "DAY 1" */
  day: string
  /** "Monday", or "" without chosen weekdays. */
  weekDay: string
  exercises: MicrocycleContainer[]
}

const SLOT_KINDS = ['Strength', 'Compound', 'Isolation']

/**
 * The tens digit picks the kind, and a last digit of 0 gives none. SQ11 has floor(11 / 10) = 1,
 * Compound; 31 runs past the list and gives an empty string, which the card's text leaves out.
 */
function getSlotKind(slot: SlotKey): string {
  const number = Number(slot.slice(2))
  return number % 10 ? (SLOT_KINDS[Math.floor(number / 10)] ?? '') : ''
}

function createContainer(
  structure: TrainingStructure,
  day: StructureDay,
  key: ContainerKey,
): MicrocycleContainer {
  const slots = structure[key] ?? []
  const daySlots = structure[`day${day}`] ?? []
  // Set counts are stored by position in the whole day's slot list, not in the container's, so
  // each slot is first looked up there. A slot that the day doesn't list counts 0 sets.
  const exerciseIndices = slots.map(slot => structure[`day${day}Sets`]?.[daySlots.indexOf(slot)] ?? 0)
  const movementCode = key.slice(0, 2)
  const movementIndex = getMovementIndexFromCode(movementCode)
  return {
    movementCode,
    movementIndex,
    color: COLORS[movementIndex]!,
    textColor: TEXT_COLORS[movementIndex]!,
    text: key,
    secondaryText: slots.map(getSlotKind).filter(Boolean).join(', '),
    exerciseIndices,
    numberOfExercises: slots.length,
    setCount: exerciseIndices.reduce((sum, sets) => sum + sets, 0),
    primaryMovement: PRIMARY_MOVEMENTS[key] ?? '',
  }
}

type ChosenDays = Partial<TrainingDays> | null | undefined

/** The days that have work. */
export function getMicrocycleDayData(
  structure: TrainingStructure | null | undefined,
  trainingDays?: ChosenDays,
): MicrocycleDayData[] {
  if (!structure?.combinedContainer) return []
  const usedDays = STRUCTURE_DAYS.filter(day => getDayContainers(structure, day).length)
  // Must hold one entry for each used day in the same order, since the cards below read it by
  // index.
  const weekdays = placeDays(usedDays, trainingDays).map(day =>
    day ? day[0]!.toUpperCase() + day.slice(1) : '',
  )
  return usedDays.map((day, index) => ({
    day: `DAY ${day}`,
    weekDay: weekdays[index]!,
    exercises: getDayContainers(structure, day).map(key => createContainer(structure, day, key)),
  }))
}

export function getMicrocycleBlockGraphData({
  newStructure,
  trainingDays,
  includeAccessories,
}: {
  newStructure: TrainingStructure | null | undefined
  trainingDays?: ChosenDays
  includeAccessories?: boolean
}): MicrocycleGraphDay[] {
  // Accessories are recognised by their gray color, so another last entry in COLORS would let them
  // through the filter.
  return getMicrocycleDayData(newStructure, trainingDays).map(({ weekDay, exercises }) => ({
    day: weekDay[0],
    exercises: exercises
      .filter(({ color }) => includeAccessories || color !== 'gray1')
      .map(({ movementCode, color, textColor, text, primaryMovement, numberOfExercises }) => ({
        movementCode,
        color,
        textColor,
        text,
        primaryMovement,
        numberOfExercises,
        ...(primaryMovement && { label: 'MAIN' as const }),
      })),
  }))
}
