/*
 * Shows a crossed circle as a close button and leaves the closing to onPress.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { TransparentButton } from '../buttons/TransparentButton'

interface OldCloseButtonProps {
  /**
   * The icon set calls its outlined form 'line', so 'outline' is translated before it reaches
   * SvgIcon.
   */
  variant?: 'filled' | 'outline'
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export const OldCloseButton = ({ variant = 'filled', onPress, style }: OldCloseButtonProps) => (
  <TransparentButton accessibilityLabel="Close" onPress={onPress} style={style}>
    <SvgIcon type="cross-circle" variant={variant === 'filled' ? 'filled' : 'line'} />
  </TransparentButton>
)
