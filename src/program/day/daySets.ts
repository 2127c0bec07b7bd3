import { weakMapMemoize } from '@reduxjs/toolkit'
import type { SetPerformance } from '#/model/exerciseTypes'
import type { LiftList, ProgramDay, ProgramDayLift, SingleSets } from '#/model/types'
import { isSame } from '#/state/isSame'
import type { SetChange } from '#/state/slices/setChanges'

// A day's lifts stand in lists, which are written whole: a device that hasn't heard of another one's sets would take them
// away, and bring back what was cleared. So each set stands in the day once more, in a field that is written alone and has
// the last word. Whoever changes a set does it with `changeSet`.

const LIFT_LISTS = ['mainLifts', 'accLifts'] as const

export interface LiftPlace {
  lift: Pick<ProgramDayLift, 'liftID'>
  /** The lift stands in the day's `accLifts`. */
  isAccessory: boolean
}

/** Whether two days, or a day and one of its sets, belong to the same program. */
export const isSameProgram = (
  one: Pick<ProgramDay, 'programNumber'>,
  other: Pick<ProgramDay, 'programNumber'>,
) => (one.programNumber ?? 0) === (other.programNumber ?? 0)

export const listOf = ({ isAccessory }: Pick<LiftPlace, 'isAccessory'>): LiftList =>
  isAccessory ? 'accLifts' : 'mainLifts'

/** A copy of a day's lifts in which one lift is changed. */
export function replaceLift(
  lifts: readonly ProgramDayLift[] | undefined,
  liftID: number,
  change: (lift: ProgramDayLift) => ProgramDayLift,
): ProgramDayLift[] {
  if (!lifts?.some(lift => lift.liftID === liftID)) throw new Error(`The day has no lift ${liftID}.`)
  return lifts.map(lift => (lift.liftID === liftID ? change(lift) : lift))
}

function withSets(lift: ProgramDayLift, sets: SingleSets = {}): ProgramDayLift {
  const all = Object.entries({ ...lift.performance, ...sets })
  const performance = Object.fromEntries(all.filter((entry): entry is [string, SetPerformance] => !!entry[1]))
  return isSame(performance, lift.performance ?? {}) ? lift : { ...lift, performance }
}

/** The change of a day that logs a set or, with null, takes it back. */
export function changeSet(
  day: ProgramDay,
  { lift: { liftID }, ...place }: LiftPlace,
  setIndex: number,
  set: SetPerformance | null,
): Partial<ProgramDay> {
  const list = listOf(place)
  return {
    [list]: replaceLift(day[list], liftID, lift => withSets(lift, { [setIndex]: set })),
    [`loggedSets.${list}.${liftID}.${setIndex}`]: set,
  }
}

/** The lists that lack sets or hold cleared ones, as they should be. */
export function mendLists(day: ProgramDay): Partial<Pick<ProgramDay, LiftList>> {
  const mended = LIFT_LISTS.flatMap(list => {
    const lifts = day[list] ?? []
    const complete = lifts.map(lift => withSets(lift, day.loggedSets?.[list]?.[lift.liftID]))
    return complete.some((lift, index) => lift !== lifts[index]) ? [[list, complete]] : []
  })
  return Object.fromEntries(mended)
}

/** The day as it will be once its lists are mended; the same object where they needn't be. */
export const withAllSets = weakMapMemoize(<Day extends ProgramDay>(day: Day): Day => {
  const lists = mendLists(day)
  return Object.keys(lists).length ? { ...day, ...lists } : day
})

/** The day as it will be once it has these changes; the same object where none is of this day. */
export const withSetChanges = weakMapMemoize(
  <Day extends ProgramDay & { id: string }>(day: Day, changes: readonly SetChange[]): Day => {
    const isOfDay = ({ currentWeek, currentDay, programNumber }: SetChange) =>
      day.id === `week${currentWeek}_${currentDay}` && isSameProgram(day, { programNumber })
    let { loggedSets } = day
    for (const { lift, setIndex, performance, ...place } of changes.filter(isOfDay)) {
      const lifts = loggedSets?.[listOf(place)]
      const sets = { ...lifts?.[lift.liftID], [setIndex]: performance }
      loggedSets = { ...loggedSets, [listOf(place)]: { ...lifts, [lift.liftID]: sets } }
    }
    return loggedSets === day.loggedSets ? day : { ...day, loggedSets }
  },
)

/** The sets that were logged and taken back. */
export const findClearedSets = (day: ProgramDay): (LiftPlace & { setIndex: number })[] =>
  LIFT_LISTS.flatMap(list =>
    (day[list] ?? []).flatMap(lift =>
      Object.entries(day.loggedSets?.[list]?.[lift.liftID] ?? {})
        .filter(([, set]) => set === null)
        .map(([key]) => ({ lift, isAccessory: list === 'accLifts', setIndex: Number(key) })),
    ),
  )
