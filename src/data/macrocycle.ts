import { BRIDGE_ROW, cycleGraphDataUpdate, type CycleGraphRow } from '#/data/macrocycleGraph'
import type { UserProgramData } from '#/model/detailsTypes'
import type {
  CompetitionLift,
  CycleStructure,
  CycleStructureBlock,
  ProgramBlock,
  VolumeData,
} from '#/model/types'
import { getTransitionWeek, isBridgeWeek, isPreparatoryWeek, type BlockLetter } from '#/model/weekCode'
import { DAY, dateToDate, getWallClock } from '#/model/dates'

/** The theme's colour keys by block. No screen uses them: see `getColor`. */
const blockColors = {
  'block-color-bridge': 'primary',
  'block-color-hypertrophy': 'secondary',
  'block-color-strength': 'tertiary',
  'block-color-peaking': 'quaternary',
  'block-color-inactive': 'surfaceContainerHighest',
} as const

type BlockColorKey = (typeof blockColors)[keyof typeof blockColors]

const COLOR_BY_LETTER: Record<string, BlockColorKey> = {
  H: blockColors['block-color-hypertrophy'],
  S: blockColors['block-color-strength'],
  P: blockColors['block-color-peaking'],
  B: blockColors['block-color-bridge'],
}

/** No screen uses it: the graph of the program has colours of its own, in `useBarColor`. */
export function getColor(weekCode: string | null | undefined): BlockColorKey {
  const [first = '', second = ''] = weekCode ?? ''
  const letter = first === 'R' && (second === 'H' || second === 'S') ? second : first
  return COLOR_BY_LETTER[letter] ?? blockColors['block-color-inactive']
}

/** The program's blocks in order; the position in this list is a block's `cycleID`. */
export function getCycleStructureSortedByStartingWeek(
  userProgram: { readonly cycleStructure?: Pick<CycleStructure, 'cycleStructure'> | null } | null | undefined,
): CycleStructureBlock[] | undefined {
  const blocks = userProgram?.cycleStructure?.cycleStructure
  return blocks && Object.values(blocks).sort((a, b) => a.startingWeek - b.startingWeek)
}

const WEEK = 7 * DAY

/** Weeks from the start of peaking to the meet, begun ones included; clock changes leave them as long as they are. */
export function getActualPeakWeeks(
  cycleStructure: Partial<Pick<CycleStructure, 'meetDate' | 'peak'>> | null | undefined,
  programDetails: { readonly userProgramData?: Pick<UserProgramData, 'timezone'> } | null | undefined,
): number {
  const { meetDate, peak } = cycleStructure ?? {}
  if (!meetDate || !peak) return 0
  const timeZone = programDetails?.userProgramData?.timezone
  const [start, end] = [peak.peakStart, meetDate].map(date => getWallClock(dateToDate(date), timeZone))
  return Math.ceil(toHundredths((end! - start!) / WEEK)) + 0 // never -0
}

/** Whether the block is a preparatory one with a bridge behind it. */
export function getHasBridge(
  blocks: readonly CycleStructureBlock[],
  block: CycleStructureBlock,
  index: number,
): boolean {
  return block.type === 'R' && blocks[index + 1]?.type === 'B'
}

/** The week code that chooses a block's chart rows: preparatory and bridge blocks take those of the block after them. */
export function getFirstBlock(
  blocks: readonly CycleStructureBlock[],
  block: CycleStructureBlock,
  index: number,
): string | undefined {
  if (getHasBridge(blocks, block, index)) return blocks[index + 2]?.cycle[0]
  if (block.type === 'B' || block.type === 'R') return blocks[index + 1]?.cycle[0]
  return block.cycle[0]
}

/** The key under which the volume data keeps a block's landmarks. */
function getCycleFullName(type: BlockLetter, weekCode: string | undefined) {
  if (type === 'S' || (type === 'R' && weekCode?.[1] === 'S')) return 'strength'
  return type === 'P' ? 'peaking' : 'hypertrophy'
}

type MacroCycleData = Record<'squatData' | 'benchData' | 'deadliftData', CycleGraphRow | undefined>

