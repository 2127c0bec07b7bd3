import { navigationRef, openScreen } from '#/navigation/openScreen'
import { comesTrue } from '#/program/documents/listeners'
import { FORMER_PROGRAM } from '#/program/documents/operation'
import { selectProgramNumber } from '#/program/documents/programDocuments'
import { showErrorNotification } from '#/state/slices/notifications'
import { setActiveDay } from '#/state/slices/userProgram'
import { onAction, type RootState } from '#/state/store'
import { findRunningWeek } from '../nextWorkout'

/** The lifter looks at a training day, or is on their way through its session. */
function isAtDay(): boolean {
  const main = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0]?.state : undefined
  const tabs = main?.routes.find(({ name }) => name === 'Base')?.state
  const tab = tabs?.routes[tabs.index ?? 0]
  const isInSession = tab?.name === 'Train2Tab' && !!tab.state?.index
  return isInSession || !!main?.routes.some(({ name }) => name === 'TrainingDayScreen')
}

const ARRIVAL = 60_000

const isTraining = ({ firestore }: RootState) => !!findRunningWeek(firestore.ordered.programWeeks ?? [])

/**
 * Another device can replace the program while a day of it is open here. The new one may have an empty day in its
 * place, or none: this leads to the new program's calendar.
 */
export const followProgram = () =>
  onAction({
    predicate: (_, now, before) => {
      const [number, former] = [selectProgramNumber(now), selectProgramNumber(before)]
      return number !== undefined && former !== undefined && number !== former
    },
    effect: async (_, { dispatch, getState }) => {
      const leaveDay = () => dispatch(setActiveDay({ activeWeek: null, activeDay: null }))
      leaveDay()
      if (isAtDay()) {
        openScreen('Train2Tab', { screen: 'Train2HomeScreen' })
        dispatch(showErrorNotification(FORMER_PROGRAM))
      }
      // Until the new weeks are here, the tabs take the lifter for training still, and open their former day again.
      const isOver = await comesTrue(() => !isTraining(getState()), ARRIVAL)
      if (isOver && !isAtDay()) leaveDay()
    },
  })
