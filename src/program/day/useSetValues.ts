import { useState } from 'react'
import { getSlotKey } from '#/engine/activeDay'
import { getExerciseType, isOrvaneProgram, type EngineLift } from '#/engine/older/liftKinds'
import { getSetValues, isGroup, type SetValuesInput } from '#/engine/older/olderSets'
import { getWeekSetCount } from '#/engine/newer/progressions'
import { useTypedSelector } from '#/state/store'
import { selectCycleStructure } from '../documents/programDocuments'
import { useSlotPreferences } from '../slots/slotPreferences'
import { useExercises } from '../exercises/useExercises'
import { getBlockTypeFromWeek } from '#/model/weekCode'

type SetValuesProps = Pick<
  SetValuesInput,
  'lift' | 'exerciseDetails' | 'readiness' | 'blockType' | 'shifter' | 'programIndex' | 'repType'
>

/** The sets that a lift has today, and the sets that the lifter adds and removes while he trains. */
export function useSetValues(props: SetValuesProps) {
  const [userAddedSets, setUserAddedSets] = useState(0)
  /** Below 0. */
  const [userRemovedSets, setUserRemovedSets] = useState(0)
  const [userSetModifications, setUserSetModifications] = useState(0)
  const { exercises } = useExercises()

  const { blockType } = props
  // Of a group of accessories only the number of sets is told.
  const lift: EngineLift = isGroup(props.lift) ? {} : props.lift
  const isOrvane = isOrvaneProgram(lift)
  const preference = useSlotPreferences(
    getBlockTypeFromWeek(blockType),
    isOrvane ? getSlotKey(lift) : undefined,
  )
  const cycleStructure = useTypedSelector(selectCycleStructure)
  const weekSetCount = getWeekSetCount({ lift, preference, blockType, cycleStructure })
  const orvaneSetCount = Math.max(0, weekSetCount + userSetModifications)

  const { sets, count, adjustment } = getSetValues({
    ...props,
    exercises,
    userAddedSets,
    userRemovedSets,
    weekSetCount: isOrvane ? weekSetCount : undefined,
  })
  return {
    setValues: sets,
    exerciseType: getExerciseType(lift),
    isOrvaneProgram: isOrvane,
    /** The older engine's count for today; sets can end earlier. */
    numberOfSetsRemaining: count,
    /** What the logged sets have added to the intensity. */
    additionalAdjustments: adjustment,
    userAddedSets,
    setUserAddedSets,
    userRemovedSets,
    setUserRemovedSets,
    /** The newer engine's count for today. */
    orvaneSetCount,
    userSetModifications,
    addSet: () => (isOrvane ? setUserSetModifications : setUserAddedSets)(sets => sets + 1),
    subtractSet() {
      const isLeft = (isOrvane ? orvaneSetCount : count) > 0
      if (isLeft) (isOrvane ? setUserSetModifications : setUserRemovedSets)(sets => sets - 1)
    },
  }
}
