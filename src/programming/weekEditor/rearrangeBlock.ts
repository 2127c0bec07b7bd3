import { followsSlot, getSlotKey } from '#/engine/dayEntries'
import { getProgressionOffset, type CycleBlocks } from '#/engine/newer/progressions'
import type { SlotKey } from '#/model/slotTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { changeMainLifts, getNextLiftID, isLogged } from './dayLifts'

// The lifter arranges one week, and every week of its block follows. Each week keeps its own lifts with their sets and
// loads: they only change their places.

/** A lift of the arranged week, and where it is stored. */
export interface ArrangedLift {
  slotKey: SlotKey
  day: number
  liftID: number
}

/** The lifts that the lifter wants on each day, in order. */
export type UpdatedDayData = ReadonlyMap<number, readonly ArrangedLift[]>

interface BlockDay {
  week: number
  day: number
  fields: ProgramDay
}

/** In place of the day of a lift that the week doesn't have yet. */
const NEW = 0

interface StoredLift {
  lift: ProgramDayLift
  day: number
  /** It can't leave its day. */
  isFixed: boolean
  /** It is still to be done. */
  isAhead: boolean
}

interface Rearrangement {
  /** The number of the week that the lifter has arranged. */
  week: number
  updatedDayData: UpdatedDayData
  cycleStructure: CycleBlocks
  /** The exercise that the lifter has chosen for a slot. */
  getChosenExercise: (slotKey: SlotKey) => string | null | undefined
}

const OPEN_STATUSES: readonly ProgramDay['status'][] = ['pending', 'active', 'skipped', 'complete']
const canChange = ({ fields }: BlockDay) => OPEN_STATUSES.includes(fields.status) && !fields.isTaper

const isOver = ({ fields: { status } }: BlockDay) => status === 'complete' || status === 'skipped'

function listLifts(days: readonly BlockDay[], { week, updatedDayData }: Rearrangement): StoredLift[] {
  return days.flatMap(each => {
    const isDayFixed = !canChange(each) || !updatedDayData.has(each.day)
    return (each.fields.mainLifts ?? []).map(lift => ({
      lift,
      day: each.day,
      // What was done on a day stays there. In the week that they arrange themselves, the lifter sees what they move.
      isFixed: isDayFixed || !getSlotKey(lift) || (each.week !== week && isLogged(lift)),
      isAhead: !isOver(each),
    }))
  })
}

/** A week's own lift in a slot; should it stand there twice, the one of the same day. */
function findLift(
  lifts: Iterable<StoredLift>,
  { slotKey, day, liftID }: ArrangedLift,
): StoredLift | undefined {
  const inSlot = [...lifts].filter(({ lift }) => getSlotKey(lift) === slotKey)
  const ofDay = inSlot.filter(each => each.day === day)
  return ofDay.find(({ lift }) => lift.liftID === liftID) ?? ofDay[0] ?? inSlot[0]
}

/** For a week that lacks a lift which the lifter has added to the arranged one. */
function copyLift(lift: ProgramDayLift, weekIndex: number): ProgramDayLift {
  const { performance: _sets, results: _results, userNotes: _notes, ...copy } = lift
  const groups = Object.entries(lift.volume ?? {}).map(([name, group]) => [name, { ...group, weekIndex }])
  return {
    ...copy,
    exercise: { ...lift.exercise, blockPreferenceExerciseShortcode: null },
    volume: Object.fromEntries(groups),
  }
}

