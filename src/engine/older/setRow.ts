import type { ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { getExerciseType, isAccessory, isRehab, type EngineLift } from './liftKinds'
import { convertExactly, convertLoad } from '../loadUnits'
import { getExerciseUnit, isOfOtherExercise, readLoggedSet, readUnit } from '../loggedSets'
import { round } from '#/model/rounding'
import { ModernizedRPEChart } from '#/data/rpeChart'
import { MAX_INTENSITY_ADJUSTMENT, withoutNoise, type SetValue } from './setValue'

// What a row of the older engine asks of the lifter: the load on the bar, or the effort.

export interface ExpectedPerformance {
  reps: number[]
  rpe: number[]
  weight: number[]
  units: WeightUnit
}

/** The fraction of the max that a logged set's reps and RPE stand for; null when the chart can't tell. */
export function averagePercentageOf1RMBasedOnPerformance(set: Pick<SetValue, 'performance'>): number | null {
  const { reps, rpe } = readLoggedSet(set.performance)
  const percent = ModernizedRPEChart[Math.min(Math.floor(reps), 20)]?.[rpe]
  return percent ? percent / 100 : null
}

/** Fractions give a load; anything above 1 is an RPE. */
const isWeightPrescription = ({ intensity, shifter }: SetValue): boolean =>
  intensity[0] !== undefined && intensity[0] > 0 && intensity[0] <= 1 && shifter !== -1

/** After a swap the first set was done with another exercise: what it would have weighed stands in. */
function getPlannedBase(
  firstSet: SetValue,
  exerciseDetails: ExerciseSettings,
): { amount: number; units: WeightUnit } | null {
  const { max } = exerciseDetails
  if (firstSet.type === 'benchmarkSet') return max ? { amount: max.amount, units: readUnit(max.units) } : null
  const [amount] = getPlannedLoads(firstSet, firstSet, exerciseDetails)
  return amount ? { amount, units: getExerciseUnit(exerciseDetails) } : null
}

/** The weight that a set's fractions apply to, in its own unit. */
export function getBaseWeight(
  set: SetValue,
  firstSet: SetValue,
  exerciseDetails: ExerciseSettings,
): { amount: number; units: WeightUnit } | null {
  const { max } = exerciseDetails
  if ((set.set === 1 && set.type === 'topSet') || (set.type === 'straightSets' && set.shifter === 0)) {
    return max ? { amount: max.amount, units: readUnit(max.units) } : null
  }
  if (set.shifter !== 0) return { amount: set.shifter, units: getExerciseUnit(exerciseDetails) }
  if (isOfOtherExercise(firstSet.performance, exerciseDetails.exerciseShortcode))
    return set === firstSet ? null : getPlannedBase(firstSet, exerciseDetails)
  const { weight, units } = readLoggedSet(firstSet.performance)
  const { reps, rpe } = firstSet.performance
  if (firstSet.type !== 'benchmarkSet' || !reps || !rpe) return { amount: weight, units }
  const fraction = averagePercentageOf1RMBasedOnPerformance(firstSet)
  return fraction ? { amount: weight / fraction, units } : null
}

/** The loads that a set asks for, in the exercise's unit. None when it goes by effort or its base isn't known yet. */
export function getPlannedLoads(
  set: SetValue,
  firstSet: SetValue,
  exerciseDetails: ExerciseSettings,
): number[] {
  const base = isWeightPrescription(set) ? getBaseWeight(set, firstSet, exerciseDetails) : null
  if (!base?.amount) return []
  const unit = getExerciseUnit(exerciseDetails)
  const loads = set.intensity.map(fraction => {
    const load = withoutNoise(base.amount * (fraction + set.intensityAdj))
    if (base.units === unit) return round(load, set.weightIncrement, 'ceil')
    return round(convertExactly(load, base.units, unit), unit === 'lb' ? 5 : 2.5)
  })
  return [...new Set(loads)]
}

/** In a deload week last week's weight may be lighter than need be: a load five percent below the chart's. */
function getDeloadLoad(set: SetValue, exerciseDetails: ExerciseSettings): number {
  const { max } = exerciseDetails
  if (!set.shifter || !max?.amount || !set.isDeload) return 0
  const percent = ModernizedRPEChart[Math.min(...set.reps)]?.[Math.min(...set.rpe)]
  if (!percent) return 0
  const load = round(withoutNoise((max.amount * (percent - 5)) / 100), set.weightIncrement, 'floor')
  return convertLoad(load, readUnit(max.units), getExerciseUnit(exerciseDetails), set.weightIncrement)
}

function getAccessoryText(values: readonly number[], lift: EngineLift): string {
  if (lift.isJumping) return `${values.map(value => `${withoutNoise(100 * value)}%`).join(' - ')} of max`
  return `${values.join(' - ')} ${lift.isCarrying ? 'yards' : 'RIR'}`
}

const NO_LOAD = ' - '

function getLoadText(
  set: SetValue,
  firstSet: SetValue,
  exerciseDetails: ExerciseSettings,
): { text: string; weight: number[] } {
  const weight = getPlannedLoads(set, firstSet, exerciseDetails)
  const load = weight.at(-1)
  if (load === undefined) return { text: NO_LOAD, weight }
  if (set.intensityAdj < MAX_INTENSITY_ADJUSTMENT && firstSet.type !== 'benchmarkSet') {
    return { text: 'FINISH', weight: [] }
  }
  const unit = getExerciseUnit(exerciseDetails)
  const deloadLoad = getDeloadLoad(set, exerciseDetails)
  const isHeavier = deloadLoad - load >= set.weightIncrement
  return { text: (isHeavier ? [load, deloadLoad] : weight).join(' - ') + unit, weight }
}

/** A row's text, and what the logging screen expects. */
export function getSetRow({
  set,
  setValues,
  lift,
  exerciseDetails,
}: {
  set: SetValue
  /** All sets of the lift. */
  setValues: readonly SetValue[]
  lift: EngineLift
  exerciseDetails: ExerciseSettings
}): { text: string; expectedPerformance: ExpectedPerformance } {
  const values = set.intensity
  const units = getExerciseUnit(exerciseDetails)
  const expected = { reps: set.reps, rpe: set.rpe, weight: [], units }
  if (isAccessory(lift)) {
    const text = getAccessoryText(values, lift)
    if (lift.isCarrying) return { text, expectedPerformance: { ...expected, reps: [], rpe: [] } }
    if (getExerciseType(lift) !== 'bridgeAccessory') return { text, expectedPerformance: expected }
    const { repsPerSet: reps = [], RIR: rpe = [] } = lift
    return { text, expectedPerformance: { ...expected, reps, rpe } }
  }
  if (isRehab(lift)) {
    return {
      text: values[0] === undefined ? NO_LOAD : `${values[0]}${units}`,
      expectedPerformance: expected,
    }
  }
  if (isWeightPrescription(set)) {
    const { text, weight } = getLoadText(set, setValues[0] ?? set, exerciseDetails)
    return { text, expectedPerformance: { ...expected, weight } }
  }
  const text = set.intensityAdj <= -0.08 ? '6 RPE' : `${values.join(' - ')} RPE`
  return { text, expectedPerformance: { ...expected, rpe: values } }
}
