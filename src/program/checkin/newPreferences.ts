import { getSources, type BlockSources } from '#/model/blockSources'
import { COMPETITION_LIFTS } from '#/model/meetDay'

function isSameContent(one: unknown, other: unknown): boolean {
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return Object.is(one, other)
  const keys = new Set([...Object.keys(one), ...Object.keys(other)]) as Set<never>
  return [...keys].every(key => isSameContent(one[key], other[key]))
}

/** What a lifter sets for the blocks to come. His weights and scores change without him, and only the next engine waits. */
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
  !isSameContent(getPreferences(madeFrom), getPreferences(present))
