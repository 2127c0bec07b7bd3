import { useLayoutEffect, useState, useSyncExternalStore, type ReactNode } from 'react'

type Draw<Props> = (props: Props) => ReactNode

function createSlot<Props>(first: Draw<Props>) {
  const slot = { draw: first, listeners: new Set<() => void>() }
  const currentDraw = () => slot.draw
  const subscribe = (listener: () => void) => {
    slot.listeners.add(listener)
    return () => void slot.listeners.delete(listener)
  }
  const fill = (next: Draw<Props>) => {
    slot.draw = next
    slot.listeners.forEach(listener => listener())
  }
  function Slot(props: Props) {
    const draw = useSyncExternalStore(subscribe, currentDraw)
    return draw(props)
  }
  return { fill, Slot }
}

/**
 * For libraries that take a component where they mean content: a new function at every render would be mounted afresh
 * each time and lose its state, its focus and its animation.
 */
export function useStableComponent<Props>(draw: Draw<Props>) {
  const [{ fill, Slot }] = useState(() => createSlot(draw))
  useLayoutEffect(() => fill(draw))
  return Slot
}
