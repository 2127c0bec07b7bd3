import { expect, onTestFinished, test, vi } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { Store } from '#/state/store'
import { initUserData } from '../making/restore'
import { arrival, startProgram } from '../testing'
import { followOtherDevices } from './followOtherDevices'
import { postPerformance } from './logSet'
import { getLocalDate } from './setRecords'

/** Phones hand over all documents of a result whenever one of them changes. */
const handedOver = vi.hoisted(() => ({ documents: 0 }))

vi.mock('#/state/firebase/client', async importOriginal => {
  const client = await importOriginal<{ onSnapshot: (...values: unknown[]) => () => void }>()
  const count = (value: unknown) =>
    typeof value !== 'function'
      ? value
      : (result: { size?: number }) => {
          handedOver.documents += result.size ?? 1
          value(result)
        }
  return { ...client, onSnapshot: (...values: unknown[]) => client.onSnapshot(...values.map(count)) }
})

test('after 200 days of training a logged set still brings few documents', async () => {
  const home = await startProgram('pyrrel')
  const days = Array.from({ length: 200 }, (_, days) =>
    getLocalDate(new Date(Date.now() - days * 86_400_000)),
  )
  await adminDb.write(
    days.map(date => ({ path: `${home}/workoutHistory/${date}`, set: { performances: [] } })),
  )
  await Store.dispatch(initUserData())
  onTestFinished(followOtherDevices(home.split('/')[1]!))

  handedOver.documents = 0
  const lift = Store.getState().firestore.data.dayInfo!.mainLifts![0]!
  const place = { lift, isAccessory: false, setIndex: 1, currentWeek: 1, currentDay: 1, isMaxTest: false }
  const performance = { weight: '100', reps: '5', rpe: '8', units: 'kg' } as const
  await Store.dispatch(postPerformance({ ...place, performance }))
  await arrival()
  expect(handedOver.documents).toBeGreaterThan(0)
  expect(handedOver.documents).toBeLessThan(50)
})
