/*
 * Tests the local back end from outside, through real clients, sockets and processes: kills,
 * broken connections, deleted accounts, heavy requests, function errors and foreign pages. Tests
 * that need ports, functions or a process of their own start a back end; the others share the one
 * whose ports are injected. On the shared one, adminDb prepares and inspects documents without
 * going through a client. The helpers register their own clean-up, so a failing test leaves
 * neither process, folder nor thread behind.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtemp, rm } from 'node:fs/promises'
import { request } from 'node:http'
import { connect, createServer, type AddressInfo, type Socket } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { Worker } from 'node:worker_threads'
import { deleteUser, signInWithEmailAndPassword, type User } from 'firebase/auth'
import {
  and,
  collection,
  disableNetwork,
  doc,
  enableNetwork,
  getCountFromServer,
  getDocsFromServer,
  onSnapshot,
  or,
  orderBy,
  query,
  runTransaction,
  setDoc,
  where,
  writeBatch,
} from 'firebase/firestore'
import { httpsCallable } from 'firebase/functions'
import { expect, inject, onTestFinished, test, vi } from 'vitest'
import { DEFAULT_PROJECT } from './defaultProject'
import { FunctionError } from './functions/types'
import { createSampleDetails } from './program/sampleLifter'
import type { Ports } from './server'
import { adminDb } from './testing/admin'
import { openClient, PASSWORD, signUpClient } from './testing/client'
import { startTestBackend } from './testing/startTestBackend'

async function createFolder() {
  const folder = await mkdtemp(join(tmpdir(), 'tovrin-backend-'))
  // Vitest runs these hooks in reverse order, so a process started later on this folder is killed
  // before the folder goes.
  onTestFinished(() => rm(folder, { recursive: true }))
  return folder
}

/** Runs the command line's back end in a process of its own. */
async function runProcess(folder: string, given: Ports = { database: 0, auth: 0, functions: 0, food: 0 }) {
  // Port 0 lets the system choose, so runs don't collide; the real numbers are read from the
  // output below.
  const settings = Object.entries(given).flatMap(([name, port]) => [`--${name}-port`, String(port)])
  const child = spawn(
    process.execPath,
    ['--import', 'tsx', join(import.meta.dirname, 'main.ts'), '--data', folder, ...settings],
    { stdio: ['ignore', 'pipe', 'inherit'] },
  )
  const kill = async () => {
    // A process ended by a signal has no exit code, so both fields are asked. Waiting for the exit
    // of one that has already ended would hang.
    if (child.exitCode !== null || child.signalCode !== null) return
    child.kill('SIGKILL')
    await once(child, 'exit')
  }
  onTestFinished(kill)
  const ports: Partial<Ports> = {}
  for await (const line of createInterface(child.stdout)) {
    // A line of another form matches nothing, leaves the name undefined and is passed over.
    const [, name, port] = /^(\w+): http:\/\/127\.0\.0\.1:(\d+)$/.exec(line) ?? []
    if (name) ports[name as keyof Ports] = Number(port)
    if (Object.keys(ports).length === 4) break
  }
  return { ports: ports as Ports, kill }
}

test('what was confirmed survives a killed process, and waiting changes arrive at the next', async () => {
  const folder = await createFolder()
  const first = await runProcess(folder)
  const { db, user, home } = await signUpClient({ ports: first.ports })
  const notes = collection(db, home, 'notes')
  await Promise.all(Array.from({ length: 20 }, (_, n) => setDoc(doc(notes, `before${n}`), { n })))
  // SIGKILL can't be caught, so nothing is saved on the way out: what is read later was stored by
  // the time its write was confirmed.
  await first.kill()

  // Not awaited yet, because the promise settles only when a back end has accepted the change.
  const waiting = setDoc(doc(notes, 'meanwhile'), { n: 1 })
  // The same folder brings the documents back, and the same ports are needed because the client
  // keeps the addresses that it was opened with.
  await runProcess(folder, first.ports)
  // The session outlives the process. A request on a connection to the former one fails, and the next one arrives.
  await expect.poll(() => user.getIdToken(true).catch(String)).toMatch(/^ey/)
  await disableNetwork(db) // the client would wait up to a few seconds by itself
  await enableNetwork(db)
  await waiting

  const other = openClient({ ports: first.ports })
  await signInWithEmailAndPassword(other.auth, user.email ?? '', PASSWORD)
  // 20 confirmed notes and the waiting one make 21. A second client asks the server, so the first
  // one's cache can't fill a gap.
  expect((await getDocsFromServer(collection(other.db, home, 'notes'))).size).toBe(21)
})

