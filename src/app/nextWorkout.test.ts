/*
 * A table of cases for `findNextWorkout`: a row names the rule, gives the weeks and states the
 * expected week and day, or undefined when there is nothing to train.
 */
import { expect, test } from 'vitest'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'
import { findNextWorkout } from './nextWorkout'

/**
 * `more` is spread last, so a row can replace a default such as the status; the cast allows weeks
 * without their remaining fields.
 */
const week = (
  startingWeek: number,
  trainingDayStatus: TrainingDayStatus[],
  more: Partial<ProgramWeek> = {},
) => ({ startingWeek, cycleID: 0, status: 'pending', trainingDayStatus, ...more }) as ProgramWeek

// Days count from 1: in the second row week 1 has no open day and week 2 has 'pending' at index 1,
// which gives [2, 2].
test.each<[string, ProgramWeek[], [week: number, day: number] | undefined]>([
  ['no program', [], undefined],
  ['the first open day', [week(1, ['complete', 'skipped']), week(2, ['complete', 'pending'])], [2, 2]],
  ['the running workout before open days', [week(1, ['pending']), week(2, ['complete', 'active'])], [2, 2]],
  [
    'no day of a week that is complete',
    [week(1, ['pending'], { status: 'complete' }), week(2, ['pending'])],
    [2, 1],
  ],
  ['blocks in their order', [week(5, ['pending'], { cycleID: 1 }), week(1, ['pending'])], [1, 1]],
  ['a day of the taper', [week(1, ['complete']), week(2, ['off', 'taper', 'comp'])], [2, 2]],
  ['nothing when all is done', [week(1, ['complete', 'disabled'])], undefined],
])('%s', (_, weeks, next) => {
  expect(findNextWorkout(weeks)).toEqual(next && { week: next[0], day: next[1] })
})
