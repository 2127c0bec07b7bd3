import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { Platform } from 'react-native'
import { holdHistory } from '#/state/platform/heldHistory'
import { onBack } from '#/state/platform/onBack'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'

/** On the later pages of a screen the device's own ways back, and a browser's, lead to the page before. */
export function usePageBack(isLaterPage: boolean, stepBack: () => void) {
  const navigation = useNavigation()
  const isOnTop = useIsFocusedScreen()
  const answer = useEffectEvent(stepBack)
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isLaterPage }) // an iPhone's swipe would close the whole screen
  }, [navigation, isLaterPage])
  useEffect(() => {
    if (!isLaterPage || !isOnTop) return
    const hold = Platform.OS === 'android' ? onBack : holdHistory
    return hold(() => answer())
  }, [isLaterPage, isOnTop])
}
