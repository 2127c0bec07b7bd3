/*
 * Runs the backend functions through a real Firebase client and checks what they leave in the
 * database. An administrative connection prepares documents and reads results directly, while the
 * calls themselves go through a signed-in lifter, so authentication and error codes are tested
 * too. A new lifter signs up before each test. Most tests first store sample answers and have a
 * program made from them, then change something and compare documents.
 */
import { httpsCallable } from 'firebase/functions'
import { beforeEach, expect, inject, test } from 'vitest'
import { createTrainingDays } from '#/model/trainingDays'
import { createSampleDetails } from '../program/sampleLifter'
import { adminDb } from '../testing/admin'
import { openClient, signUpClient } from '../testing/client'
import type { Fields } from './types'
import { functions } from '.'

type Client = Awaited<ReturnType<typeof signUpClient>>

/**
 * Replaced before each test, so no test sees documents that another one has left in the lifter's
 * account.
 */
let lifter: Client
beforeEach(async () => {
  lifter = await signUpClient()
})

/**
 * Needs nothing but the `functions` of a client, which lets a signed-out client be passed as well.
 */
const call = async ({ functions }: Pick<Client, 'functions'>, name: string, payload?: unknown) =>
  (await httpsCallable(functions, name)(payload)).data

/**
 * Turns both outcomes into a plain string. A call that goes through gives "ok", so an unexpected
 * success shows up as a failed comparison and not as a missing exception.
 */
const codeOf = (answer: Promise<unknown>) =>
  answer.then(
    () => 'ok',
    (error: { code: string }) => error.code.replace('functions/', ''),
  )

const readAll = async (home: string) => {
  // The order matters: the takeover test below picks the `program` documents by index 0 and the
  // other collections by `slice(1)`.
  const collections = ['program', 'programWeeks', 'programBlocks', 'programDays', 'exercises']
  const documents = await Promise.all(collections.map(name => adminDb.list(`${home}/${name}`)))
  return { profile: await adminDb.get(home), documents }
}

const details = createSampleDetails()

async function createProgram({ functions, home }: Client, answers = details) {
  // The answers must be stored before the call, because the function reads them from the database
  // and not from its payload.
  await adminDb.write([{ path: `${home}/program/programDetails`, set: { ...answers } }])
  await call({ functions }, 'powerlifting-createNewProgram')
}

/**
 * Valid scores to build on: the refused payloads below add or override what makes them wrong.
 */
const scores = { finalSquat: 3, finalBench: 3, finalDeadlift: 3, finalUpperPull: 3 }
const { userLiftingData } = details
const ADJUST = 'powerlifting-weekToWeekAdjustment'
const MODIFY = 'powerlifting-modifyProgramDetails'
const ESTIMATE = 'powerlifting-estimateMaxes'

test('what makes no sense is refused, and changes nothing', async () => {
  await createProgram(lifter)
  // Taken after the program exists, so a refused call that still wrote or deleted something in
  // these collections would show.
  const before = await readAll(lifter.home)
  // The cases cover missing and wrongly typed payloads, unknown cycles and weeks, scores out of
  // range, and requests in the name of another user, which get a different code from the malformed
  // ones.
  const refused: [name: string, payload: unknown, code: string][] = [
    ['powerlifting-clearProgramming', { type: 'everything' }, 'invalid-argument'],
    ['powerlifting-clearProgramming', undefined, 'invalid-argument'],
    ['powerlifting-clearProgramming', ['full'], 'invalid-argument'],
    ['powerlifting-regenerateUserProgram', { fullReset: 'yes' }, 'invalid-argument'],
    ['powerlifting-createBlock', { cycleID: 99 }, 'invalid-argument'],
    ['powerlifting-createBlock', { cycleID: '0' }, 'invalid-argument'],
    ['powerlifting-endOfBlockAdjustment', { week: 0 }, 'invalid-argument'],
    ['powerlifting-endOfProgramVolumeAdjustment', { blockType: 'H41_1', cycleID: 0 }, 'invalid-argument'],
    [ADJUST, { ...scores, week: 400 }, 'invalid-argument'],
    [ADJUST, { ...scores, week: 1, finalBench: 6 }, 'invalid-argument'],
    [ADJUST, { ...scores, week: 1, finalBench: null }, 'invalid-argument'],
    [ADJUST, { ...scores, week: 1, userID: 'somebody' }, 'permission-denied'],
    [MODIFY, {}, 'invalid-argument'],
    [MODIFY, { programModifiers: { weaknesses: true }, newWeaknesses: { squat: 3 } }, 'invalid-argument'],
    [
      MODIFY,
      { programModifiers: { trainingDays: true }, newTrainingDays: createTrainingDays('friday') },
      'invalid-argument',
    ],
    [
      MODIFY,
      { programModifiers: { pbFocus: true }, newPBFocuses: { plFocus: '3', upperFocus: 1, lowerFocus: 1 } },
      'invalid-argument',
    ],
    [ESTIMATE, { userLiftingData, unitsIndex: 2 }, 'invalid-argument'],
    [ESTIMATE, { userLiftingData: { squat: { max: '200' } }, unitsIndex: 1 }, 'invalid-argument'],
    [ESTIMATE, { userLiftingData, unitsIndex: 1, userID: 'somebody' }, 'permission-denied'],
  ]
  for (const [name, payload, code] of refused)
    expect([name, payload, await codeOf(call(lifter, name, payload))]).toEqual([name, payload, code])
  expect(await readAll(lifter.home)).toEqual(before)
})

