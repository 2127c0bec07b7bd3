/*
 * Gathers what the older engine needs to plan a lift's sets: the store's open day and week, the
 * program data, the exercises and the weight taken over from the week before. Sets that a lifter
 * adds or removes on a card are not passed on, so they don't count here.
 */
import { getExerciseType, type EngineLift } from '#/engine/older/liftKinds'
import { getSimplifiedSetValues } from '#/engine/older/liftSettings'
import { useTypedSelector } from '#/state/store'
import { selectAllLiftingData } from './activeDay'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { selectProgramData } from '../documents/programDocuments'
import { useExercises } from '../exercises/useExercises'
import { useShifter } from './useShifter'

interface SimplifiedInput {
  lift: EngineLift
  exerciseDetails: ExerciseSettings | null | undefined
}

/** The sets of a lift as the open training day plans them, for screens that only show it. */
export function useSimplifiedSetValues({ lift, exerciseDetails }: SimplifiedInput) {
  const { activeDay: day, activeWeek: week } = useTypedSelector(selectAllLiftingData)
  const userProgramData = useTypedSelector(selectProgramData)
  const { exercises } = useExercises()
  // Without an open day the week is 0, and a lift with a shifter asks for week -1.
  const shifter = useShifter({ lift, currentWeek: day?.week ?? 0, exerciseDetails })
  const { sets } = getSimplifiedSetValues({
    lift,
    exerciseDetails,
    exercises,
    day,
    week,
    userProgramData,
    shifter,
  })
  return { setValues: sets, exerciseType: getExerciseType(lift) }
}
