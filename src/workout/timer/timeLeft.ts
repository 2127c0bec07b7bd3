/*
 * Derives the time left from a stored start and length, so nothing has to count down and a late or
 * missed refresh can't make the clock drift. The plain functions serve code outside React; the
 * hooks wrap them and poll the clock while a timer runs.
 */
import { useSyncExternalStore } from 'react'
import { Store, useTypedSelector } from '#/state/store'
import type { TimerState } from '../slice'

type Running = Pick<TimerState, 'startTime' | 'lengthSeconds'>

export const getEndTime = ({ startTime, lengthSeconds }: Running): number => startTime + 1000 * lengthSeconds

/**
 * A startTime of 0 means no timer. The default is read from the store at the time of the call.
 */
export const getMillisecondsLeft = (timer: Running = Store.getState().timer): number =>
  timer.startTime ? Math.max(0, getEndTime(timer) - Date.now()) : 0

/**
 * Rounding up keeps this in step with getTimerIsRunning: 1 ms left gives 1, and 0 comes only when
 * the timer is over.
 */
export const getSecondsLeft = (timer?: Running): number => Math.ceil(getMillisecondsLeft(timer) / 1000)
const getTimerIsRunning = (timer?: Running): boolean => getMillisecondsLeft(timer) !== 0

const REFRESH = 100

/** Draws its caller when what it reads changes, and looks only while a timer runs. */
function useTimer<Reading>(read: (timer: Running) => Reading): Reading {
  const timer = useTypedSelector(state => state.timer)
  const isRunning = getTimerIsRunning(timer)
  // React compares readings by identity, so `read` must return a primitive; a new object on each
  // call would redraw without end. Once a reading shows the end, the redraw finds isRunning false
  // and the interval is cleared.
  return useSyncExternalStore(
    notify => {
      if (!isRunning) return () => {}
      const refresh = setInterval(notify, REFRESH)
      return () => clearInterval(refresh)
    },
    () => read(timer),
  )
}

export const useTimerSecondsLeft = (): number => useTimer(getSecondsLeft)
export const useTimerIsRunning = (): boolean => useTimer(getTimerIsRunning)

const padToTwo = (count: number) => String(count).padStart(2, '0')

/** "1:05" */
export const formatCountdown = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${padToTwo(seconds % 60)}`
