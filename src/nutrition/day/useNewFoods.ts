import { useEffect, useEffectEvent, useState } from 'react'
import type { LoggedFood } from '#/model/food'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'

const SHOWN_MS = 1500

/** Which foods have joined a day that was shown already. They count as new until the lifter has had a moment to see them. */
export function useNewFoods(day: string, items: readonly LoggedFood[], isKnown: boolean) {
  const isFocused = useIsFocusedScreen()
  const ids = items.map(({ id }) => id)
  const [seen, setSeen] = useState<{ day: string; ids: readonly string[] }>()
  if (isKnown && seen?.day !== day) setSeen({ day, ids })
  const newIds = isKnown && seen?.day === day ? ids.filter(id => !seen.ids.includes(id)) : []

  const look = useEffectEvent(() => setSeen({ day, ids }))
  const newest = newIds.join()
  useEffect(() => {
    if (!isFocused || !newest) return
    const timer = setTimeout(look, SHOWN_MS)
    return () => clearTimeout(timer)
  }, [isFocused, newest])
  return newIds
}
