import { getExerciseUnit } from '#/engine/loggedSets'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OrvaneSetType } from '#/model/slotTypes'
import { useWorkoutHistory } from '#/program/documents/readHistory'
import { useRecentEstimates } from '#/program/exercises/useRollingMaxes'
import { getRecentSets } from './loggedSets'
import { getWeeklyMaxes } from './weeklyMaxes'

/** An exercise's sets of the last twelve weeks, newest day first. */
export function useHeaviestPerformanceData({ exerciseDetails }: { exerciseDetails: ExerciseSettings }) {
  const log = useWorkoutHistory()
  return {
    performanceData: log ? getRecentSets(log, exerciseDetails.exerciseShortcode ?? '') : [],
    loading: !log,
  }
}

/** Its best estimated max of each of these weeks, for one kind of set. */
export function useWeeklyEstimatedMaxData({
  exerciseDetails,
  orvaneSetType,
}: {
  exerciseDetails: ExerciseSettings
  orvaneSetType: OrvaneSetType
}) {
  const estimates = useRecentEstimates(exerciseDetails)
  const units = getExerciseUnit(exerciseDetails)
  return {
    weeklyData: getWeeklyMaxes(Object.values(estimates ?? {}), orvaneSetType, units),
    loading: !estimates,
  }
}
