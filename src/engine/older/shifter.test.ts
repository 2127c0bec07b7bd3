/*
 * Checks the weight that a shifter lift takes over from the week before. `lastWeek` builds a
 * finished day of week 2 from the logged sets, and `weigh` asks for today's lift in week 3. A
 * positive result is a weight in the exercise's unit, 0 means that no shifter applies, and -1 that
 * last week gave nothing.
 */
import { expect, test } from 'vitest'
import type { SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { getShifterWeight } from './shifter'

const logged = (weight: string, units: WeightUnit = 'kg'): SetPerformance => ({
  weight,
  units,
  reps: '5',
  rpe: '8',
})

const lift: ProgramDayLift = {
  liftID: 1,
  shifter: 'PreviousWeek',
  dropset: true,
  dropPercentage: [0.9],
  exercise: { movement: 'SQ', type: '1', exerciseShortcode: 'SQ0' },
}

/**
 * The lift's id differs from today's on purpose: slot and exercise must find it.
 */
const lastWeek = (...sets: SetPerformance[]): ProgramDay => ({
  week: 2,
  cycleID: 0,
  blockType: 'H42_1',
  status: 'complete',
  movements: ['BN_1_0', 'SQ_1_4'],
  mainLifts: [
    { ...lift, liftID: 4, performance: Object.fromEntries(sets.map((set, index) => [index + 1, set])) },
  ],
})

/**
 * The copy in week 1 and the null must both be passed over.
 */
function weigh(day: ProgramDay, change: Partial<ProgramDayLift> = {}, units: WeightUnit = 'kg') {
  return getShifterWeight({
    lift: { ...lift, ...change },
    currentWeek: 3,
    exerciseDetails: { exerciseShortcode: 'SQ0', units },
    programDays: [{ ...day, week: 1 }, null, day],
  })
}

test("last week's weight carries over", () => {
  const day = lastWeek(logged('100'), logged('110'), logged('105'))
  // The heaviest after the first set, which may have been a top set.
  expect(weigh(day)).toBe(110)
  expect(weigh(day, { shifter: 'PreviousWeekLightest' })).toBe(100)
  expect(weigh(day, {}, 'lb')).toBe(245)
})

test('a single top set stands for the drop sets, in the unit of the exercise', () => {
  // One set and `dropset` give 120 * 0.9, which isn't rounded to an increment.
  expect(weigh(lastWeek(logged('120')))).toBe(108)
  // Conversion comes first: 220 lb becomes 100 kg, then 90 % is taken.
  expect(weigh(lastWeek(logged('220', 'lb')))).toBe(90)
})

test('lifts without a shifter and weeks without a weight', () => {
  const day = lastWeek(logged('100'))
  expect(weigh(day, { shifter: 'FALSE' })).toBe(0)
  expect(weigh(day, { isAccessory: true })).toBe(0)
  expect(weigh(lastWeek(logged('')))).toBe(-1)
  // "SQ_11" begins with "SQ_1" but is another slot, so the tag's parts must be compared whole.
  expect(weigh({ ...day, movements: ['SQ_11_4'] })).toBe(-1)
  expect(weigh({ ...day, week: 3 })).toBe(-1)
})
