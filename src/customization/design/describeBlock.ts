import { getBlockValues, type BlockValues } from '#/engine/split/blockValues'
import type { OrvaneBlockTypePreference, OrvaneProgramMode, UserProgramData } from '#/model/detailsTypes'
import type { TrainingStructure } from '#/model/slotTypes'
import type { BlockType } from '#/model/weekCode'
import { getPreviewedWeek } from '#/programming/volume/previewedWeek'

export interface BlockDescription {
  block: BlockType
  mode: OrvaneProgramMode
  /** The training split that a "manual" block follows, else "". */
  programName: string
  /** The block's preference, or that split. */
  values: BlockValues
  /** Null when no layout fits. */
  week: TrainingStructure | null
}

/** Who sets up a block type, and the week that comes of it. */
export function describeBlock(
  block: BlockType,
  preference: Partial<OrvaneBlockTypePreference>,
  userProgramData: UserProgramData | undefined,
): BlockDescription {
  const { mode = 'system', programName = '', volume } = preference
  const splits = userProgramData?.customTrainingSplits?.manuallyCreated
  const split = mode === 'manual' ? getBlockValues(mode, splits, undefined, programName) : undefined
  // A split without a week leaves the block to its preference.
  const trained = split?.newStructure ? split : preference
  return {
    block,
    mode,
    programName,
    values: trained,
    week: userProgramData ? getPreviewedWeek({ userProgramData, block, values: trained, volume }) : null,
  }
}
