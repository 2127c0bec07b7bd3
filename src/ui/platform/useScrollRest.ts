import { useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** No platform tells when every kind of scrolling is over: it is, when nothing has moved for this long. */
const REST_MS = 100

/** For a view's `onScroll`: tells where the view has come to rest. */
export function useScrollRest(onRest: (offset: { x: number; y: number }) => void) {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(rest.current), [])
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x, y } = nativeEvent.contentOffset // now: a browser's view that is hidden by then stands at 0
    clearTimeout(rest.current)
    rest.current = setTimeout(onRest, REST_MS, { x, y })
  }
}
