import { useEffect } from 'react'
import { navigationRef } from '#/navigation/openScreen'
import { onServerReached } from '#/program/checkin/onServerReached'
import { resumeQuietly, selectWaitingCheckin } from '#/program/checkin/waitingCheckin'
import { selectProgram } from '#/program/documents/programDocuments'
import { Store, useTypedSelector, type RootState } from '#/state/store'
import { findRunningWeek } from '../nextWorkout'
import { useConfirmedUid } from './useConfirmedUid'

/** One of the tabs is in view, with nothing opened in it. */
function isAtTab(): boolean {
  const main = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0]?.state : undefined
  const top = main?.routes[main.index ?? 0]
  const tabs = top?.name === 'Base' ? top.state : undefined
  return tabs !== undefined && !tabs.routes[tabs.index ?? 0]?.state?.index
}

const isFree = () => isAtTab() && !findRunningWeek(Store.getState().firestore.ordered.programWeeks ?? [])

const isWaiting = (state: RootState) =>
  selectWaitingCheckin(state) !== undefined &&
  selectProgram(state).programDetails !== undefined &&
  state.firestore.data.programWeeks !== undefined

/**
 * Goes on with a check-in that waits for the server as soon as that one is reached, but never under the hands of a lifter who
 * trains or fills something in: then it is done once he is back at the tabs.
 */
export function useWaitingCheckin(): void {
  const uid = useConfirmedUid()
  const waits = useTypedSelector(isWaiting)
  useEffect(() => {
    if (!uid || !waits) return
    let isDue = false
    const look = () => {
      if (!isDue || !isFree()) return
      isDue = false
      void Store.dispatch(resumeQuietly(isFree))
    }
    const leaveServer = onServerReached(() => {
      isDue = true
      look()
    })
    const leaveNavigation = navigationRef.addListener('state', look)
    return () => {
      leaveServer()
      leaveNavigation()
    }
  }, [uid, waits])
}
