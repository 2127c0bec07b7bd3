// @vitest-environment node
import { Firestore, type DocumentData } from '@google-cloud/firestore'
import { Client, credentials, Metadata, status } from '@grpc/grpc-js'
import { collection, doc, onSnapshot, setDoc } from 'firebase/firestore'
import { Writer } from 'protobufjs'
import { expect, onTestFinished, test, vi } from 'vitest'
import { DEFAULT_PROJECT } from '../defaultProject'
import { signUpClient } from '../testing/client'
import { startTestBackend } from '../testing/startTestBackend'

/** A server's client, which speaks gRPC and says that it may do anything, beside a lifter's browser. */
async function openServer() {
  // The Firestore library sends "Bearer owner" to an emulator, so the back end must take this very
  // word as its administrator's token.
  const { ports, db: stored } = await startTestBackend({ administratorToken: 'owner' })
  const browser = await signUpClient({ ports })
  // Both variables have to be set before the client below is made, because its constructor reads
  // the emulator's address.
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
  // Between them the two sets hold whole and fractional numbers, a null, a date, and a list with a
  // map inside, so each has to survive both protocols.
  const sets = [
    { reps: 5, notes: null, at: new Date(1500) },
    { reps: 3, list: [1.5, { rpe: 8 }] },
  ]
  await setDoc(doc(browser.db, home, 'sets', 'a'), sets[0]!)
  await server.doc(`${home}/sets/b`).set(sets[1]!)
  // Both libraries hand a date back as a Timestamp of their own class, so it is turned into a Date
  // again before comparing. The default covers a listener that hasn't reported yet.
  const asDates = (found: DocumentData[] = []) =>
    found.map(({ at, ...set }) => (at ? { ...set, at: at.toDate() } : set))
  // Listeners report some time after the writes resolve, hence the polling. Both show "a" before
  // "b", since a collection without an order is sorted by id.
  await expect.poll(() => [asDates(shown.server), asDates(shown.browser)]).toEqual([sets, sets])
})

test('a transaction runs again when anything that it has read was changed', async () => {
  const { server, stored, home } = await openServer()
  const sets = server.collection(`${home}/sets`)
  const addNext = () =>
    server.runTransaction(async transaction => {
      // Reading the whole collection makes every set in it, and any new one, part of what the
      // transaction depends on.
      const { size } = await transaction.get(sets)
      // The id comes from the count, so two attempts that both saw 0 sets would both want "set1".
      // Only a new run that counts again gets to "set2" and "set3".
      transaction.create(sets.doc(`set${size + 1}`), { n: size + 1 })
    })
  await Promise.all([addNext(), addNext(), addNext()])
  expect((await stored.list(sets.path)).map(({ id }) => id)).toEqual(['set1', 'set2', 'set3'])
})

test('a write that is too deep to be read is refused for good: phones would send it for ever', async () => {
  const { ports } = await startTestBackend({ administratorToken: 'owner' })
  // Clients that share our library can't write it, but those of phones do.
  const part = (number: number, ...contents: (string | Uint8Array)[]) =>
    Writer.create()
      .uint32(number * 8 + 2)
      .bytes(Buffer.concat(contents.map(content => Buffer.from(content))))
      .finish()
  const field = (value: Uint8Array) => [part(1, 'a'), part(2, value)]
  let value = part(17, 'text')
  // Each turn wraps the value in three more fields (2, 1 and 6), so 60 turns put the text 180
  // fields deep.
  for (let depth = 0; depth < 60; depth++) value = part(6, part(1, ...field(value)))
  const name = `projects/${DEFAULT_PROJECT}/databases/(default)/documents/notes/a`
  const write = part(1, part(1, name), part(2, ...field(value)))

  const client = new Client(`127.0.0.1:${ports.database}`, credentials.createInsecure())
  onTestFinished(() => client.close())
  const metadata = new Metadata()
  metadata.set('authorization', 'Bearer owner')
  // Serves as both serializer and deserializer, so the handmade bytes go out exactly as they were
  // built.
  const pass = (bytes: Uint8Array) => Buffer.from(bytes)
  const stream = client.makeBidiStreamRequest('/google.firestore.v1.Firestore/Write', pass, pass, metadata)
  // The stream has to be read, even if only to drop what comes, because gRPC delivers the final
  // status after the messages.
  stream.resume().write(part(3, write))
  // Without a refusal this promise never settles and the test fails by its timeout.
  const [refusal] = await new Promise<unknown[]>(resolve => stream.on('error', (...error) => resolve(error)))
  expect(refusal).toMatchObject({ code: status.INVALID_ARGUMENT })
})

test('a deleted tree leaves nothing, and its neighbours alone', async () => {
  const { server, stored, home } = await openServer()
  // The last two are neighbours whose paths merely begin like a deleted one: "daysOff" like
  // "days", and the home with an "x" like the home. Matching by bare prefix, without the slash,
  // would take them too.
  const paths = [home, `${home}/days/d1`, `${home}/days/d1/sets/s1`, `${home}/daysOff/d1`, `${home}x/days/d1`]
  await stored.write(paths.map(path => ({ path, set: { n: 1 } })))
  // Keeps the order of the paths above, so the expectations can list the survivors in that order.
  const left = async () => {
    const found = await Promise.all(paths.map(path => stored.get(path)))
    return paths.filter((_, i) => found[i])
  }
  // The group takes in "days" under both homes but not "daysOff", which makes 2.
  expect((await server.collectionGroup('days').get()).size).toBe(2)
  await server.recursiveDelete(server.collection(`${home}/days`))
  expect(await left()).toEqual([home, `${home}/daysOff/d1`, `${home}x/days/d1`])
  // Given a document, the library deletes it together with everything below it, so "daysOff" goes
  // this time.
  await server.recursiveDelete(server.doc(home))
  expect(await left()).toEqual([`${home}x/days/d1`])
})
