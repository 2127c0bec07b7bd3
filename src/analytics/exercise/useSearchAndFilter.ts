/*
 * Holds the search text and the two menu choices of the exercise list, and derives a filter from
 * each. The menus store positions, which lead back to the entries of `KINDS` and `PERIODS`. The
 * filters are built separately from the state, so they can be used with a given `now`.
 */
import { differenceInMonths } from 'date-fns/differenceInMonths'
import { useState } from 'react'
import type { ExerciseKind } from './exerciseGroups'

/**
 * "All" has no kind, which lets each type pass.
 */
const KINDS: readonly { label: string; kind?: ExerciseKind }[] = [
  { label: 'All' },
  { label: 'Squat', kind: 'Squat' },
  { label: 'Bench', kind: 'Bench' },
  { label: 'Deadlift', kind: 'Deadlift' },
  { label: 'Overhead', kind: 'Overhead' },
  { label: 'Accessories', kind: 'Accessory' },
]

/** Whole months between then and now: a year and eleven months are still one year. */
const PERIODS = [
  { label: 'All Time', months: Infinity },
  { label: 'Past Month', months: 1 },
  { label: 'Past 3 Months', months: 3 },
  { label: 'Past 6 Months', months: 6 },
  { label: 'Past Year', months: 23 },
] as const

/**
 * Both label lists keep the order of their source, as the chosen index is looked up there.
 */
export const EXERCISE_TYPE_MENU_ITEMS = KINDS.map(({ label }) => label)
export const INTERVAL_MENU_ITEMS = PERIODS.map(({ label }) => label)

interface Choices {
  searchQuery: string
  intervalSelectedIndex: number
  exerciseTypeSelectedIndex: number
}

export function createFilters(
  { searchQuery, intervalSelectedIndex, exerciseTypeSelectedIndex }: Choices,
  now = new Date(),
) {
  // An empty search matches each name, since a text always includes the empty one.
  const text = searchQuery.trim().toLocaleUpperCase()
  const kind = KINDS[exerciseTypeSelectedIndex]?.kind
  // An index outside the list allows 0 whole months.
  const months = PERIODS[intervalSelectedIndex]?.months ?? 0
  return {
    searchTextFilter: (name: string) => name.toLocaleUpperCase().includes(text),
    itemTypeFilter: (type: ExerciseKind) => !kind || type === kind,
    // With a limit of 1, a date of March 10 still passes on May 9 but not on May 10, when two
    // months are full.
    dateFilter: (date: Date) => differenceInMonths(now, date) <= months,
  }
}

/** What the lifter looks for among their exercises. */
export function useSearchAndFilter() {
  const [searchQuery, setSearchQuery] = useState('')
  const [intervalSelectedIndex, setIntervalSelectedIndex] = useState(0)
  const [exerciseTypeSelectedIndex, setExerciseTypeSelectedIndex] = useState(0)
  const choices = { searchQuery, intervalSelectedIndex, exerciseTypeSelectedIndex }
  return {
    ...choices,
    setSearchQuery,
    setIntervalSelectedIndex,
    setExerciseTypeSelectedIndex,
    ...createFilters(choices),
  }
}
