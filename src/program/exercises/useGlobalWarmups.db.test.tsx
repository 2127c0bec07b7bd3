/*
 * Follows a new lifter's warm-up settings from mere defaults, through a unit stored from outside
 * the hook, to the moment when the defaults are written down.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { signUpLifter } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useGlobalWarmups } from './useGlobalWarmups'

test('the defaults count before they are stored, and leave what the lifter has chosen', async () => {
  const home = `users/${await signUpLifter()}`
  const shown = showHook(useGlobalWarmups)
  const defaults = { units: 'kg', maxWarmupReps: 10, warmupStyle: 'Standard' }
  await expect.poll(() => shown.current?.warmups).toEqual(defaults)

  await adminDb.write([{ path: home, merge: { warmups: { units: 'lb' } } }])
  await expect.poll(() => shown.current?.warmups?.units).toBe('lb')
  // The stored `lb` wins over the default `kg`; the other two values are added from the defaults.
  await shown.current!.createDefaultValues()
  expect((await adminDb.get(home))?.warmups).toEqual({ ...defaults, units: 'lb' })
})
