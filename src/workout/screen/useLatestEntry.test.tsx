/*
 * Feeds a sequence of set counts through one mounted component, so that each step is compared with
 * the one before it.
 */
import { expect, test } from 'vitest'
import type { DayEntry } from '#/engine/dayEntries'
import { draw } from '#/ui/testing/draw'
import { findNextEntry } from './nextEntry'
import { useLatestEntry } from './useLatestEntry'

const SETS = 3
const set = { weight: '100', reps: '5', rpe: '8', units: 'kg' } as const

/**
 * Renders the next entry's index as text, which the test reads from the page.
 */
function Next({ logged }: { logged: number[] }) {
  const entries: DayEntry[] = logged.map(count => ({
    liftID: 0,
    exercise: {},
    performance: Object.fromEntries(Array.from({ length: count }, (_, index) => [index + 1, set])),
  }))
  const latest = useLatestEntry(entries)
  return findNextEntry(entries, index => logged[index] === SETS, latest)
}

test('the next set is on the exercise that the lifter has gone back to', async () => {
  // The order matters. A new entry without sets compares as 0 with 0, so the fourth step changes
  // nothing. In the last step three counts differ, so the memory is dropped and the last entry
  // with sets, 1, counts.
  const steps: [logged: number[], next: string][] = [
    [[0, 0, 1], '2'],
    [[1, 0, 1], '0'],
    [[2, 0, 1], '0'],
    [[2, 0, 1, 0], '0'], // an exercise was added
    [[3, 0, 1, 0], '1'],
    [[1, 1, 0, 0], '1'], // another day
  ]
  const redraw = await draw(<Next logged={[0, 0, 0]} />)
  for (const [logged, next] of steps) {
    await redraw(<Next logged={logged} />)
    expect(document.body.textContent).toBe(next)
  }
})
