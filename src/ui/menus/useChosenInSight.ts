import { useRef } from 'react'
import type { ScrollView, View } from 'react-native'

/** Opens a long list of options at the chosen one. */
export function useChosenInSight() {
  const page = useRef<ScrollView>(null)
  const chosen = useRef<View>(null)
  const show = () =>
    chosen.current?.measureInWindow((_left, top, _width, height) =>
      page.current?.getNativeScrollRef()?.measureInWindow((_x, frameTop, _frameWidth, frameHeight) => {
        const depth = top - frameTop
        // The lowest part can still be below the screen while the sheet rises.
        if (depth + height > 0.8 * frameHeight)
          page.current?.scrollTo({ y: depth - (frameHeight - height) / 2, animated: false })
      }),
    )
  return { page, chosen, show }
}
