import { STANDARD_INDEX } from '#/model/units'

const readWeight = (text: string) => Number.parseFloat(text) || 0

/**
 * The plates for one side of the bar, lightest first. What the smallest plate can't make up stays off. The last four are
 * the pairs that the lifter has of plates which not every gym has.
 */
export function calculatePlates(
  weight: number,
  unitIndex: number,
  barText: string,
  collarText: string,
  pairsOf100Lb = 0,
  pairsOf55Lb = 0,
  pairsOf35Lb = 0,
  pairsOf50Kg = 0,
): number[] {
  const pounds = [
    [100, pairsOf100Lb],
    [55, pairsOf55Lb],
    [45],
    [35, pairsOf35Lb],
    [25],
    [10],
    [5],
    [2.5],
  ] as const
  const kilograms = [[50, pairsOf50Kg], [25], [20], [15], [10], [5], [2.5], [1.25]] as const

  let rest = (weight - readWeight(barText) - 2 * readWeight(collarText)) / 2
  const plates: number[] = []
  for (const [plate, limit = Infinity] of unitIndex === STANDARD_INDEX ? pounds : kilograms) {
    const count = Math.max(0, Math.min(Math.floor(rest / plate), limit))
    plates.push(...new Array<number>(count).fill(plate))
    rest -= count * plate
  }
  return plates.reverse()
}
