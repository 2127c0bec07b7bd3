import { getSlotKind, type SlotKind } from '#/data/slots'
import {
  COMBINED_CONTAINER_KEYS,
  getAllAvailableExerciseCodes,
  getDayContainers,
  getNextAvailableContainer,
  STRUCTURE_DAYS,
} from '#/engine/split/containers'
import { orvaneMainLiftShortcodes } from '#/model/orvaneMovements'
import type { ContainerKey, SlotKey, SlotType, TrainingStructure } from '#/model/slotTypes'
import type { SplitEdit } from '#/program/week/trainingSplits'
import { calculateFrequency, getStackedBarData, toContainerKey, transformData, type DayTexts } from './week'

// What a lifter does to the week of a training split. Each makes the new record from the newest one, which can hold
// changes that the lifter hasn't seen yet.

export type ContainerLists = { [Key in ContainerKey]?: SlotKey[] }

/**
 * Lists in the order in which the lifter has arranged them. What was deleted meanwhile stays away, and what they
 * couldn't see stays in its list.
 */
function rearrange<Item>(
  stored: readonly (readonly Item[])[],
  arranged: readonly (readonly Item[])[],
): Item[][] {
  const existing = new Set(stored.flat())
  const seen = new Set(arranged.flat())
  return stored.map((items, index) => [
    ...(arranged[index] ?? []).filter(item => existing.has(item)),
    ...items.filter(item => !seen.has(item)),
  ])
}

const getContainers = (combinedContainer: DayTexts): ContainerKey[][] =>
  STRUCTURE_DAYS.map(day =>
    getDayContainers({ combinedContainer } as TrainingStructure, day).map(toContainerKey),
  )

const toDayTexts = (days: readonly (readonly ContainerKey[])[]) =>
  Object.fromEntries(
    COMBINED_CONTAINER_KEYS.map((key, day) => [key, days[day]!.map(container => `C-${container}`).join(',')]),
  ) as DayTexts

const onStructure =
  (edit: (structure: TrainingStructure) => TrainingStructure): SplitEdit =>
  split =>
    split.newStructure ? { ...split, newStructure: edit(split.newStructure) } : split

/** Changes of the containers count the sessions of each lift anew. */
function onWeek(edit: (structure: TrainingStructure) => TrainingStructure): SplitEdit {
  return before => {
    if (!before.newStructure) return before
    const split = onStructure(edit)(before)
    const items = transformData(getStackedBarData(split))
    const [squatFrequency, benchFrequency, deadliftFrequency] = orvaneMainLiftShortcodes.map(code =>
      calculateFrequency(items, code),
    ) as [number, number, number]
    return {
      ...split,
      squatFrequency,
      benchFrequency,
      deadliftFrequency,
      combinedFrequency: `${squatFrequency}${benchFrequency}${deadliftFrequency}`,
    }
  }
}

const arrangeDays = (structure: TrainingStructure, dayTexts: DayTexts) =>
  toDayTexts(rearrange(getContainers(structure.combinedContainer), getContainers(dayTexts)))

export const arrangeContainers = (dayTexts: DayTexts): SplitEdit =>
  onWeek(structure => ({ ...structure, combinedContainer: arrangeDays(structure, dayTexts) }))

/**
 * Its number and its slots are free again. `dayTexts` is the week without it, as the lifter has arranged it by then.
 */
export const deleteContainer = (container: ContainerKey, dayTexts: DayTexts): SplitEdit =>
  onWeek(structure => {
    const days = getContainers(arrangeDays(structure, dayTexts))
    // Weeks taken from a program can repeat a container on another day.
    if (getContainers(dayTexts).flat().includes(container))
      return { ...structure, combinedContainer: toDayTexts(days) }
    const texts = toDayTexts(days.map(containers => containers.filter(each => each !== container)))
    return {
      ...structure,
      ...(structure[container] && { [container]: [] }),
      combinedContainer: Object.fromEntries(
        Object.entries(texts).map(([key, text]) => [key, text || null]),
      ) as DayTexts,
    }
  })

/** At the end of a day, by its position in the week. Without `slot` it gets the movement's next free one. */
export const addContainer = (day: number, movement: string, slot?: SlotKey): SplitEdit =>
  onWeek(structure => {
    const days = getContainers(structure.combinedContainer)
    const reference = getNextAvailableContainer(movement, {
      ...structure,
      combinedContainer: toDayTexts(days),
    })
    const free = getFreeSlots(movement, structure)
    const added = slot ?? free[0]
    if (!reference || !added || !free.includes(added) || !days[day]) return structure
    const container = reference.slice(2) as ContainerKey
    days[day].push(container)
    return { ...structure, [container]: [added], combinedContainer: toDayTexts(days) }
  })

/** The slots of some containers, as the lifter has arranged them. */
export const arrangeSlots = (lists: ContainerLists): SplitEdit =>
  onStructure(structure => {
    const keys = Object.keys(lists) as ContainerKey[]
    const arranged = rearrange(
      keys.map(key => structure[key] ?? []),
      keys.map(key => lists[key]!),
    )
    const changed = keys.flatMap((key, index) =>
      // A day can name a container that has no list yet.
      structure[key] || arranged[index]!.length ? [[key, arranged[index]]] : [],
    )
    return { ...structure, ...Object.fromEntries(changed) }
  })

/** Of a movement that no container holds, best first. */
export const getFreeSlots = (movement: string, structure: TrainingStructure, kind?: SlotKind): SlotKey[] =>
  (getAllAvailableExerciseCodes(movement, structure) ?? []).filter(slot => !kind || kindOf(slot) === kind)

const kindOf = (slot: SlotKey) => getSlotKind(slot.slice(2) as SlotType)

/** Puts others, or none, in the place of a slot. */
const replaceSlot = (
  slot: SlotKey,
  getReplacements: (structure: TrainingStructure) => SlotKey[],
): SplitEdit =>
  onStructure(structure => {
    const container = getContainers(structure.combinedContainer)
      .flat()
      .find(key => structure[key]?.includes(slot))
    if (!container) return structure
    const replacements = getReplacements(structure)
    const slots = structure[container]!.flatMap(each => (each === slot ? replacements : each))
    return { ...structure, [container]: slots }
  })

export const deleteSlot = (slot: SlotKey): SplitEdit => replaceSlot(slot, () => [])

/** The slot becomes the best free one of another kind. */
export const changeSlotKind = (slot: SlotKey, kind: SlotKind): SplitEdit =>
  replaceSlot(slot, structure => [getFreeSlots(slot.slice(0, 2), structure, kind)[0] ?? slot])

/** Adds the best free slot of a container's movement; whoever lifts equipped begins their lifts with equipped work. */
export const addSlot = (container: ContainerKey, isEquipped: boolean): SplitEdit =>
  onStructure(structure => {
    const movement = container.slice(0, 2)
    const isLift = orvaneMainLiftShortcodes.some(code => code === movement)
    const [first] = [
      ...(isLift && isEquipped ? getFreeSlots(movement, structure, 'supplement') : []),
      ...getFreeSlots(movement, structure),
    ]
    return first ? { ...structure, [container]: [...(structure[container] ?? []), first] } : structure
  })
