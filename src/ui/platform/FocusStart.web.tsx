import { useEffect, useRef } from 'react'
import { View } from 'react-native'

/**
 * The first thing in a panel that covers the screen: the focus comes here when the panel opens, so that the keyboard
 * goes on inside it, and returns to where it was once the panel has closed.
 */
export function FocusStart() {
  const start = useRef<View>(null)
  useEffect(() => {
    const opener = document.activeElement as HTMLElement | null
    ;(start.current as unknown as HTMLElement).focus({ preventScroll: true })
    return () => {
      const isTyping = document.activeElement?.matches('input, textarea') // elsewhere by now
      if (!isTyping) opener?.focus({ preventScroll: true })
    }
  }, [])
  return <View ref={start} tabIndex={-1} />
}
