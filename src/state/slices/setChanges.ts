import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import { received } from '../mirror/slice'

/** A set that a lifter has logged or, with null, taken back. */
export interface SetChange extends Omit<PerformancePost, 'performance'> {
  performance: SetPerformance | null
  uid: string
  /** The day's. */
  programNumber?: number
  /** When they did it, in milliseconds. */
  time: number
}

/** Where a set stands, in one word. */
export const placeOf = ({ currentWeek, currentDay, isAccessory, lift, setIndex }: SetChange): string =>
  [currentWeek, currentDay, isAccessory ? 'accessory' : 'main', lift.liftID, setIndex].join('_')

/** Whether a change leaves nothing of an earlier one, or is the same. */
export const replaces = (change: SetChange, other: SetChange): boolean =>
  other.time <= change.time && placeOf(other) === placeOf(change)

/** From now on the device's journal holds the set: it can be shown. */
export const setKept = createAction<SetChange>('setChanges/kept')
/** The database holds the set, too. */
export const setStored = createAction<SetChange>('setChanges/stored')

interface SetChanges {
  /** What the open day shows before its document has it, in the order in which it was done. */
  shown: readonly SetChange[]
  /** Those of them that the database holds. */
  stored: readonly SetChange[]
}

const nothing: SetChanges = { shown: [], stored: [] }

export function setChanges(state = nothing, action: UnknownAction): SetChanges {
  const { shown, stored } = state
  if (setKept.match(action)) return { shown: [...shown, action.payload], stored }
  if (setStored.match(action))
    return {
      shown,
      stored: shown.filter(change => stored.includes(change) || replaces(action.payload, change)),
    }
  // What the day's listener tells after that is newer, whoever has changed the set.
  if (received.match(action) && action.payload.name === 'dayInfo' && stored.length)
    return { shown: shown.filter(change => !stored.includes(change)), stored: [] }
  return state
}
