import type { ComponentProps } from 'react'
import { Snackbar as MaterialSnackbar } from 'react-native-paper'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'

type SnackbarProps = Omit<ComponentProps<typeof MaterialSnackbar>, 'icon'>

/** A short message at the bottom of the screen, with a cross. Place it in a portal to float over the content. */
export function Snackbar({ onDismiss, onIconPress = onDismiss, style, ...snackbar }: SnackbarProps) {
  const { colors, components, cornerRadius } = useAppTheme()
  const { icon, padding } = components.iconButton
  return (
    <MaterialSnackbar
      iconAccessibilityLabel="Dismiss"
      {...snackbar}
      onDismiss={onDismiss}
      onIconPress={onIconPress}
      icon={() => (
        <SvgIcon
          type="cross"
          size={icon.size.medium}
          strokeWidth={icon.strokeWidth.medium}
          color={colors.inverseOnSurface}
        />
      )}
      style={[{ borderRadius: cornerRadius.L, paddingRight: padding.medium }, style]}
    />
  )
}
