/*
 * Runs followTimer against the real store with a fake clock, and counts the vibrations and
 * notifications that come out in the browser. The store outlives a single test, so the setup stops
 * any leftover timer before it starts following. Tests then dispatch timer actions, move the clock
 * and compare the two counts.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { signOutAction } from '#/state/signOut'
import { Store } from '#/state/store'
import { startTimer, stopTimer } from '../slice'
import { followTimer } from './followTimer'
import { formatCountdown, getSecondsLeft } from './timeLeft'

// The browser's own ways to tell a lifter that their rest is over.
const notify = vi.fn()
const vibrate = vi.fn()
/**
 * Creating a notification is what shows it in a browser, so the constructor is where one is
 * counted.
 */
class ShownNotification {
  static requestPermission = async () => 'granted'
  close = () => {}
  constructor(title: string) {
    notify(title)
  }
}

/**
 * The async variant also lets promises settle between timers, which the queued notification
 * requests need in order to run.
 */
const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000)
const signals = () => [vibrate.mock.calls.length, notify.mock.calls.length]

let stopFollowing = () => {}
beforeEach(() => {
  // Only these are faked; other timers, such as setInterval, stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  vi.stubGlobal('Notification', ShownNotification)
  // The copy inherits from the real navigator, so everything but vibrate still answers as before.
  vi.stubGlobal('navigator', Object.assign(Object.create(navigator), { vibrate }))
  vi.clearAllMocks()
  // Must come before followTimer, which resumes whatever timer the store still holds.
  Store.dispatch(stopTimer())
  stopFollowing = followTimer()
})
afterEach(() => {
  stopFollowing()
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('a timer that replaces another rings once, at its own end', async () => {
  Store.dispatch(startTimer(60))
  await seconds(30)
  Store.dispatch(startTimer(90))
  // 119 seconds in, the first timer's end at 60 has long passed, and the second has 1 of its 90
  // seconds left.
  await seconds(89)
  expect(signals()).toEqual([0, 0])
  expect(formatCountdown(getSecondsLeft())).toBe('0:01')
  await seconds(60)
  expect(signals()).toEqual([1, 1])
  expect(notify).toHaveBeenCalledWith('Back to work!')
})

test.each([
  ['a stopped timer', stopTimer],
  ['the timer of a lifter who has signed out', signOutAction],
])('%s rings no more, even when it is stopped at once', async (_, stop) => {
  Store.dispatch(startTimer(60))
  Store.dispatch(stop())
  // Three requests are made without a pause, so the earlier ones may still be queued when the
  // newest arrives.
  Store.dispatch(startTimer(60))
  await seconds(10)
  Store.dispatch(stop())
  await seconds(120)
  expect(signals()).toEqual([0, 0])
})

test('after a restart of the app a timer runs on to its first end, and one that ended meanwhile stays silent', async () => {
  Store.dispatch(startTimer(180))
  await seconds(60)
  // Following anew over the same store stands in for a restart: the state is kept, the alarm is
  // lost.
  stopFollowing()
  stopFollowing = followTimer()
  expect(formatCountdown(getSecondsLeft())).toBe('2:00')
  await seconds(121)
  expect(signals()).toEqual([1, 1])

  // Now the timer has ended, so resuming finds no time left and must ask for nothing.
  stopFollowing()
  stopFollowing = followTimer()
  await seconds(60)
  expect(signals()).toEqual([1, 1])
  expect(getSecondsLeft()).toBe(0)
})
