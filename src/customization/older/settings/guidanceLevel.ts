import { BLOCK_SHORT_NAMES } from '#/engine/split/olderWeek'
import { newestFields } from '#/program/documents/documents'
import { selectProgram } from '#/program/documents/programDocuments'
import type { RootState } from '#/state/store'
import { savePreferences, type Changes } from '../savePreferences'
import { currentVolumeDoc, type CurrentVolumeSnapshot } from '../volume/CurrentVolumeProvider'
import { changeLandmarks, getLandmarksInForce, type LiftOfBlocks } from '../volume/landmarks'
import { getPreferenceName } from './preferences'

const FULL_AI = 2

/** Left to the system, a lift goes back to the volume that the program trains by now. */
async function restoreVolume(state: RootState, lift: LiftOfBlocks): Promise<Changes> {
  const latest = await newestFields<CurrentVolumeSnapshot>(currentVolumeDoc())
  const firstBlock = state.firestore.data.programBlocks?.Block0
  const programNumber = selectProgram(state).cycleStructure?.programNumber
  const { MEV, MRV } = getLandmarksInForce(latest, { firstBlock, programNumber }, lift)
  return changeLandmarks(state, lift, { MEV, MRV })
}

/** Says how much of a lift's training the system may change, in one kind of block. */
export async function saveGuidanceLevel(state: RootState, lift: LiftOfBlocks, level: number): Promise<void> {
  const name = getPreferenceName(lift)
  await savePreferences('guidance level', {
    'program/programDetails': {
      [`userProgramData.guidanceLevel${name}`]: level,
      [`userProgramData.${lift.movement}${BLOCK_SHORT_NAMES[lift.blockType]}MEVMRVLocked`]: level === 0,
      [`userProgramData.letTovrinCoach${name}Frequency`]: level !== 0,
    },
    ...(level === FULL_AI && (await restoreVolume(state, lift))),
  })
}
