/*
 * Builds the root of the app: an error boundary, the store and the providers around navigation and
 * content. Loading the module installs the error handler and holds the launch picture before
 * anything renders. `StartGate` then decides whether the screens wait for the saved state, and the
 * launch picture is ended from inside that gate, once the fonts have loaded or failed.
 */
import './page'
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { NavigationContainer } from '@react-navigation/native'
import { BlurTargetView } from 'expo-blur'
import { useEffect, useLayoutEffect, useReducer, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Portal } from 'react-native-paper'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { isKnownUser, persistor, Store, useIsRestored } from '#/state/store'
import { useNavigationTheme } from '#/theme/navigationTheme'
import { ThemeProviders } from '#/theme/ThemeProviders'
import { useCustomFonts } from '#/theme/useCustomFonts'
import { navigationRef } from '#/navigation/openScreen'
import { blurTarget } from '#/ui/platform/blurTarget'
import { InputProviders } from '#/ui/platform/InputProviders'
import { Frame } from '#/ui/platform/screen'
import { AppContent } from './AppContent'
import { catchUncaughtErrors, FatalErrorBoundary } from './fatalErrors'
import { endLaunchPicture, holdLaunchPicture, passLaunchPicture } from './launchPicture'
import { linking } from './linking'
import { logScreenView } from './logScreenView'
import { NoticeBanner } from './NoticeBanner'
import { Initializers } from './start/Initializers'
import { windowMetrics } from './start/windowMetrics'

catchUncaughtErrors()
holdLaunchPicture()

export function App() {
  // A font error counts as an end of loading, too: otherwise `LaunchPictureEnd` would never mount
  // after a failure.
  const { fontsLoaded, fontError } = useCustomFonts()

  return (
    <FatalErrorBoundary>
      <SafeAreaProvider initialMetrics={windowMetrics}>
        <Provider store={Store}>
          <StartGate>
            <Screens />
            {(fontsLoaded || fontError) && <LaunchPictureEnd />}
          </StartGate>
        </Provider>
      </SafeAreaProvider>
    </FatalErrorBoundary>
  )
}

/** Who is known from the last session sees their first screen at once, and what is saved is fetched after it. */
function StartGate({ children }: { children: ReactNode }) {
  const isRestored = useIsRestored()
  // The function that `onceDrawn` returns serves as the effect's cleanup, so unmounting early
  // cancels the pending start.
  useEffect(() => (isKnownUser ? onceDrawn(persistor.persist) : undefined), [])
  // For anyone else the gate holds back `LaunchPictureEnd` as well, so the picture isn't ended
  // over an empty page.
  return isRestored || isKnownUser ? children : null
}

/**
 * A frame callback runs before its frame is painted. The timer set inside it lets that painting go
 * ahead of `act`.
 */
function onceDrawn(act: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>
  const frame = requestAnimationFrame(() => (timer = setTimeout(act)))
  return () => {
    cancelAnimationFrame(frame)
    clearTimeout(timer)
  }
}

/**
 * The launch picture stays until the first page lies under it, with its pictures: nothing blank shows between them. A
 * page draws its pictures right after everything else.
 */
function LaunchPictureEnd() {
  const [hasPictures, notePictures] = useReducer(() => true, false)
  useEffect(notePictures, [notePictures])
  // The layout effect of the first commit runs before the plain effect above, so
  // `passLaunchPicture` comes first. `notePictures` then causes a second render, whose layout
  // effect calls `endLaunchPicture`. The reducer never returns to false, so this happens once per
  // mount.
  useLayoutEffect(() => (hasPictures ? endLaunchPicture() : passLaunchPicture()), [hasPictures])
  return null
}

/** Apart from `App`, so that reading all of it doesn't hold up the saved state. */
const Screens = () => (
  <InputProviders>
    <Frame>
      <ThemeProviders>
        <Navigation>
          <BlurTargetView ref={blurTarget} style={styles.fill}>
            <BottomSheetModalProvider>
              <Portal.Host>
                <Initializers />
                <AppContent />
                <NoticeBanner />
              </Portal.Host>
            </BottomSheetModalProvider>
          </BlurTargetView>
        </Navigation>
      </ThemeProviders>
    </Frame>
  </InputProviders>
)

/**
 * A component of its own, so that `useNavigationTheme` runs beneath `ThemeProviders`; called in
 * `Screens`, it would run above them.
 */
const Navigation = ({ children }: { children: ReactNode }) => (
  <NavigationContainer
    ref={navigationRef}
    theme={useNavigationTheme()}
    linking={linking}
    onStateChange={logScreenView}
    documentTitle={{ enabled: false }}
  >
    {children}
  </NavigationContainer>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
