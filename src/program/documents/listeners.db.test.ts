/*
 * Dispatches the listeners' actions against a database and reads the outcome from the store's
 * state. The tests share one store and one database client, so those that turn the network off
 * turn it on again at their end. Documents come from `startProgram`, or from the admin client
 * where the server has to know something that the device hasn't written itself.
 */
import { expect, test, vi } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { auth, db, disableNetwork, enableNetwork, signOut } from '#/state/firebase/client'
import { mirror, Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { fetchTrainingDay, getProgramWeeks, refreshWorkoutHistory } from './listeners'
import { startProgram } from '../testing'

test('the open day comes with the same day of the week before, and the day that was left closes neither', async () => {
  await startProgram()
  const closed = { week: 1, day: 1 }
  const opened = { week: 2, day: 2 }
  await Store.dispatch(fetchTrainingDay(opened))
  // The path kept as `dayInfo` is week2_2 by now, not week1_1, so this stops no listener and
  // `programListening` stays true.
  await Store.dispatch(fetchTrainingDay({ ...closed, unSet: true }))
  const { firestore } = await stateWhere(
    ({ firestore: { ordered } }) => ordered.dayInfo && ordered.previousWeekDayInfo,
  )
  expect(firestore.ordered.dayInfo![0]!.id).toBe('week2_2')
  expect(firestore.ordered.previousWeekDayInfo![0]!.id).toBe('week1_2')
  expect(Store.getState().userProgram.programListening).toBe(true)

  await Store.dispatch(fetchTrainingDay({ ...opened, unSet: true }))
  const { firestore: left, userProgram } = Store.getState()
  expect(left.data).not.toHaveProperty('dayInfo')
  expect(left.data).not.toHaveProperty('previousWeekDayInfo')
  expect(userProgram.programListening).toBe(false)
})

test('nobody waits for the program of a lifter who has signed out, nor reads about it', async () => {
  await startProgram()
  await disableNetwork(db)
  mirror.clear()
  const weeks = Store.dispatch(getProgramWeeks())
  // The wait watches the uid as well as the data, so it ends here and not after 15 seconds.
  await signOut(auth)
  const started = Date.now()
  expect(await weeks).toBe(false)
  expect(Date.now() - started).toBeLessThan(1000)
  expect(Store.getState().notifications.showNotification).toBe(false)
  await enableNetwork(db)
})

test('a refreshed history is the one that the server has at that moment, and without connection there is none', async () => {
  const path = `users/${await signUpLifter()}/workoutHistory/2026-01-05`
  const refresh = () => Store.dispatch(refreshWorkoutHistory())
  // The second round writes another value, so an answer left over from the first would fail.
  for (const performances of [[], [{}]]) {
    await adminDb.write([{ path, set: { performances } }])
    expect(await refresh()).toBe(true)
    expect(Store.getState().firestore.data.workoutHistory?.['2026-01-05']?.performances).toEqual(performances)
  }
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  expect(await refresh()).toBe(false)
  onLine.mockRestore()

  await disableNetwork(db) // as where the device believes in a connection
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const refreshed = refresh()
  // As long as `comesTrue` waits at most. Its timer is faked, so the 15 seconds needn't pass for
  // real.
  await vi.advanceTimersByTimeAsync(15_000)
  vi.useRealTimers()
  expect(await refreshed).toBe(false)
  await enableNetwork(db)
})
