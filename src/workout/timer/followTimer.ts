import { isAnyOf } from '@reduxjs/toolkit'
import { Vibration } from 'react-native'
import { cancelNotification, setupNotification } from '#/state/platform/notifications'
import { createQueue } from '#/state/queue'
import { signOutAction } from '#/state/signOut'
import { onAction, Store } from '#/state/store'
import { resumeTimer, startTimer, stopTimer } from '../slice'
import { getEndTime, getMillisecondsLeft } from './timeLeft'

const NOTIFICATION = 'Timer with sound'
const VIBRATION = [500, 550, 600]

let alarm: ReturnType<typeof setTimeout> | undefined
let newest: (() => Promise<void>) | undefined
const afterOthers = createQueue()

/** The system gets one request after the other, and only the newest counts: a timer that was replaced rings no more. */
function ask(request: () => Promise<void>): void {
  newest = request
  void afterOthers(async () => (newest === request ? request() : undefined))
}

/** One vibration and one notification at the end of a rest, whoever starts, replaces or stops it. */
export function followTimer(): () => void {
  const stopFollowing = onAction({
    matcher: isAnyOf(startTimer, stopTimer, resumeTimer, signOutAction),
    effect: (action, { getState }) => {
      const { timer } = getState()
      clearTimeout(alarm)
      const left = getMillisecondsLeft(timer)
      // The last session's timer may have ended, and its notification is the system's.
      if (resumeTimer.match(action) && !left) return
      if (!left) return ask(() => cancelNotification(NOTIFICATION))
      alarm = setTimeout(() => Vibration.vibrate(VIBRATION), left)
      ask(() =>
        setupNotification({
          id: NOTIFICATION,
          name: 'Default channel',
          title: 'Back to work!',
          body: 'Back to work! Your next set starts now. Make it a good one',
          timestamp: getEndTime(timer),
          vibrationPattern: [300, 500],
        }),
      )
    },
  })
  Store.dispatch(resumeTimer())
  return () => {
    clearTimeout(alarm)
    stopFollowing()
  }
}
