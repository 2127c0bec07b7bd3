import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { startSession } from '#/state/startSession'
import { persistor, Store } from '#/state/store'
import { AppContent } from './AppContent'
import { catchUncaughtErrors, FatalErrorBoundary } from './fatalErrors'

catchUncaughtErrors()

export function App() {
  return (
    <FatalErrorBoundary>
      <GestureHandlerRootView style={styles.fill}>
        <Provider store={Store}>
          <PersistGate persistor={persistor}>
            <SafeAreaProvider>
              <Session />
              <AppContent />
            </SafeAreaProvider>
          </PersistGate>
        </Provider>
      </GestureHandlerRootView>
    </FatalErrorBoundary>
  )
}

function Session() {
  useEffect(startSession, [])
  return null
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
