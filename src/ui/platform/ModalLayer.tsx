import { StyleSheet, View, type ViewProps } from 'react-native'
import { HeldFocus } from './HeldFocus'
import { useClosing } from './useClosing'

interface ModalLayerProps extends ViewProps {
  /** A closed layer is an empty place over the page. */
  isOpen?: boolean
  /** The user wants to leave it: Escape, the back button of Android or of a browser, VoiceOver's scrub. */
  onClose: () => void
}

/**
 * What lies over the page and has to be left before one goes on there: the focus stays in it, and the page behind is
 * hidden from assistive technology. It is named by `aria-label`, in a browser otherwise by its first heading.
 */
export function ModalLayer({ isOpen = true, onClose, style, children, ...view }: ModalLayerProps) {
  useClosing(isOpen, onClose)
  const dialog: ViewProps = {
    role: 'dialog',
    'aria-modal': true,
    tabIndex: -1,
    onAccessibilityEscape: onClose,
  }
  return (
    <View {...(isOpen && dialog)} {...view} collapsable={false} style={[styles.layer, style]}>
      {isOpen && <HeldFocus />}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', outlineWidth: 0 },
})
