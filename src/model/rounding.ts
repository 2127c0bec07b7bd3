// Three ways to round a load, and none can stand in for another: `round` always goes up when the increment is 5,
// `roundToIncrement` and `roundToFive` go to the nearest.

export type RoundingMode = 'round' | 'floor' | 'ceil'

/**
 * Behind the older engine's loads and all estimated maxes. Multiplying and dividing by the reciprocal leaves the noise of double
 * precision in the result; stored values and comparisons count on exactly that.
 */
export function round(value: number, increment = 1, mode: RoundingMode = 'round'): number {
  if (increment === 5) return 5 * Math.ceil(value / 5)
  const reciprocal = 1 / (increment || 1)
  const scaled = value * reciprocal
  if (mode === 'floor') return Math.floor(scaled) / reciprocal
  if (mode === 'ceil') return Math.ceil(scaled) / reciprocal
  return Math.round(scaled) / reciprocal
}

/** The nearest multiple, halves upward. */
export const roundToIncrement = (value: number, increment: number): number =>
  Math.round(value / increment) * increment

export const roundToFive = (value: number): number => roundToIncrement(value, 5)

export const roundToTwoPointFive = (value: number): number => roundToIncrement(value, 2.5)

/** The mean, rounded to 0.05. */
export function averages(list: readonly number[]): number
export function averages(list: readonly number[] | null | undefined): number | undefined
export function averages(list: readonly number[] | null | undefined): number | undefined {
  if (!list) return undefined
  return round(list.reduce((sum, value) => sum + value, 0) / list.length, 0.05)
}
