import { useState } from 'react'
import { hideOtherLoads } from '#/engine/loggedSets'
import { getExerciseType, type EngineLift } from '#/engine/older/liftKinds'
import { getDaySetValues } from '#/engine/older/liftSettings'
import { isGroup } from '#/engine/older/olderSets'
import { getSetRow, type ExpectedPerformance } from '#/engine/older/setRow'
import type { SetValue } from '#/engine/older/setValue'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OlderLift } from '#/model/lifts'
import type { ProgramDayLift } from '#/model/types'
import { useTypedSelector } from '#/state/store'
import { selectProgramData } from '../documents/programDocuments'
import { selectExercises } from '../exercises/useExercises'
import { useDaySettings } from './daySettings'
import { useShifter } from './useShifter'

export interface SetRow {
  set: SetValue
  /** What the set asks for: "80kg", "8 RPE", "2 - 3 RIR". */
  text: string
  expectedPerformance: ExpectedPerformance
}

/**
 * The older engine's sets of a lift on the open training day, as a card shows them, with those that the lifter adds and
 * removes there. Of accessories that are done together only the number of sets is told.
 */
export function useSetValues({
  lift,
  exerciseDetails,
}: {
  lift: OlderLift | readonly ProgramDayLift[]
  exerciseDetails: ExerciseSettings | null | undefined
}) {
  const [userAddedSets, setUserAddedSets] = useState(0)
  /** Below 0. */
  const [userRemovedSets, setUserRemovedSets] = useState(0)
  const single: EngineLift = isGroup(lift)
    ? {}
    : { ...lift, performance: hideOtherLoads(lift.performance, lift.exercise.exerciseShortcode) }
  const { day, week } = useDaySettings()
  const userProgramData = useTypedSelector(selectProgramData)
  // Only these loads follow from other exercises; all other cards stand still when one of those changes.
  const exercises = useTypedSelector(state => (single.isRehab ? selectExercises(state) : undefined))
  const shifter = useShifter({ lift: single, currentWeek: day?.week ?? 0, exerciseDetails })
  const { sets, count, adjustment } = getDaySetValues({
    lift: isGroup(lift) ? lift : single,
    exerciseDetails,
    exercises,
    day,
    week,
    userProgramData,
    shifter,
    userAddedSets,
    userRemovedSets,
  })
  const rows = sets.map(
    (set): SetRow => ({
      set,
      ...getSetRow({ set, setValues: sets, lift: single, exerciseDetails: exerciseDetails! }),
    }),
  )
  return {
    rows,
    setValues: sets,
    exerciseType: getExerciseType(single),
    /** The count for today; sets can end earlier. */
    numberOfSetsRemaining: count,
    /** What the logged sets have added to the intensity. */
    additionalAdjustments: adjustment,
    setUserAddedSets,
    setUserRemovedSets,
  }
}
