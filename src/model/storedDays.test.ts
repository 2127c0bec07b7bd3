import { expect, test } from 'vitest'
import { withAllStatuses } from './storedDays'
import type { ProgramWeek } from './types'

test.each([
  ['fewer', 3, ['active', 'pending', 'pending']],
  ['more', 5, ['active', 'pending', 'pending', 'skipped', 'pending']],
])(
  'a week of now %s days keeps their number when a device writes its old list',
  (_, trainingDaysCount, expected) => {
    const trainingDayStatus = ['pending', 'pending', 'pending', 'skipped']
    const week = {
      trainingDaysCount,
      trainingDayStatus,
      dayStatuses: { 1: 'active' },
    } as unknown as ProgramWeek
    expect(withAllStatuses(week).trainingDayStatus).toEqual(expected)
  },
)
