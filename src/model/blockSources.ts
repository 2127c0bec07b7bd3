import type { ProgramDetails, UserProgramData } from './detailsTypes'
import type { ProgramBlock, VolumeData } from './types'

/**
 * What a block was made from, with the answers of its check-ins since then. Whatever else the lifter changes meanwhile
 * waits for the next block.
 */
export interface BlockSources {
  details: ProgramDetails
  volumeData: VolumeData
}

/** Blocks that are not open yet have no sources, nor have those that older versions opened. */
export interface PlannedBlock extends ProgramBlock {
  madeFrom?: BlockSources
}

/** A library of training splits is too large for every block: those that no block follows stay out. */
function keepUsedSplits({ customTrainingSplits, ...data }: UserProgramData): UserProgramData {
  const names = Object.values(data.orvaneBlockTypePreferences ?? {}).flatMap(({ mode, programName }) =>
    mode === 'manual' && programName ? [programName, programName.trim()] : [],
  )
  const splits = Object.entries(customTrainingSplits?.manuallyCreated ?? {})
  const manuallyCreated = Object.fromEntries(splits.filter(([name]) => names.includes(name)))
  return { ...data, customTrainingSplits: { manuallyCreated } }
}

export const getSources = ({ details, volumeData }: BlockSources): BlockSources => {
  const { userBioData, userLiftingData, userProgramData } = details
  const program = keepUsedSplits(userProgramData)
  return { details: { userBioData, userLiftingData, userProgramData: program }, volumeData }
}