test('connections that break lose no change and deliver none twice', async () => {
  const { database, ...others } = inject('backendPorts')
  const sockets = new Set<Socket>()
  // Stands between client and database, so that connections can be cut while both ends keep
  // running. The other ports are reached directly.
  const proxy = createServer(near => {
    const far = connect(database, '127.0.0.1')
    near.pipe(far).pipe(near)
    for (const socket of [near, far]) {
      sockets.add(socket)
      // When one side closes, its partner is destroyed with it, so neither end hangs on a
      // half-open connection. Without a listener, an error event would throw and end the test run.
      socket.on('error', () => {}).on('close', () => (near.destroy(), far.destroy(), sockets.delete(socket)))
    }
  }).listen(0, '127.0.0.1')
  await once(proxy, 'listening')
  onTestFinished(() => void proxy.close())
  const ports = { ...others, database: (proxy.address() as AddressInfo).port }

  const { db, home } = await signUpClient({ ports })
  const notes = collection(db, home, 'notes')
  const shown: number[] = []
  onTestFinished(
    onSnapshot(notes, snapshot => {
      // A change that arrives twice as added puts its number in the list twice. The client's own
      // writes are shown before they are confirmed, and the confirmation doesn't add them again.
      for (const change of snapshot.docChanges()) if (change.type === 'added') shown.push(change.doc.data().n)
    }),
  )
  // Clients wait for seconds after several breaks in a row, so each comes when the last one is mended.
  for (let first = 0; first < 60; first += 20) {
    const writes: Promise<void>[] = []
    for (let n = first; n < first + 20; n++) {
      // Numbers 0, 4, 8 and so on come from the back end's side and the rest from this client, so
      // losses show in both directions.
      const isOwn = n % 4 > 0
      writes.push(
        isOwn
          ? setDoc(doc(notes, String(n)), { n })
          : adminDb.write([{ path: `${notes.path}/${n}`, set: { n } }]),
      )
      // Cuts at 10, 30 and 50, when eleven writes of the round have begun and nine are still to
      // come.
      if (n === first + 10) sockets.forEach(socket => socket.destroy())
      await new Promise(resolve => setTimeout(resolve, 2))
    }
    await Promise.all(writes)
    const all = Array.from({ length: first + 20 }, (_, n) => n)
    // Arrival order doesn't matter, hence the sorting, but a missing or doubled number makes the
    // lists differ.
    await expect.poll(() => shown.toSorted((a, b) => a - b)).toEqual(all)
  }
  expect(await adminDb.list(notes.path)).toHaveLength(60)
})

test('a deleted account takes all its documents along, and signs its other devices out', async () => {
  const { user, home } = await signUpClient()
  const other = openClient()
  await signInWithEmailAndPassword(other.auth, user.email ?? '', PASSWORD)
  await setDoc(doc(other.db, home, 'days', 'd1'), { n: 1 })
  // Begins with the same characters as home without lying below it, so a deletion that merely
  // compared the beginnings of paths would take it along.
  const neighbour = `${home}x/days/d1`
  await adminDb.write([
    { path: home, set: { n: 1 } },
    { path: `${home}/days/d1/sets/s1`, set: { n: 1 } },
    { path: neighbour, set: { n: 1 } },
  ])

  await deleteUser(user)
  expect(await adminDb.get(home)).toBeUndefined()
  expect(await adminDb.get(`${home}/days/d1/sets/s1`)).toBeUndefined()
  expect(await adminDb.get(neighbour)).toEqual({ n: 1 })

  // This device still holds its login from before the deletion. The write isn't awaited, as it
  // must not succeed; the empty list at the end shows that it brought nothing back.
  void setDoc(doc(other.db, home, 'days', 'late'), { n: 1 })
  await expect.poll(() => other.auth.currentUser).toBeNull()
  expect(await adminDb.list(`${home}/days`)).toEqual([])
})

/**
 * Reads a document again and again, in a thread of its own because this one is busy. The result tells how long each reading
 * has taken since it was last asked.
 */
