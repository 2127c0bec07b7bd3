/*
 * Pins the defaults that a new lifter's slots and blocks start from, and the rule for a
 * preparatory week. The expected numbers are written out, so a change to the volume tables shows
 * up here.
 */
import { expect, test } from 'vitest'
import { createBlockTypePreferences } from './detailsDefaults'
import { slotExerciseAndProtocolPreferences, slotKeys } from './slotDefaults'
import { createTrainingDays, hasPrepWeek } from './trainingDays'

test('the slot keys, in order and without repeats', () => {
  // The set drops repeats, so a key that occurs twice would bring the size below 384.
  expect(new Set(slotKeys).size).toBe(384)
  expect([slotKeys[0], slotKeys[6], slotKeys[24], slotKeys.at(-1)]).toEqual(['SQ1', 'SQ11', 'BN1', 'HA36'])
})

test('a new slot leaves everything to the program', () => {
  expect(slotExerciseAndProtocolPreferences.volume?.orvaneTopSets).toEqual({
    tsPreferenceIsActive: false,
    tsIsUsed: false,
    tsIgnoreProgressions: false,
    tsLoadProgression: null,
    tsProgression: null,
    tsProtocol: null,
    tsRepProgression: null,
    tsRirProgression: null,
    tsRpeProgression: null,
    percentage: null,
    reps: null,
    rest: null,
    rir: null,
    rpe: null,
  })
})

// With nothing chosen the frequencies are 2 + 2 + 1 = 5. A frequency of 0 is kept, giving 0 + 2 +
// 1 = 3, but has no row in the table, so squat falls back to 12 sets.
test.each([
  ['nothing chosen', {}, { frequency: 5, SQ: 12, BN: 12, DL: 6, UB: 4 }],
  ['much squatting', { orvaneSquatFrequency: 5, squatVolumePreference: 2 }, { frequency: 8, SQ: 22 }],
  ['no squatting', { orvaneSquatFrequency: 0 }, { frequency: 3, SQ: 12 }],
])('block preferences with %s', (_case, options, { frequency, ...volume }) => {
  const { strength } = createBlockTypePreferences(options)
  expect(strength).toMatchObject({ mode: 'system', frequency, trainingDaysPerWeek: 4, volume })
})

// The days are counted in New York: 04:59 UTC on the 11th is still Friday there, and a minute
// later no training day is left in the week.
test.each([
  // Monday 6 January 2025 in New York
  ['2025-01-06T05:00:00Z', { hasPrep: false, prepDays: 3 }],
  ['2025-01-08T12:00:00Z', { hasPrep: true, prepDays: 2 }],
  ['2025-01-11T04:59:00Z', { hasPrep: true, prepDays: 1 }],
  ['2025-01-11T05:00:00Z', { hasPrep: false, prepDays: 0 }],
])('a start at %s', (startDate, expected) => {
  const trainingDays = createTrainingDays('monday', 'wednesday', 'friday')
  expect(hasPrepWeek({ startDate, timezone: 'America/New_York', trainingDays })).toEqual(expected)
})
