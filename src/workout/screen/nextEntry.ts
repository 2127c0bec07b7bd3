import type { DayEntry, DayLift } from '#/engine/dayEntries'
import { readLoggedSets } from '#/engine/loggedSets'

const liftsOf = (entry: DayEntry): readonly DayLift[] => (Array.isArray(entry) ? entry : [entry])

export const countLoggedSets = (entry: DayEntry): number =>
  liftsOf(entry).flatMap(({ performance }) => [...readLoggedSets(performance).keys()]).length

const canBeLogged = (entry: DayEntry): boolean => liftsOf(entry).some(({ liftID }) => liftID !== undefined)

/**
 * The entry that the lifter is at: the one with their latest set, or, once that is done, the next one that isn't. What
 * they have left out comes at the end.
 */
export function findNextEntry(
  entries: readonly DayEntry[],
  isDone: (index: number) => boolean,
  /** Where it isn't known, the lifter takes the entries in their order. */
  latest = entries.findLastIndex(countLoggedSets),
): number | undefined {
  const open = [...entries.keys()].filter(index => canBeLogged(entries[index]!) && !isDone(index))
  return open.find(index => index >= latest) ?? open[0]
}

/** How many entries above show the same exercise; more than two count as two. */
export function repeatedBeforeExerciseCount(entries: readonly DayEntry[] | null, index: number): number {
  const codeOf = (entry: DayEntry | undefined) =>
    entry && !Array.isArray(entry) ? entry.exercise.exerciseShortcode : undefined
  const code = codeOf(entries?.[index])
  const repeated = entries?.slice(0, index).filter(entry => code && codeOf(entry) === code) ?? []
  return Math.min(2, repeated.length)
}
