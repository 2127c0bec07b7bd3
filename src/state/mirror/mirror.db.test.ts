import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { auth, db, deleteDoc, doc, setDoc, signOut, Timestamp, updateDoc } from '../firebase/client'
import { mirror, Store } from '../store'
import { signUpLifter, stateWhere } from '../testing'
import { mirrorStorage } from './saved'
import { firestore, received, restoredLater, type Fields, type Found } from './slice'

const asked = vi.hoisted(() => vi.fn())
vi.mock('../firebase/client', async importOriginal => {
  const client = await importOriginal<typeof import('../firebase/client')>()
  const onSnapshot = client.onSnapshot as (...values: unknown[]) => () => void
  return { ...client, onSnapshot: (...values: unknown[]) => (asked(), onSnapshot(...values)) }
})

let home: string
const closers: (() => void)[] = []
const listen = (...question: Parameters<typeof mirror.listen>) => {
  const close = mirror.listen(...question)
  closers.push(close)
  return close
}

beforeEach(async () => {
  home = `users/${await signUpLifter()}`
})
afterEach(() => closers.splice(0).forEach(close => close()))

const mirrored = () => Store.getState().firestore

test('a query is mirrored as a map and in order, and documents that did not change stay the same objects', async () => {
  await adminDb.write([
    { path: `${home}/programWeeks/week1`, set: { startingWeek: 2 } },
    { path: `${home}/programWeeks/week2`, set: { startingWeek: 1 } },
  ])
  listen({ path: `${home}/programWeeks`, storeAs: 'programWeeks', orderBy: [['startingWeek']] })
  await stateWhere(({ firestore: { answered } }) => answered.programWeeks)
  const before = mirrored().ordered.programWeeks
  expect(before).toEqual([
    { id: 'week2', startingWeek: 1 },
    { id: 'week1', startingWeek: 2 },
  ])
  expect(mirrored().data.programWeeks).toEqual({ week1: { startingWeek: 2 }, week2: { startingWeek: 1 } })

  await updateDoc(doc(db, home, 'programWeeks/week1'), { status: 'complete' })
  await stateWhere(({ firestore: { ordered } }) => ordered.programWeeks?.[1]?.status === 'complete')
  expect(mirrored().ordered.programWeeks?.[0]).toBe(before?.[0])

  await deleteDoc(doc(db, home, 'programWeeks/week2'))
  await stateWhere(({ firestore: { ordered } }) => ordered.programWeeks?.length === 1)
})

test('a result in parts only shows whole, also while it is divided anew', async () => {
  const weeks = [1, 2, 3, 4]
  await adminDb.write(
    weeks.map(week => ({ path: `${home}/programDays/week${week}_1`, set: { week, status: 'pending' } })),
  )
  const counts = new Set<number>()
  const daysNow = () => mirrored().data.programDays
  closers.push(Store.subscribe(() => daysNow() && counts.add(Object.keys(daysNow()!).length)))
  const divide = (...often: number[]) => {
    const parts = [['week', 'in', often] as const, ['week', 'not-in', often] as const]
    listen({ path: `${home}/programDays`, storeAs: 'programDays', parts })
  }
  divide(1)
  await stateWhere(({ firestore: { answered } }) => answered.programDays)
  divide(2, 3)
  for (const week of weeks) {
    await updateDoc(doc(db, home, `programDays/week${week}_1`), { status: 'complete' })
    await stateWhere(({ firestore }) => firestore.data.programDays?.[`week${week}_1`]?.status === 'complete')
  }
  expect([...counts]).toEqual([4])
})

test('what is read once comes whole, and anew when somebody asks again', async () => {
  const path = `${home}/workoutHistory/2026-01-05`
  const question = { path: `${home}/workoutHistory`, storeAs: 'workoutHistory', isReadOnce: true } as const
  const entries = () => mirrored().data.workoutHistory?.['2026-01-05']?.performances
  const others = Array.from(Array(100), (_, index) => `${home}/workoutHistory/2025-12-${index + 100}`)
  await adminDb.write([path, ...others].map(each => ({ path: each, set: { performances: [] } })))
  listen(question)
  await expect.poll(entries).toEqual([])
  expect(mirrored().ordered.workoutHistory).toHaveLength(101)
  await adminDb.write([{ path, set: { performances: [{}] } }])
  listen(question)
  await expect.poll(entries).toEqual([{}])
})

test('a name is listened to until its last user leaves, and then forgotten', async () => {
  const question = { path: `${home}/programDays/week1_1`, storeAs: 'dayInfo' } as const
  const leave = listen(question)
  const leaveToo = listen(question)
  await stateWhere(({ firestore: { answered } }) => answered.dayInfo)
  expect(mirrored().data.dayInfo).toBeNull() // there is no such document

  leave()
  leave()
  await setDoc(doc(db, question.path), { day: 4 })
  await stateWhere(({ firestore: { data } }) => data.dayInfo?.day === 4)
  leaveToo()
  expect(mirrored().data).not.toHaveProperty('dayInfo')
})

test('documents that share a query arrive, change and end each by itself', async () => {
  const path = (index: number) =>
    `${home as `users/${string}`}/blockPreferences/strength/slots/${index}` as const
  const paths = Array.from(Array(31), (_, index) => path(index))
  await adminDb.write(paths.slice(1).map(path => ({ path, set: { isDefault: true } })))
  asked.mockClear()
  const leave = paths.map(path => listen({ path, storeAs: path, isShared: true }))
  await stateWhere(({ firestore: { answered } }) => paths.every(path => answered[path]))
  const shown = (index: number) => mirrored().data[path(index)]
  expect([0, 1, 30].map(shown)).toEqual([null, { isDefault: true }, { isDefault: true }])
  // Two queries, and each once more when the server has confirmed it.
  expect(asked.mock.calls.length).toBeLessThanOrEqual(4)

  const before = shown(2)
  leave[1]!()
  const told = vi.fn()
  closers.push(Store.subscribe(told))
  await setDoc(doc(db, path(0)), { isDefault: false })
  await adminDb.write([{ path: path(3), set: { isDefault: false } }])
  await expect.poll(() => [0, 3].map(shown)).toEqual([{ isDefault: false }, { isDefault: false }])
  expect(told).toHaveBeenCalledTimes(2) // the others have no news
  expect(shown(1)).toBeUndefined()
  expect(shown(2)).toBe(before)
})

