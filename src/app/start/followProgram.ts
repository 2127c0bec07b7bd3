import { navigationRef, openScreen } from '#/navigation/openScreen'
import { FORMER_PROGRAM } from '#/program/documents/operation'
import { selectProgramNumber } from '#/program/documents/programDocuments'
import { showErrorNotification } from '#/state/slices/notifications'
import { setActiveDay } from '#/state/slices/userProgram'
import { onAction } from '#/state/store'

/** The lifter looks at a training day, or is on his way through its session. */
function isAtDay(): boolean {
  const main = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0]?.state : undefined
  const tabs = main?.routes.find(({ name }) => name === 'Base')?.state
  const tab = tabs?.routes[tabs.index ?? 0]
  const isInSession = tab?.name === 'Train2Tab' && !!tab.state?.index
  return isInSession || !!main?.routes.some(({ name }) => name === 'TrainingDayScreen')
}

/**
 * Another device can replace the program while a day of it is open here. The new one may have an empty day in its place, or
 * none: this leads to the new program's calendar.
 */
export const followProgram = () =>
  onAction({
    predicate: (_, now, before) => {
      const [number, former] = [selectProgramNumber(now), selectProgramNumber(before)]
      return number !== undefined && former !== undefined && number !== former
    },
    effect: (_, { dispatch }) => {
      dispatch(setActiveDay({ activeWeek: null, activeDay: null }))
      if (!isAtDay()) return
      openScreen('Train2Tab', { screen: 'Train2HomeScreen' })
      dispatch(showErrorNotification(FORMER_PROGRAM))
    },
  })
