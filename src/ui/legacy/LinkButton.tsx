/*
 * Makes a piece of text pressable, with colour and lettering taken from the old theme.
 */
import type { ReactNode } from 'react'
import type { OldColorType } from '#/theme/oldColors'
import type { OldTypographyType } from '#/theme/oldTypography'
import { Touchable } from '../buttons/Touchable'
import { Typography } from '../text/Typography'

interface LinkButtonProps {
  onPress?: () => void
  /**
   * Stops the press but leaves the look as it is; a caller that wants a visible change has to pass
   * another color, as SaveLinkButton does.
   */
  disabled?: boolean
  color?: OldColorType
  variant?: OldTypographyType
  children?: ReactNode
}

export const LinkButton = ({
  onPress,
  disabled,
  color = 'skyBlue',
  variant = 'linkButton',
  children,
}: LinkButtonProps) => (
  <Touchable onPress={onPress} disabled={disabled}>
    <Typography color={color} variant={variant}>
      {children}
    </Typography>
  </Touchable>
)
