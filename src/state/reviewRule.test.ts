/*
 * Checks when a rating request is due, against a fixed `now` so that the limits can be hit
 * exactly.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { isReviewDue, type ReviewRecord } from './reviewRule'

const now = new Date('2026-03-15T12:00:00Z')
/**
 * `after(14)` gives 2026-03-01T12:00:00Z, exactly two weeks before `now`, which already counts as
 * due; `after(13)` falls a day short.
 */
const after = (days: number, timesShown = 1): ReviewRecord => ({
  timesShown,
  lastSent: new Date(now.getTime() - days * DAY).toJSON(),
})

test.each<[string, number, ReviewRecord, boolean]>([
  ['never in the first week', 1, {}, false],
  ['first in the second week', 2, {}, true],
  ['not again after 13 days', 4, after(13), false],
  ['again after 14 days', 4, after(14), true],
  ['a fifth time', 20, after(60, 4), true],
  ['not a sixth time', 40, after(60, 5), false],
  ['not while nobody knows when it was', 4, { timesShown: 1 }, false],
])('asks for a rating %s', (_, week, record, isDue) => {
  expect(isReviewDue(week, record, now)).toBe(isDue)
})
