import { weakMapMemoize } from '@reduxjs/toolkit'
import type { SetPerformance } from '#/model/exerciseTypes'
import { withAllSets, withSets } from '#/model/storedDays'
import type { LiftList, ProgramDay, ProgramDayLift } from '#/model/types'
import { reuse } from '#/state/isSame'
import type { SetChange } from '#/state/slices/setChanges'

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

/** The change of a day that logs a set or, with null, takes it back. All changes of sets go this way. */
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
    return loggedSets === day.loggedSets ? day : reuse(day, withAllSets({ ...day, loggedSets }))
  },
)
