import { getSources, type BlockSources } from '#/model/blockSources'
import { COMPETITION_LIFTS } from '#/model/meetDay'
import { isSame } from '#/state/isSame'

/**
 * What a lifter sets for the blocks to come. Weights and scores change by themselves, and only the next engine waits.
 */
function getPreferences(sources: BlockSources) {
  const { details, volumeData } = getSources(sources)
  const { nextZandrelEngine, ...program } = details.userProgramData
  const lifts = COMPETITION_LIFTS.map(lift => {
    const { style, weakness } = details.userLiftingData[lift]
    return { style, weakness }
  })
  return { program, lifts, volumeData }
}

/** Whether the lifter has changed preferences since a block was made. */
export const hasNewPreferences = (madeFrom: BlockSources, present: BlockSources): boolean =>
  !isSame(getPreferences(madeFrom), getPreferences(present))
