/*
 * Follows the unit preference through a started program, from nothing stored to the default and
 * then a choice.
 */
import { expect, test } from 'vitest'
import { startProgram } from '#/program/testing'
import { showHook } from '#/state/testingHooks'
import { useAnalyticsUnit, useProfileUnitSelectionPreference } from './useProfileUnitSelectionPreference'

test('the analytics start with the unit of the program and keep the one that the lifter chooses', async () => {
  await startProgram()
  const shown = showHook(() => ({ ...useProfileUnitSelectionPreference(), unit: useAnalyticsUnit() }))
  // Read through `shown.current` anew each time, since every render returns new functions and
  // values.
  const unit = () => [shown.current?.profileUnitSelectionPreference, shown.current?.unit]
  await expect.poll(() => shown.current?.isLoaded).toBe(true)
  // Kilograms are only the fallback here; nothing is stored yet.
  expect(unit()).toEqual([undefined, 'kg'])
  await shown.current!.createDefaultValues()
  await expect.poll(unit).toEqual([1, 'kg'])
  await shown.current!.updateProfileUnitSelectionPreference(0)
  await expect.poll(unit).toEqual([0, 'lb'])
  // Changes nothing, because a preference now exists.
  await shown.current!.createDefaultValues()
  expect(unit()).toEqual([0, 'lb'])
})
