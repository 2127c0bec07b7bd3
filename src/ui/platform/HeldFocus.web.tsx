import { useEffect, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { holdFocus } from './holdFocus'

/** The first thing in a layer, so that it acts before a field in there takes the focus. */
export function HeldFocus() {
  const start = useRef<View>(null)
  const release = useRef<() => void>(undefined)
  useLayoutEffect(() => {
    const { parentElement } = start.current as unknown as HTMLElement
    if (parentElement) release.current = holdFocus(parentElement)
  }, [])
  useEffect(() => () => release.current?.(), []) // once the layer has left the page
  return <View ref={start} />
}
