/*
 * Supplies a function that resets one block, using the program data and the advised frequencies
 * from the latest render.
 */
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { revertBlockToSystemSettings } from '#/program/making/detailsWriters'
import { useOrvaneSystemAdvisedFrequency } from '#/program/slots/useOrvaneSystemAdvisedFrequency'
import { useTypedSelector } from '#/state/store'

/** Gives a block back to the system. Resolves with whether that worked. */
export function useRevertBlock() {
  const userProgramData = useTypedSelector(selectProgramData)
  const advised = useOrvaneSystemAdvisedFrequency()
  // Without program data nothing is written and the promise resolves to false, so callers need no
  // check of their own.
  return async (blockType: BlockType) =>
    !!userProgramData && (await revertBlockToSystemSettings({ blockType, ...advised, userProgramData }))
}
