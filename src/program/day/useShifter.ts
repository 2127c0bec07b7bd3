import type { EngineLift } from '#/engine/older/liftKinds'
import { getShifterWeight, hasShifter, NO_SHIFTER } from '#/engine/older/shifter'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { useUserDocuments } from '../documents/userDocuments'

interface ShifterInput {
  lift: EngineLift
  currentWeek: number
  exerciseDetails: ExerciseSettings | null | undefined
}

/**
 * The weight that a lift takes over from the week before, in the exercise's unit: 0 when it takes none and until last
 * week's days have arrived, -1 when they tell none.
 */
export function useShifter({ lift, currentWeek, exerciseDetails }: ShifterInput): number {
  const isWanted = hasShifter(lift)
  const lastWeek = useUserDocuments(isWanted ? 'programDays' : undefined, ['week', '==', currentWeek - 1])
  if (!isWanted || !lastWeek) return NO_SHIFTER
  return getShifterWeight({ lift, currentWeek, exerciseDetails, programDays: Object.values(lastWeek) })
}
