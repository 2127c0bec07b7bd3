import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText4 } from '#/theme/Text'
import { Button, type ButtonProps } from '../buttons/Button'
import { keepFocus } from '../keepFocus'
import { AlignCenter } from '../layout/AlignCenter'
import { HorizontalLine } from '../layout/HorizontalLine'
import { Row } from '../layout/Row'
import { BlurLayer } from '../platform/BlurLayer'
import { blurTarget } from '../platform/blurTarget'
import { ModalWindow } from '../platform/ModalWindow'
import type { ModalWindowProps } from '../platform/modalWindowProps'
import { useScreen } from '../platform/screen'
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

const DialogIcon = ({ icon, size = 36 }: { icon: IconName; size?: number }) => (
  <AlignCenter>
    <SvgIcon type={icon} size={size} semanticColor="onSurface" />
  </AlignCenter>
)

const DialogTitle = ({ children }: { children?: ReactNode }) => (
  <View style={{ gap: spacing.s }}>
    <HeaderText4 role="heading" textAlign="center">
      {children}
    </HeaderText4>
    <HorizontalLine thickness={1} semanticColor="outlineVariant" />
  </View>
)

/** Text, or text with parts in another style, is set as a message; anything else is shown as it is. */
function DialogContent({ children }: { children?: ReactNode }) {
  const first: unknown = Array.isArray(children) ? children[0] : children
  return typeof first === 'string' ? (
    <BodyText3 semanticColor="onSurfaceVariant">{children}</BodyText3>
  ) : (
    children
  )
}

/** The last action, the main one, comes to stand above the others where they don't fit into one row. */
const DialogActions = ({ children }: { children?: ReactNode }) => (
  <Row justifyContent="flex-end" style={{ flexWrap: 'wrap-reverse' }}>
    {children}
  </Row>
)

/** Both actions leave the focus in the dialog's field: its error line would move them away from under the finger. */
const DialogPrimaryAction = (props: Partial<ButtonProps>) => (
  <Button {...keepFocus} variant="primary" size="medium" {...props} />
)

const DialogTextAction = (props: Partial<ButtonProps>) => (
  <Button {...keepFocus} variant="text" size="medium" {...props} />
)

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
