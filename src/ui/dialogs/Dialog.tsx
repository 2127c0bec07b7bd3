import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { Modal, Platform, StyleSheet, View } from 'react-native'
import { onBack } from '#/state/platform/onBack'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BlurLayer } from '../platform/BlurLayer'
import { blurTarget } from '../platform/blurTarget'
import { useScreen } from '../platform/screen'
import { DialogActions } from './DialogActions'
import { DialogContent } from './DialogContent'
import { DialogIcon } from './DialogIcon'
import { DialogPrimaryAction } from './DialogPrimaryAction'
import { DialogTextAction } from './DialogTextAction'
import { DialogTitle } from './DialogTitle'

export interface DialogProps {
  isVisible: boolean
  /** The user wants to leave the dialog, which its owner then hides. */
  onClose: () => void
  children?: ReactNode
}

function DialogBox({ isVisible, onClose, children }: DialogProps) {
  const { colors, cornerRadius, shadows } = useAppTheme()
  const { width } = useScreen()

  // In a browser Escape goes to the top layer; on phones an open modal takes the back request itself.
  const close = useEffectEvent(onClose)
  useEffect(() => (isVisible ? onBack(() => close()) : undefined), [isVisible])

  return (
    <Modal
      visible={isVisible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={Platform.OS === 'web' ? undefined : onClose}
    >
      <BlurLayer
        blurTarget={blurTarget}
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
      />
      <View style={styles.centre}>
        <View
          style={[
            styles.box,
            shadows.containerHigh,
            {
              width: 0.9 * width,
              backgroundColor: colors.surfaceContainerHighest,
              borderRadius: cornerRadius.XXL,
            },
          ]}
        >
          {children}
        </View>
      </View>
    </Modal>
  )
}

/** A box over the blurred screen, put together from its parts. */
export const Dialog = Object.assign(DialogBox, {
  Icon: DialogIcon,
  Title: DialogTitle,
  Content: DialogContent,
  Actions: DialogActions,
  PrimaryAction: DialogPrimaryAction,
  TextAction: DialogTextAction,
})

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  box: { paddingVertical: spacing.l, paddingHorizontal: spacing.m, gap: spacing.m },
})
