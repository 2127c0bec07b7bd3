import { clamp, formatRange } from '#/model/numberLists'

export const HEIGHT = 200
/** Of the weeks' row, and of that of their reps. */
export const ROW_HEIGHT = 24
/** Where the weeks begin, beside the names of the rows. */
const LEFT = 70
const RIGHT = 24
/** In a short block the weeks are far apart. What is wider than the graph would let the screen be moved sideways. */
const WIDEST_COLUMN = 58
/** The curve's place. Each point has its value above it. */
const TOP = 2 * ROW_HEIGHT + 26
const BOTTOM = HEIGHT - 26

/** The middles of the weeks, and how much room each has. */
export function placeWeeks(count: number, width: number): { xs: number[]; columnWidth: number } {
  const way = Math.max(0, width - LEFT - RIGHT)
  const distance = way / Math.max(1, count - 1)
  const first = count > 1 ? LEFT : LEFT + way / 2
  const xs = Array.from({ length: count }, (_, index) => first + index * distance)
  return { xs, columnWidth: Math.min(distance, WIDEST_COLUMN) }
}

/** A usual range, so that small changes look small, and as much more as the values need. */
export function placeValues(values: readonly number[], isPercentage: boolean): number[] {
  const [low, high] = isPercentage ? [70, 95] : [5.5, 10]
  const min = Math.min(low, ...values)
  const max = Math.max(high, ...values)
  return values.map(value => TOP + ((max - value) / (max - min)) * (BOTTOM - TOP))
}

/** A week's reps: both ends of a range. */
export function formatWeekReps(reps: readonly number[], step: number): string {
  const [low = 1, high = low] = reps
  return formatRange([low, high].map(count => clamp(count + step, 1, 30)))
}

export const formatWeekValue = (value: number, isPercentage: boolean): string =>
  isPercentage ? `${Math.round(value)}%` : `@${value.toFixed(1)}`

/** A smooth line through all points (Catmull-Rom). */
export function drawCurve(xs: readonly number[], ys: readonly number[]): string {
  'worklet'
  let path = `M${xs[0] ?? 0} ${ys[0] ?? 0}`
  for (let index = 1; index < xs.length; index++) {
    const before = Math.max(0, index - 2)
    const after = Math.min(xs.length - 1, index + 1)
    const [x1, y1] = [xs[index - 1]!, ys[index - 1]!]
    const [x2, y2] = [xs[index]!, ys[index]!]
    path += `C${x1 + (x2 - xs[before]!) / 6} ${y1 + (y2 - ys[before]!) / 6}`
    path += ` ${x2 - (xs[after]! - x1) / 6} ${y2 - (ys[after]! - y1) / 6} ${x2} ${y2}`
  }
  return path
}
