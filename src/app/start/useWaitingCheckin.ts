import { useEffect } from 'react'
import { navigationRef } from '#/navigation/openScreen'
import { onServerReached } from '#/program/checkin/onServerReached'
import { resumeQuietly, selectWaitingCheckin } from '#/program/checkin/waitingCheckin'
import { Store, useTypedSelector } from '#/state/store'
import { useConfirmedUid } from '#/state/useConfirmedUid'
import { findRunningWeek } from '../nextWorkout'

/** One of the tabs is in view, with nothing opened in it. */
function isAtTab(): boolean {
  const main = navigationRef.isReady() ? navigationRef.getRootState()?.routes[0]?.state : undefined
  const top = main?.routes[main.index ?? 0]
  const tabs = top?.name === 'Base' ? top.state : undefined
  return tabs !== undefined && !tabs.routes[tabs.index ?? 0]?.state?.index
}

const isFree = () => isAtTab() && !findRunningWeek(Store.getState().firestore.ordered.programWeeks ?? [])

/** After a failure, and while the lifter is busy. */
const PAUSE = 10_000

/**
 * Goes on with a check-in that waits for the server as soon as that one is reached, but never under the hands of a lifter
 * who trains or fills something in: then it is done once they are back at the tabs.
 */
export function useWaitingCheckin(): void {
  const uid = useConfirmedUid()
  const isWaiting = useTypedSelector(
    state => !!state.firestore.data.programWeeks && selectWaitingCheckin(state) !== undefined,
  )
  useEffect(() => {
    if (!uid || !isWaiting) return
    let isOver = false
    let stop = onServerReached(attempt)
    async function attempt() {
      stop()
      await Store.dispatch(resumeQuietly(isFree))
      if (isOver) return
      const pause = setTimeout(() => (stop = onServerReached(attempt)), PAUSE)
      stop = () => clearTimeout(pause)
    }
    return () => {
      isOver = true
      stop()
    }
  }, [uid, isWaiting])
}
