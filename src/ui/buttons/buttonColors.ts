/*
 * Turns a button's variant and state into its fill, content and border colours, taken from the
 * theme.
 */
import type { MaterialTheme } from '#/theme/appTheme'
import { capitalizeFirstLetter } from '../text/capitalize'

/**
 * The type below is derived from this list, so a new entry also needs its `on…` role in the theme.
 */
export const buttonVariants = [
  'primary',
  'secondary',
  'tonal',
  'text',
  'greytone',
  'inversePrimary',
  'inverseSecondary',
  'outlined',
  'warning',
  'success',
  'error',
  'softError',
  'onImage',
  'passthrough',
] as const

/** A button's colour role. */
export type ButtonVariant = (typeof buttonVariants)[number]

interface ButtonState {
  variant: ButtonVariant
  disabled?: boolean | null
  /** Takes the place of the variant's own fill. */
  fill?: string
}

export function buttonColors(
  { colors, components }: MaterialTheme,
  { variant, disabled, fill }: ButtonState,
) {
  // Bare variants stay transparent even when disabled or given a `fill`. For the others, disabled
  // wins over `fill`. The content key is built from the name: 'softError' reads `onSoftError`.
  const roles = components.button.colors
  const isBare = variant === 'text' || variant === 'outlined'
  return {
    fill: isBare ? 'transparent' : disabled ? colors.inverseTintLightest : (fill ?? roles[variant]),
    content: disabled ? colors.onSurfaceVariant : roles[`on${capitalizeFirstLetter(variant)}`],
    border: variant === 'outlined' ? roles.outlined : 'transparent',
  }
}
