/*
 * Checks how the flags on a lift decide its kind, its displayed reps and their unit, and how week
 * codes and the intensity setting are read.
 */
import { expect, test } from 'vitest'
import { getExerciseType, getLiftProgramFlags, isDeload, type EngineLift } from './liftKinds'
import { formattedRepTypeFromLift, getReps, repTypeFromExerciseDetails } from './repTypes'

// A missing flag differs from a false one: `isPrep: false` turns an accessory into a set program,
// while without `isPrep` it stays a regular one.
test.each<[EngineLift, string]>([
  [{}, 'regularMainLift'],
  [{ isBridge: false, isAccessory: true }, 'regularAccessory'],
  [{ isPrep: false, isAccessory: true }, 'setProgram'],
  [{ isBridge: true }, 'bridgeMainLift'],
  [{ isBridge: true, isAccessory: true, exercise: { category: 'SH' } }, 'bridgeAccessory'],
  [{ isBridge: true, isAccessory: true, exercise: { category: 'CE' } }, 'specialBridgeMovement'],
])('%j is a %s', (lift, kind) => {
  expect(getExerciseType(lift)).toBe(kind)
  expect(getLiftProgramFlags({ lift }).exerciseType).toBe(kind)
})

test("a block's last week is its deload", () => {
  // In H44_1 week 4 closes a block of four, while H41_1 only opens one. Codes of another shape,
  // even an empty one, are simply no deload.
  const codes = ['H44_1', 'P33_1', 'H41_1', 'H4T1_1', 'RH1_1', 'FinalPhase', '']
  expect(codes.filter(isDeload)).toEqual(['H44_1', 'P33_1'])
})

const main = (reps: number[]) => ({ volume: { HR: { reps, rpe: [], percentage: [] } } })

// Main lifts keep their reps inside an object, accessories as a bare array. Total reps and jumps
// stay numbers, which `toBe` tells apart from strings, and a carry's distance wins over its reps.
test.each<[EngineLift, string | number]>([
  [main([8, 10]), '8 - 10'],
  [main([-1]), 'AMRAP'],
  [{}, '0'],
  [{ ...main([5]), isBridge: true, totalReps: 30 }, 30],
  [{ isRehab: true, SRI: [3, 8, 0.5] }, '8'],
  [{ isAccessory: true, volume: { HR: [10, 15] } }, '10 - 15'],
  [{ isTaper: true, topReps: [2] }, '2'],
  [{ ...main([5]), isCarrying: true, distance: 40 }, '40 yards'],
  [{ isJumping: true, reps: 5 }, 5],
])('the reps of %j read %s', (lift, reps) => {
  expect(getReps(lift, 'HR')).toBe(reps)
})

test('reps, seconds or a distance', () => {
  expect(formattedRepTypeFromLift({ isCarrying: true }, 'TUT')).toBe('Seconds')
  expect(formattedRepTypeFromLift({ isCarrying: true }, 'HR')).toBe('Distance')
  expect(formattedRepTypeFromLift({ isBridge: true })).toBe('Total Reps')
  // Jumping outranks the bridge, which alone would read as total reps.
  expect(formattedRepTypeFromLift({ isBridge: true, isJumping: true })).toBe('Reps')
})

test('the intensity setting raises the key of the prescription', () => {
  // Only 1 and 2 add a suffix; 0 and the unknown 7 leave the key as it is.
  const keys = [0, 1, 2, 7].map(preference => repTypeFromExerciseDetails({ repType: 'MR' }, preference))
  expect(keys).toEqual(['MR', 'MR_MEDIUM_INTENSITY', 'MR_HIGH_INTENSITY', 'MR'])
  expect(repTypeFromExerciseDetails(undefined, 0)).toBeUndefined()
})
