import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { revertBlockToSystemSettings } from '#/program/making/detailsWriters'
import { useOrvaneSystemAdvisedFrequency } from '#/program/slots/useOrvaneSystemAdvisedFrequency'
import { useTypedSelector } from '#/state/store'

/** Gives a block back to the system, with what that advises now. */
export function useRevertBlock(blockType: BlockType): () => void {
  const userProgramData = useTypedSelector(selectProgramData)
  const advised = useOrvaneSystemAdvisedFrequency()
  return () => userProgramData && void revertBlockToSystemSettings({ ...advised, blockType, userProgramData })
}