test('nobody who is signed out gets an answer, and a program needs answers and three to six days', async () => {
  expect(await codeOf(call(openClient(), 'powerlifting-createNewProgram'))).toBe('unauthenticated')
  // The names are filtered from the exported functions, so a new one that fits the pattern is
  // tested without a change here. At this point the lifter has no answers stored, which is why
  // each must fail.
  for (const name of Object.keys(functions).filter(each => /createNew|regenerate|createBlock/.test(each)))
    expect([name, await codeOf(call(lifter, name, { cycleID: 0 }))]).toEqual([name, 'failed-precondition'])

  await createProgram(lifter)
  // Monday and Friday make two training days, one below the smallest number allowed.
  await adminDb.write([
    {
      path: `${lifter.home}/program/programDetails`,
      merge: { userProgramData: { trainingDays: createTrainingDays('monday', 'friday') } },
    },
  ])
  const before = await readAll(lifter.home)
  expect(await codeOf(call(lifter, 'powerlifting-regenerateUserProgram'))).toBe('failed-precondition')
  // The rebuild fails on the new answers, and the program made from the earlier ones has to be
  // still there in full.
  expect(await readAll(lifter.home)).toEqual(before)
})

test('a week of countless days is refused before anybody waits for it', async () => {
  await createProgram(lifter)
  // A loop over 1e12 days would not end within the test's time, so getting the error code at all
  // shows that the count is checked first.
  const merge = { trainingDaysCount: 1e12, dayStatuses: { 1: 'complete' } }
  await adminDb.write([{ path: `${lifter.home}/programWeeks/week1`, merge }])
  expect(await codeOf(call(lifter, ADJUST, { ...scores, week: 1 }))).toBe('failed-precondition')
})

test('a rebuilt program keeps the older engine’s landmarks, unless everything begins anew', async () => {
  await createProgram(lifter, createSampleDetails({ engine: 'pyrrel' }))
  const path = `${lifter.home}/program/volumeData`
  // Values set by hand, so that finding them after a rebuild proves they were kept and not
  // generated again.
  const squat = { squat: { hypertrophy: { MEV: 5, MRV: 6 } } }
  const customAccessoryFrequency = { '4DayHypertrophy': { day1: ['QD 1'] } }
  await adminDb.write([{ path, merge: { ...squat, customAccessoryFrequency } }])

  // What the app leaves open arrives as null.
  await call(lifter, 'powerlifting-regenerateUserProgram', { fullReset: undefined, userID: undefined })
  expect(await adminDb.get(path)).toMatchObject({ ...squat, customAccessoryFrequency })
  // The block must carry the landmarks too: this shows that the rebuild planned with them and did
  // not merely leave the volume document alone.
  expect(await adminDb.get(`${lifter.home}/programBlocks/Block0`)).toMatchObject({ volumeData: squat })

  await call(lifter, 'powerlifting-regenerateUserProgramFullReset')
  // The full reset drops the landmarks but keeps the accessory layout, the difference between the
  // two kinds of keeping.
  expect(await adminDb.get(path)).not.toMatchObject(squat)
  expect(await adminDb.get(path)).toMatchObject({ customAccessoryFrequency })
  // It began long ago, and now it begins today.
  const { userProgramData } = (await adminDb.get(`${lifter.home}/program/programDetails`)) as {
    userProgramData: { startDate: Date }
  }
  // The server sets the start to its own current time, which the test cannot know exactly, so it
  // allows a minute.
  expect(Date.now() - userProgramData.startDate.getTime()).toBeLessThan(60_000)
  const { startDate } = (await adminDb.get(`${lifter.home}/program/cycleStructure`))!
  // Details and cycle structure must hold the same moment, since both come from one restart.
  expect(startDate).toEqual(userProgramData.startDate)
})

