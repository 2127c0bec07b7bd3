/*
 * Checks which source describeBlock takes a block's week from: the lifter's split or the block's
 * own preference. The fixtures differ in days and bench frequency, so the result reveals the
 * source.
 */
import { expect, test } from 'vitest'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import { createBlockTypePreferences, createUserProgramData } from '#/model/detailsDefaults'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import { describeBlock } from './describeBlock'

const preference = createBlockTypePreferences().hypertrophy
const answers = createUserProgramData()
/**
 * Three days and three bench sessions, against four and two in the default hypertrophy preference.
 */
const split: CustomTrainingSplit = {
  programName: 'Mine',
  description: '',
  date: '1/6/2025',
  timestamp: 0,
  combinedFrequency: '131',
  squatFrequency: 1,
  benchFrequency: 3,
  deadliftFrequency: 1,
  daysPerWeek: 3,
  trainingDays: createTrainingDays('monday', 'wednesday', 'friday'),
  newStructure: processTrainingStructure({
    userProgramData: answers,
    squatFrequency: 1,
    benchFrequency: 3,
    deadliftFrequency: 1,
    daysPerWeek: 3,
  }),
  isDraft: false,
}
/**
 * "Unfinished" is the same split without a week, so it must not be followed.
 */
const userProgramData = {
  ...answers,
  customTrainingSplits: { manuallyCreated: { Mine: split, Unfinished: { ...split, newStructure: null } } },
}

// Just "Mine" yields the split's week. An unfinished split and a name that isn't stored both fall
// back to the preference.
test.each([
  { chosen: {}, mode: 'system', programName: '', days: '4Day', bench: 2 },
  { chosen: { mode: 'manual', programName: 'Mine' }, days: '3Day', bench: 3 },
  { chosen: { mode: 'manual', programName: 'Unfinished' }, days: '4Day', bench: 2 },
  { chosen: { mode: 'manual', programName: 'Deleted' }, days: '4Day', bench: 2 },
] as const)('a block with $chosen trains $days weeks', ({ chosen, days, bench, ...shown }) => {
  // The default's mode is taken out so that the first case tests a preference without one.
  const { mode: _system, ...stored } = preference
  const block = describeBlock('hypertrophy', { ...stored, ...chosen }, userProgramData)
  // Mode and name are expected unchanged even where the week falls back.
  expect(block).toMatchObject({ ...chosen, ...shown, values: { benchFrequency: bench }, week: { days } })
})
