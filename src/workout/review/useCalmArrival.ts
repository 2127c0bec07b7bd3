import { useEffect, useRef, useState } from 'react'

/** Who has touched nothing for so long isn't in the middle of something. */
const CALM_MS = 1000
/** How long a tap may be on its way while things move. */
const TAP_MS = 600

/**
 * Holds back what comes in above a form until the lifter leaves the form alone. A tap that is on its way when the form then
 * moves hits nothing.
 */
export function useCalmArrival<Item>(items: readonly Item[]) {
  const [shown, setShown] = useState(items)
  const [isMoving, setMoving] = useState(false)
  const calmFrom = useRef(0)
  const touch = () => void (calmFrom.current = Infinity)
  const release = () => void (calmFrom.current = Date.now() + CALM_MS)

  useEffect(() => {
    if (!items.length || items === shown) return
    const wait = setInterval(() => {
      if (Date.now() < calmFrom.current) return
      setShown(items)
      setMoving(true)
    }, 50)
    return () => clearInterval(wait)
  }, [items, shown])
  useEffect(() => {
    if (!isMoving) return
    const end = setTimeout(() => setMoving(false), TAP_MS)
    return () => clearTimeout(end)
  }, [isMoving])

  return {
    shown,
    /** For the view that holds the form. */
    form: {
      onTouchStart: touch,
      onTouchEnd: release,
      onTouchCancel: release,
      pointerEvents: isMoving ? ('none' as const) : ('auto' as const),
    },
  }
}
