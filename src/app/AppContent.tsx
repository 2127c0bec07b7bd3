import { useEffect } from 'react'
import { AppState, StyleSheet, View } from 'react-native'
import { logError } from '#/state/errors'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { DevelopmentScreen } from './DevelopmentScreen'

export function AppContent() {
  useEffect(rememberSessionMoments, [])
  return (
    <View style={styles.fill}>
      <DevelopmentScreen />
    </View>
  )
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
