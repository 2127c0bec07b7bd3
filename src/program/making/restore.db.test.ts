import { afterEach, expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { findMissingExercises, getExercises } from '../exercises/exerciseDocuments'
import { initUserData } from './restore'
import { writeProgram } from '../testing'

afterEach(() => enableNetwork(db))

test('the start brings the whole program into the store, and runs once at a time', async () => {
  const uid = await signUpLifter()
  expect((await Store.dispatch(initUserData())).payload).toBe(false)
  expect(Store.getState()).toMatchObject({ userProgram: { hasProgram: false } })
  expect(Store.getState().firestore.data.programWeeks).toBeUndefined()

  await writeProgram(uid)
  const [first, second] = await Promise.all([Store.dispatch(initUserData()), Store.dispatch(initUserData())])
  expect(first.payload).toBe(true)
  expect(second.payload).toBeUndefined()
  const { firestore, userProgram, initActions } = Store.getState()
  expect(userProgram.hasProgram).toBe(true)
  expect(initActions.status).toBe('idle')
  expect(firestore.ordered.programWeeks?.map(({ id }) => id)).toEqual(['week1', 'week2', 'week3'])
  expect(firestore.ordered.programBlocks?.map(({ id }) => id)).toEqual(['Block0', 'Block1'])
  expect(Object.keys(firestore.data.programDays!)).toHaveLength(4)
  expect(firestore.data.userProgram).toHaveProperty('cycleStructure')
})

test('a program that could not be read when the lifter signed in comes with the connection', async () => {
  await writeProgram(await signUpLifter())
  await disableNetwork(db)
  const start = Store.dispatch(initUserData())
  await stateWhere(({ firestore }) => firestore.data.programWeeks)
  await enableNetwork(db)
  await start
  const { firestore } = await stateWhere(({ firestore: { ordered } }) => ordered.programBlocks?.length)
  expect(firestore.ordered.programWeeks).toHaveLength(3)
})

test("missing exercises start from the catalogue in the lifter's unit; known ones keep their settings", async () => {
  const home = `users/${await signUpLifter()}`
  await adminDb.write([
    { path: `${home}/program/programDetails`, set: { userBioData: { unitsIndex: 1 } } },
    { path: `${home}/exercises/BN0`, set: { exerciseShortcode: 'BN0', units: 'lb', weightIncrement: 10 } },
  ])
  await Store.dispatch(getExercises(['SQ0', 'BN0', '_Mine', 'SQ0'])).unwrap()
  await expect
    .poll(() => adminDb.get(`${home}/exercises/SQ0`))
    .toMatchObject({
      exerciseShortcode: 'SQ0',
      units: 'kg',
      benchmark: expect.anything(),
    })
  const stored = await adminDb.list(`${home}/exercises`)
  expect(stored.map(({ id }) => id)).toEqual(['BN0', 'SQ0'])
  expect(stored[0]!.fields).toEqual({ exerciseShortcode: 'BN0', units: 'lb', weightIncrement: 10 })
  expect(stored[1]!.fields).not.toHaveProperty('videoID')
})

test('without connection no exercise counts as missing', async () => {
  const home = `users/${await signUpLifter()}`
  await adminDb.write([{ path: `${home}/exercises/BN0`, set: { exerciseShortcode: 'BN0', units: 'kg' } }])
  await disableNetwork(db)
  await Store.dispatch(getExercises(['BN0'])).unwrap()
  await enableNetwork(db)
  // Later writes arrive after earlier ones: by then a wrong one would be there.
  await Store.dispatch(findMissingExercises({ exercises: ['DL0'], foundExercises: [] })).unwrap()
  await expect.poll(() => adminDb.get(`${home}/exercises/DL0`)).toBeDefined()
  expect(await adminDb.get(`${home}/exercises/BN0`)).toEqual({ exerciseShortcode: 'BN0', units: 'kg' })
})
