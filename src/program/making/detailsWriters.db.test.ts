/*
 * Checks that changes to the stored program details touch only what they name. Each test starts
 * with a lifter who has a program, calls the writers as the app would, and compares the result
 * with the server's document. A writer can resolve before its change has arrived there, so
 * `stored` polls. The test of the training splits works offline first, lets another device write
 * meanwhile, and then reconnects to see both sides' changes side by side.
 */
import { beforeEach, expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { auth, db, disableNetwork, enableNetwork, signOut } from '#/state/firebase/client'
import {
  assignMicrocycleToBlock,
  createDefaultOrvaneBlockTypePreferences,
  revertBlockToSystemSettings,
  updateNextZandrelEngine,
  updateOrvaneBlockTypePreferences,
  updateOrvaneBlockVolume,
  updateTrainingDay,
} from './detailsWriters'
import { Store } from '#/state/store'
import { newestFields, userDoc } from '../documents/documents'
import { startProgram } from '../testing'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { TrainingStructure } from '#/model/slotTypes'
import { createTrainingDays } from '#/model/trainingDays'
import {
  deleteCustomMicrocycle,
  editMicrocycle,
  saveMicrocycle,
  type SplitEdit,
  updateMicrocycleDescription,
  updateMicrocycleTrainingDays,
} from '../week/trainingSplits'

let home: string
beforeEach(async () => {
  home = await startProgram()
})

/** The stored `userProgramData`, once the app's writes have arrived there. */
const stored = () =>
  expect.poll(async () => (await adminDb.get(`${home}/program/programDetails`))!.userProgramData)

const trainingDays = createTrainingDays('monday', 'thursday')

test("a block's preferences change field by field, and go back to the system's", async () => {
  // All at once, since each writer names its own field paths: `strength` gets its mode from one
  // and its volume from another, and keeps the bench frequency of 2 that neither mentions.
  await Promise.all([
    updateTrainingDay('friday', true, 3),
    updateNextZandrelEngine('pyrrel'),
    updateOrvaneBlockTypePreferences({
      blockType: 'strength',
      data: { mode: 'collaborative', squatFrequency: 3 },
    }),
    updateOrvaneBlockVolume({ blockType: 'strength', updatedVolume: { SQ: 9 } }),
    assignMicrocycleToBlock('Mine', 'hypertrophy'),
  ])
  await stored().toMatchObject({
    trainingDays: { monday: true, friday: true },
    trainingDaysPerWeek: 3,
    nextZandrelEngine: 'pyrrel',
    zandrelEngine: 'orvane',
    orvaneBlockTypePreferences: {
      strength: { mode: 'collaborative', squatFrequency: 3, benchFrequency: 2, volume: { SQ: 9 } },
      hypertrophy: { mode: 'manual', programName: 'Mine', squatFrequency: 2 },
    },
  })

  await revertBlockToSystemSettings({
    blockType: 'hypertrophy',
    defaultOrvaneSquatFrequency: 1,
    defaultOrvaneBenchFrequency: 3,
    defaultOrvaneDeadliftFrequency: 1,
    userProgramData: { trainingDays, trainingDaysPerWeek: 2 },
  })
  // The frequencies 1, 3 and 1 for squat, bench and deadlift are joined as text, not added.
  const system = { mode: 'system', frequency: '131', benchFrequency: 3, trainingDaysPerWeek: 2, trainingDays }
  await stored().toMatchObject({ orvaneBlockTypePreferences: { hypertrophy: system } })
  // `toMatchObject` overlooks extra fields, so the removal of the name needs its own check.
  await stored().not.toHaveProperty('orvaneBlockTypePreferences.hypertrophy.programName')

  // This one writes the preferences of the blocks as a whole, so the `131` from above gives way to
  // the default.
  expect(await createDefaultOrvaneBlockTypePreferences({ orvaneSquatFrequency: 3 })).toBe(true)
  await stored().toMatchObject({
    orvaneBlockTypePreferences: { hypertrophy: { frequency: 6, trainingSplit: 0 } },
  })
})

test('training splits keep apart, whatever their names hold, also those that another device makes meanwhile', async () => {
  // The full stop matters: used in a field path, `Vol. 2` would be split into `Vol` and ` 2` and
  // land inside the split named `Vol`, which is saved next to it.
  const split = {
    programName: 'Vol. 2',
    description: '',
    squatFrequency: 2,
    benchFrequency: 3,
    deadliftFrequency: 1,
    daysPerWeek: 4,
    trainingDays,
    newStructure: null,
    isDraft: true,
  }
  // From here until `enableNetwork` the changes exist only in this client, and the calls must
  // resolve all the same.
  await disableNetwork(db)
  const [saved] = await Promise.all([saveMicrocycle(split), saveMicrocycle({ ...split, programName: 'Vol' })])
  expect(saved).toMatchObject({ combinedFrequency: '231', date: expect.stringMatching(/^\d+\/\d+\/\d{4}$/) })
  await updateMicrocycleDescription('Vol. 2', 'Heavy')
  await updateMicrocycleTrainingDays('Vol', createTrainingDays('sunday'))
  // Builds on the split it is handed, so two simultaneous edits must add up: 4 becomes 5, then 6.
  // If both started from the stored 4, one would be lost.
  const trainMore: SplitEdit = each => ({ ...each, daysPerWeek: each.daysPerWeek + 1 })
  await Promise.all([editMicrocycle('Vol. 2', trainMore), editMicrocycle('Vol. 2', trainMore)])
  expect(Store.getState().notifications.showNotification).toBe(false)
  expect(await editMicrocycle('Unknown', trainMore)).toBe(false)
  expect(Store.getState().notifications).toMatchObject({ showNotification: true, alertType: 'error' })
  // Plain objects inherit a property of this name, so a simple lookup would find something there.
  // The split isn't saved, as the list of names below confirms.
  expect(await saveMicrocycle({ ...split, programName: 'constructor' })).toBeUndefined()
  // Saved, edited and deleted while offline: none of the waiting writes may bring it back after
  // the reconnection.
  await saveMicrocycle({ ...split, programName: 'Gone' })
  await updateMicrocycleTrainingDays('Gone', createTrainingDays('sunday'))
  await deleteCustomMicrocycle('Gone')
  // Read while still offline, so this includes changes that the server hasn't seen.
  const details = await newestFields<ProgramDetails>(userDoc('program/programDetails'))
  const left = details!.userProgramData.customTrainingSplits!.manuallyCreated!
  expect(Object.keys(left).sort()).toEqual(['Vol', 'Vol. 2'])
  const elsewhere = { ...split, programName: 'Elsewhere' }
  const userProgramData = { customTrainingSplits: { manuallyCreated: { Elsewhere: elsewhere } } }
  // `adminDb` doesn't use the app's connection, so this reaches the server before the app's
  // waiting changes do.
  await adminDb.write([{ path: `${home}/program/programDetails`, merge: { userProgramData } }])
  await enableNetwork(db)
  // Compares the whole value, so a leftover `Gone` or a lost `Elsewhere` would fail here.
  await stored().toHaveProperty('customTrainingSplits', {
    manuallyCreated: {
      Elsewhere: elsewhere,
      'Vol. 2': { ...saved, description: 'Heavy', daysPerWeek: 6 },
      Vol: {
        ...saved,
        programName: 'Vol',
        timestamp: expect.any(Number),
        trainingDays: createTrainingDays('sunday'),
      },
    },
  })

  const giveWeek = (newStructure: object) =>
    editMicrocycle('Vol', each => ({ ...each, newStructure: newStructure as TrainingStructure }))
  await giveWeek({ SQ1: ['SQ1'], SQ2: ['SQ2'] })
  // The second week lacks `SQ2`. Merged into the first it would keep it; the structure has to be
  // replaced whole.
  await giveWeek({ SQ1: ['SQ1'] })
  await deleteCustomMicrocycle('Vol. 2')
  await stored().toHaveProperty('customTrainingSplits.manuallyCreated', {
    Elsewhere: elsewhere,
    Vol: expect.objectContaining({ newStructure: { SQ1: ['SQ1'] } }),
  })
})

test('signed out, nothing is written and nobody is told', async () => {
  // Without a user id `changeDetails` returns false before it creates a batch.
  await signOut(auth)
  expect(await createDefaultOrvaneBlockTypePreferences()).toBe(false)
})
