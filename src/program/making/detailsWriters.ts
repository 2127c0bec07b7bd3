import { logError } from '#/state/errors'
import {
  db,
  deleteField,
  setDoc,
  writeBatch,
  type DocumentReference,
  type WriteBatch,
} from '#/state/firebase/client'
import type { Fields } from '#/state/mirror/slice'
import { getUid } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import { showErrorNotification } from '#/state/slices/notifications'
import { Store } from '#/state/store'
import { createBlockTypePreferences } from '#/model/detailsDefaults'
import type {
  NextDetails,
  OrvaneBlockTypePreference,
  UserProgramData,
  ZandrelEngine,
} from '#/model/detailsTypes'
import { userDoc } from '../documents/documents'
import type { WeeklySets } from '#/model/slotTypes'
import type { TrainingDays, Weekday } from '#/model/types'
import type { BlockType } from '#/model/weekCode'
import { answered } from './whileConnected'

export const programDetailsDoc = () => userDoc('program/programDetails')

/**
 * New answers wait apart until the back end makes a program of them: should that fail, the old ones still stand. Without
 * connection this fails soon.
 */
export const storeNextDetails = (details: NextDetails) =>
  answered(setDoc(userDoc('program/nextDetails'), details))

/**
 * Changes the program's details in one batch. Resolves with whether that worked. The lifter reads `failure` when it didn't,
 * also when the server refuses the change later; without that text it is only reported.
 */
export async function changeDetails(
  writer: string,
  addWrites: (batch: WriteBatch, details: DocumentReference) => unknown,
  failure?: string,
): Promise<boolean> {
  const uid = getUid()
  if (!uid) return false
  const report = (error: unknown) => {
    logError(error, writer)
    if (failure && getUid() === uid) Store.dispatch(showErrorNotification({ description: failure }))
  }
  try {
    const document = programDetailsDoc()
    const batch = writeBatch(db)
    await addWrites(batch, document)
    await settleWrite(batch.commit(), document, report)
    return true
  } catch (error) {
    report(error)
    return false
  }
}

/**
 * Changes fields of the stored `userProgramData`, each named by its path. A path must not hold a text of the lifter's own:
 * a full stop in it would split it.
 */
export function changeProgramData(writer: string, fields: Fields, failure?: string): Promise<boolean> {
  const paths = Object.entries(fields).map(([path, value]) => [`userProgramData.${path}`, value])
  return changeDetails(writer, (batch, details) => batch.update(details, Object.fromEntries(paths)), failure)
}

/** Resolves with whether it worked. The lifter is told when it didn't. */
const changePreference = (
  writer: string,
  blockType: BlockType,
  preference: { [Key in keyof OrvaneBlockTypePreference]?: unknown },
): Promise<boolean> =>
  changeProgramData(
    writer,
    Object.fromEntries(
      Object.entries(preference).map(([key, value]) => [
        `orvaneBlockTypePreferences.${blockType}.${key}`,
        value,
      ]),
    ),
    'Your change to this block could not be saved.',
  )

/** Turns a weekday on or off. `daysPerWeek` counts the chosen days after that. */
export async function updateTrainingDay(day: Weekday, enabled: boolean, daysPerWeek: number): Promise<void> {
  await changeProgramData(
    'updateTrainingDay',
    { [`trainingDays.${day}`]: enabled, trainingDaysPerWeek: daysPerWeek },
    'Your training days could not be saved.',
  )
}

export async function updateNextZandrelEngine(engine: ZandrelEngine): Promise<void> {
  await changeProgramData(
    'updateNextZandrelEngine',
    { nextZandrelEngine: engine },
    'Your choice of a training engine could not be saved.',
  )
}

export const updateOrvaneBlockTypePreferences = ({
  blockType,
  data,
}: {
  blockType: BlockType
  data: Partial<OrvaneBlockTypePreference>
}): Promise<boolean> => changePreference('updateOrvaneBlockTypePreferences', blockType, data)

export const updateOrvaneBlockVolume = ({
  blockType,
  updatedVolume,
}: {
  blockType: BlockType
  updatedVolume: WeeklySets
}): Promise<boolean> => changePreference('updateOrvaneBlockVolume', blockType, { volume: updatedVolume })

/** Gives the block a training split of the lifter's own. */
export const assignMicrocycleToBlock = (programName: string, blockType: BlockType): Promise<boolean> =>
  changePreference('assignMicrocycleToBlock', blockType, { mode: 'manual', programName })

interface SystemSettings {
  blockType: BlockType
  defaultOrvaneSquatFrequency: number
  defaultOrvaneBenchFrequency: number
  defaultOrvaneDeadliftFrequency: number
  userProgramData: { trainingDaysPerWeek?: number; trainingDays?: TrainingDays }
}

/** Gives the block back to the system: the advised frequencies, on the program's own days. */
export const revertBlockToSystemSettings = ({
  blockType,
  defaultOrvaneSquatFrequency: squatFrequency,
  defaultOrvaneBenchFrequency: benchFrequency,
  defaultOrvaneDeadliftFrequency: deadliftFrequency,
  userProgramData: { trainingDaysPerWeek, trainingDays },
}: SystemSettings): Promise<boolean> =>
  changePreference('revertBlockToSystemSettings', blockType, {
    mode: 'system',
    programName: deleteField(),
    description: deleteField(),
    squatFrequency,
    benchFrequency,
    deadliftFrequency,
    frequency: `${squatFrequency}${benchFrequency}${deadliftFrequency}`,
    trainingDaysPerWeek,
    trainingDays,
  })

/** For programs that have no preferences yet. */
export const createDefaultOrvaneBlockTypePreferences = (
  options?: Partial<UserProgramData>,
): Promise<boolean> =>
  changeProgramData('createDefaultOrvaneBlockTypePreferences', {
    orvaneBlockTypePreferences: createBlockTypePreferences(options),
  })
