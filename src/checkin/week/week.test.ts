/*
 * Tests the check-in's pure helpers with fixed dates and choices, so no store or screen is needed,
 * only the sheet's reducer for its initial state.
 */
import { expect, test } from 'vitest'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import { endOfWeekSheet } from '#/state/slices/endOfWeekSheet'
import { firstModifier, getModifierScreens } from './modifierScreens'
import { getRecoveryScores } from './recoveryScores'
import { getWeekDates } from './weekDates'

test('recovery: the last four weeks, each lift by the sessions that have a score for it', () => {
  // The window opens at noon on March 1: the session at 11:00 falls out by an hour, the one at
  // 13:00 counts.
  const now = new Date('2027-03-29T12:00:00Z')
  const session = (date: string, scores: Partial<ReadinessCheckin>): ReadinessCheckin => ({
    ...{ week: 1, day: 1 },
    date: new Date(date),
    ...scores,
  })
  const sessions = [
    session('2027-03-01T11:00:00Z', { initialScore: { squat: 0, bench: 0, deadlift: 0 } }),
    session('2027-03-01T13:00:00Z', { initialScore: { squat: 4, bench: 2 }, finalScore: { squat: 1 } }),
    session('2027-03-20T12:00:00Z', {
      dataValues: { finalScore: { squat: 3, bench: 2.5 } },
      initialScore: { squat: 1, bench: 1 },
    }),
    session('2027-03-21T12:00:00Z', {}),
  ]
  // Squat is (4 + 3) / 2 = 3.5 points, so 70; bench is (2 + 2.5) / 2 = 2.25, so 45. The first of
  // these sessions thus counts by its initial score, the second by the final score in its data
  // values. Deadlift has no score left.
  expect(getRecoveryScores(sessions, now)).toEqual({ squat: 70, bench: 45, deadlift: 0 })
})

test('a week ends seven days later, in the next month too', () => {
  expect(getWeekDates('03/28/27')).toEqual({ startDate: 'March 28', endDate: '4' })
  expect(getWeekDates(undefined)).toBeUndefined()
})

// The training days are set before the technique here, to show that the order of the keys doesn't
// matter.
test('only what the lifter wants to change is asked, in a fixed order', () => {
  const { programModifiers: none } = endOfWeekSheet(undefined, { type: 'start' })
  expect(firstModifier(none)).toBeUndefined()
  expect(getModifierScreens({ ...none, trainingDays: true, technique: true })).toEqual([
    'LiftingStyleModScreen',
    'TrainingDaysModScreen',
  ])
  expect(getModifierScreens({ ...none, pbFocus: true })).toEqual([
    'PowerbuildingDetailMod1Screen',
    'PowerbuildingDetailMod2Screen',
    'PowerbuildingDetailMod3Screen',
  ])
})
