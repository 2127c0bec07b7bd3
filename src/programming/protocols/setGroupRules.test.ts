/*
 * Follows a lifter's choices through the rules: a choice gives changes, these are laid over the
 * preference, and the result is read back. The cases cover reps, the switch between RPE and
 * percentage, values that are stored already, use of a group, and the summary text.
 */
import { expect, test } from 'vitest'
import { sanitizeRepArrayToNumber } from '#/engine/newer/protocolSetData'
import type { SetGroupPreference } from '#/model/slotTypes'
import {
  canChooseRpe,
  changeUse,
  chooseIntensity,
  chooseReps,
  formatSetSummary,
  getIntensity,
  getReps,
  switchIntensity,
  toRpe,
  type SetGroupChoices,
} from './setGroupRules'

/**
 * Without an argument nothing has been chosen yet, so the programmed five reps at RPE 7.5 count.
 */
const topSet = (preference?: SetGroupPreference): SetGroupChoices => ({
  ...{ orvaneSet: 'topSet', prefix: 'ts', preference },
  ...{ defaultRep: 5, defaultRpe: 7.5 },
})
/**
 * Fields that the changes don't name keep their values, and undefined changes leave the preference
 * as it was.
 */
const after = (group: SetGroupChoices, changes: SetGroupPreference | undefined): SetGroupChoices => ({
  ...group,
  preference: { ...group.preference, ...changes },
})

test('reps are kept as the difference to the programmed ones, and keep the set group in use', () => {
  // As every new slot has it.
  const group = topSet({ tsIsUsed: false, tsPreferenceIsActive: false, tsRepAdjustment: null, reps: null })
  expect(getReps(group)).toBe(5)
  // 3 - 5 gives the adjustment of -2, and 10 - 8 the RIR of 2.
  const changes = chooseReps(group, 3, 8)
  expect(changes).toMatchObject({
    ...{ tsRepAdjustment: -2, rir: [2], tsIsUsed: true },
    ...{ tsPreferenceIsActive: true, tsIgnoreProgressions: true },
  })
  expect(changes.percentage?.[0]).toBeCloseTo(0.8695)
  expect(getReps(after(group, changes))).toBe(3)
})

test('a percentage begins as what the RPE comes to at the chosen reps', () => {
  // 5 - 2 makes three reps, and the chart's value for these at RPE 7.5 rounds to 86. Switching
  // back gives 7.5 again, because a switch never writes an RPE.
  const reps = topSet({ tsRepAdjustment: -2 })
  const switched = after(reps, switchIntensity(reps))
  expect(switched.preference).toMatchObject({ percentage: [0.86] })
  expect(getIntensity(switched)).toEqual({ isPercentage: true, value: 86, defaultValue: 86 })
  const back = after(switched, switchIntensity(switched))
  expect(getIntensity(back)).toEqual({ isPercentage: false, value: 7.5, defaultValue: 7.5 })
})

test.each([
  // percentage, RPE at five reps, and whether the loads of other reps follow from it
  [80, 6, true],
  [30, 4, false],
  [100, 9, false],
])('%i percent is RPE %d at five reps; an effort to choose: %s', (percentage, rpe, isChoice) => {
  // Starts at 75%, which none of the cases choose, so chooseIntensity always has something to
  // store. The RPEs for 30% and 100% lie outside 4 to 9: they are stored clamped, but canChooseRpe
  // gets them as they are.
  const group = topSet({ tsIsPercentageOverride: true, percentage: [0.75] })
  const chosen = after(group, chooseIntensity(group, percentage))
  expect(chosen.preference).toMatchObject({ percentage: [percentage / 100], rpe: [rpe], rir: [10 - rpe] })
  expect(canChooseRpe(toRpe(group, percentage))).toBe(isChoice)
})

test('what is stored already isn’t stored again', () => {
  expect(chooseIntensity(topSet({ rpe: [8] }), 8)).toBeUndefined()
  // 0.832 is shown as 83, so choosing 83 changes nothing and the finer stored value survives.
  expect(chooseIntensity(topSet({ tsIsPercentageOverride: true, percentage: [0.832] }), 83)).toBeUndefined()
  expect(chooseIntensity(topSet(), 7.5)).toMatchObject({ rpe: [7.5], rir: [2.5] }) // nor is the programmed value
})

// The preference counts if it has other values or differs from the program. An undefined program
// differs from both true and false, so the last case counts as well.
test.each([
  // chosen, programmed, other values, preference counts
  [false, true, false, true],
  [true, true, false, false],
  [true, true, true, true],
  [true, false, false, true],
  [false, undefined, false, true],
])('in use: %s, programmed: %s, with other values: %s', (isUsed, isProgrammed, hasValues, isActive) => {
  // tsIgnoreProgressions is the flag that activate sets with each chosen value, and by which
  // changeUse knows that there are some.
  const { prefix, preference } = topSet({ tsIgnoreProgressions: hasValues })
  expect(changeUse({ prefix, preference }, isUsed, isProgrammed)).toEqual({
    tsIsUsed: isUsed,
    tsPreferenceIsActive: isActive,
  })
})

// Missing RPEs read as 0, and only when reps and RPE are both missing is the text empty.
test.each([
  [[8, 10], [7], 'x8-10 @7'],
  [[-1], [8], 'xAMRAP @8'],
  [[5], [], 'x5 @0'],
  [[], [], ''],
])('%j reps at %j read "%s"', (reps, rpe, text) => expect(formatSetSummary(reps, rpe)).toBe(text))

test('a range of programmed reps is changed from its middle', () => {
  // The range comes to 9, so ten reps are an adjustment of 1.
  const group = { ...topSet(), defaultRep: sanitizeRepArrayToNumber([8, 10]) }
  expect(chooseReps(group, 10, 7)).toMatchObject({ tsRepAdjustment: 1, rir: [3] })
  expect(chooseReps(group, 10, 6.75).percentage).toBeNull() // the chart has half steps only
})
