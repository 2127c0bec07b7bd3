import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { signUpLifter } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useGlobalWarmups } from './useGlobalWarmups'

test('the defaults count before they are stored, and overwrite nothing that another device has just stored', async () => {
  const home = `users/${await signUpLifter()}`
  const shown = showHook(useGlobalWarmups)
  const defaults = { units: 'kg', maxWarmupReps: 10, warmupStyle: 'Standard' }
  await expect.poll(() => shown.current?.warmups).toEqual(defaults)
  const { createDefaultValues } = shown.current!

  await adminDb.write([{ path: home, merge: { warmups: { units: 'lb' } } }])
  await createDefaultValues()
  expect((await adminDb.get(home))?.warmups).toEqual({ ...defaults, units: 'lb' })
})
