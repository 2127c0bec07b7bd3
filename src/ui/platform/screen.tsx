import type { ReactNode } from 'react'
import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { frameWidth, widestFrame } from '#/theme/device'
import { tokens } from '#/theme/tokens'

/** The size of the app's own screen, which in a browser is narrower than the window, and its safe-area insets. */
export function useScreen() {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  return { width: frameWidth(window.width), height: window.height, insets }
}

/** Surrounds the whole app, providers of portals and sheets included, or these would fill the browser's window. */
export function Frame({ children }: { children: ReactNode }) {
  return (
    <View style={styles.window}>
      <View style={styles.frame}>{children}</View>
    </View>
  )
}

/**
 * Where a view stands on the app's screen. Menus and tooltips are placed by this: the platform's own measuring counts
 * from the window's edge, which in a browser lies outside the frame.
 */
export function measureInScreen(
  view: View | null,
  report: (x: number, y: number, width: number, height: number) => void,
) {
  const windowWidth = Dimensions.get('window').width
  const left = (windowWidth - frameWidth(windowWidth)) / 2
  view?.measureInWindow((x, y, width, height) => report(x - left, y, width, height))
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: tokens.neutral_Neutral87 },
  frame: { flex: 1, width: '100%', maxWidth: widestFrame, alignSelf: 'center', overflow: 'hidden' },
})
