import type { SetPerformance } from '#/model/exerciseTypes'
import { average, clamp } from '#/model/numberLists'
import type { OrvaneSetValue } from '#/model/slotTypes'
import { readLoggedSets } from '#/engine/loggedSets'

/** What a point of RPE is worth. Nobody feels less than a point. */
const FRACTION_PER_POINT = 0.02

/** How far a value lies outside what was planned. */
const getDistance = (value: number, planned: readonly number[]): number =>
  value - clamp(value, Math.min(...planned), Math.max(...planned))

/** What a lift says about the day, as a fraction of the max: how much harder or easier it was than planned. */
export function getEffortAdjustment(
  sets: readonly OrvaneSetValue[],
  performance: Readonly<Record<string, SetPerformance>> | undefined,
): number {
  const excesses = [...readLoggedSets(performance)].flatMap(([number, { reps, rpe }]) => {
    const { reps: plannedReps = [], rpe: plannedRpe = [] } = sets[number - 1]?.data ?? {}
    if (!rpe || !plannedRpe.length) return []
    const isOpen = plannedReps.includes(-1)
    // Each rep that is missing would have been a point harder.
    return getDistance(rpe, plannedRpe) - (isOpen ? 0 : getDistance(reps, plannedReps))
  })
  const excess = excesses.length ? average(excesses) : 0
  return Math.abs(excess) < 1 ? 0 : -FRACTION_PER_POINT * excess
}
