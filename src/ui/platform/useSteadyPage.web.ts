import { useEffect, useEffectEvent } from 'react'

/**
 * Keeps the page from scrolling while a finger drags something that it had to hold first. A browser decides at the first
 * touch whether the finger may scroll, and by then nobody knows what it is going to do.
 */
export function useSteadyPage(isHeld: () => boolean): void {
  const keepStill = useEffectEvent((event: TouchEvent) => {
    if (event.cancelable && isHeld()) event.preventDefault()
  })
  useEffect(() => {
    const listener = (event: TouchEvent) => keepStill(event)
    document.addEventListener('touchmove', listener, { passive: false })
    return () => document.removeEventListener('touchmove', listener)
  }, [])
}