async function keepReading(user: User, path: string) {
  const root = `projects/${DEFAULT_PROJECT}/databases/(default)/documents`
  const request = {
    method: 'POST',
    headers: { Authorization: `Bearer ${await user.getIdToken()}` },
    body: JSON.stringify({ documents: [`${root}/${path}`] }),
  }
  const url = `http://127.0.0.1:${inject('backendPorts').database}/v1/${root}:batchGet`
  // Asks over plain HTTP, so no client cache can answer. Each reading reports its time and then
  // starts the next, so one is under way at any moment. A refused reading counts as Infinity and
  // can't pass for a fast one.
  const code = `
    const { parentPort, workerData } = require('node:worker_threads')
    const read = async () => {
      const start = performance.now()
      const response = await fetch(...workerData)
      await response.text()
      parentPort.postMessage(response.ok ? performance.now() - start : Infinity)
      void read()
    }
    void read()`
  const reader = new Worker(code, { eval: true, workerData: [url, request] })
  onTestFinished(() => void reader.terminate())
  const times: number[] = []
  reader.on('message', (time: number) => times.push(time))
  return async () => {
    // The listener above was added first, so this reading is already in the list when the wait
    // ends. Emptying the list then starts the next measurement afresh.
    await once(reader, 'message') // the one that is under way counts, too
    return times.splice(0)
  }
}

test('whatever a lifter stores or asks for, another one’s read takes less than a second', async () => {
  const { db, functions, home } = await signUpClient()
  const other = await signUpClient()
  const days = collection(db, home, 'days')
  const numbers = (count: number) => Array.from({ length: count }, (_, n) => n)
  await Promise.all(numbers(500).map(n => setDoc(doc(days, String(n)), { n })))

  const createProgram = async (sets: unknown) => {
    const details = createSampleDetails()
    const preferences = details.userProgramData.orvaneBlockTypePreferences!
    // A block type without volume falls back to an empty object, which has no movements to change.
    for (const { volume = {} } of Object.values(preferences))
      for (const movement of Object.keys(volume)) Object.assign(volume, { [movement]: sets })
    await adminDb.write([{ path: `${home}/program/programDetails`, set: { ...details } }])
    await httpsCallable(functions, 'powerlifting-createNewProgram')()
  }
  // Six of these branches combined with six values make 6 × 6 = 36 alternatives, above Firestore's
  // limit of 30, although neither part exceeds it alone.
  const either = (count: number) => or(...numbers(count).map(n => where('n', '==', n)))
  // Needs the program that the case before it has created. Blocks are numbered from 0, so the last
  // one's cycleID is their count less one.
  const openFinalBlock = async () => {
    const meet = { meetDate: new Date('9999-01-01') }
    await adminDb.write([{ path: `${home}/program/cycleStructure`, merge: meet }])
    const { length } = await adminDb.list(`${home}/programBlocks`)
    await httpsCallable(functions, 'powerlifting-createBlock')({ cycleID: length - 1 })
  }
  // Each note stays below Firestore's 1 MiB for a document, but eleven of them come to 11,000,000
  // characters, more than the 10 MiB (10,485,760 bytes) of a request.
  const large = numbers(11).map(n => doc(db, home, 'notes', String(n)))
  const text = 'x'.repeat(1_000_000)
  const commitBatch = () => large.reduce((batch, note) => batch.set(note, { text }), writeBatch(db)).commit()
  const commitTransaction = () =>
    runTransaction(db, async transaction => large.forEach(note => transaction.set(note, { text })))

  const long = doc(db, home, 'notes', 'long')
  await adminDb.write([{ path: long.path, set: { list: Array.from({ length: 500_000 }, () => null) } }])
  // Each update touches one small field, but copying the list each time would mean 2,000 ×
  // 500,000, a billion entries.
  const changeOften = () =>
    numbers(2000)
      .reduce((batch, n) => batch.update(long, { n }), writeBatch(db))
      .commit()

  const refused = { code: 'invalid-argument' }
  // The cases run in this order on the same documents. One without an error has to succeed. Codes
  // from callable functions begin with "functions/", those from Firestore stand alone.
  const cases: [name: string, run: () => Promise<unknown>, error?: object][] = [
    ['a billion sets', () => createProgram(1e9)],
    ['a meet in thousands of years', openFinalBlock],
    ['sets that are no number', () => createProgram('1e9'), { code: 'functions/failed-precondition' }],
    ['30 values', () => getDocsFromServer(query(days, where('n', 'in', numbers(30))))],
    ['20,000 values', () => getDocsFromServer(query(days, where('n', 'in', numbers(20_000)))), refused],
    ['5,000 filters', () => getCountFromServer(query(days, either(5000))), refused],
    [
      '6 x 6 values',
      () => getDocsFromServer(query(days, and(either(6), where('m', 'in', numbers(6))))),
      refused,
    ],
    ['101 orders', () => getDocsFromServer(query(days, ...numbers(101).map(n => orderBy(`n${n}`)))), refused],
    ['a large batch', commitBatch, refused],
    ['a large transaction', commitTransaction, refused],
    ['2,000 changes of a large document', changeOften, refused],
    ['a long text to compare with', () => getDocsFromServer(query(days, where('n', '==', text))), refused],
  ]
  const timesOf = await keepReading(other.user, other.home)
  for (const [name, run, error] of cases) {
    let longest = Infinity
    // The machine itself can be busy for a second. What the back end holds up, it holds up each time.
    for (let attempt = 0; attempt < 3 && longest >= 1000; attempt++) {
      // Success becomes undefined and failure its reason, so a request that should have been
      // refused but went through fails the comparison as well.
      const outcome = await run().then(
        () => undefined,
        (reason: unknown) => reason,
      )
      expect([name, outcome]).toEqual([name, error && expect.objectContaining(error)])
      // The slowest reading counts, not the average. A result below 1,000 ms ends the attempts,
      // and a third slow one fails the case.
      longest = Math.max(...(await timesOf()))
    }
    expect([name, longest < 1000]).toEqual([name, true])
  }
})