test('a name that comes to stand for another document drops the first one at once', async () => {
  await adminDb.write([1, 2].map(day => ({ path: `${home}/programDays/week1_${day}`, set: { day } })))
  const leaveFirst = listen({ path: `${home}/programDays/week1_1`, storeAs: 'dayInfo' })
  await stateWhere(({ firestore: { data } }) => data.dayInfo?.day === 1)
  listen({ path: `${home}/programDays/week1_2`, storeAs: 'dayInfo' })
  expect(mirrored().data.dayInfo).toBeUndefined()
  leaveFirst()
  await stateWhere(({ firestore: { data } }) => data.dayInfo?.day === 2)
})

test('cleared documents are delivered again; signing out forgets them and the profile', async () => {
  const path = `${home}/programDays/week1_1`
  await setDoc(doc(db, path), { day: 1 })
  listen({ path, storeAs: 'dayInfo' })
  await stateWhere(({ firestore: { data } }) => data.dayInfo?.day === 1)
  mirror.clear()
  await stateWhere(({ firestore: { data } }) => data.dayInfo?.day === 1)

  await signOut(auth)
  const state = await stateWhere(({ firebase }) => !firebase.auth.uid)
  expect(state.firestore.data).toEqual({})
  expect(state.firebase.profile).toEqual({ isLoaded: false })

  // The listener is still in use, but its documents are the last user's.
  await signUpLifter()
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(mirrored().data).toEqual({})
})

test("the last session's documents stand against an empty cache, until the server answers", () => {
  const source = 'q'
  const found = (...ids: string[]) => ({
    kind: 'query' as const,
    documents: ids.map(id => ({ id, fields: { n: 1 } })),
  })
  const restoredState = {
    ...firestore(undefined, { type: 'init' }),
    data: { days: { a: { n: 1 }, b: { n: 1 } } },
    ordered: {
      days: [
        { id: 'a', n: 1 },
        { id: 'b', n: 1 },
      ],
    },
    sources: { days: source },
  }
  const ids = (...steps: [ids: string[], fromServer: boolean][]) =>
    Object.keys(
      steps.reduce(
        (state, [shown, fromServer]) =>
          firestore(state, received({ name: 'days', source, found: found(...shown), fromServer })),
        restoredState as ReturnType<typeof firestore>,
      ).data.days as Fields,
    )
  const again = firestore(
    restoredState,
    received({ name: 'days', source, found: found('a', 'b'), fromServer: true }),
  )
  expect(again.data).toBe(restoredState.data) // nothing to draw or to save
  expect(again.answered).toEqual({ days: true })
  expect(ids([[], false])).toEqual(['a', 'b'])
  expect(ids([[], false], [[], true])).toEqual([])
  // The cache has shown "b", so its absence afterwards is the user's own deletion.
  expect(ids([['b'], false], [[], false])).toEqual(['a'])
})

test('saved documents come back with their times as Timestamps, in their order', async () => {
  const time = Timestamp.fromMillis(1_800_000_000_123)
  const query = JSON.stringify({ path: 'users/u/history' })
  const single = JSON.stringify({ path: 'users/u' })
  const state = {
    data: { history: { a: { sets: [{ at: time }] }, b: {} }, me: { at: time }, gone: null },
    ordered: {
      history: [{ id: 'b' }, { id: 'a', sets: [{ at: time }] }],
      me: [{ id: 'u', at: time }],
      gone: [],
    },
    sources: { history: query, me: single, gone: single },
  }
  await mirrorStorage.setItem('saved', state)
  const back = await mirrorStorage.getItem('saved')
  expect(back).toEqual(state)
  expect((back?.data.me as { at: Timestamp }).at.toMillis()).toBe(1_800_000_000_123)

  await mirrorStorage.setItem('saved', { data: {}, ordered: {}, sources: {} })
  expect(await mirrorStorage.getItem('saved')).toEqual({ data: {}, ordered: {}, sources: {} })
})

test('the training history, which is long, is restored after the start, and goes with its user', async () => {
  const source = JSON.stringify({ path: 'users/u/workoutHistory' })
  const history = { data: { workoutHistory: { a: {} } }, ordered: { workoutHistory: [{ id: 'a' }] } }
  const state = { ...history, sources: { workoutHistory: source } }
  await mirrorStorage.setItem('saved', state)
  const nothing = { data: {}, ordered: {}, sources: {} }
  expect(await mirrorStorage.getItem('saved')).toEqual(nothing)

  const later = await mirrorStorage.getLater('saved')
  expect(later).toEqual(state)
  const start = firestore(undefined, { type: 'start' })
  expect(firestore(start, restoredLater(later))).toMatchObject(state)
  const found: Found = { kind: 'query', documents: [{ id: 'b', fields: {} }] }
  const fresh = firestore(start, received({ name: 'workoutHistory', source, found, fromServer: true }))
  expect(firestore(fresh, restoredLater(later))).toEqual(fresh)

  await mirrorStorage.setItem('saved', nothing)
  expect(await mirrorStorage.getLater('saved')).toEqual(nothing)
})
