import type { ExerciseMax, ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { roundToIncrement } from '#/model/rounding'
import {
  convertKgToLbs,
  convertKgToLbsAndRoundToNearestPointFive,
  convertLbsToKgAndRoundToNearestTwoPointFive,
} from '#/model/units'
import { convertExactly } from './loadUnits'
import { getExerciseUnit, readUnit } from './loggedSets'

/** The exercise's max in the exercise's own unit, which the lifter may have changed since; 0 without one. */
export function getStoredMax(exerciseDetails: ExerciseSettings | null | undefined): number {
  const max = exerciseDetails?.max
  const unit = getExerciseUnit(exerciseDetails)
  if (!max?.amount) return 0
  if (readUnit(max.units) === unit) return max.amount
  return unit === 'kg'
    ? convertLbsToKgAndRoundToNearestTwoPointFive(max.amount)
    : convertKgToLbsAndRoundToNearestPointFive(max.amount)
}

/** 0 without a max. */
export const getKilograms = (max: ExerciseMax | null | undefined): number =>
  max?.amount ? convertExactly(max.amount, readUnit(max.units), 'kg') : 0

/** A max as it is stored. */
export const toAmount = (kilograms: number, unit: WeightUnit): number =>
  unit === 'lb' ? Math.round(convertKgToLbs(kilograms)) : roundToIncrement(kilograms, 0.5)

/** Estimates are in the exercise's own unit, whichever the max before was typed in. */
export const getEstimateUnit = (exercise: ExerciseSettings | null | undefined, otherwise: WeightUnit) =>
  exercise?.units ? readUnit(exercise.units) : (exercise?.max?.units ?? otherwise)
