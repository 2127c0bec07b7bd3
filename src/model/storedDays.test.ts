/*
 * Checks how a week's day count, stored list and single statuses merge into one list.
 */
import { expect, test } from 'vitest'
import { withAllStatuses } from './storedDays'
import type { ProgramWeek } from './types'

// In the last row day 4 runs although the count is 2, so the list grows to four and day 3, past
// the count, becomes disabled.
test.each([
  ['fewer days', 3, 1, ['active', 'pending', 'pending']],
  ['more days', 5, 1, ['active', 'pending', 'pending', 'skipped', 'pending']],
  ['fewer days and one that runs', 2, 4, ['pending', 'pending', 'disabled', 'active']],
])(
  'a week that has %s by now keeps their number when a device writes its old list',
  (_, trainingDaysCount, running, expected) => {
    const week = {
      trainingDaysCount,
      trainingDayStatus: ['pending', 'pending', 'pending', 'skipped'],
      dayStatuses: { [running]: 'active' },
    } as unknown as ProgramWeek
    expect(withAllStatuses(week)).toEqual({
      trainingDaysCount: expected.length,
      trainingDayStatus: expected,
    })
  },
)
