import { convertLoad } from '#/engine/loadUnits'
import { isOfOtherExercise, readLoggedSet } from '#/engine/loggedSets'
import type { BandCounts, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import { readTypedNumber, replaceLocalDecimalWithDot, roundDecimals } from '#/model/numbers'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { countBands, noBands } from './bands'

// A set as the lifter is about to log it: filled in from the plan or the set before, then changed by them.

/** Numbers are texts, as typed. */
export interface SetForm {
  weight: string
  /** Seconds for timed exercises. */
  reps: string
  /** RPE on main lifts, reps in reserve on accessories. */
  rpe: string
  /** Those of the planned set. */
  units: WeightUnit
  usingBodyweight: boolean
  usesBands: boolean
  bands: BandCounts
}

type Plan = PerformanceRouteParams['expectedPerformance']

type PlanComparison = 'withinBounds' | 'tooHard' | 'tooEasy' | 'unknown'

/** Whether the set before, had it been as hard as planned, would have had the planned reps. */
export function comparePerformanceToPlan(
  { reps, rpe }: Pick<Plan, 'reps' | 'rpe'>,
  previous: Pick<SetPerformance, 'reps' | 'rpe'> | null | undefined,
): PlanComparison {
  if (!previous) return 'unknown'
  const [fewest = NaN, most = fewest] = reps
  const [easiest = NaN, hardest = easiest] = rpe
  const effort = Number.parseFloat(previous.rpe)
  const tooEasy = Math.max(0, easiest - effort) || 0
  const tooHard = Math.max(0, effort - hardest) || 0
  const possible = Number.parseFloat(previous.reps) + tooEasy - tooHard
  if (possible < fewest) return 'tooHard'
  if (possible > most) return 'tooEasy'
  return possible >= fewest ? 'withinBounds' : 'unknown'
}

/** As many reps as possible: a number to begin with. */
const OPEN_REPS = 12

const toText = (value: number | undefined) => (value === undefined ? '' : String(value))

function readStoredSet(set: SetPerformance, units: WeightUnit, weightIncrement?: number): SetForm {
  const logged = readLoggedSet(set)
  const isConverted = logged.weight > 0 && logged.units !== units
  const bands = set.bands || noBands
  return {
    weight: isConverted
      ? toText(convertLoad(logged.weight, logged.units, units, weightIncrement))
      : set.weight,
    reps: set.reps,
    rpe: set.rpe,
    units,
    usingBodyweight: !!set.usingBodyweight,
    usesBands: countBands(bands) > 0,
    bands,
  }
}

/** Lifts that open with a benchmark set go by effort there: its load is for the lifter to find. */
function isBenchmarkSet({ lift, setIndex }: Pick<PerformanceRouteParams, 'lift' | 'setIndex'>): boolean {
  const setting = lift.benchmarkTopSetSettings?.[setIndex - 1]
  return !!setting && setting !== 'AMRAP'
}

/** What the logging screen holds when it opens. */
export function prefillSet(params: PerformanceRouteParams): SetForm {
  const {
    expectedPerformance: plan,
    actualPerformance,
    previousPerformance,
    exerciseID,
    weightIncrement,
  } = params
  const { units } = plan
  // Whoever opens a logged set wants to see that one.
  if (actualPerformance) return readStoredSet(actualPerformance, units, weightIncrement)

  const previous = isOfOtherExercise(previousPerformance, exerciseID) ? undefined : previousPerformance
  const before = previous && readStoredSet(previous, units, weightIncrement)
  const isRange = plan.reps.length > 1
  if (before && params.orvaneSetType && isRange && params.sameProtocolAsPreviousSet) {
    if (comparePerformanceToPlan(plan, previous) === 'withinBounds') return before
  }

  const [firstReps] = plan.reps
  // Nobody plans to fail: a plan of 0 reps leaves them open.
  const reps = toText(firstReps === -1 ? OPEN_REPS : firstReps || undefined)
  const plannedWeight = plan.weight[0] ? toText(plan.weight[0]) : ''
  if (before && (before.weight || before.usingBodyweight) && !params.ignorePreviousPerformance) {
    const weight = before.usingBodyweight ? before.weight : plannedWeight || before.weight
    return { ...before, weight, reps }
  }
  return {
    weight: isBenchmarkSet(params) ? '' : plannedWeight,
    reps,
    rpe: toText(plan.rpe[0]),
    units,
    usingBodyweight: false,
    usesBands: false,
    bands: noBands,
  }
}

export type StepType = 'weight' | 'reps' | 'seconds' | 'rpe' | 'rir'

interface Step {
  type: StepType
  change: 'increase' | 'decrease'
  min: number
  max: number
}

/** How far the buttons go. */
export const STEP_BOUNDS: Readonly<Record<StepType, Pick<Step, 'min' | 'max'>>> = {
  weight: { min: 0, max: 1000 },
  reps: { min: 1, max: 100 },
  seconds: { min: 1, max: 100 },
  rpe: { min: 4, max: 10 },
  rir: { min: 0, max: 5 },
}

/** A press on plus or minus. */
export function stepSet(form: SetForm, { type, change, min, max }: Step, weightIncrement: number): SetForm {
  const [field, size] = {
    weight: ['weight', weightIncrement] as const,
    reps: ['reps', 1] as const,
    seconds: ['reps', 1] as const,
    rpe: ['rpe', 0.5] as const,
    rir: ['rpe', 1] as const,
  }[type]
  const value = Number(form[field]) || 0
  if (change === 'increase' ? value >= max : value <= min) return form
  const next = change === 'increase' ? value + size : value - size
  // A typed value may lie above the buttons' range: it comes down step by step.
  const highest = Math.max(max, value)
  return { ...form, [field]: String(roundDecimals(Math.min(highest, Math.max(min, next)), 3)) }
}

/** Reps are whole: an emptied field holds 0, and what is no whole number counts as 1. */
export function typeReps(typed: string): string {
  const reps = Number(typed)
  return Number.isInteger(reps) ? String(reps) : '1'
}

export const setBodyweight = (form: SetForm, usingBodyweight: boolean): SetForm => ({
  ...form,
  usingBodyweight,
  weight: usingBodyweight ? '0' : form.weight,
})

/** More is a slip of the finger, and the next loads would follow from it. */
export const HEAVIEST: Readonly<Record<WeightUnit, number>> = { kg: 1000, lb: 2000 }

const isDecimal = (text: string) => /^(\d+\.?\d*|\.\d+)$/.test(replaceLocalDecimalWithDot(text))

/** Why a set can't be stored yet; nothing when it can. Carries have no reps. */
export function findInputFault(
  { weight, reps, units, usingBodyweight, usesBands, bands }: SetForm,
  { hasReps, canUseBodyweight }: { hasReps: boolean; canUseBodyweight: boolean },
): string | undefined {
  const needsWeight = !usingBodyweight && !(usesBands && countBands(bands) > 0)
  if (!weight && needsWeight) {
    return canUseBodyweight ? 'Enter the weight, or choose "Bodyweight".' : 'Enter the weight.'
  }
  if (weight && !isDecimal(weight)) return 'The weight must be a number.'
  if (readTypedNumber(weight) > HEAVIEST[units]) {
    return `The weight must be at most ${HEAVIEST[units]} ${units}.`
  }
  if (hasReps && !isDecimal(reps)) return 'Enter the reps, or 0 for a failed set.'
  return undefined
}
