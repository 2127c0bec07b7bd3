import type { BlockValues } from '#/engine/split/blockValues'
import { addSetsToNewStructure, processTrainingStructure } from '#/engine/split/trainingStructure'
import type { UserProgramData } from '#/model/detailsTypes'
import type { TrainingStructure, WeeklySets } from '#/model/slotTypes'
import type { BlockType } from '#/model/weekCode'

interface PreviewedBlock {
  userProgramData: UserProgramData
  block: BlockType
  /** The block's preference, or the split that it follows. */
  values: BlockValues
  /** As edited. */
  volume: WeeklySets | undefined
}

/** The block's week as it would be built now; null when no layout fits the frequencies. */
export const getPreviewedWeek = ({
  userProgramData,
  block,
  values,
  volume,
}: PreviewedBlock): TrainingStructure | null =>
  values.newStructure
    ? addSetsToNewStructure(values.newStructure, volume)
    : processTrainingStructure({
        userProgramData,
        squatFrequency: values.squatFrequency ?? 2,
        benchFrequency: values.benchFrequency ?? 2,
        deadliftFrequency: values.deadliftFrequency ?? 2,
        daysPerWeek: values.trainingDaysPerWeek,
        trainingSplit: values.trainingSplit ?? 0,
        blockType: block,
        updatedVolume: volume,
      })