/** The lifts of each day that can change, from the arranged week where this one lacks them. */
function arrangeWeek(
  days: readonly BlockDay[],
  arrangedWeek: readonly StoredLift[],
  rearrangement: Rearrangement,
): Map<BlockDay, StoredLift[]> {
  const { updatedDayData, cycleStructure } = rearrangement
  const isArrangedWeek = days[0]!.week === rearrangement.week
  const stored = listLifts(days, rearrangement)
  const unclaimed = new Set(stored)
  const unplaced = new Set(stored)
  const result = new Map(days.filter(canChange).map(day => [day, [] as StoredLift[]]))
  // Nobody does a lift any more that comes to a day which is over.
  const canStand = (lift: StoredLift, day: BlockDay) =>
    lift.day === day.day || (!lift.isFixed && (isArrangedWeek || !lift.isAhead || !isOver(day)))
  const findDay = (number: number) => [...result.keys()].find(({ day }) => day === number)

  for (const [number, wanted] of updatedDayData) {
    const day = findDay(number)
    for (const arranged of wanted) {
      const own = findLift(unclaimed, arranged)
      if (own) unclaimed.delete(own)
      if (!day) continue
      const added = own || isArrangedWeek ? undefined : findLift(arrangedWeek, arranged)
      if (own && canStand(own, day)) {
        unplaced.delete(own)
        result.get(day)!.push(own)
      } else if (added) {
        const weekIndex = getProgressionOffset(cycleStructure, day.fields.blockType)
        result
          .get(day)!
          .push({ lift: copyLift(added.lift, weekIndex), day: NEW, isFixed: false, isAhead: true })
      }
    }
  }
  // Of the others only those go that the lifter has deleted from the arranged week.
  for (const lift of unplaced) {
    const isDeleted = !isArrangedWeek && !lift.isFixed && unclaimed.has(lift)
    const day = findDay(lift.day)
    if (day && !isDeleted) result.get(day)!.push(lift)
  }
  return result
}

/** What is done keeps its exercise. */
function withChosenExercise(
  lift: ProgramDayLift,
  day: ProgramDay,
  { getChosenExercise }: Rearrangement,
): ProgramDayLift {
  const slotKey = getSlotKey(lift)
  const chosen = slotKey && !isLogged(lift) && followsSlot(day, lift) ? getChosenExercise(slotKey) : null
  if (!chosen || chosen === lift.exercise.exerciseShortcode) return lift
  return { ...lift, exercise: { ...lift.exercise, exerciseShortcode: chosen } }
}

/** Its sets stay in the history of the day on which they were done. */
function moveLift(lift: ProgramDayLift, currentDay: number, liftID: number): ProgramDayLift {
  if (!lift.performance) return { ...lift, liftID }
  const loggedIn = { currentDay, exerciseIndex: lift.liftID }
  const sets = Object.entries(lift.performance).map(([key, set]) => [key, { loggedIn, ...set }])
  return { ...lift, liftID, performance: Object.fromEntries(sets) }
}

/** What changes in a day that gets these lifts; nothing when it has them already. */
function changeDayLifts(
  { day, fields }: BlockDay,
  lifts: readonly StoredLift[],
  rearrangement: Rearrangement,
): Partial<ProgramDay> | undefined {
  let nextID = getNextLiftID(fields)
  const movedSets: Record<string, unknown> = {}
  const mainLifts = lifts.map(({ lift, day: from }) => {
    const placed = from === day ? lift : moveLift(lift, from, nextID++)
    if (from !== day && placed.performance)
      movedSets[`loggedSets.mainLifts.${placed.liftID}`] = placed.performance
    return withChosenExercise(placed, fields, rearrangement)
  })
  const before = fields.mainLifts ?? []
  const isSame =
    mainLifts.length === before.length && mainLifts.every((lift, index) => lift === before[index])
  return isSame ? undefined : { ...changeMainLifts(fields, mainLifts), ...movedSets }
}

/** The days of a block that change when its weeks follow an arrangement, and what changes in them. */
export function rearrangeBlock<Day extends BlockDay>(
  block: readonly Day[],
  rearrangement: Rearrangement,
): { day: Day; change: Partial<ProgramDay> }[] {
  const ofWeek = (week: number) => block.filter(day => day.week === week)
  const arrangedWeek = listLifts(ofWeek(rearrangement.week), rearrangement)
  return [...new Set(block.map(({ week }) => week))].flatMap(week =>
    Array.from(arrangeWeek(ofWeek(week), arrangedWeek, rearrangement)).flatMap(([day, lifts]) => {
      const change = changeDayLifts(day, lifts, rearrangement)
      return change ? { day: day as Day, change } : []
    }),
  )
}
