import { followsSlot, getSlotKey } from '#/engine/dayEntries'
import { getWeekSetCount, type CycleBlocks } from '#/engine/newer/progressions'
import type { SlotKey, SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay } from '#/model/types'
import type { WeekExerciseItem, WeekExerciseListItem } from '#/program/week/weekExercises'
import type { ArrangedLift, UpdatedDayData } from './rearrangeBlock'

// The week that the editor shows is one list: each day's header, and its exercises behind it.

export const slotOf = (item: WeekExerciseListItem): SlotKey | null =>
  item.type === 'exercise' ? getSlotKey(item.fullMainLift) : null

/**
 * Gives the exercises ids that stay while their day, or what stands around them, changes. A slot stands once in a week;
 * older weeks can hold one twice.
 */
export function identifyItems(list: readonly WeekExerciseListItem[]): WeekExerciseListItem[] {
  const slots = list.map(slotOf)
  return list.map((item, index): WeekExerciseListItem => {
    const slot = slots[index]
    if (item.type === 'header' || !slot) return item
    const isUnique = slots.indexOf(slot) === slots.lastIndexOf(slot)
    return { ...item, id: isUnique ? slot : `${slot}-${item.day}-${item.liftID}` }
  })
}

interface Week {
  /** Of the item's slot. */
  preferences: SlotPreferences | null | undefined
  /** The item's. */
  day: Pick<ProgramDay, 'blockType' | 'status'>
  cycleStructure: CycleBlocks
}

/** An exercise as the lifter does it this week: with what they have chosen for its slot. */
export function overrideLiftValues(
  item: WeekExerciseItem,
  { preferences, day, cycleStructure }: Week,
): WeekExerciseItem {
  const chosen = followsSlot(day, item.fullMainLift) ? preferences?.exercises?.exerciseShortcode : null
  const code = chosen || item.exerciseName
  const sets = getWeekSetCount({
    lift: item,
    preference: preferences,
    blockType: day.blockType,
    cycleStructure,
  })
  return { ...item, exerciseShortcode: code, exerciseName: code, sets }
}

function insertIntoDay(list: WeekExerciseListItem[], item: WeekExerciseListItem): void {
  const header = list.findIndex(({ type, day }) => type === 'header' && day === item.day)
  const next = list.findIndex(({ type }, index) => type === 'header' && index > header)
  list.splice(header < 0 || next < 0 ? list.length : next, 0, item)
}

/**
 * The newest content in the lifter's order. `unsaved` holds the ids as the lifter has put them: what is gone is left
 * out, and what is new stands at the end of its day.
 */
export function reconcileWithIncoming(
  unsaved: readonly string[],
  incoming: readonly WeekExerciseListItem[],
): WeekExerciseListItem[] {
  const newest = new Map(incoming.map(item => [item.id, item]))
  const list = unsaved.flatMap(id => newest.get(id) ?? [])
  for (const item of incoming) if (!unsaved.includes(item.id)) insertIntoDay(list, item)
  return list
}

/** The list with an exercise some places further, maybe in another day; nothing where it can't go on. */
export function moveItem(
  list: readonly WeekExerciseListItem[],
  id: string,
  step: number,
): WeekExerciseListItem[] | undefined {
  const from = list.findIndex(item => item.id === id)
  const to = from + step
  if (to < 1 || to >= list.length) return // above the first day, or below the last
  const moved = [...list]
  moved.splice(to, 0, ...moved.splice(from, 1))
  return moved
}

/** What the list says about each day. */
export function buildUpdatedDayData(list: readonly WeekExerciseListItem[]): UpdatedDayData {
  const days = new Map<number, ArrangedLift[]>()
  let lifts: ArrangedLift[] = []
  for (const item of list) {
    const slotKey = slotOf(item)
    if (item.type === 'header') days.set(item.day, (lifts = []))
    else if (slotKey) lifts.push({ slotKey, day: item.day, liftID: item.liftID })
  }
  return days
}
