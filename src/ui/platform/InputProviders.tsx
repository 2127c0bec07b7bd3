import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'

/** Surrounds the whole app, so that gestures and the keyboard's movements reach everything in it. */
export const InputProviders = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.fill}>
    <KeyboardProvider>{children}</KeyboardProvider>
  </GestureHandlerRootView>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
