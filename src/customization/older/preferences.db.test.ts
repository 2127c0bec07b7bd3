/*
 * Runs preference changes against a database and reads back what was stored. Each test begins with
 * `start`, which sets up a program, changes its first block and returns a reader for that lifter's
 * documents. The changes go through the client and its store, while the checks read through the
 * admin access.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import type { PlannedBlock } from '#/model/blockSources'
import type { ProgramDetails } from '#/model/detailsTypes'
import { startProgram } from '#/program/testing'
import { db, waitForPendingWrites } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { toggleTrainingDay } from './graphs/toggleTrainingDay'
import { savePreferences } from './savePreferences'
import { saveGuidanceLevel } from './settings/guidanceLevel'
import { changeLandmarks } from './volume/landmarks'

const lift = { movement: 'bench', blockType: 'strength' } as const
const benchOf = (MEV: number, MRV: number) => ({ bench: { strength: { MEV, MRV } } })

/**
 * The changes are worked out from the store as it is at the moment of the call, so the store has
 * to know the block by then.
 */
const save = (MEV: number, MRV: number) =>
  savePreferences('test', changeLandmarks(Store.getState(), lift, { MEV, MRV }))

/** A lifter in their first block, of which these fields differ. */
async function start(fields: Partial<PlannedBlock>) {
  const home = await startProgram('pyrrel')
  // The length of 9 serves as a mark: the write bypasses the client, and once the store shows this
  // length the other fields have arrived as well.
  await adminDb.write([{ path: `${home}/programBlocks/Block0`, merge: { ...fields, length: 9 } }])
  await stateWhere(({ firestore }) => firestore.data.programBlocks?.Block0?.length === 9)
  return async (path: string) => {
    // The client's writes have to reach the server first, or the admin read could still find the
    // old values.
    await waitForPendingWrites(db)
    return await adminDb.get(`${home}/${path}`)
  }
}

test('new landmarks reach the running block, and the next one only behind a preparatory week', async () => {
  for (const type of ['H', 'R'] as const) {
    const read = await start({ type })
    await save(7, 11)
    expect(await read('program/volumeData')).toMatchObject(benchOf(7, 11))
    expect(await read('programBlocks/Block0')).toMatchObject({ volumeData: benchOf(7, 11) })
    const next = (await read('programBlocks/Block1')) as unknown as PlannedBlock
    // Both directions are checked: the next block has the new value behind a block of type `R` and
    // must not have it behind `H`.
    expect(next.volumeData?.bench.strength.MEV === 7).toBe(type === 'R')
  }
})

test('a lift that is left to the system goes back to the volume from before the changes', async () => {
  // Only the volume matters here, so the cast stands in for the remaining fields.
  const madeFrom = { volumeData: benchOf(9, 13) } as unknown as PlannedBlock['madeFrom']
  const read = await start({ madeFrom })
  // Values far from 9 and 13, so that finding those again shows they came from `madeFrom`.
  await save(1, 35)
  await saveGuidanceLevel(Store.getState(), lift, 2)
  expect(await read('program/volumeData')).toMatchObject(benchOf(9, 13))
  expect(await read('program/programDetails')).toMatchObject({
    userProgramData: { guidanceLevelBenchStr: 2, benchStrMEVMRVLocked: false },
  })
})

test('two quick presses on weekdays both count', async () => {
  const read = await start({})
  // Both calls start before either has finished, so the second must count with the first one's
  // result and not with a store that may lag behind.
  const answers = await Promise.all((['saturday', 'sunday'] as const).map(toggleTrainingDay))
  expect(answers).toEqual([true, true])
  const { userProgramData } = (await read('program/programDetails')) as unknown as ProgramDetails
  const days = Object.values(userProgramData.trainingDays).filter(Boolean)
  // The stored count has to agree with the days themselves; a lost press would leave the two
  // apart.
  expect(userProgramData.trainingDaysPerWeek).toBe(days.length)
})
