import { StackActions } from '@react-navigation/native'
import { navigationRef, openScreen } from '#/navigation/openScreen'
import { onAction } from '#/state/store'

type NavigationTree = { key?: string; index?: number; routes: { name: string; state?: NavigationTree }[] }

const findStack = (tree: NavigationTree | undefined, tab: string): NavigationTree | undefined =>
  tree?.routes.map(({ name, state }) => (name === tab ? state : findStack(state, tab))).find(Boolean)

/** The training tab opens as it was left, maybe on a workout of the week that has just ended. */
function closeOldWorkout() {
  const training = findStack(navigationRef.getRootState(), 'Train2Tab')
  if (training?.index) navigationRef.dispatch({ ...StackActions.popToTop(), target: training.key })
}

/**
 * Moves the lifter on when their week has been checked in, or when they leave that for later. The state tells so for
 * one action only, too short for a screen to notice.
 */
export const followCheckIns = () =>
  onAction({
    predicate: (_, { endOfWeekSheet }, before) => endOfWeekSheet !== before.endOfWeekSheet,
    effect: (_, { getState }) => {
      const { action, cycleID } = getState().endOfWeekSheet
      if (action !== 'close_end_of_week_sheet') closeOldWorkout()
      if (action === 'check_in_postponed') openScreen('DashboardTab')
      if (action === 'end_of_week_complete') openScreen('Train2Tab')
      if (action === 'end_of_block_complete')
        openScreen('EndOfBlockScreen', { currentBlock: Number(cycleID), isNewBlockScreen: false })
    },
  })
