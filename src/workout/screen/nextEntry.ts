import type { DayEntry, DayLift } from '#/engine/dayEntries'
import { readLoggedSets } from '#/engine/loggedSets'

const liftsOf = (entry: DayEntry): readonly DayLift[] => (Array.isArray(entry) ? entry : [entry])

const isBegun = (entry: DayEntry): boolean =>
  liftsOf(entry).some(({ performance }) => readLoggedSets(performance).size > 0)

const canBeLogged = (entry: DayEntry): boolean => liftsOf(entry).some(({ liftID }) => liftID !== undefined)

/**
 * The entry that the lifter is at: the last one that he has begun, or, once that is done, the next one that isn't. What he
 * has left out comes at the end.
 */
export function findNextEntry(
  entries: readonly DayEntry[],
  isDone: (index: number) => boolean,
): number | undefined {
  const open = [...entries.keys()].filter(index => canBeLogged(entries[index]!) && !isDone(index))
  const last = entries.findLastIndex(isBegun)
  return open.find(index => index >= last) ?? open[0]
}

/** How many entries above show the same exercise; more than two count as two. */
export function repeatedBeforeExerciseCount(entries: readonly DayEntry[] | null, index: number): number {
  const codeOf = (entry: DayEntry | undefined) =>
    entry && !Array.isArray(entry) ? entry.exercise.exerciseShortcode : undefined
  const code = codeOf(entries?.[index])
  const repeated = entries?.slice(0, index).filter(entry => code && codeOf(entry) === code) ?? []
  return Math.min(2, repeated.length)
}