test('maxes come in kilograms and are stored in the lifter’s unit; their own maxes stay', async () => {
  const read = (code: string) => adminDb.get(`${lifter.home}/exercises/${code}`)
  // A max that is not an estimate, with a date that no call would produce, so any overwriting is
  // noticed.
  const own = { amount: 300, units: 'lb', isEstimate: false, date: new Date(0) }
  await adminDb.write([
    { path: `${lifter.home}/exercises/SQ3`, set: { max: own } },
    { path: `${lifter.home}/exercises/BN0`, set: { units: 'kg', userNotes: 'Elbows in' } },
  ])
  await call(lifter, ESTIMATE, { userLiftingData, unitsIndex: 0, userID: lifter.user.uid })
  expect(await read('SQ0')).toMatchObject({
    exerciseName: 'Comp Squat',
    units: 'lb',
    max: { amount: 353, units: 'lb', isEstimate: false },
  })
  // The record had its own unit and notes before the call; they survive while the missing fields
  // are filled in.
  expect(await read('BN0')).toMatchObject({ units: 'kg', userNotes: 'Elbows in', exerciseShortcode: 'BN0' })
  expect(await read('SQ3')).toEqual({ max: own })
  expect(await read('SQ5')).toMatchObject({ max: { amount: 300, isEstimate: true } })
  expect(await adminDb.get(`${lifter.home}/exercises/SQ5/history/AIEstimate`)).toMatchObject({ amount: 300 })

  // The questions have shown 355 pounds, and they have passed them by.
  const untouched = { ...userLiftingData, squat: { ...userLiftingData.squat, max: 355 / 2.20462 } }
  await call(lifter, ESTIMATE, { userLiftingData: untouched, unitsIndex: 0, userID: lifter.user.uid })
  expect(await read('SQ0')).toMatchObject({ max: { amount: 353 } })

  // 176 is about half of the 353 pounds stored for the squat, and that ratio is what the last
  // check of this test relies on.
  const learned = { amount: 176, units: 'lb', isEstimate: true, isLearned: true, date: new Date(0) }
  await adminDb.write([{ path: `${lifter.home}/exercises/SQ1`, merge: { max: learned } }])
  const squat = { ...userLiftingData.squat, max: 170.2 }
  await call(lifter, ESTIMATE, { userLiftingData: { ...userLiftingData, squat }, unitsIndex: 1 })
  // The new max is kept in kilograms, rounded from 170.2 to 170, while the unit of the exercise
  // itself remains pounds.
  expect(await read('SQ0')).toMatchObject({
    units: 'lb',
    max: { amount: 170, units: 'kg' },
  })
  // 170 kg is about 374.8 pounds. 319 is about 0.85 of that, the same share as 300 of 353 before,
  // and the learned max moves likewise from 176 to 187.
  expect(await read('SQ5')).toMatchObject({ max: { amount: 319, units: 'lb', isEstimate: true } })
  // Half of it, as before.
  expect(await read('SQ1')).toMatchObject({
    max: { amount: 187, isLearned: true },
  })
})

