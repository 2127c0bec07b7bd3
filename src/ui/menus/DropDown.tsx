/*
 * Opens a panel at the lower left corner of its anchor. The anchor calls `open`, which measures
 * the wrapper and stores the corner in `place`; that mounts the panel in a portal, outside the
 * anchor's own parents, so they can't clip it. `close` clears `place` and so removes it. Both
 * functions are handed to the caller's render functions, which decide what calls them.
 */
import { useState, type ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { Portal } from 'react-native-paper'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { ModalLayer } from '../platform/ModalLayer'
import { measureInScreen, useScreen } from '../platform/screen'
import { useIsFocusedScreen } from '../platform/useIsFocusedScreen'
import { useLentFocus } from '../platform/useLentFocus'

interface DropDownProps {
  /** Draws what opens the panel. */
  anchor: (open: () => void) => ReactNode
  /** Draws the panel's rows. */
  children: (close: () => void) => ReactNode
}

/**
 * The anchor's lower left corner on the screen. An anchor at left 16 and top 100 with a height of
 * 40 gives left 16 and top 140.
 */
interface Place {
  left: number
  top: number
}

/** A panel of choices that opens below its anchor and over everything else on the screen. */
export function DropDown({ anchor, children }: DropDownProps) {
  // The wrapper to measure, null until it is mounted. It has `collapsable={false}` because Android
  // may otherwise leave out a view that only does layout, and there would be nothing to measure.
  const [frame, setFrame] = useState<View | null>(null)
  const [place, setPlace] = useState<Place>()
  // When another screen comes to the front the panel is told to close, but `place` is kept, so it
  // is open again on return.
  const isFocused = useIsFocusedScreen()
  // Measures on each opening, since the anchor may have scrolled since the last one. An open panel
  // doesn't follow its anchor.
  const open = () =>
    measureInScreen(frame, (left, top, _width, height) => setPlace({ left, top: top + height }))
  const close = () => setPlace(undefined)
  return (
    <View ref={setFrame} collapsable={false} style={styles.anchor}>
      {anchor(open)}
      {place && (
        <Portal>
          <Panel isOpen={isFocused} place={place} onClose={close}>
            {children(close)}
          </Panel>
        </Portal>
      )}
    </View>
  )
}

interface PanelProps {
  isOpen: boolean
  place: Place
  onClose: () => void
  children: ReactNode
}

function Panel({ isOpen, place, onClose, children }: PanelProps) {
  const { colors, cornerRadius, shadows } = useAppTheme()
  const { insets } = useScreen()
  const rows = useLentFocus()

  // The closing surface comes first and so lies under the panel. The spacers and the line around
  // the panel let presses through to it, which is why a press anywhere beside the panel closes it.
  // Its `tabIndex` of -1 keeps it out of the keyboard's tab order.
  return (
    <ModalLayer
      role="none"
      isOpen={isOpen}
      onClose={onClose}
      style={{ paddingBottom: insets.bottom + spacing.s }}
    >
      <Pressable
        accessibilityLabel="Close menu"
        tabIndex={-1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      {/* Both give way near the edges of the screen, or the panel would reach beyond them. */}
      <View style={[styles.gap, { height: place.top }]} />
      <View style={styles.line}>
        <View style={[styles.gap, { width: place.left }]} />
        <View
          style={[
            styles.panel,
            shadows.containerHigh,
            { borderRadius: cornerRadius.L, backgroundColor: colors.surfaceContainerHighest },
          ]}
        >
          <ScrollView role="menu" style={{ borderRadius: cornerRadius.L }}>
            <View ref={rows}>{children}</View>
          </ScrollView>
        </View>
      </View>
    </ModalLayer>
  )
}

/**
 * The spacers shrink and the panel doesn't. In a layer 400 wide, a panel of 200 at left 300 cuts
 * its spacer to 200 less the right padding, so the panel moves left instead of running off the
 * edge. The line's `maxHeight` does the rest for long lists, which scroll inside it.
 */
const styles = StyleSheet.create({
  anchor: { alignSelf: 'flex-start' },
  gap: { flexShrink: 1, pointerEvents: 'none' },
  line: {
    flexShrink: 0,
    maxHeight: '60%',
    flexDirection: 'row',
    pointerEvents: 'box-none',
    paddingRight: spacing.s,
  },
  panel: { flexShrink: 0, minWidth: 112, maxWidth: '90%' },
})
