/*
 * Tests the form's rules and then whether they agree with the engine that makes the weeks. The
 * refusals start from one complete set of values and change a single field, so an error can be
 * traced to that change. The later tests cover splits whose week exists already, and run the
 * choices on offer through both validateSplit and createWeek.
 */
import { describe, expect, test } from 'vitest'
import { createUserProgramData } from '#/model/detailsDefaults'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { createTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import { createWeek } from './createWeek'
import { getFrequencyChoices, getInitialValues, validateSplit, type SplitValues } from './formValues'

/**
 * Must pass validation as it stands, or the cases below would report errors they didn't cause. Its
 * four weekdays match daysPerWeek.
 */
const complete: SplitValues = {
  programName: 'Vol. 2',
  description: '',
  daysPerWeek: 4,
  trainingDays: createTrainingDays('monday', 'tuesday', 'thursday', 'friday'),
  squatFrequency: 2,
  benchFrequency: 4,
  deadliftFrequency: 1,
}
const rules = { hasWeek: false, isTaken: (name: string) => name === 'Mine' }

// No weekday error is expected here: 0 selected days equal the 0 days per week.
test('a new form asks for everything but a description', () => {
  expect(validateSplit(getInitialValues(undefined), rules)).toEqual({
    programName: 'Required',
    daysPerWeek: 'Minimum lifting days per week is 3.',
    squatFrequency: 'Squat frequency must be selected.',
    benchFrequency: 'Bench frequency must be selected.',
    deadliftFrequency: 'Deadlift frequency must be selected.',
  })
})

describe('what is refused, and why', () => {
  // The spaces in ' ab ' and ' Mine ' show that names are trimmed first: ' ab ' has four
  // characters but counts as two. Raising daysPerWeek to 5 leaves four weekdays selected, so the
  // error falls on trainingDays.
  const cases: [change: Partial<SplitValues>, errors: object][] = [
    [{}, {}],
    [{ programName: ' ab ' }, { programName: 'Minimum 3 characters are required' }],
    [{ programName: 'A/B' }, { programName: 'Program name cannot contain ~, *, /, [, ]' }],
    [{ programName: ' Mine ' }, { programName: 'You already have a training split with this name.' }],
    [{ description: 'ab' }, { description: 'Minimum 3 characters are required' }],
    [{ daysPerWeek: 5 }, { trainingDays: '5 days must be selected.' }],
  ]
  test.each(cases)('%j', (change, errors) => {
    expect(validateSplit({ ...complete, ...change }, rules)).toEqual(errors)
  })
})

// Two days and no squat sessions would both be refused without hasWeek. The two weekdays are still
// needed to match the count.
test('a week that was made in training can have any number of days', () => {
  const twoDays = { daysPerWeek: 2, trainingDays: createTrainingDays('monday', 'friday'), squatFrequency: 0 }
  expect(validateSplit({ ...complete, ...twoDays }, { ...rules, hasWeek: true })).toEqual({})
})

// Walks through the combinations on offer for 3 to 6 days. The frequency of a week is its three
// counts in a row, so 2, 4 and 1 give '241'. A null week yields undefined and fails, with the
// combination as the message.
test('there is a week for everything that can be chosen', () => {
  for (const daysPerWeek of [3, 4, 5, 6]) {
    const trainingDays = createTrainingDays(...WEEK_DAYS.slice(0, daysPerWeek))
    for (const squatFrequency of getFrequencyChoices('squat', daysPerWeek))
      for (const benchFrequency of getFrequencyChoices('bench', daysPerWeek))
        for (const deadliftFrequency of getFrequencyChoices('deadlift', daysPerWeek)) {
          const chosen = { daysPerWeek, trainingDays, squatFrequency, benchFrequency, deadliftFrequency }
          const values = { ...complete, ...chosen }
          expect(validateSplit(values, rules)).toEqual({})
          const week = createWeek(values, createUserProgramData())
          expect(week?.frequency, JSON.stringify(chosen)).toBe(
            `${squatFrequency}${benchFrequency}${deadliftFrequency}`,
          )
        }
  }
})

// Calls createWeek directly, since validateSplit asks just for a bench count above 0 and would let
// 5 sessions in 4 days through.
test('no week is made up for more bench sessions than days', () => {
  expect(createWeek({ ...complete, benchFrequency: 5 }, createUserProgramData())).toBeNull()
})

// The stored counts pass through getInitialValues unchanged, so the empty name is the one thing
// left to ask for.
test('a copy keeps its days and sessions, and waits for a name', () => {
  const copy: Partial<CustomTrainingSplit> = { ...complete, programName: '', isDraft: false }
  expect(validateSplit(getInitialValues(copy), { ...rules, hasWeek: true })).toEqual({
    programName: 'Required',
  })
})
