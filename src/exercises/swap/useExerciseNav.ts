import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { getDoneExercise } from '#/engine/dayEntries'
import { isWarmup } from '#/engine/warmups/firstWorkingSet'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import type { MainRoutes, SwapType } from '#/navigation/routes'
import { selectOpenDay } from '#/program/day/openDay'
import { setExerciseForSwapping, type ExerciseSwapState } from '#/state/slices/exerciseSwap'
import { Store, useAppDispatch } from '#/state/store'

interface LiftOnCard extends Partial<
  Pick<ExerciseSwapState, 'index' | 'currentDay' | 'currentWeek' | 'blockType' | 'cycleID'>
> {
  /** With the exercise that the card shows. */
  lift: ProgramDayLift
  /** Nothing for a slot without an exercise. */
  exerciseDetails: ExerciseSettings | null | undefined
}

/** The ways from an exercise's card to its settings, and to another exercise. Days and blocks that aren't named are the open day's. */
export function useExerciseNav({ lift, exerciseDetails, ...place }: LiftOnCard) {
  const navigation = useNavigation<NativeStackNavigationProp<MainRoutes>>()
  const dispatch = useAppDispatch()
  const shortcode = getDoneExercise(lift) ?? ''

  function navigateToIndividualExercise() {
    navigation.navigate('ExerciseSettingsScreen', { exerciseID: shortcode, isWarmup: isWarmup(lift) })
  }

  function navigateToExerciseSwap(swapType: SwapType = 'Select') {
    const day = selectOpenDay(Store.getState())
    const { category } = lift.exercise
    dispatch(
      setExerciseForSwapping({
        blockType: day?.blockType ?? '',
        cycleID: day?.cycleID ?? null,
        currentWeek: day?.week,
        currentDay: day?.day,
        ...place,
        lift,
        exerciseDetails: exerciseDetails ?? {},
        exerciseCode: lift.exercise,
        oldCode: shortcode,
        swapCategory: category === 'BK' ? 'LT' : category,
        isAccessory: !!lift.isAccessory,
        isExerciseSwap: true,
      }),
    )
    navigation.navigate('ExerciseSwap', { swapType })
  }

  return {
    navigateToIndividualExercise,
    navigateToExerciseSwap,
    /** The newer engine swaps in the lift's slot. Rehabilitation is no part of the stored day. */
    canSwap: !lift.isOrvaneProgram && !lift.isRehab,
  }
}
