/*
 * Answers seven callable names with three handlers, which work on documents under `users/{uid}` of
 * the caller. Creating a program reads the lifter's stored details first and then sends the
 * removal of the old program and the new documents in a single write. Clearing sends that same
 * removal by itself, and storing maxes merges into the exercise documents.
 */
import { createFixtureProgram } from '../../src/program/fixtureProgram'
import type { ProgramDetails } from '../../src/program/detailsTypes'
import {
  FunctionError,
  type BackendFunction,
  type FunctionContext,
  type FunctionWrite,
} from '../functions/types'

// Functions that the back end lacks so far, with a small program in place of the lifter's own.

const PROGRAM_COLLECTIONS = ['programDays', 'programWeeks', 'programBlocks']

/**
 * Only lists the deletions: nothing is gone until the caller passes them to `db.write`. The
 * program's details and volume data are not among them.
 */
async function removeProgram({ uid, db }: FunctionContext): Promise<FunctionWrite[]> {
  const found = await Promise.all(
    PROGRAM_COLLECTIONS.map(async name => {
      const documents = await db.list(`users/${uid}/${name}`)
      return documents.map(({ id }) => `users/${uid}/${name}/${id}`)
    }),
  )
  return [...found.flat(), `users/${uid}/program/cycleStructure`].map(path => ({ path, delete: true }))
}

const createProgram: BackendFunction = async (_data, context) => {
  const { uid, db } = context
  const details = (await db.get(`users/${uid}/program/programDetails`)) as ProgramDetails | undefined
  const trainingDays = Object.values(details?.userProgramData.trainingDays ?? {}).filter(Boolean).length
  // Without stored details the count is 0, so the call is refused here, before it has written or
  // removed anything.
  if (trainingDays < 3 || trainingDays > 6)
    throw new FunctionError('failed-precondition', 'A program needs 3 to 6 training days.')
  const { profile, documents } = createFixtureProgram(details?.userProgramData.zandrelEngine)
  // The removals come first in the list, ahead of new documents that may have the same paths. The
  // fixture's own `programDetails` are filtered out, or they would replace the answers that the
  // lifter has stored.
  await db.write([
    ...(await removeProgram(context)),
    ...Object.entries(documents)
      .filter(([path]) => !path.startsWith('program/programDetails'))
      .map(([path, fields]) => ({ path: `users/${uid}/${path}`, set: fields })),
    { path: `users/${uid}`, merge: profile },
  ])
}

const clearProgramming: BackendFunction = async (data, context) => {
  const writes = await removeProgram(context)
  const isFull = (data as { type: string }).type === 'full'
  // Any type but `full` keeps the volume data.
  if (isFull) writes.push({ path: `users/${context.uid}/program/volumeData`, delete: true })
  await context.db.write(writes)
}

const storeMaxes: BackendFunction = async (data, { uid, db, now }) => {
  const { userLiftingData } = data as Pick<ProgramDetails, 'userLiftingData'>
  const { squat, bench, deadlift } = userLiftingData
  const maxes = Object.entries({ SQ0: squat, BN0: bench, DL0: deadlift })
  // A squat `max` of 160 becomes `max.amount` 160 in `exercises/SQ0`.
  await db.write(
    maxes.map(([code, { max: amount }]) => ({
      path: `users/${uid}/exercises/${code}`,
      merge: { max: { amount, units: 'kg', isEstimate: false, date: now } },
    })),
  )
}

export const standIns: Record<string, BackendFunction> = {
  'powerlifting-createNewProgram': createProgram,
  'powerbuilding-createNewPBProgram': createProgram,
  'powerlifting-regenerateUserProgram': createProgram,
  'powerlifting-regenerateUserProgramFullReset': createProgram,
  'powerlifting-clearProgramming': clearProgramming,
  'powerlifting-estimateMaxes': storeMaxes,
  'powerlifting-updateCompMaxes': storeMaxes,
}
