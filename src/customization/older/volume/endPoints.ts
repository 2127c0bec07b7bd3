import type { VolumeBlockType } from '#/model/types'

export type EndPoint = 'MEV' | 'MRV'

const [FEWEST_SETS, MOST_SETS] = [1, 35]

/** What is wrong with a typed end point of a lift's weekly sets. The other end counts only where there is one. */
export function getEndPointError(
  text: string,
  endPoint: EndPoint,
  other: number | undefined,
): string | undefined {
  if (!text.trim()) return 'Required'
  const sets = Number(text)
  if (Number.isNaN(sets)) return 'Must be a valid number'
  if (!Number.isInteger(sets) || sets < FEWEST_SETS || sets > MOST_SETS)
    return `Must be an integer between ${FEWEST_SETS}-${MOST_SETS}.`
  if (!other) return undefined
  if (endPoint === 'MEV' && sets > other) return `MEV should be less than or equal to MRV (${other}) value.`
  if (endPoint === 'MRV' && sets < other)
    return `MRV should be greater than or equal to MEV (${other}) value.`
  return undefined
}

export interface SetCurve {
  start: number
  end: number
  /** The weekly sets through the block, from 0 to 1. */
  points: { x: number; y: number }[]
}

const POINTS = 10

/** Volume builds up in hypertrophy blocks and gives way to the load in all others. */
export function getSetCurve(mev: number, mrv: number, blockType: VolumeBlockType): SetCurve {
  const [start, end] = blockType === 'hypertrophy' ? [mev, mrv] : [mrv, mev]
  const points = Array.from({ length: POINTS }, (_, index) => {
    const x = index / (POINTS - 1)
    return { x, y: (start + (end - start) * x) * (index % 2 ? 0.975 : 1.025) }
  })
  return { start, end, points }
}
