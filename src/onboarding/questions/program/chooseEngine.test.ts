/*
 * Checks which training days the newer engine's blocks get when a lifter returns to it. Each case
 * sets up answers on the older engine, applies the actions from `chooseEngine` through the reducer
 * and compares the block preferences with the expected days.
 */
import { expect, test } from 'vitest'
import { createBlockTypePreferences, createUserProgramData } from '#/model/detailsDefaults'
import type { UserProgramData } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import { signUp, updateProgramData } from '#/state/slices/signUp'
import { chooseEngine, ORVANE } from './chooseEngine'

/**
 * Days and their count travel together, so each fixture sets both.
 */
const three = { trainingDays: createTrainingDays('monday', 'wednesday', 'friday'), trainingDaysPerWeek: 3 }
const five = {
  trainingDays: createTrainingDays('monday', 'tuesday', 'wednesday', 'friday', 'saturday'),
  trainingDaysPerWeek: 5,
}

/** Of the newer engine. Peaking follows a split of the lifter's own. */
const program: UserProgramData = { ...createUserProgramData(), ...three }
program.orvaneBlockTypePreferences = createBlockTypePreferences(program)
// A block in manual mode keeps its own three days even when the others move to five.
program.orvaneBlockTypePreferences.peaking!.mode = 'manual'

test.each([
  {
    who: 'has trained on five days since',
    current: { ...program, ...five, zandrelEngine: 'pyrrel' },
    days: 5,
  },
  { who: 'has just named five days', current: program, answers: five, days: 5 },
  { who: 'has only looked at the older engine', current: program, days: 3 },
] as const)('back on the newer engine, a lifter who $who trains $days days', ({ current, answers, days }) => {
  // The answers are put on the older engine in each case, because `chooseEngine` moves blocks only
  // on a switch to the newer one.
  const before = signUp(undefined, updateProgramData({ ...current, ...answers, zandrelEngine: 'pyrrel' }))
  // Each block could have days of its own.
  const { userProgramData } = chooseEngine(ORVANE, before, current).reduce(signUp, before)
  // Hypertrophy stands for the blocks that follow the lifter's days, and peaking for one that does
  // not.
  expect(userProgramData.orvaneBlockTypePreferences).toMatchObject({
    hypertrophy: days === 5 ? five : three,
    peaking: three,
  })
})
