import { onAction } from '#/state/store'
import { openScreen } from '#/navigation/openScreen'

/**
 * Moves the lifter on when their week has been checked in, or when they leave that for later. The state tells so for
 * one action only, too short for a screen to notice.
 */
export const followCheckIns = () =>
  onAction({
    predicate: (_, { endOfWeekSheet }, before) => endOfWeekSheet !== before.endOfWeekSheet,
    effect: (_, { getState }) => {
      const { action, cycleID } = getState().endOfWeekSheet
      if (action === 'check_in_postponed') openScreen('DashboardTab')
      if (action === 'end_of_week_complete') openScreen('Train2Tab')
      if (action === 'end_of_block_complete')
        openScreen('EndOfBlockScreen', { currentBlock: Number(cycleID), isNewBlockScreen: false })
    },
  })
