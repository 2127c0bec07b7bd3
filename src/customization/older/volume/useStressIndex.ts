import { getStressIndex } from '#/engine/stressIndex'
import type { CompetitionLift, VolumeBlockType } from '#/model/types'
import { selectProgram } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import type { EndPoint } from './endPoints'
import { readLandmarks } from './landmarks'

/**
 * How demanding the lift's weekly sets are at one end of their range; null where the lifter has none. No screen uses it.
 */
export function useStressIndex(lift: CompetitionLift, blockType: VolumeBlockType, volumeType: EndPoint) {
  const volumeData = useTypedSelector(state => selectProgram(state).volumeData)
  const sets = readLandmarks(volumeData, { movement: lift, blockType })[volumeType]
  return { stressIndex: getStressIndex(lift, blockType, sets) ?? null }
}
