// @vitest-environment node
import { Firestore, type DocumentData } from '@google-cloud/firestore'
import { collection, doc, onSnapshot, setDoc } from 'firebase/firestore'
import { expect, onTestFinished, test, vi } from 'vitest'
import { DEFAULT_PROJECT } from '../defaultProject'
import { signUpClient } from '../testing/client'
import { startTestBackend } from '../testing/startTestBackend'

/** A server's client, which speaks gRPC and says that it may do anything, beside a lifter's browser. */
async function openServer() {
  const { ports, db: stored } = await startTestBackend({ administratorToken: 'owner' })
  const browser = await signUpClient({ ports })
  vi.stubEnv('FIRESTORE_EMULATOR_HOST', `127.0.0.1:${ports.database}`)
  vi.stubEnv('METADATA_SERVER_DETECTION', 'none') // it would look for a project's machine around it
  const server = new Firestore({ projectId: DEFAULT_PROJECT })
  onTestFinished(async () => {
    vi.unstubAllEnvs()
    await server.terminate()
  })
  return { server, browser, stored, home: browser.home }
}

test('what is logged over one protocol shows in the listeners of the other', async () => {
  const { server, browser, home } = await openServer()
  const shown: Record<string, DocumentData[]> = {}
  onTestFinished(
    server.collection(`${home}/sets`).onSnapshot(({ docs }) => {
      shown.server = docs.map(each => each.data())
    }),
  )
  onTestFinished(
    onSnapshot(collection(browser.db, home, 'sets'), ({ docs }) => {
      shown.browser = docs.map(each => each.data())
    }),
  )
  const sets = [
    { reps: 5, notes: null, at: new Date(1500) },
    { reps: 3, list: [1.5, { rpe: 8 }] },
  ]
  await setDoc(doc(browser.db, home, 'sets', 'a'), sets[0]!)
  await server.doc(`${home}/sets/b`).set(sets[1]!)
  const asDates = (found: DocumentData[] = []) =>
    found.map(({ at, ...set }) => (at ? { ...set, at: at.toDate() } : set))
  await expect.poll(() => [asDates(shown.server), asDates(shown.browser)]).toEqual([sets, sets])
})

test('a transaction runs again when anything that it has read was changed', async () => {
  const { server, stored, home } = await openServer()
  const sets = server.collection(`${home}/sets`)
  const addNext = () =>
    server.runTransaction(async transaction => {
      const { size } = await transaction.get(sets)
      transaction.create(sets.doc(`set${size + 1}`), { n: size + 1 })
    })
  await Promise.all([addNext(), addNext(), addNext()])
  expect((await stored.list(sets.path)).map(({ id }) => id)).toEqual(['set1', 'set2', 'set3'])
})

test('a deleted tree leaves nothing, and its neighbours alone', async () => {
  const { server, stored, home } = await openServer()
  const paths = [home, `${home}/days/d1`, `${home}/days/d1/sets/s1`, `${home}/daysOff/d1`, `${home}x/days/d1`]
  await stored.write(paths.map(path => ({ path, set: { n: 1 } })))
  const left = async () => {
    const found = await Promise.all(paths.map(path => stored.get(path)))
    return paths.filter((_, i) => found[i])
  }
  expect((await server.collectionGroup('days').get()).size).toBe(2)
  await server.recursiveDelete(server.collection(`${home}/days`))
  expect(await left()).toEqual([home, `${home}/daysOff/d1`, `${home}x/days/d1`])
  await server.recursiveDelete(server.doc(home))
  expect(await left()).toEqual([`${home}x/days/d1`])
})
