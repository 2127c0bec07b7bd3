import { useState } from 'react'
import type { DayEntry } from '#/engine/dayEntries'
import { isSame } from '#/state/isSame'
import { countLoggedSets } from './nextEntry'

/** The entry that the lifter has last logged a set of, or taken one back from, since the workout was opened. */
export function useLatestEntry(entries: readonly DayEntry[]): number | undefined {
  const counts = entries.map(countLoggedSets)
  const [last, setLast] = useState<{ counts: number[]; entry?: number }>({ counts })
  if (!isSame(counts, last.counts)) {
    const changed = [...counts.keys()].filter(index => counts[index] !== (last.counts[index] ?? 0))
    const [entry = last.entry, another] = changed
    // Where several have changed, the day is another one.
    setLast({ counts, entry: another === undefined ? entry : undefined })
  }
  return last.entry
}
