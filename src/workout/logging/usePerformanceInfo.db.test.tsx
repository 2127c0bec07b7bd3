/*
 * Runs the hook against a real store and database and checks what pressing "Done" or choosing a
 * max leaves in both. Before each test a program is started, the squat gets an auto timer, and the
 * test waits until the store mirrors it. openSet renders the hook for set 1 of the first main lift
 * and returns a reader for its latest result. The tests then compare three places: the stored
 * program day, the stored exercise with its maxes, and the timer in the store.
 */
import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { arrival, startProgram } from '#/program/testing'
import { mirror, Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import { startTimer, stopTimer } from '../slice'
import { usePerformanceInfo } from './usePerformanceInfo'

let home: string

beforeEach(async () => {
  home = await startProgram('pyrrel')
  // RPE 9 maps to 4 here, and the planned set is at RPE 9, so the tests expect a rest of 4 × 60 =
  // 240 seconds.
  const merge = { autoTimerEnabled: true, autoTimer: { 6: 2, 7: 3, 8: 3, 9: 4 } }
  await adminDb.write([{ path: `${home}/exercises/SQ0`, merge }])
  onTestFinished(mirror.listen({ path: `${home}/exercises`, storeAs: 'exercises' }))
  // The hook reads these settings from the store. Without this wait it could open before they
  // arrive and start no rest.
  await stateWhere(({ firestore }) => firestore.data.exercises?.SQ0?.autoTimerEnabled)
  // The tests share one store, so a rest left from an earlier test would spoil the checks on its
  // length.
  Store.dispatch(stopTimer())
})

const squat = () => Store.getState().firestore.data.dayInfo!.mainLifts![0]!

/** Opens the first squat set as its row does. */
function openSet(fields: Partial<PerformanceRouteParams> = {}) {
  const lift = squat()
  const shown = showHook(() =>
    usePerformanceInfo({
      expectedPerformance: { reps: [5], rpe: [9], weight: [100], units: 'kg' },
      actualPerformance: lift.performance?.[1],
      ...{ exerciseIndex: 0, setIndex: 1, currentWeek: 1, currentDay: 1 },
      ...{ exerciseType: 'regularMainLift', exerciseID: 'SQ0', lift, weightIncrement: 2.5 },
      ...fields,
    }),
  )
  // Callers ask again before each step, because the handlers of an earlier render still hold the
  // form as it was then.
  return async () => {
    await expect.poll(() => shown.current).toBeDefined()
    return shown.current!
  }
}

async function stored<Fields>(path: string): Promise<Fields> {
  await arrival()
  return (await adminDb.get(`${home}/${path}`)) as Fields
}
const storedSet = async () =>
  (await stored<ProgramDay>('programDays/week1_1')).mainLifts![0]!.performance?.[1]
const rest = () => Store.getState().timer.lengthSeconds

test('"Done" logs the planned set and starts its rest; once more, unchanged, only the rest begins again', async () => {
  const set = openSet()
  expect(await (await set()).handlePerformanceChange()).toBe(true)
  expect(await storedSet()).toMatchObject({ weight: '100', reps: '5', rpe: '9', units: 'kg' })
  expect(rest()).toBe(240)

  // openSet takes the lift from the store, so the logged set must be there first, or the second
  // press would not count as unchanged.
  await stateWhere(() => squat().performance?.[1])
  const [before] = await adminDb.list(`${home}/exercises/SQ0/heaviest`)
  // A length other than 240 shows that the second press really starts the rest again.
  Store.dispatch(startTimer(7))
  expect(await (await openSet()()).handlePerformanceChange()).toBe(true)
  await arrival()
  expect(await adminDb.list(`${home}/exercises/SQ0/heaviest`)).toEqual([before])
  expect(rest()).toBe(240)
})

test('a set that can’t be stored starts no rest, changes no max and keeps what was typed', async () => {
  const set = openSet({ currentDay: 2 })
  const first = await set()
  first.setPerformance({ ...first.performance, weight: '140' })
  // The typed weight is React state and shows up with a later render, so the test polls for it
  // before pressing on.
  await expect.poll(async () => (await set()).performance.weight).toBe('140')
  expect(await (await set()).handlePerformanceChange()).toBe(false)
  expect(await (await set()).handleMaxChange(160)).toBe(false)
  expect((await set()).performance.weight).toBe('140')
  expect(await storedSet()).toBeUndefined()
  expect((await stored<ExerciseSettings>('exercises/SQ0')).max).toBeUndefined()
  expect(rest()).toBe(0)
})

test('a max that is chosen from a set is stored with it', async () => {
  const set = openSet()
  expect(await (await set()).handleMaxChange(115)).toBe(true)
  expect(await storedSet()).toMatchObject({ weight: '100', reps: '5', rpe: '9' })
  expect(await stored('exercises/SQ0')).toMatchObject({
    max: { amount: 115, units: 'kg', isEstimate: false },
  })
  expect(rest()).toBe(240)
})
