import { useEffect } from 'react'
import { navigationRef, openScreen } from '#/navigation/openScreen'
import { onServerReached } from '#/program/checkin/onServerReached'
import { resumeQuietly, selectWaitingCheckin } from '#/program/checkin/waitingCheckin'
import { selectProgram } from '#/program/documents/programDocuments'
import { Store, useTypedSelector, type RootState } from '#/state/store'
import { findRunningWeek } from '../nextWorkout'
import { createAttempts } from './attempts'
import { useConfirmedUid } from '#/state/useConfirmedUid'

/** One of the tabs is in view, with nothing opened in it. */
function isAtTab(): boolean {
  const main = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0]?.state : undefined
  const top = main?.routes[main.index ?? 0]
  const tabs = top?.name === 'Base' ? top.state : undefined
  return tabs !== undefined && !tabs.routes[tabs.index ?? 0]?.state?.index
}

const isFree = () => isAtTab() && !findRunningWeek(Store.getState().firestore.ordered.programWeeks ?? [])

const resumptions = {
  change: async () => {
    const { resumeProgramChange } = await import('#/onboarding/changeProgram') // few starts of the app need it
    if (await Store.dispatch(resumeProgramChange(isFree))) openScreen('DashboardTab')
  },
  checkin: () => Store.dispatch(resumeQuietly(isFree)),
}

/** A new program makes the check-in of the old one needless. */
function selectWaitingWork(state: RootState): keyof typeof resumptions | undefined {
  if (!selectProgram(state).programDetails || !state.firestore.data.programWeeks) return undefined
  if (state.signUp.waitingChange) return 'change'
  return selectWaitingCheckin(state) === undefined ? undefined : 'checkin'
}

/**
 * Goes on with a program change or a check-in that waits for the server as soon as that one is reached, but never under
 * the hands of a lifter who trains or fills something in: then it is done once they are back at the tabs.
 */
export function useWaitingWork(): void {
  const uid = useConfirmedUid()
  const work = useTypedSelector(selectWaitingWork)
  useEffect(() => {
    if (!uid || !work) return
    const attempts = createAttempts(resumptions[work], isFree)
    const leaveServer = onServerReached(attempts.becomeDue)
    const leaveNavigation = navigationRef.addListener('state', attempts.look)
    return () => {
      leaveServer()
      leaveNavigation()
      attempts.end()
    }
  }, [uid, work])
}
