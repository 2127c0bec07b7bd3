import { lazy, Suspense, useEffect, useState } from 'react'
import { AppState, Linking, StyleSheet, View } from 'react-native'
import { logError } from '#/state/errors'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { DevelopmentScreen } from './DevelopmentScreen'

// Release builds leave the gallery out.
const Gallery = __DEV__ ? lazy(() => import('#/ui/gallery/Gallery')) : undefined

export function AppContent() {
  useEffect(rememberSessionMoments, [])
  const address = useInitialAddress()
  return (
    <View style={styles.fill}>
      {Gallery && /\/gallery\b/.test(address) ? (
        <Suspense>
          <Gallery address={address} />
        </Suspense>
      ) : (
        <DevelopmentScreen />
      )}
    </View>
  )
}

/** Where the app was opened: a page in a browser, a link on a phone. */
function useInitialAddress() {
  const [address, setAddress] = useState('')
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
