import { expect, test, vi } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { wait } from '#/state/wait'
import { initUserData } from '../making/restore'
import { arrival, openTrainingDay, writeProgram } from '../testing'
import { postPerformance } from './logSet'
import { getLocalDate } from './setRecords'

/** Phones hand over all documents of a result whenever one of them changes. */
const handedOver = vi.hoisted(() => ({ documents: 0 }))

vi.mock('#/state/firebase/client', async importOriginal => {
  const client = await importOriginal<typeof import('#/state/firebase/client')>()
  const count = (value: unknown) =>
    typeof value !== 'function'
      ? value
      : (result: { size?: number }) => {
          handedOver.documents += result.size ?? 1
          value(result)
        }
  const onSnapshot = client.onSnapshot as (...values: unknown[]) => () => void
  return { ...client, onSnapshot: (...values: unknown[]) => onSnapshot(...values.map(count)) }
})

const WEEKS = 30

/** Starts the app for a lifter in the middle of a long program, whose profile doesn’t tell the week yet. */
async function start(daysOfHistory: number): Promise<void> {
  const uid = await signUpLifter()
  await writeProgram(uid, 'pyrrel')
  const home = `users/${uid}`
  const [day, week] = await Promise.all(
    ['programDays/week1_1', 'programWeeks/week1'].map(path => adminDb.get(`${home}/${path}`)),
  )
  await adminDb.write([
    ...Array.from({ length: daysOfHistory }, (_, index) => ({
      path: `${home}/workoutHistory/${getLocalDate(new Date(Date.now() - (index + 1) * DAY))}`,
      set: { performances: [] },
    })),
    ...Array.from({ length: WEEKS }, (_, index) => index + 1).flatMap(number => [
      { path: `${home}/programDays/week${number}_1`, set: { ...day, week: number } },
      { path: `${home}/programWeeks/week${number}`, set: { ...week, startingWeek: number } },
    ]),
  ])
  await Store.dispatch(initUserData())
}

/** The documents that the second set of a session brings. */
async function train(week: number): Promise<number> {
  await openTrainingDay(week, 1)
  for (const setIndex of [1, 2]) {
    await wait(300) // until everything that the last change brings has arrived
    handedOver.documents = 0
    const lift = Store.getState().firestore.data.dayInfo!.mainLifts![0]!
    const place = { lift, isAccessory: false, setIndex, currentWeek: week, currentDay: 1, isMaxTest: false }
    const performance = { weight: '100', reps: '5', rpe: '8', units: 'kg' } as const
    expect(await Store.dispatch(postPerformance({ ...place, performance }))).toBe(true)
    await arrival()
  }
  await wait(300)
  return handedOver.documents
}

test('after 400 days of training a set brings as few documents as after 40, in any week', async () => {
  const measure = async (days: number) => {
    await start(days)
    return [await train(12), await train(14), await train(3)]
  }
  const few = await measure(40)
  expect(await measure(400)).toEqual(few)
  for (const documents of few) {
    expect(documents).toBeGreaterThan(0)
    expect(documents).toBeLessThan(20)
  }
})
