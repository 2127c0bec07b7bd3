import type { ExerciseSettings } from '#/model/exerciseTypes'
import {
  convertKgToLbsAndRoundToNearestPointFive,
  convertLbsToKgAndRoundToNearestTwoPointFive,
} from '#/model/units'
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
