import { formatShortDay, getCalendarDay } from '#/model/dates'
import { deleteField } from '#/state/firebase/client'
import type { Fields } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { changeDetails } from '../making/detailsWriters'
import { inTurn, newestFields } from '../documents/documents'
import { selectProgram } from '../documents/programDocuments'
import type { WeeklySets } from '#/model/slotTypes'
import type { TrainingDays } from '#/model/types'
import type { BlockType } from '#/model/weekCode'

// The lifter's own training splits, stored in one map by their names.

/**
 * Stores what `change` makes of the newest record of that name; when that is nothing, the split is deleted. Names no other
 * split, as another device may have changed those. A name may hold a full stop, which would split a field's path: a merging
 * write takes it as it is.
 */
const replaceSplit = (
  writer: string,
  programName: string,
  change: (stored: CustomTrainingSplit | undefined) => CustomTrainingSplit | undefined,
  { others, failure }: { others?: Fields; failure?: string } = {},
) =>
  inTurn(() =>
    changeDetails(
      writer,
      async (batch, document) => {
        // The database client refuses "__name__" by itself, but "constructor" would stop it for good.
        if (programName in {}) throw new Error(`No training split can be called "${programName}".`)
        const { programDetails } = selectProgram(Store.getState())
        const details = await newestFields(document, programDetails)
        if (!details) throw new Error('There is no program yet.')
        const split = change(details.userProgramData.customTrainingSplits?.manuallyCreated?.[programName])
        const merge = (record: unknown) => {
          const customTrainingSplits = { manuallyCreated: { [programName]: record } }
          batch.set(document, { userProgramData: { customTrainingSplits } }, { merge: true })
        }
        merge(deleteField()) // or fields that the new record lacks would stay
        if (split) merge(split)
        if (others) batch.update(document, others)
      },
      failure,
    ),
  )

export type SplitEdit = (split: CustomTrainingSplit) => CustomTrainingSplit

const changeSplit = (writer: string, programName: string, edit: SplitEdit) =>
  replaceSplit(
    writer,
    programName,
    split => {
      if (!split) throw new Error(`There is no training split "${programName}".`)
      return edit(split)
    },
    { failure: 'Your change to this training split could not be saved.' },
  )

/**
 * Changes a stored split. `edit` makes the new record from the newest one, with changes that no screen shows yet, so edits
 * that follow each other quickly all last. Resolves with whether it worked; the lifter is told when it didn't.
 */
export const editMicrocycle = (programName: string, edit: SplitEdit): Promise<boolean> =>
  changeSplit('editMicrocycle', programName, edit)

/** Stores a split, in place of one of the same name. Resolves with the record, or with nothing when that failed. */
export async function saveMicrocycle({
  programName,
  description,
  squatFrequency,
  benchFrequency,
  deadliftFrequency,
  daysPerWeek,
  trainingDays,
  newStructure,
  isDraft,
}: Omit<CustomTrainingSplit, 'date' | 'timestamp' | 'combinedFrequency'>): Promise<
  CustomTrainingSplit | undefined
> {
  const now = new Date()
  const split: CustomTrainingSplit = {
    programName,
    description,
    date: formatShortDay(getCalendarDay(now)),
    timestamp: Math.floor(now.getTime() / 1000),
    combinedFrequency: `${squatFrequency}${benchFrequency}${deadliftFrequency}`,
    squatFrequency,
    benchFrequency,
    deadliftFrequency,
    daysPerWeek,
    trainingDays,
    newStructure,
    isDraft,
  }
  const saved = await replaceSplit('saveMicrocycle', programName, () => split, {
    failure: 'Your training split could not be saved.',
  })
  return saved ? split : undefined
}

export interface BlockSplit {
  blockType: BlockType
  split: CustomTrainingSplit
  /** What the lifter does in an average week of such a block. */
  volume: WeeklySets
}

/** Stores a split and gives it to a block, in one write. Resolves with whether that worked. */
export const saveBlockSplit = ({ blockType, split, volume }: BlockSplit): Promise<boolean> => {
  const { programName } = split
  const preference = `userProgramData.orvaneBlockTypePreferences.${blockType}`
  return replaceSplit('saveBlockSplit', programName, () => split, {
    others: {
      [`${preference}.mode`]: 'manual',
      [`${preference}.programName`]: programName,
      [`${preference}.volume`]: volume,
    },
  })
}

export const deleteCustomMicrocycle = (programName: string): Promise<boolean> =>
  replaceSplit('deleteCustomMicrocycle', programName, () => undefined, {
    failure: 'Your training split could not be deleted.',
  })

export const updateMicrocycleDescription = (programName: string, description: string): Promise<boolean> =>
  changeSplit('updateMicrocycleDescription', programName, split => ({ ...split, description }))

export const updateMicrocycleTrainingDays = (
  programName: string,
  trainingDays: TrainingDays,
): Promise<boolean> =>
  changeSplit('updateMicrocycleTrainingDays', programName, split => ({ ...split, trainingDays }))
