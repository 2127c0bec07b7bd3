import { getBlockPreference } from '#/engine/newer/weeklySets'
import { getBlockValues } from '#/engine/split/blockValues'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { BlockType } from '#/model/weekCode'
import { newestFields } from '#/program/documents/documents'
import { selectProgram } from '#/program/documents/programDocuments'
import { programDetailsDoc } from '#/program/making/detailsWriters'
import { saveBlockSplit, saveMicrocycle, type BlockSplit } from '#/program/week/trainingSplits'
import { isSame } from '#/state/isSame'
import { Store } from '#/state/store'

/** What the lifter wants of a type of block, with the training split that it follows. */
function getChoice(details: ProgramDetails, type: BlockType) {
  const preference = getBlockPreference(details, type)
  const splits = details.userProgramData.customTrainingSplits?.manuallyCreated
  return [preference, getBlockValues(preference.mode, splits, preference, preference.programName)]
}

/**
 * Keeps a block as it was trained. The next one of its type follows it, unless the lifter has chosen something else for
 * that one since this block was made. Resolves with whether that worked.
 */
export async function saveBlock(block: BlockSplit, madeFrom: ProgramDetails | undefined): Promise<boolean> {
  const present = await newestFields(programDetailsDoc(), selectProgram(Store.getState()).programDetails)
  const [before, now] = [madeFrom, present].map(each => each && getChoice(each, block.blockType))
  const isChosenAnew = before && now && !isSame(before, now)
  return isChosenAnew ? !!(await saveMicrocycle(block.split)) : saveBlockSplit(block)
}
