/*
 * Checks that repeating an answer leaves the choices per block alone, while a different one clears
 * them.
 */
import { expect, test } from 'vitest'
import { createUserProgramData } from '#/model/detailsDefaults'
import { storeFrequency } from './frequencyOptions'

test('blocks keep the split that they were given until the lifter answers otherwise', () => {
  const userProgramData = {
    ...createUserProgramData(),
    frequencyPreferencePowerlifting: 0,
    frequencyPreferenceStrPowerlifting: 1,
  }
  // Lays the payload over the old data, so a key present with undefined wipes the old value.
  const answer = (index: number) => ({
    ...userProgramData,
    ...storeFrequency('Powerlifting')(index, { userProgramData }).payload,
  })
  expect(answer(0).frequencyPreferenceStrPowerlifting).toBe(1)
  expect(answer(2).frequencyPreferenceStrPowerlifting).toBeUndefined()
})
