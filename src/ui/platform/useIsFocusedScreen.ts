import { NavigationContext } from '@react-navigation/native'
import { useContext, useSyncExternalStore } from 'react'

/** False while another screen lies over this one. Outside any screen there is none to lie over. */
export function useIsFocusedScreen() {
  const navigation = useContext(NavigationContext)
  return useSyncExternalStore(
    changed => {
      const unsubscribe = [
        navigation?.addListener('focus', changed),
        navigation?.addListener('blur', changed),
      ]
      return () => unsubscribe.forEach(stop => stop?.())
    },
    () => navigation?.isFocused() ?? true,
  )
}
