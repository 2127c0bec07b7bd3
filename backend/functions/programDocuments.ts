import type { NextDetails, ProgramDetails } from '#/model/detailsTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type { CycleStructure, ProgramDay, VolumeData } from '#/model/types'
import { isRecord } from './payload'
import { FunctionError, type Fields, type FunctionContext, type FunctionWrite } from './types'

type Caller = Pick<FunctionContext, 'uid' | 'db'>

/** The path of one of the caller's documents. */
export const pathOf = ({ uid }: Pick<Caller, 'uid'>, document: string) => `users/${uid}/${document}`

/** The newer engine plans by them. */
function areWeeklySetsNumbers({ userProgramData }: ProgramDetails): boolean {
  const { orvaneVolumeData, orvaneBlockTypePreferences } = userProgramData
  const preferred = Object.values(orvaneBlockTypePreferences ?? {}).map(preference => preference?.volume)
  const sets = [...Object.values(orvaneVolumeData ?? {}), ...preferred].flatMap(each =>
    Object.values(each ?? {}),
  )
  return sets.every(each => each === null || Number.isFinite(each))
}

/** The answers that programs are made of, or those that wait for a program of theirs. */
export async function readDetails(
  caller: Caller,
  document: 'programDetails' | 'nextDetails' = 'programDetails',
): Promise<NextDetails> {
  const details = await caller.db.get(pathOf(caller, `program/${document}`))
  const { userBioData, userProgramData, userLiftingData } = (details ?? {}) as Record<
    string,
    Fields | undefined
  >
  const { squat, bench, deadlift } = userLiftingData ?? {}
  const parts = [userBioData, userProgramData, userProgramData?.powerbuilding, squat, bench, deadlift]
  if (!parts.every(isRecord))
    throw new FunctionError('failed-precondition', 'Please answer the questionnaire first.')
  const stored = details as unknown as NextDetails
  const trainingDays = sortTrainingDays(stored.userProgramData.trainingDays).length
  if (trainingDays < 3 || trainingDays > 6)
    throw new FunctionError('failed-precondition', 'A program needs 3 to 6 training days.')
  if (!areWeeklySetsNumbers(stored))
    throw new FunctionError('failed-precondition', 'Weekly sets must be numbers.')
  return stored
}

export const readVolumeData = async (caller: Caller) =>
  (await caller.db.get(pathOf(caller, 'program/volumeData'))) as Partial<VolumeData> | undefined

export const PROGRAM_COLLECTIONS = ['programDays', 'programBlocks', 'programWeeks'] as const

/** Paths of all documents that make up the caller's program and its meet; landmarks and answers outlive it. */
export async function findProgram(caller: Caller): Promise<string[]> {
  const found = await Promise.all(
    PROGRAM_COLLECTIONS.map(async collection => {
      const documents = await caller.db.list(pathOf(caller, collection))
      return documents.map(({ id }) => pathOf(caller, `${collection}/${id}`))
    }),
  )
  return [...found.flat(), pathOf(caller, 'program/cycleStructure'), pathOf(caller, 'program/meetDay')]
}

/** Stores documents of a program collection by their ids. */
export const setAll = (
  caller: Caller,
  collection: (typeof PROGRAM_COLLECTIONS)[number],
  documents: Record<string, object>,
): FunctionWrite[] =>
  Object.entries(documents).map(([id, fields]) => ({
    path: pathOf(caller, `${collection}/${id}`),
    set: fields as Fields,
  }))

/** Stores training days by their ids, each with its program's number. */
export const setDays = (
  caller: Caller,
  { programNumber }: Pick<CycleStructure, 'programNumber'>,
  days: Record<string, ProgramDay>,
): FunctionWrite[] => {
  const number = programNumber === undefined ? {} : { programNumber }
  const numbered = Object.entries(days).map(([id, day]) => [id, { ...day, ...number }])
  return setAll(caller, 'programDays', Object.fromEntries(numbered))
}
