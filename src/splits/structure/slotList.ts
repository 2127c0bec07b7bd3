import { getDayContainers, STRUCTURE_DAYS } from '#/engine/split/containers'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { getOrdinalNumber } from '#/model/numbers'
import { isMovementCode, orvaneFullNames, orvaneMainLiftShortcodes } from '#/model/orvaneMovements'
import type { ContainerKey, SlotKey } from '#/model/slotTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type { Weekday } from '#/model/types'
import { getSuffix } from '#/programming/weekEditor/positions/slotLists'
import type { ContainerLists } from './edits'
import { createUniqueIds, toContainerKey } from './week'

// A week's containers of one movement, with their slots, as the rows of a list.

export interface HeaderEntry {
  type: 'header'
  id: string
  day: Weekday
  tag: ContainerKey
  /** Where it stands among all containers of its day: "First movement". */
  description: string
}

export interface SlotEntry {
  type: 'exercise'
  id: string
  exercise: SlotKey
  exerciseName: string
  /** "Acc. Lower Reps" */
  exerciseType: string
}

export type SlotListEntry = HeaderEntry | SlotEntry

const isAccessory = (code: string) => !orvaneMainLiftShortcodes.some(main => main === code)

/** `movementCode` is that of a lift, of a kind of accessories, or "AC" for all of these. */
export function createSlotList(
  movementCode: string,
  { trainingDays, newStructure }: Pick<CustomTrainingSplit, 'trainingDays' | 'newStructure'>,
): SlotListEntry[] {
  if (!newStructure) return []
  const isShown = (container: ContainerKey) => {
    const code = container.slice(0, 2)
    return movementCode === 'AC' ? isAccessory(code) : code === movementCode
  }
  const toUniqueId = createUniqueIds()
  const listed = new Set<ContainerKey>()
  return sortTrainingDays(trainingDays).flatMap(([day], index) =>
    getDayContainers(newStructure, STRUCTURE_DAYS[index]!)
      .map(toContainerKey)
      .flatMap((tag, order): SlotListEntry[] => {
        if (!isShown(tag)) return []
        const description = `${getOrdinalNumber(order + 1)} movement`
        const header = { type: 'header', id: toUniqueId(`${day}-${tag}`), day, tag, description } as const
        // Weeks taken from a program can repeat a container on another day.
        const slots = listed.has(tag) ? [] : (newStructure[tag] ?? [])
        listed.add(tag)
        return [header, ...slots.map(slot => createSlot(slot, toUniqueId(slot)))]
      }),
  )
}

function createSlot(exercise: SlotKey, id: string): SlotEntry {
  const code = exercise.slice(0, 2)
  return {
    type: 'exercise',
    id,
    exercise,
    exerciseName: isMovementCode(code) ? orvaneFullNames[code] : 'Unknown',
    exerciseType: getSuffix(exercise).replace(' - ', ''),
  }
}

/** The kind of accessories that a week has first. */
export function findFirstAccessory(split: Parameters<typeof createSlotList>[1]): string | undefined {
  const slot = createSlotList('AC', split).find(entry => entry.type === 'exercise')
  return slot?.exercise.slice(0, 2)
}

/** The slots of each container, from the rows in their order. */
export function groupSlots(entries: readonly SlotListEntry[]): ContainerLists {
  const lists: ContainerLists = {}
  let list: SlotKey[] = []
  for (const entry of entries) {
    if (entry.type === 'header') list = lists[entry.tag] ??= []
    else list.push(entry.exercise)
  }
  return lists
}
