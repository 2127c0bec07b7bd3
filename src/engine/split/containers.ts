import { slotTypes } from '#/model/slotDefaults'
import type { CombinedContainerKey, ContainerKey, SlotKey, TrainingStructure } from '#/model/slotTypes'
import { isMovementCode, orvaneMainLiftShortcodes } from '#/model/orvaneMovements'

// A week's containers: ordered groups of slots of one movement, which the text of a day names as "C-SQ1,C-BN1".

export const STRUCTURE_DAYS = [1, 2, 3, 4, 5, 6, 7] as const
export type StructureDay = (typeof STRUCTURE_DAYS)[number]

export const COMBINED_CONTAINER_KEYS: readonly CombinedContainerKey[] = STRUCTURE_DAYS.map(
  (day): CombinedContainerKey => `combinedContainerMainAndAccessory_${day}`,
)

const MOST_CONTAINERS = 18
/** Containers or slots. Far more than anybody trains, but a stored split can hold any number. */
const MOST_A_DAY = 100

/** The containers of a day, in order, from its text "C-SQ1,C-BN1". */
export function getDayContainers(structure: TrainingStructure, day: StructureDay): ContainerKey[] {
  const text = structure.combinedContainer?.[`combinedContainerMainAndAccessory_${day}`]
  return getReferences(text).map(reference => reference.slice(reference.indexOf('-') + 1) as ContainerKey)
}

function getReferences(text: string | null | undefined): string[] {
  return (text ?? '')
    .split(',', MOST_A_DAY)
    .map(reference => reference.trim())
    .filter(Boolean)
}

export function getDaySlots(structure: TrainingStructure, day: StructureDay): SlotKey[] {
  const containers = getDayContainers(structure, day)
  return containers.flatMap(key => structure[key]?.slice(0, MOST_A_DAY) ?? []).slice(0, MOST_A_DAY)
}

/** Structures are flat: their values are texts, lists and the record of day texts. */
export function copyStructure<Structure extends object>(structure: Structure): Structure {
  const copy = { ...structure }
  for (const key of Object.keys(copy) as (keyof Structure)[]) {
    const value = copy[key]
    if (Array.isArray(value)) copy[key] = [...value] as typeof value
    else if (typeof value === 'object' && value) copy[key] = { ...value }
  }
  return copy
}

const isContainerKey = (key: string): key is ContainerKey => /^[A-Z]{2}\d+$/.test(key)
const getContainerNumber = (key: ContainerKey) => Number(key.slice(2))

/**
 * A copy in which containers hold one slot each: the slots behind a container's first move on to a free container
 * of the same movement, which follows it on its day.
 */
export function splitAllCombinedContainersIntoSeperateContainers<Structure extends TrainingStructure>(
  structure: Structure,
): Structure {
  const result = copyStructure(structure)
  const containers: Partial<Record<ContainerKey, SlotKey[]>> = result
  const splitOff = new Map<string, ContainerKey>()

  const keys = Object.keys(result)
    .filter(isContainerKey)
    .sort((a, b) => getContainerNumber(a) - getContainerNumber(b))
  for (const movement of new Set(keys.map(key => key.slice(0, 2)))) {
    const group = keys.filter(key => key.startsWith(movement))
    const waiting = [...group]
    for (const key of waiting) {
      const [first, ...others] = containers[key] ?? []
      if (!first || others.length === 0) continue
      let target = group.find(each => !containers[each]?.length)
      if (!target) {
        target = `${movement}${getContainerNumber(group.at(-1)!) + 1}` as ContainerKey
        group.push(target)
      }
      containers[key] = [first]
      containers[target] = others
      splitOff.set(key, target)
      waiting.push(target)
    }
  }

  const withSplitOff = (reference: string): string[] => {
    const next = splitOff.get(reference.slice(2))
    return next ? [reference, ...withSplitOff(`C-${next}`)] : [reference]
  }
  for (const key of COMBINED_CONTAINER_KEYS) {
    result.combinedContainer[key] = getReferences(result.combinedContainer[key])
      .flatMap(withSplitOff)
      .join(',')
  }
  return result
}

/** The first reference "C-SQ1" to "C-SQ18" that no day uses. */
export function getNextAvailableContainer(
  code: string,
  structure: TrainingStructure | null | undefined,
): string | null {
  if (!structure) return null
  const used = new Set(
    COMBINED_CONTAINER_KEYS.flatMap(key => getReferences(structure.combinedContainer?.[key])),
  )
  for (let number = 1; number <= MOST_CONTAINERS; number++) {
    const reference = `C-${code}${number}`
    if (!used.has(reference)) return reference
  }
  return null
}

/** Accessories are done for lower reps first, then for higher ones. */
const ACCESSORY_TYPES = [...slotTypes.slice(6, 18), ...slotTypes.slice(0, 6), ...slotTypes.slice(18)]

/** The slots of a movement that no container holds, best first; null when there is none. */
export function getAllAvailableExerciseCodes(
  code: string,
  structure: TrainingStructure | null | undefined,
): SlotKey[] | null {
  if (!structure) return null
  const containers = Object.entries(structure).filter(([key]) => key.startsWith(code))
  const used = new Set(containers.flatMap(([, slots]) => slots))
  const types = orvaneMainLiftShortcodes.some(main => main === code) ? slotTypes : ACCESSORY_TYPES
  const free = types.map(type => `${code}${type}` as SlotKey).filter(slot => !used.has(slot))
  return free.length ? free : null
}

/** What a reference such as "C-SQ1" stands for. No screen uses it. */
export function parsePriorityContainerExercise(reference: string) {
  const exerciseKey = reference.replace(/^C-/, '')
  const exerciseCode = exerciseKey.slice(0, 2)
  return {
    exerciseKey,
    exerciseCode,
    priorityContainer: Number(exerciseKey.slice(2)),
    isMain: orvaneMainLiftShortcodes.some(code => code === exerciseCode),
  }
}

/** No screen uses it. */
export function getExerciseCount(structure: TrainingStructure, container: ContainerKey): number {
  return structure[container]?.length ?? 0
}

/** The week's layout alone: header, day texts and the first seven containers of every movement. No screen uses it. */
export function filterMainAndAccessoryLiftCombination(structure: TrainingStructure) {
  const { days, frequency, style, goal, earlyLate, combinedContainer } = structure
  const containers = Object.entries(structure).filter(
    ([key]) =>
      isContainerKey(key) &&
      getContainerNumber(key) <= 7 &&
      (isMovementCode(key.slice(0, 2)) || /^(SH|BA)/.test(key)),
  )
  return copyStructure({
    days,
    frequency,
    style,
    goal,
    earlyLate,
    combinedContainer,
    ...Object.fromEntries(containers),
  })
}