test('administrators, and nobody else, take over the program of another lifter', async () => {
  await createProgram(lifter)
  // Nutrition targets and a current week give the copies something to carry over besides the
  // generated program.
  await adminDb.write([
    { path: `${lifter.home}/program/programDetails2`, set: { userNutritionData: { protein: 2 } } },
    { path: lifter.home, merge: { currentWeek: 3 } },
  ])
  const admin = await signUpClient()
  // The administrator's program differs in days and meet date, so the later comparison also shows
  // that nothing of it is left behind.
  await createProgram(admin, createSampleDetails({ days: 6, meet: new Date('2025-09-01') }))
  const userToCopy = lifter.user.uid
  const token = await admin.user.getIdToken()
  // The export is an endpoint and not a callable function, so it is fetched over HTTP with the
  // user's token in the header.
  const exportOf = async (user: string) => {
    const address = `http://127.0.0.1:${inject('backendPorts').functions}/demo-tovrin/us-central1`
    const response = await fetch(`${address}/powerlifting-exportProgram?uid=${encodeURIComponent(user)}`, {
      headers: { Authorization: `Bearer ${token}` },
    })
    return { status: response.status, program: (await response.json()) as Fields }
  }
  const email = lifter.user.email!
  const calls: [string, Fields][] = [
    ['fetchUserByID-getUserID', { email }],
    ['powerlifting-copyProgram', { userToCopy }],
    ['nutrition-copyProgram', { userToCopy }],
    ['powerlifting-importExternalProgram', { program: {} }],
  ]
  // The empty program would be refused as invalid too; getting permission-denied for it shows that
  // the role is checked before the payload.
  for (const [name, payload] of calls)
    expect([name, await codeOf(call(admin, name, payload))]).toEqual([name, 'permission-denied'])
  expect(await exportOf(userToCopy)).toMatchObject({ status: 403 })

  await adminDb.write([{ path: admin.home, merge: { role: 'admin' } }])
  // The address is sent in capitals and must still find the account.
  expect(await call(admin, 'fetchUserByID-getUserID', { email: email.toUpperCase() })).toBe(userToCopy)
  expect(await codeOf(call(admin, 'fetchUserByID-getUserID', { email: 'no@example.com' }))).toBe('not-found')
  expect(await codeOf(call(admin, 'powerlifting-copyProgram', { userToCopy: '../x' }))).toBe(
    'invalid-argument',
  )

  await call(admin, 'powerlifting-copyProgram', { userToCopy })
  await call(admin, 'nutrition-copyProgram', { userToCopy })
  const { documents } = await readAll(lifter.home)
  // Both copies are needed for this: the program copy does not carry the nutrition document.
  expect((await readAll(admin.home)).documents).toEqual(documents)
  // The week comes over with the program, but the role is not among the copied profile fields and
  // stays the administrator's own.
  expect(await adminDb.get(admin.home)).toMatchObject({ currentWeek: 3, role: 'admin' })

  // The app turns three dates of an export into text before it hands it on.
  const { program } = await exportOf(email)
  const { userBioData, userProgramData } = program.programDetails as Record<string, Fields>
  // The export holds dates as seconds, so they are multiplied by 1000 before the conversion to the
  // text a Date prints.
  const asText = (stored: unknown) => String(new Date((stored as { _seconds: number })._seconds * 1000))
  userBioData!.birthday = 'Fri Jun 15 1990 00:00:00 GMT+0000 (Coordinated Universal Time)'
  userProgramData!.startDate = asText(userProgramData!.startDate)
  // Clears the earlier copy first, so that what is found afterwards has come from the import.
  await call(admin, 'powerlifting-clearProgramming', { type: 'full' })
  await call(admin, 'powerlifting-importExternalProgram', { program })
  const imported = await readAll(admin.home)
  expect(imported.documents.slice(1)).toEqual(documents.slice(1))
  // The cycle structure is compared by itself, because the details have been given another
  // birthday and cannot equal the source any more.
  expect(imported.documents[0]).toContainEqual(documents[0]!.find(({ id }) => id === 'cycleStructure'))
  // Both text dates must be stored as real dates again; the birthday text names midnight UTC,
  // which is also what the date-only string here means.
  expect(await adminDb.get(`${admin.home}/program/programDetails`)).toMatchObject({
    userBioData: { birthday: new Date('1990-06-15') },
    userProgramData: { startDate: details.userProgramData.startDate },
  })
})
