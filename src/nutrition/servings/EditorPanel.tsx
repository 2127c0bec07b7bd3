/*
 * Lifts its content over the page through a Portal and ties it to the keyboard. `useKeyboardEnd`
 * notices when the keyboard goes and calls `onClose`, unless `isCovered` says that something above
 * the panel is the reason. The backdrop and the modal layer lead to the same `onClose`. Whether
 * the panel exists is up to the parent, which has to stop rendering it then.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Portal } from 'react-native-paper'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Footer } from '#/ui/layout/Footer'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'
import { ModalLayer } from '#/ui/platform/ModalLayer'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import { useIsKeyboardShown } from '#/ui/platform/useIsKeyboardShown'

interface EditorPanelProps {
  onClose: () => void
  /** Something lies over the panel that needs no keyboard. */
  isCovered: boolean
  /** A sheet that opens over it. */
  sheet: ReactNode
  children: ReactNode
}

/** A panel over the page, on top of the phone's keyboard. It goes when the keyboard does. */
export function EditorPanel({ onClose, isCovered, sheet, children }: EditorPanelProps) {
  const { colors, cornerRadius } = useAppTheme()
  // A Portal draws outside the screen that uses it, so the layer must be told when that screen
  // loses the focus.
  const isFocused = useIsFocusedScreen()
  // `isCovered` has to be true before the keyboard starts to go, or opening a sheet would close
  // the panel beneath it.
  useKeyboardEnd(() => !isCovered && onClose())
  return (
    <Portal>
      {/* Sheets of the screen itself would open below the panel. */}
      <BottomSheetModalProvider>
        <ModalLayer isOpen={isFocused} onClose={onClose}>
          <View style={styles.page}>
            <Animated.View entering={FadeIn} style={styles.backdrop}>
              <Pressable aria-label="Close" tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
            </Animated.View>
            <AboveKeyboard>
              <View
                style={{
                  backgroundColor: colors.bgElevatedPrimary,
                  borderTopLeftRadius: cornerRadius.XXL,
                  borderTopRightRadius: cornerRadius.XXL,
                }}
              >
                <View style={styles.content}>{children}</View>
                <Footer />
              </View>
            </AboveKeyboard>
          </View>
        </ModalLayer>
        {sheet}
      </BottomSheetModalProvider>
    </Portal>
  )
}

/**
 * Runs `onEnd` on each change from shown to hidden, not for as long as the keyboard is hidden.
 */
function useKeyboardEnd(onEnd: () => void) {
  const isShown = useIsKeyboardShown()
  // Starts as false, so a panel that is mounted before its keyboard has come up doesn't close at
  // once.
  const wasShown = useRef(false)
  // The effect runs only when the keyboard changes, yet this calls the newest `onEnd`, with the
  // `isCovered` of the latest render.
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    // The old value is compared before the next line overwrites it.
    if (wasShown.current && !isShown) end()
    wasShown.current = isShown
  }, [isShown])
}

/**
 * The backdrop is taken out of the layout, so the panel alone is pushed to the bottom of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  content: { gap: spacing.s, paddingTop: spacing.m, paddingHorizontal: spacing.m },
})
