import { useEffect, useEffectEvent } from 'react'
import { Platform } from 'react-native'
import { onBack } from '#/state/platform/onBack'
import { useIsFocusedScreen } from './useIsFocusedScreen'

/** While `isWanted`, and no other screen lies over this one, Android's own back button goes back by `goBack`. */
export function useBackButton(isWanted: boolean, goBack: () => void) {
  const isOnTop = useIsFocusedScreen()
  const answer = useEffectEvent(goBack)
  useEffect(() => {
    if (Platform.OS === 'android' && isWanted && isOnTop) return onBack(() => answer())
  }, [isWanted, isOnTop])
}

const stay = () => {}

/** What covers the whole app while it works can't be left: Back would leave the screen under it. */
export function useNoWayBack() {
  useEffect(() => onBack(stay), [])
}
