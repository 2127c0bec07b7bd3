import { Easing, ReduceMotion, withTiming } from 'react-native-reanimated'

// How the floating buttons of a training day move.

const easing = Easing.bezier(0.76, 0, 0.24, 1)

export const SESSION_BUTTON_HEIGHT = 56
export const SKIP_DURATION = 417

/** Jumps there where the lifter wants less motion. */
export function moveTo(value: number, duration = SKIP_DURATION) {
  'worklet'
  return withTiming(value, { duration, easing, reduceMotion: ReduceMotion.System })
}
