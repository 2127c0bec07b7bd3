/*
 * Fills the real store with program weeks as if the server had sent them and asks isWeekEnded
 * about each; no check-in is put into the store.
 */
import { expect, test } from 'vitest'
import type { ProgramWeek } from '#/model/types'
import { received } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import { isWeekEnded } from './endWeek'

test('a week has ended once what follows it is built, whatever the device remembers of its check-in', () => {
  // Numbers the weeks from 1 by position and returns those that count as ended. Calls reuse the
  // same store and document ids.
  const endedWeeks = (...statuses: ProgramWeek['status'][]) => {
    const weeks = statuses.map((status, index) => ({ startingWeek: index + 1, status }))
    const documents = weeks.map(fields => ({ id: `week${fields.startingWeek}`, fields }))
    const found = { kind: 'query', documents } as const
    Store.dispatch(received({ name: 'programWeeks', source: '', found, fromServer: true }))
    return weeks.flatMap(week =>
      isWeekEnded(Store.getState(), week as ProgramWeek) ? [week.startingWeek] : [],
    )
  }
  // Week 2 is complete, yet stays open because week 3 is still holding.
  expect(endedWeeks('complete', 'complete', 'holding')).toEqual([1])
  expect(endedWeeks('complete', 'complete', 'pending')).toEqual([1, 2])
  expect(endedWeeks('pending', 'complete', 'pending')).toEqual([2])
})
