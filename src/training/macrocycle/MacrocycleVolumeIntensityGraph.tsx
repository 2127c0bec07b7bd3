import { isNewerEngine } from '#/model/engines'
import type { MacrocycleGraphType } from '#/data/macrocycle'
import { selectProgram } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { createMacrocyclePoints } from './macrocyclePoints'
import { MacrocycleVolumeIntensityChart } from './MacrocycleVolumeIntensityChart'

interface MacrocycleVolumeIntensityGraphProps {
  /** The week that the lifter is in. */
  currentWeek?: number
  /** The week that is shown. */
  activeWeek?: number
  graphType?: MacrocycleGraphType
  /** The day on which the shown week starts, "MM/DD/YY". Without it no dates are shown. */
  expectedDate?: string
  /** Lights up the blocks of this name alone. */
  focusedBlock?: string
}

/** The whole program as a row of weeks: how much there is to do in each, and how heavy it is. */
export function MacrocycleVolumeIntensityGraph({
  currentWeek = 1,
  activeWeek = 1,
  graphType = 'all',
  expectedDate,
  focusedBlock,
}: MacrocycleVolumeIntensityGraphProps) {
  const program = useTypedSelector(selectProgram)
  const programBlocks = useTypedSelector(({ firestore }) => firestore.data.programBlocks)
  const activeBlockType = useTypedSelector(
    ({ firestore }) => firestore.data.programWeeks?.[`week${activeWeek}`]?.blockType,
  )
  const currentBlockType = useTypedSelector(
    ({ firestore }) => firestore.data.programWeeks?.[`week${currentWeek}`]?.blockType,
  )
  const points = createMacrocyclePoints(program, programBlocks, graphType)
  return (
    <MacrocycleVolumeIntensityChart
      {...points}
      {...{ activeWeek, activeBlockType, currentBlockType, graphType, expectedDate, focusedBlock }}
      isNewerEngine={isNewerEngine(program.programDetails?.userProgramData)}
    />
  )
}
