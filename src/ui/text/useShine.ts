import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { cancelAnimation, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated'

export interface ShineProps {
  /** Of one sweep, in milliseconds. */
  duration?: number
  /** How many sweeps. */
  repeat?: number
  isAnimating: boolean
  onAnimationStop?: () => void
  children?: ReactNode
}

const BEFORE = -1

/** Where the light stands: from -1, when its middle is at the content's left edge, to 0 at the right one. */
export function useShine({ duration = 1000, repeat = 1, isAnimating, onAnimationStop }: ShineProps) {
  const offset = useSharedValue(BEFORE)
  const stop = useEffectEvent(() => {
    cancelAnimation(offset)
    offset.set(BEFORE)
    onAnimationStop?.()
  })
  useEffect(() => {
    if (!isAnimating) return
    offset.set(withRepeat(withTiming(0, { duration }), repeat))
    const end = setTimeout(() => stop(), duration * repeat)
    return () => {
      clearTimeout(end)
      stop()
    }
  }, [isAnimating, duration, repeat, offset])
  return offset
}
