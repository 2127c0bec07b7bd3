import type { SetPerformance } from '#/model/exerciseTypes'
import type { EmptyPerformance } from '../loggedSets'

export type SetKind = 'straightSets' | 'topSet' | 'dropSet' | 'benchmarkSet'

/** One prescribed set of the older engine. Lists hold one value, or two for a range. */
export interface SetValue {
  /** From 1. */
  set: number
  /** The set counts that the program allows. */
  setRange?: number[]
  status: 'pending'
  performance: SetPerformance | EmptyPerformance
  type: SetKind
  /** -1 is as many as possible. */
  reps: number[]
  /** Fractions of the max (of the top set in planned drop sets); -1 is unknown, 0 is none. */
  percentage: number[]
  rpe: number[]
  hasDrop: boolean
  /**
   * What the load follows from: fractions, or RPE values. Accessories have reps in reserve here, carries a
   * distance, rehabilitation lifts a weight.
   */
  intensity: number[]
  /** What the day's sets have shown so far, as a fraction that is added to a fractional intensity. */
  intensityAdj: number
  /** Last week's weight; 0 when no shifter applies, -1 when there was none. */
  shifter: number
  isDeload: boolean
  weightIncrement: number
  isPerSide: boolean
  isBodyweight: boolean
}

/** Below this the lifter is done for the day. */
export const MAX_INTENSITY_ADJUSTMENT = -0.15

/** Sums of fractions carry noise that would tip comparisons and round a load up by a whole increment. */
export const withoutNoise = (value: number): number => Math.round(value * 1e6) / 1e6
