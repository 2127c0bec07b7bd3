import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BlurLayer } from '../platform/BlurLayer'
import { blurTarget } from '../platform/blurTarget'
import { ModalWindow } from '../platform/ModalWindow'
import type { ModalWindowProps } from '../platform/modalWindowProps'
import { useScreen } from '../platform/screen'
import { DialogActions } from './DialogActions'
import { DialogContent } from './DialogContent'
import { DialogIcon } from './DialogIcon'
import { DialogPrimaryAction } from './DialogPrimaryAction'
import { DialogTextAction } from './DialogTextAction'
import { DialogTitle } from './DialogTitle'
import { ModalBox } from './ModalBox'

export type DialogProps = ModalWindowProps

function DialogBox({ isVisible, onClose, children }: DialogProps) {
  const { colors, cornerRadius, shadows } = useAppTheme()
  const { width } = useScreen()

  return (
    <ModalWindow isVisible={isVisible} onClose={onClose}>
      <BlurLayer
        blurTarget={blurTarget}
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
      />
      <ModalBox
        style={[
          shadows.containerHigh,
          {
            width: 0.9 * width,
            backgroundColor: colors.surfaceContainerHighest,
            borderRadius: cornerRadius.XXL,
          },
        ]}
        contentStyle={styles.content}
      >
        {children}
      </ModalBox>
    </ModalWindow>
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
  content: { paddingVertical: spacing.l, paddingHorizontal: spacing.m, gap: spacing.m },
})
