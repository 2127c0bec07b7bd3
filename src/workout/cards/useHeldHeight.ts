import { useEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** Within this time after a press the next one may be on its way. */
const REST_MS = 1000

/** Lets a card keep its height while its lifter presses, so that nothing else comes to lie under their thumb. */
export function useHeldHeight() {
  const height = useRef(0)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [heldHeight, setHeldHeight] = useState<number>()
  useEffect(() => () => clearTimeout(rest.current), [])
  return {
    /** Undefined once the thumb rests. */
    heldHeight,
    hold: () => {
      clearTimeout(rest.current)
      rest.current = setTimeout(() => setHeldHeight(undefined), REST_MS)
      setHeldHeight(held => held ?? height.current)
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => void (height.current = nativeEvent.layout.height),
  }
}
