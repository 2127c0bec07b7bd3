import type { DayEntry } from '#/engine/dayEntries'
import { readLoggedSets } from '#/engine/loggedSets'
import { toList } from '#/model/numberLists'

/** How many planned sets an exercise still lacks, below 0 with further ones. Groups aren't counted. */
function countOpenSets(entry: DayEntry | undefined): number | undefined {
  if (!entry || Array.isArray(entry)) return undefined
  return (toList(entry.sets)[0] ?? 0) - readLoggedSets(entry.performance).size
}

/** An unfinished exercise is active at the top of the day, and right after one whose planned sets are all done. */
export function isActiveExercise(entries: readonly DayEntry[], index: number): boolean {
  const isNext = index === 0 || countOpenSets(entries[index - 1]) === 0
  return isNext && (countOpenSets(entries[index]) ?? 0) > 0
}

/** How many entries above show the same exercise; more than two count as two. */
export function repeatedBeforeExerciseCount(entries: readonly DayEntry[] | null, index: number): number {
  const codeOf = (entry: DayEntry | undefined) =>
    entry && !Array.isArray(entry) ? entry.exercise.exerciseShortcode : undefined
  const code = codeOf(entries?.[index])
  const repeated = entries?.slice(0, index).filter(entry => code && codeOf(entry) === code) ?? []
  return Math.min(2, repeated.length)
}
