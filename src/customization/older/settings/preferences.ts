import { BLOCK_SHORT_NAMES } from '#/engine/split/olderWeek'
import type { ProgramDetails } from '#/model/detailsTypes'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { useBlockContext } from '../BlockProvider'
import { useMovementContext } from '../MovementProvider'
import { savePreferences } from '../savePreferences'
import type { LiftOfBlocks } from '../volume/landmarks'

/** The lifter's answers; nothing until they have arrived. */
export const useProgramDetails = (): Partial<ProgramDetails> =>
  useTypedSelector(state => selectProgram(state).programDetails) ?? {}

/** 0 powerlifting, 1 powerbuilding. */
export const useProgramIndex = () => useTypedSelector(state => selectProgramData(state)?.programIndex)

/** Saves one field of the lifter's answers, named by its path. */
export const savePreference = (path: string, value: number): Promise<void> =>
  savePreferences(path, { 'program/programDetails': { [path]: value } })

/** How the lift and the kind of block stand in the names of preferences: "SquatHyp". */
export const getPreferenceName = ({ movement, blockType }: LiftOfBlocks) =>
  `${capitalizeFirstLetter(movement)}${BLOCK_SHORT_NAMES[blockType]}` as const

/** 0 the lifter sets everything, 1 the volume, 2 nothing. */
export function useGuidanceLevel(): number {
  const { movement } = useMovementContext()
  const { blockType } = useBlockContext()
  const { userProgramData } = useProgramDetails()
  return userProgramData?.[`guidanceLevel${getPreferenceName({ movement, blockType })}`] ?? 2
}
