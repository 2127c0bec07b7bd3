import { createContext, use, type ReactNode } from 'react'
import { Platform, StatusBar } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { useIsFocusedScreen } from './useIsFocusedScreen'

const CardContext = createContext(false)

/**
 * Surrounds a modal screen, and those that open over it. iPhones draw them as cards that begin below the status bar, which
 * then stands on black.
 */
export function ModalCard({ children }: { children: ReactNode }) {
  const isCard = Platform.OS === 'ios'
  return (
    <CardContext value={isCard}>
      {isCard && <StatusBarText isLight />}
      {children}
    </CardContext>
  )
}

/** How much of the screen's top the status bar and the notch take. */
export function useTopInset() {
  const inset = useTypedSelector(state => state.safeAreaInsets.top)
  return use(CardContext) ? 0 : inset
}

/** For a page with a ground of its own: clock and battery stand out from it while it shows. Elsewhere they follow the theme. */
export function StatusBarText({ isLight }: { isLight: boolean }) {
  const isOnBlack = use(CardContext)
  return (
    useIsFocusedScreen() && <StatusBar barStyle={isLight || isOnBlack ? 'light-content' : 'dark-content'} />
  )
}
