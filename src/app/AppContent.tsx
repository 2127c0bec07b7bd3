import { lazy, Suspense, useEffect, useState } from 'react'
import { AppState, Linking, Platform, StyleSheet, View } from 'react-native'
import { logError } from '#/state/errors'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { USE_FIREBASE_DATABASE_EMULATOR } from '#/state/settings'
import { LoadingSplash } from '#/ui/LoadingSplash'
import { MainNav } from './MainNav'

// Release builds leave the gallery out.
const Gallery = __DEV__ ? lazy(() => import('./gallery/Gallery')) : undefined
// Builds for the local back end have this one, too: the flows in a browser drive it.
const Development =
  __DEV__ || USE_FIREBASE_DATABASE_EMULATOR
    ? lazy(() => import('./development/DevelopmentScreen'))
    : undefined

export function AppContent() {
  useEffect(rememberSessionMoments, [])
  return (
    <View style={styles.fill}>
      <Suspense>
        <Page />
      </Suspense>
      <LoadingSplash />
    </View>
  )
}

function Page() {
  const address = useInitialAddress()
  if (Gallery && /\/gallery\b/.test(address)) return <Gallery address={address} />
  if (Development && /\/development\b/.test(address)) return <Development app={<MainNav />} />
  return <MainNav />
}

/** Where the app was opened: a page in a browser, a link on a phone. */
function useInitialAddress() {
  const [address, setAddress] = useState(Platform.OS === 'web' ? window.location.href : '')
  useEffect(() => {
    Linking.getInitialURL()
      .then(url => setAddress(url ?? ''))
      .catch(logError)
  }, [])
  return address
}

/** The review of a workout that was left open bounds its length by the last moment at which the app was seen. */
function rememberSessionMoments() {
  const subscription = AppState.addEventListener('change', () => {
    deviceStorage
      .setItem('@sessionTimer', JSON.stringify(new Date()))
      .catch(error => logError(error, 'persist session timer'))
  })
  return () => subscription.remove()
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
