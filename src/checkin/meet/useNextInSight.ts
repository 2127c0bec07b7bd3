import { useEffect, useEffectEvent, useRef } from 'react'
import type { NativeMethods, ScrollView, View } from 'react-native'
import { placeOf } from '#/ui/placeOf'

/** Opens the page at what comes next, an attempt or the end, and follows when an attempt has its mark. */
export function useNextInSight(place: number) {
  const page = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const next = useRef<View>(null)
  const isOpened = useRef(false)

  const show = useEffectEvent(async () => {
    if (!page.current || !content.current || !next.current) return
    const animated = isOpened.current
    const [frame, start, target] = await Promise.all([
      placeOf(page.current as unknown as NativeMethods),
      placeOf(content.current),
      placeOf(next.current),
    ])
    if (!frame.height) return
    isOpened.current = true
    const above = target.top - frame.top
    const below = above + target.height - frame.height
    // Of one that is higher than the page, the top counts.
    const hidden = above < 0 ? above : Math.min(above, Math.max(0, below))
    if (hidden) page.current?.scrollTo({ y: frame.top - start.top + hidden, animated })
  })
  useEffect(() => void show(), [place])
  return { page, content, next }
}
