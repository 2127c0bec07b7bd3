import { weakMapMemoize } from '@reduxjs/toolkit'
import type { PerformanceDay, PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import { getLoggedSets } from './setRecords'

/** The history tells the time of a set, in milliseconds, so that the newer one stays where two devices have logged it. */
export type HistorySet = SetPerformance & { loggedAt?: number }

const SESSION_LIFT = ['currentWeek', 'currentDay', 'exerciseIndex'] as const

/** One lift of one training session. */
export interface SessionLift extends Pick<
  PerformancePost,
  (typeof SESSION_LIFT)[number] | 'currentMacrocycleNumber'
> {
  /** The day's. Older entries have none. */
  programNumber?: number
}

export type HistoryEntry = PerformancePost & SessionLift

/** The profile's number also grows while the program stays: it counts only where an entry doesn't name its program. */
const isSameProgram = (one: SessionLift, other: SessionLift) =>
  one.programNumber !== undefined && other.programNumber !== undefined
    ? one.programNumber === other.programNumber
    : (one.currentMacrocycleNumber ?? 0) === (other.currentMacrocycleNumber ?? 0)

export const isSameLift = (one: SessionLift, other: SessionLift) =>
  isSameProgram(one, other) && SESSION_LIFT.every(field => (one[field] ?? 0) === (other[field] ?? 0))

export const shortcodeOf = ({ lift }: PerformancePost) => lift.exercise.exerciseShortcode

export const isSameEntry = (one: HistoryEntry, other: HistoryEntry) =>
  isSameLift(one, other) && shortcodeOf(one) === shortcodeOf(other)

/** The sets of all entries, each as it was logged last. */
export function joinSets(entries: readonly HistoryEntry[]): Record<string, HistorySet> {
  const joined: Record<string, HistorySet> = {}
  for (const [index, set] of entries.flatMap<[number, HistorySet]>(getLoggedSets))
    if ((set.loggedAt ?? 0) >= (joined[index]?.loggedAt ?? 0)) joined[index] = set
  return joined
}

/**
 * The day for whoever reads it. Two devices that log the same lift without hearing of each other leave an entry each, both
 * with the sets before: here these count once.
 */
export const joinEntries = weakMapMemoize((day: PerformanceDay): PerformanceDay => {
  const joined: HistoryEntry[] = []
  for (const entry of day.performances ?? []) {
    const index = joined.findIndex(other => isSameEntry(entry, other))
    if (index < 0) joined.push(entry)
    else joined[index] = { ...entry, lift: { ...entry.lift, performance: joinSets([joined[index]!, entry]) } }
  }
  return { ...day, performances: joined }
})
