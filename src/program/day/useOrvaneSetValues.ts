import { useState } from 'react'
import { getSlotKey } from '#/engine/dayEntries'
import { hideOtherLoads } from '#/engine/loggedSets'
import { getOrvaneSetValues } from '#/engine/newer/orvaneLift'
import { getOrvaneSetRow, type OrvaneSetRow } from '#/engine/newer/orvaneRow'
import { findReadiness } from '#/engine/older/liftSettings'
import type { NewerLift } from '#/model/lifts'
import type { OrvaneSetValue } from '#/model/slotTypes'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import { useTypedSelector } from '#/state/store'
import { selectCycleStructure } from '../documents/programDocuments'
import { useExerciseSettings } from '../exercises/exerciseSettings'
import { useRollingMaxes } from '../exercises/useRollingMaxes'
import { useSlotPreferences } from '../slots/slotPreferences'
import { useDaySettings } from './daySettings'

export interface NewerSetRow extends OrvaneSetRow {
  set: OrvaneSetValue
}

/**
 * The newer engine's sets of a lift on the open training day, as a card shows them: with the exercise and the protocols
 * that the lifter prefers for the slot, and the sets that they add and remove on the card.
 */
export function useOrvaneSetValues({
  lift,
  isActiveExercise,
}: {
  lift: NewerLift
  /** The lifter is at this lift now. */
  isActiveExercise?: boolean
}) {
  const [userSetModifications, setUserSetModifications] = useState(0)
  const { day } = useDaySettings()
  const cycleStructure = useTypedSelector(selectCycleStructure)
  const blockType = day?.blockType
  const preferences = useSlotPreferences(getBlockTypeFromWeek(blockType), getSlotKey(lift))
  const { updatedLift, sets } = getOrvaneSetValues({
    lift,
    preferences,
    readiness: findReadiness(lift.exercise.movement, day?.readiness),
    blockType,
    cycleStructure,
    userSetModifications,
  })
  const exerciseDetails = useExerciseSettings(updatedLift.exercise.exerciseShortcode ?? '')
  const rollingMaxes = useRollingMaxes(exerciseDetails)
  const performance = hideOtherLoads(lift.performance, updatedLift.exercise.exerciseShortcode)
  const rows = exerciseDetails
    ? sets.map(
        (set, index): NewerSetRow => ({
          set,
          ...getOrvaneSetRow({
            sets,
            setIndex: index + 1,
            lift: { performance },
            exerciseDetails,
            rollingMax: rollingMaxes[set.type],
            isActiveExercise,
          }),
        }),
      )
    : []
  return {
    rows,
    updatedLift,
    /** Of the exercise that is done; undefined when nobody knows it. */
    exerciseDetails,
    orvaneSetCount: sets.length,
    addSet: () => setUserSetModifications(change => change + 1),
    subtractSet: () => setUserSetModifications(change => change - 1),
  }
}
