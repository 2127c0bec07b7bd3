import { FEWEST_WEEKLY_SETS, MOST_WEEKLY_SETS, stressIndexByWeeklySets } from './older/stressTable'
import type { MainLift, VolumeBlockType, VolumeData } from '#/model/types'
import { roundDecimals } from '#/model/numbers'
import { average, clamp } from '#/model/numberLists'

const LIFT_CODES = { squat: 'SQ', bench: 'BN', deadlift: 'DL', upperPull: 'UP' } as const
const BLOCK_LETTERS = { hypertrophy: 'H', strength: 'S', peaking: 'P' } as const
const BLOCKS = Object.keys(BLOCK_LETTERS) as VolumeBlockType[]

/** NaN for a lift without volume. */
export type StressIndex = Record<MainLift, number> & {
  /** When it was worked out, as ISO text. */
  timestamp: string
}

/** How demanding so many weekly sets of a lift are. Nothing for sets that aren't in the table. */
export const getStressIndex = (
  lift: MainLift,
  block: VolumeBlockType,
  weeklySets: number | string | undefined,
): number | undefined =>
  stressIndexByWeeklySets[String(weeklySets)]?.[`${LIFT_CODES[lift]}_${BLOCK_LETTERS[block]}`]

const toRow = (weeklySets: number) =>
  String(clamp(Math.round(4 * weeklySets) / 4, FEWEST_WEEKLY_SETS, MOST_WEEKLY_SETS))

/** One number for each lift that says how demanding the program's planned weeks are. */
export function calculateStressIndex(
  volumeData: Partial<VolumeData> | null | undefined,
  now = new Date(),
): StressIndex {
  const calculate = (lift: MainLift) => {
    const values = BLOCKS.flatMap(block => {
      const landmarks = volumeData?.[lift]?.[block]
      return landmarks ? (getStressIndex(lift, block, toRow((landmarks.MEV + landmarks.MRV) / 2)) ?? []) : []
    })
    return values.length ? roundDecimals(average(values), 1) : NaN
  }
  return {
    squat: calculate('squat'),
    bench: calculate('bench'),
    deadlift: calculate('deadlift'),
    upperPull: calculate('upperPull'),
    timestamp: now.toISOString(),
  }
}
