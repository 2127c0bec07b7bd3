/*
 * Gathers the lifter's choices and volume data from the store and works out the graph week from
 * them on each render.
 */
import type { VolumeBlockType } from '#/model/types'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { getGraphData, type GraphData } from './graphData'

/** What the graphs show of the next block of this type. */
export function useGraphData(type: VolumeBlockType): GraphData {
  const userProgramData = useTypedSelector(selectProgramData)
  const volumeData = useTypedSelector(state => selectProgram(state).volumeData)
  // Without a stored number of days, the layout is asked for a week of zero days.
  const dayCount = userProgramData?.trainingDaysPerWeek ?? 0
  return getGraphData({ userProgramData: userProgramData ?? {}, volumeData, type, dayCount })
}