export function getMacroCycleData(
  blockIndex: number,
  volumeData: VolumeData | null | undefined,
  programBlocks: Readonly<Record<string, ProgramBlock | undefined>> | null | undefined,
  block: CycleStructureBlock,
  firstWeekCode: string,
): MacroCycleData {
  const isPreparatory = block.type === 'R'
  // The rows are those of the block after it, but only its own code names the type it leads into by letter.
  const landmarkKey = getCycleFullName(block.type, isPreparatory ? block.cycle[0] : firstWeekCode)
  const stored = programBlocks?.[`Block${blockIndex}`]
  const source = isPreparatory || stored?.status === 'pending' ? volumeData : stored?.volumeData
  const frequency = Math.min(source?.squat?.[landmarkKey]?.totalFreq || 1, 5)

  const findRow = (lift: CompetitionLift) => {
    const periodization = source?.[lift]?.[landmarkKey]?.periodization
    const key = `${firstWeekCode.slice(0, 2)}_${firstWeekCode.slice(-1)}_${periodization}`
    return cycleGraphDataUpdate[key]?.find(row => row.SQFrequency.includes(frequency))
  }
  return { squatData: findRow('squat'), benchData: findRow('bench'), deadliftData: findRow('deadlift') }
}

export type MacrocycleGraphType = CompetitionLift | 'all'

/** A week's pair of chart values, named as the older engine shows them; for the newer they change places. */
type VolumeIntensity = { volume: number; intensity: number }

const toHundredths = (value: number) => Math.round(value * 100) / 100

export function getVolumeIntensity(
  graphType: MacrocycleGraphType,
  weekIndex: number,
  squat: CycleGraphRow | undefined,
  bench: CycleGraphRow | undefined,
  deadlift: CycleGraphRow | undefined,
  isNewerEngine: boolean,
): VolumeIntensity {
  const shared = (row: CycleGraphRow | undefined) =>
    (isNewerEngine ? row?.exactIntensityOrvane : row?.exactVolume)?.[weekIndex] ?? 0
  const ofLift = {
    squat: (isNewerEngine ? squat?.SQVolNewOrvane : squat?.SQIntNew)?.[weekIndex] ?? 0,
    bench: (isNewerEngine ? bench?.BNVolNewOrvane : bench?.BNIntNew)?.[weekIndex] ?? 0,
    deadlift: (isNewerEngine ? deadlift?.DLVolNewOrvane : deadlift?.DLIntNew)?.[weekIndex] ?? 0,
  }
  const rows = { squat, bench, deadlift }
  return {
    volume: toHundredths(shared(graphType === 'all' ? squat : rows[graphType])),
    intensity: toHundredths(
      graphType === 'all' ? ofLift.squat + ofLift.bench + ofLift.deadlift : ofLift[graphType],
    ),
  }
}

/** Scales a week's pair for transition, preparatory and bridge weeks, which have no chart values of their own. */
export function calculateYValues(
  graphType: MacrocycleGraphType,
  hasBridge: boolean,
  weekCode: string,
  volume: number,
  intensity: number,
): VolumeIntensity {
  const isHypertrophy = weekCode[0] === 'H'
  switch (getTransitionWeek(weekCode)) {
    case 2:
      return { volume: volume * (isHypertrophy ? 1.15 : 0.75), intensity: intensity * 0.9 }
    case 1:
      return { volume: volume * (isHypertrophy ? 1 : 0.85), intensity: intensity * 0.85 }
  }
  if (isPreparatoryWeek(weekCode)) {
    const bridge = hasBridge ? 0.75 : 1
    return {
      volume: volume * (weekCode[1] === 'H' ? 0.65 : 0.5) * bridge,
      intensity: intensity * 0.85 * bridge,
    }
  }
  if (isBridgeWeek(weekCode)) {
    const week = Number(weekCode[2]) - 1
    return {
      volume: volume * (BRIDGE_ROW.exactVolume[week] ?? 0),
      intensity: (BRIDGE_ROW.SQInt[week] ?? 0) * (graphType === 'all' ? 2 : 0.6),
    }
  }
  return { volume, intensity }
}
