import { StackActions, useNavigation } from '@react-navigation/native'
import { getSlotKey } from '#/engine/dayEntries'
import type { ProgramDay } from '#/model/types'
import { getBlockTypeFromWeek, isLastWeekOfBlock, isPreparatoryWeek } from '#/model/weekCode'
import { selectOpenDay } from '#/program/day/openDay'
import { preferExercise } from '#/program/day/resetExercise'
import { swapExercise, type ExerciseSwap } from '#/program/day/swaps'
import { exerciseSwapped } from '#/state/slices/exerciseSwap'
import { useAppDispatch, useTypedSelector } from '#/state/store'

/** Close to a meet and in a preparatory week there is no block whose other days could change. */
const isSwappedForToday = (
  blockType: string,
  day: Pick<ProgramDay, 'isFinalPhase' | 'isTaper'> | null | undefined,
): boolean =>
  isPreparatoryWeek(blockType) ||
  (blockType.startsWith('P') && isLastWeekOfBlock(blockType)) ||
  !!day?.isFinalPhase ||
  !!day?.isTaper

/** Where a lift gets another exercise. */
const SWAP_SCREENS = ['OrvaneSwapExerciseScreen', 'ExerciseSwap']

/** Gives the lift that is being swapped another exercise, and then leads back to the screen that has its card. */
export function useExerciseChange() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { lift, isAccessory, cycleID, oldCode, blockType } = useTypedSelector(state => state.exerciseSwap)
  const day = useTypedSelector(selectOpenDay)

  function returnToCard() {
    const { routes = [] } = navigation.getState() ?? {}
    const first = routes.findIndex(({ name }) => SWAP_SCREENS.includes(name))
    if (first > 0) navigation.dispatch(StackActions.pop(routes.length - first)) // unless the lifter was faster
  }

  async function swap(newCode: string, change: ExerciseSwap['change']) {
    if (!(await dispatch(swapExercise({ oldCode, newCode, isAccessory, cycleID, change })))) return
    dispatch(exerciseSwapped())
    returnToCard()
  }

  async function swapExercisePreferenceOnly(newCode: string) {
    const block = getBlockTypeFromWeek(blockType || day?.blockType)
    const orvaneSlot = getSlotKey(lift)
    if (!block || !orvaneSlot) return swap(newCode, 'today')
    const slot = { blockType: block, orvaneSlot, lift, isAccessory, cycleID }
    if (await dispatch(preferExercise(slot, newCode))) returnToCard()
  }

  return {
    shouldSwapExerciseForToday: isSwappedForToday(blockType, day),
    swapExerciseForToday: (newCode: string) => swap(newCode, 'today'),
    swapExerciseForWholeBlock: (newCode: string) => swap(newCode, 'block'),
    swapExercisePreferenceOnly,
  }
}
