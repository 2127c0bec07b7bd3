import { selectProgram } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useBlockContext } from '../BlockProvider'
import { useMovementContext } from '../MovementProvider'
import { useCurrentVolumeSnapshot } from './CurrentVolumeProvider'
import { getLandmarksInForce, readLandmarks } from './landmarks'

/** A lift's weekly sets and sessions: those that the next block brings, and those that the program trains by now. */
export interface VolumeFigures {
  mev: number
  mrv: number
  frequency: number
  currentMev: number
  currentMrv: number
  currentFrequency: number
}

/** The figures of the chosen lift in this kind of block. 0 where there are none. */
export function useVolumeData(): VolumeFigures {
  const { movement } = useMovementContext()
  const { blockType } = useBlockContext()
  const lift = { movement, blockType }
  const volumeData = useTypedSelector(state => selectProgram(state).volumeData)
  const firstBlock = useTypedSelector(({ firestore }) => firestore.data.programBlocks?.Block0)
  const programNumber = useTypedSelector(state => selectProgram(state).cycleStructure?.programNumber)
  const stored = readLandmarks(volumeData, lift)
  const current = getLandmarksInForce(useCurrentVolumeSnapshot(), { firstBlock, programNumber }, lift)
  return {
    mev: stored.MEV ?? 0,
    mrv: stored.MRV ?? 0,
    frequency: stored.freq ?? 0,
    currentMev: current.MEV ?? 0,
    currentMrv: current.MRV ?? 0,
    currentFrequency: current.freq ?? 0,
  }
}
