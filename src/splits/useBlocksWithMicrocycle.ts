import { BLOCKS } from '#/model/movements'
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'

/** The kinds of block that name this training split, in the order of a program. */
export function useBlocksWithMicrocycle(programName: string): BlockType[] {
  const preferences = useTypedSelector(state => selectProgramData(state)?.orvaneBlockTypePreferences)
  return BLOCKS.filter(block => programName !== '' && preferences?.[block]?.programName === programName)
}
