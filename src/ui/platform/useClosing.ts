import { useEffect, useEffectEvent } from 'react'
import { holdHistory } from '#/state/platform/heldHistory'
import { onBack } from '#/state/platform/onBack'

/** While something is open over the page, Escape closes it, and so does the back button of Android or of a browser. */
export function useClosing(isOpen: boolean, onClose: () => void) {
  const close = useEffectEvent(onClose)
  useEffect(() => {
    if (!isOpen) return
    const removals = [onBack(() => close()), holdHistory(() => close())]
    return () => removals.forEach(remove => remove())
  }, [isOpen])
}
