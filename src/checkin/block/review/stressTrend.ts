import type { StressIndex } from '#/engine/stressIndex'
import type { MainLift } from '#/model/types'

export interface StressTrend {
  /** When the lifter last ended a week. */
  before?: number
  /** As their program now stands. */
  current?: number
  /** All known values, the current one last. */
  values: number[]
}

/** How a lift's stress has gone. `history` is in order of time. */
export function getStressTrend(
  history: readonly StressIndex[],
  current: StressIndex,
  lift: MainLift,
): StressTrend {
  const known = history.map(each => each[lift]).filter(Number.isFinite)
  if (!Number.isFinite(current[lift])) return { before: known.at(-1), values: known }
  return { before: known.at(-1), current: current[lift], values: [...known, current[lift]] }
}
