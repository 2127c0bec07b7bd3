import { Switch as PlatformSwitch, type SwitchProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'

/** The platform's switch in the theme's colours. */
export function Switch({ value = false, thumbColor, trackColor, ...platformProps }: SwitchProps) {
  const { colors, dark } = useAppTheme()
  const offThumb = dark ? colors.onSurfaceVariant : colors.surface // which is black in the dark
  const thumb = thumbColor ?? (value ? colors.onPrimary : offThumb)
  const offTrack = rgba(colors.onSurfaceVariant, 0.12)
  return (
    <PlatformSwitch
      {...platformProps}
      {...{ activeThumbColor: thumb }} // what a browser takes for the thumb while on
      value={value}
      thumbColor={thumb}
      trackColor={trackColor ?? { false: offTrack, true: colors.primary }}
      ios_backgroundColor={offTrack}
    />
  )
}
