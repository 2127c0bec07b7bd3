/*
 * Tests the functions as a project runs them, with the Admin SDK pointed at the local database.
 * The environment is stubbed before initializeApp, and the resulting firestore serves the last two
 * tests, which run the project's database and deletion code directly. The others check the
 * manifest that a deployment reads, walk a lifter through a whole program, and look at refusals as
 * a client receives them.
 */
import { execFileSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { initializeApp } from 'firebase-admin/app'
import { getFirestore } from 'firebase-admin/firestore'
import { httpsCallable } from 'firebase/functions'
import { expect, inject, onTestFinished, test, vi } from 'vitest'
import { FUNCTIONS_REGION } from '#/state/settings'
import { DEFAULT_PROJECT } from '../defaultProject'
import { endpoints, functions } from '../functions'
import type { FunctionWrite } from '../functions/types'
import { listen } from '../http'
import { createSampleDetails } from '../program/sampleLifter'
import { adminDb } from '../testing/admin'
import { openClient, signUpClient } from '../testing/client'
import { startWalk } from '../testing/walkProgram'
import { createDeletions } from './accounts'
import { createProjectDatabase } from './projectDatabase'

// The project's own clients, on the local database.
vi.stubEnv('FIRESTORE_EMULATOR_HOST', `127.0.0.1:${inject('backendPorts').database}`)
// The same project id as on the local back end, because documents are kept under their project:
// otherwise adminDb and these clients wouldn't see each other's writes.
vi.stubEnv('GCLOUD_PROJECT', DEFAULT_PROJECT)
vi.stubEnv('METADATA_SERVER_DETECTION', 'none') // they look for the project's machine otherwise
const firestore = getFirestore(initializeApp())

test('a project gets every function that the app calls, where the app calls it', () => {
  const folder = inject('functionsFolder')
  const manifest = resolve(folder, 'manifest.json')
  // Loads the built folder as a deployment does and writes down what it finds. A folder that fails
  // to load makes the command exit with an error, which throws here.
  execFileSync(process.execPath, [resolve('node_modules/firebase-functions/lib/bin/firebase-functions.js')], {
    cwd: folder,
    env: { ...process.env, FUNCTIONS_MANIFEST_OUTPUT_PATH: manifest },
  })
  const found = JSON.parse(readFileSync(manifest, 'utf8')) as {
    endpoints: Record<string, { region: string[] }>
  }
  const called = [...Object.keys(functions), ...Object.keys(endpoints), 'food']
  const triggered = ['accounts-deleteDocuments', 'accounts-deleteLateDocuments']
  // Whole lists are compared, so a function that nobody calls fails the test just like a missing
  // one.
  expect(Object.keys(found.endpoints).sort()).toEqual([...called, ...triggered].sort())
  for (const { region } of Object.values(found.endpoints)) expect(region).toEqual([FUNCTIONS_REGION])
})

test('a lifter trains from the first day to the meet', { timeout: 120_000 }, async () => {
  const meet = new Date('2025-07-05T12:00:00Z')
  const walk = await startWalk(createSampleDetails({ start: new Date('2025-01-08T12:00:00Z'), meet }))
  const newWeaknesses = { squat: 2, bench: 1, deadlift: 0 }
  let week = 1
  for (; !(await walk.isInFinalPhase()); week++) {
    expect(await walk.readProfile()).toMatchObject({ currentWeek: week })
    await walk.trainWeek()
    // Check-ins bring changes in weeks 4, 8, 12 and so on, where the remainder is 0.
    const changes = { programModifiers: { weaknesses: true }, newWeaknesses }
    await walk.checkIn({ scores: { squat: 5 }, changes: week % 4 ? undefined : changes })
  }
  expect(week).toBeGreaterThan(20)
  // The loop ends as soon as the final phase begins, so that week is still untrained.
  await walk.trainWeek()
  await walk.endProgram({ squat: 3, bench: 0, deadlift: 4 })
  expect(await walk.read('program/programDetails')).toMatchObject({
    userLiftingData: { squat: { weakness: 2 } },
  })
})

test('what is refused reaches the app with its reason', async () => {
  const call = (client: ReturnType<typeof openClient>, name: string) =>
    httpsCallable(client.functions, name)({ userToCopy: 'u1' })
  await expect(call(openClient(), 'powerlifting-createNewProgram')).rejects.toMatchObject({
    code: 'functions/unauthenticated',
    message: expect.stringContaining('Please log in again'),
  })
  await expect(call(await signUpClient(), 'powerlifting-copyProgram')).rejects.toMatchObject({
    code: 'functions/permission-denied',
  })
  const address = `http://127.0.0.1:${inject('backendPorts').functions}/${DEFAULT_PROJECT}/${FUNCTIONS_REGION}`
  // Neither request carries a token, so both have to stop at 401.
  for (const path of ['powerlifting-exportProgram?uid=u1', 'food/v2/search/instant?query=rice'])
    expect((await fetch(`${address}/${path}`)).status).toBe(401)
})

test('functions read and write in a project as on the local back end', async () => {
  const { home } = await signUpClient()
  // The writes of one call apply in order: the last two create a document and delete it again. Two
  // keys contain a dot, which Firestore's own update would take for a path into nested fields, so
  // they show whether both databases treat such names alike.
  const writes = (path: string): FunctionWrite[] => [
    { path, set: { at: new Date(5), kept: { a: 1 }, map: { a: 1, b: [{ at: new Date(6) }] }, none: null } },
    { path, merge: { map: { a: 2, 'c.d': 3 } } },
    { path, update: { 'SQ 1.5': { max: 1 }, kept: { b: 2 } } },
    { path: `${path}gone`, set: {} },
    { path: `${path}gone`, delete: true },
  ]
  const projectDb = createProjectDatabase(firestore)
  await adminDb.write(writes(`${home}/days/local`))
  await projectDb.write(writes(`${home}/days/project`))
  // The others would hold a "gone" document if its deletion had been lost or had come before its
  // set.
  const [local, project, ...others] = await projectDb.list(`${home}/days`)
  expect(others).toEqual([])
  expect(project!.fields).toEqual(local!.fields)
  expect(await projectDb.get(`${home}/days/project`)).toEqual(await adminDb.get(`${home}/days/local`))
  expect(await projectDb.get(`${home}/days/localgone`)).toBeUndefined()
})

test('a deleted account leaves no document behind, not even those that another phone sends later', async () => {
  const tasks: { task: { scheduleTime: string; httpRequest: { body: string } } }[] = []
  // Takes the place of Cloud Tasks: it keeps what is enqueued, and the test hands the task on
  // itself instead of waiting for the delay.
  const queue = await listen(0, async ({ url, body }, response) => {
    expect(url.pathname).toContain(`/${FUNCTIONS_REGION}/queues/accounts-deleteLateDocuments/`)
    tasks.push(JSON.parse(body))
    response.end('{}')
  })
  onTestFinished(() => queue.close())
  // Has to be set before deleteDocuments runs, since firebase-admin then sends its tasks here.
  vi.stubEnv('CLOUD_TASKS_EMULATOR_HOST', `127.0.0.1:${queue.port}`)

  const { home, user } = await signUpClient()
  const stranger = await signUpClient()
  const set = `${home}/programDays/week1_1/sets/1`
  await adminDb.write([home, set, stranger.home].map(path => ({ path, set: { weight: '100' } })))
  const { deleteDocuments, deleteLateDocuments } = createDeletions(firestore, FUNCTIONS_REGION)
  // Calls the handler without its trigger; it reads nothing but the uid.
  await deleteDocuments.run({ uid: user.uid } as never, {} as never)
  expect(await Promise.all([home, set].map(adminDb.get))).toEqual([undefined, undefined])

  await adminDb.write([{ path: set, set: { weight: '100' } }])
  const [{ task }] = tasks as [(typeof tasks)[0]]
  // The delay is 65 × 60 = 3,900 seconds, which leaves five minutes above the hour for the time
  // that the test itself takes.
  expect(Date.parse(task.scheduleTime) - Date.now()).toBeGreaterThan(3_600_000)
  // The task's body is JSON in base64, with the enqueued object under data.
  const { data } = JSON.parse(Buffer.from(task.httpRequest.body, 'base64').toString())
  await deleteLateDocuments.run(data, {} as never)
  expect(await adminDb.get(set)).toBeUndefined()
  expect(await adminDb.get(stranger.home)).toBeDefined()
})
