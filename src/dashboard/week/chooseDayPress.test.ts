/*
 * Pins the answer chooseDayPress gives for a pressed day and, by rows in which several obstacles
 * hold at once, the order in which it looks at them.
 */
import { expect, test } from 'vitest'
import { chooseDayPress, type DayPress } from './chooseDayPress'

/**
 * Taken from the function's parameter, since the interface itself is not exported.
 */
type PressedDay = Parameters<typeof chooseDayPress>[0]

/**
 * A day with nothing in its way. Each row replaces whole fields of it, so one that changes `week`
 * must give the block type too.
 */
const open: PressedDay = {
  status: 'pending',
  week: { status: 'pending', blockType: 'H42_1' },
  previousWeek: { status: 'complete' },
  isBehindCheckin: false,
  isOtherWorkoutActive: false,
}
const locked = { ...open.week, status: 'holding' } as const
const lastPhase = { ...open.week, blockType: 'FinalPhase' } as const
const openWeek = { status: 'pending' } as const

// In the 'previousWeek' row another workout is running as well, which shows that the open week is
// named first.
test.each<[DayPress, string, Partial<PressedDay>]>([
  ['day', 'behind a complete week', {}],
  ['day', 'in the first week', { previousWeek: undefined }],
  ['recovery', 'of recovery', { status: 'RAS' }],
  ['workout', 'that is being trained, whatever is open before', { status: 'active', previousWeek: openWeek }],
  ['meetDay', 'of the meet', { status: 'comp', week: lastPhase, previousWeek: openWeek }],
  ['previousBlock', 'of a locked block', { week: locked, previousWeek: openWeek }],
  ['checkin', 'of a block that a saved check-in will build', { week: locked, isBehindCheckin: true }],
  ['previousWeek', 'behind an open week', { previousWeek: openWeek, isOtherWorkoutActive: true }],
  ['otherWorkout', 'beside a running workout', { status: 'RAS', isOtherWorkoutActive: true }],
])('"%s" for a day %s', (outcome, _, day) => {
  expect(chooseDayPress({ ...open, ...day })).toBe(outcome)
})