test('functions answer the signed-in caller, and their errors arrive as codes', async () => {
  const backend = await startTestBackend({
    functions: {
      'notes-add': async (data, { uid, db }) => {
        // The path is built from the uid that the back end passes in, not from anything in the
        // caller's data.
        await db.write([{ path: `users/${uid}/notes/a`, merge: { data, at: new Date(5) } }])
        return db.list(`users/${uid}/notes`)
      },
      refuse: async () => {
        throw new FunctionError('failed-precondition', 'No program yet')
      },
      fail: async () => {
        throw new Error('a secret')
      },
    },
  })
  const { functions } = await signUpClient({ ports: backend.ports })
  const call = (name: string, data?: unknown) => httpsCallable(functions, name)(data)
  const at = new Date(5).toISOString()
  // The date crosses as JSON, so the client gets its ISO text and not a Date.
  expect((await call('notes-add', { n: 1 })).data).toEqual([{ id: 'a', fields: { data: { n: 1 }, at } }])

  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  await expect(call('refuse')).rejects.toMatchObject({
    code: 'functions/failed-precondition',
    message: expect.stringContaining('No program yet'),
  })
  // The thrown text must not reach the client, which gets a fixed message instead.
  await expect(call('fail')).rejects.toMatchObject({
    code: 'functions/internal',
    message: 'Internal error [500]',
  })
  // One entry for two failures: the unexpected error is logged, the deliberate refusal isn't.
  expect(log).toHaveBeenCalledOnce()
  // Every plain object inherits toString, so looking functions up by bare name would find one
  // here.
  await expect(call('toString')).rejects.toMatchObject({ code: 'functions/not-found' })
  const visitor = openClient({ ports: backend.ports })
  await expect(httpsCallable(visitor.functions, 'refuse')()).rejects.toMatchObject({
    code: 'functions/unauthenticated',
  })
})

test('only pages of this machine are answered, and phones where they are let in', async () => {
  const phoneAddress = '127.0.0.2' // stands for this machine's address on the network
  const backend = await startTestBackend({ phoneAddress })
  // A connection error resolves with its code, so that a closed port can be compared like any
  // other answer.
  const ask = (headers: Record<string, string>, host = '127.0.0.1', { auth: port } = backend.ports) =>
    new Promise(resolve => {
      request({ port, host, path: '/mail', headers }, response => {
        response.resume()
        resolve([response.statusCode, response.headers['access-control-allow-origin']])
      })
        .on('error', (error: NodeJS.ErrnoException) => resolve(error.code))
        .end()
    })
  const ownPage = { origin: 'http://localhost:8081' }
  expect(await ask(ownPage)).toEqual([200, ownPage.origin])
  expect(await ask({})).toEqual([200, undefined])
  // These cover a foreign site, a name that merely begins with localhost, a page from the phone
  // address, the opaque origin "null", and a foreign host name without any origin.
  const foreign: Record<string, string>[] = [
    { origin: 'https://example.com' },
    { origin: 'http://localhost.example.com' },
    { origin: `http://${phoneAddress}` },
    { origin: 'null' },
    { host: 'example.com' },
  ]
  for (const headers of foreign) expect(await ask(headers)).toEqual([403, undefined])

  expect(await ask({}, phoneAddress)).toEqual([200, undefined])
  expect(await ask(ownPage, phoneAddress)).toEqual([403, undefined])
  // The shared back end doesn't listen on the phone address, so the connection itself fails and no
  // status comes back.
  expect(await ask({}, phoneAddress, inject('backendPorts'))).toBe('ECONNREFUSED')
})
