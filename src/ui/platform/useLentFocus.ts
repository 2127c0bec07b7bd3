import { useEffect, useRef } from 'react'
import { Platform, type View } from 'react-native'

/**
 * In a browser the focus goes along to the first control of what opens apart from the button that opened it, and comes
 * back from there. Phones lead a screen reader by themselves.
 */
export function useLentFocus() {
  const view = useRef<View>(null)
  useEffect(() => {
    if (Platform.OS !== 'web') return
    const opener = document.activeElement
    const element = view.current as unknown as HTMLElement | null
    element?.querySelector<HTMLElement>('button, [tabindex="0"]')?.focus({ preventScroll: true })
    return () => {
      const isLost = document.activeElement === document.body
      if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true })
    }
  }, [])
  return view
}
