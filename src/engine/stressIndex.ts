import {
  FEWEST_WEEKLY_SETS,
  MOST_WEEKLY_SETS,
  stressIndexByWeeklySets,
  type StressIndexColumn,
} from './older/stressTable'
import type { MainLift, VolumeData } from '#/model/types'
import { roundDecimals } from '#/model/numbers'
import { average, clamp } from '#/model/numberLists'

const LIFT_CODES = { squat: 'SQ', bench: 'BN', deadlift: 'DL', upperPull: 'UP' } as const
const BLOCK_LETTERS = { hypertrophy: 'H', strength: 'S', peaking: 'P' } as const

/** NaN for a lift without volume. */
export type StressIndex = Record<MainLift, number> & {
  /** When it was worked out, as ISO text. */
  timestamp: string
}

const toRow = (weeklySets: number) =>
  String(clamp(Math.round(4 * weeklySets) / 4, FEWEST_WEEKLY_SETS, MOST_WEEKLY_SETS))

/** One number for each lift that says how demanding the program's planned weeks are. */
export function calculateStressIndex(
  volumeData: Partial<VolumeData> | null | undefined,
  now = new Date(),
): StressIndex {
  const calculate = (lift: MainLift) => {
    const blocks = Object.entries(BLOCK_LETTERS) as [keyof typeof BLOCK_LETTERS, string][]
    const values = blocks.flatMap(([block, letter]) => {
      const landmarks = volumeData?.[lift]?.[block]
      if (!landmarks) return []
      const row = stressIndexByWeeklySets[toRow((landmarks.MEV + landmarks.MRV) / 2)]
      return row?.[`${LIFT_CODES[lift]}_${letter}` as StressIndexColumn] ?? []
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
