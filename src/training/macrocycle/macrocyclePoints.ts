import {
  calculateYValues,
  getActualPeakWeeks,
  getCycleStructureSortedByStartingWeek,
  getFirstBlock,
  getHasBridge,
  getMacroCycleData,
  getVolumeIntensity,
  type MacrocycleGraphType,
} from '#/data/macrocycle'
import type { CycleStructureBlock, ProgramBlock } from '#/model/types'
import {
  getBlockLength,
  getBlockTypeFromWeek,
  getTransitionWeek,
  isLastWeekOfBlock,
  type BlockType,
} from '#/model/weekCode'
import { isNewerEngine } from '#/model/engines'
import type { ProgramDocuments } from '#/state/mirror/documents'

/** A week's bar. */
export interface MacrocycleGraphPoint {
  /** Its place from the left, from 0. */
  x: number
  y: number
  blockType: BlockType | 'bridge' | ''
}

export interface MacrocyclePoints {
  volumeDataList: MacrocycleGraphPoint[]
  intensityDataList: MacrocycleGraphPoint[]
}

/** Which value of its chart row a week takes. */
function getWeekIndex(type: CycleStructureBlock['type'], weekCode: string): number {
  if (getTransitionWeek(weekCode)) return Math.max(0, Number(weekCode[3]) - 2)
  return type === 'R' || type === 'B' ? 0 : Number(weekCode[2]) - 1
}

/** The last week of peaking lasts until the meet: it fills the weeks that are left, or has no room at all. */
function countBars(weekCode: string, peakWeeks: number): number {
  const isLastOfPeaking = weekCode[0] === 'P' && isLastWeekOfBlock(weekCode)
  return isLastOfPeaking ? Math.max(0, peakWeeks - getBlockLength(weekCode)! + 1) : 1
}

/** The whole program, week by week. Nothing while a part of it is missing. */
export function createMacrocyclePoints(
  program: ProgramDocuments,
  programBlocks: Readonly<Record<string, ProgramBlock>> | undefined,
  graphType: MacrocycleGraphType,
): MacrocyclePoints {
  const { programDetails, cycleStructure, volumeData } = program
  const blocks = getCycleStructureSortedByStartingWeek(program)
  const points: MacrocyclePoints = { volumeDataList: [], intensityDataList: [] }
  if (!blocks || !programBlocks || !programDetails) return points

  const isNewer = isNewerEngine(programDetails.userProgramData)
  const peakWeeks = getActualPeakWeeks(cycleStructure, programDetails)
  blocks.forEach((block, index) => {
    const firstCode = getFirstBlock(blocks, block, index)
    if (!firstCode) return
    const hasBridge = getHasBridge(blocks, block, index)
    const rows = getMacroCycleData(index, volumeData, programBlocks, block, firstCode)
    for (const weekCode of block.cycle) {
      const { squatData, benchData, deadliftData } = rows
      const weekIndex = getWeekIndex(block.type, weekCode)
      const raw = getVolumeIntensity(graphType, weekIndex, squatData, benchData, deadliftData, isNewer)
      const drawn = calculateYValues(graphType, hasBridge, weekCode, raw.volume, raw.intensity)
      const blockType = getBlockTypeFromWeek(weekCode)
      for (let bar = countBars(weekCode, peakWeeks); bar > 0; bar--) {
        const x = points.volumeDataList.length
        points.volumeDataList.push({ x, y: drawn.volume, blockType })
        points.intensityDataList.push({ x, y: drawn.intensity, blockType })
      }
    }
  })
  return points
}

/** The bar of the viewed week. The meet phase has the program's last two. */
export const isViewed = ({ x }: MacrocycleGraphPoint, activeWeek: number, bars: number): boolean =>
  x === activeWeek - 1 || (x === activeWeek && activeWeek === bars - 1)

/** How much of its chart's height a bar fills. */
export const fillOf = (value: number, [lowest, highest]: readonly [number, number]): number =>
  Math.min(1, Math.max(0, (value - lowest) / (highest - lowest)))
