/*
 * Draws Paper's divider in its usual look or, for the `variant` kind, in the theme's
 * outlineVariant colour at 65% opacity.
 */
import type { ComponentProps } from 'react'
import { Divider } from 'react-native-paper'
import { useAppTheme } from '#/theme/appTheme'

/**
 * `style` is left out because the component sets it itself.
 */
interface MaterialDividerProps extends Omit<ComponentProps<typeof Divider>, 'style'> {
  variant?: 'default' | 'variant'
}

export function MaterialDivider({ variant = 'default', ...divider }: MaterialDividerProps) {
  const { colors } = useAppTheme()
  return (
    <Divider
      {...divider}
      style={variant === 'variant' && { backgroundColor: colors.outlineVariant, opacity: 0.65 }}
    />
  )
}
