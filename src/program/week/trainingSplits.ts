import { formatShortDay, getCalendarDay } from '#/model/dates'
import type { Fields } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { changeProgramData, programDetailsDoc } from '../making/detailsWriters'
import { inTurn, newestFields } from '../documents/documents'
import { selectProgram } from '../documents/programDocuments'
import type { WeeklySets } from '#/model/slotTypes'
import type { TrainingDays } from '#/model/types'
import type { BlockType } from '#/model/weekCode'

// The lifter's own training splits, stored in one map by their names.

type Splits = Readonly<Record<string, CustomTrainingSplit>>

/** A name may hold a full stop, so it can't stand in a field's path: the map is written whole. */
const changeSplits = (
  writer: string,
  change: (splits: Splits) => Splits,
  { others, failure }: { others?: Fields; failure?: string } = {},
) =>
  inTurn(() =>
    changeProgramData(
      writer,
      async () => {
        const { programDetails } = selectProgram(Store.getState())
        const details = await newestFields(programDetailsDoc(), programDetails)
        if (!details) throw new Error('There is no program yet.')
        const splits = details.userProgramData.customTrainingSplits?.manuallyCreated ?? {}
        return { 'customTrainingSplits.manuallyCreated': change(splits), ...others }
      },
      failure,
    ),
  )

export type SplitEdit = (split: CustomTrainingSplit) => CustomTrainingSplit

const changeSplit = (writer: string, programName: string, edit: SplitEdit) =>
  changeSplits(
    writer,
    splits => {
      const split = splits[programName]
      if (!split) throw new Error(`There is no training split "${programName}".`)
      return { ...splits, [programName]: edit(split) }
    },
    { failure: 'Your change to this training split could not be saved.' },
  )

/**
 * Changes a stored split. `edit` makes the new record from the newest one, with changes that no screen shows yet, so edits
 * that follow each other quickly all last. Resolves with the new record, or with nothing when that failed: then the lifter
 * has been told.
 */
export async function editMicrocycle(
  programName: string,
  edit: SplitEdit,
): Promise<CustomTrainingSplit | undefined> {
  let edited: CustomTrainingSplit | undefined
  const isSaved = await changeSplit('editMicrocycle', programName, split => (edited = edit(split)))
  return isSaved ? edited : undefined
}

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
  const saved = await changeSplits('saveMicrocycle', splits => ({ ...splits, [programName]: split }), {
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
export const saveBlockSplit = ({ blockType, split, volume }: BlockSplit): Promise<boolean> =>
  changeSplits('saveBlockSplit', splits => ({ ...splits, [split.programName]: split }), {
    others: {
      [`orvaneBlockTypePreferences.${blockType}.mode`]: 'manual',
      [`orvaneBlockTypePreferences.${blockType}.programName`]: split.programName,
      [`orvaneBlockTypePreferences.${blockType}.volume`]: volume,
    },
  })

export const deleteCustomMicrocycle = (programName: string): Promise<boolean> =>
  changeSplits('deleteCustomMicrocycle', ({ [programName]: _gone, ...rest }) => rest, {
    failure: 'Your training split could not be deleted.',
  })

export const updateMicrocycleDescription = (programName: string, description: string): Promise<boolean> =>
  changeSplit('updateMicrocycleDescription', programName, split => ({ ...split, description }))

export const updateMicrocycleTrainingDays = (
  programName: string,
  trainingDays: TrainingDays,
): Promise<boolean> =>
  changeSplit('updateMicrocycleTrainingDays', programName, split => ({ ...split, trainingDays }))
