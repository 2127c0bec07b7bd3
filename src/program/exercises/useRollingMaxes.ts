import { getRollingMaxes, HISTORY_DAYS, type RollingMaxes } from '#/engine/newer/rollingMax'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OrvaneSetType } from '#/model/slotTypes'
import { useUserDocuments } from '../documents/userDocuments'

type Exercise = ExerciseSettings | null | undefined

/** What the lifter's sets of the last weeks say about their max, by record. Undefined until they have arrived. */
export function useRecentEstimates(exerciseDetails: Exercise) {
  const shortcode = exerciseDetails?.exerciseShortcode
  return useUserDocuments(shortcode ? `exercises/${shortcode}/highestEstimatedMaxes` : undefined, [
    'date',
    '>=',
    formatIsoDay(getCalendarDay(new Date()) - HISTORY_DAYS),
  ])
}

/** What the lifter has lately been good for in an exercise; their stored max until the log has arrived. */
export const useRollingMaxes = (exerciseDetails: Exercise): RollingMaxes =>
  getRollingMaxes(Object.values(useRecentEstimates(exerciseDetails) ?? {}), exerciseDetails)

/** Over all sets, halfway to the stored max. */
export const useRollingAverageMax = ({ exerciseDetails }: { exerciseDetails: Exercise }): number =>
  useRollingMaxes(exerciseDetails).average

/** Over one kind of set. */
export const useFilteredRollingAverageMax = ({
  exerciseDetails,
  orvaneSetType,
}: {
  exerciseDetails: Exercise
  orvaneSetType: OrvaneSetType
}): number => useRollingMaxes(exerciseDetails)[orvaneSetType]
