import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { BLOCKS } from '#/model/movements'
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'

const none: Readonly<Record<string, CustomTrainingSplit>> = {}

/** The lifter's own training splits by their names, drafts included. */
export const useMicrocycles = () =>
  useTypedSelector(state => selectProgramData(state)?.customTrainingSplits?.manuallyCreated ?? none)

export const useMicrocycle = (programName: string | undefined): CustomTrainingSplit | undefined =>
  useMicrocycles()[programName ?? '']

/** The block types that train by a split, in the order of a macrocycle. */
export function useBlocksWithMicrocycle(programName: string | undefined): BlockType[] {
  const preferences = useTypedSelector(state => selectProgramData(state)?.orvaneBlockTypePreferences)
  return BLOCKS.filter(
    block => preferences?.[block]?.mode === 'manual' && preferences[block].programName === programName,
  )
}
