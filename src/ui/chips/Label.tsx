/*
 * Draws a small badge in one of a fixed set of hues, with an optional icon before its text. The
 * hue picks a pair of theme colours, one for the fill and one shared by icon and text, while the
 * size picks the spacing, radius, icon measures and text style. It keeps no state, and other view
 * props pass through to the outer view.
 */
import { View, type ViewProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Text } from '#/theme/Text'
import { capitalizeFirstLetter } from '../text/capitalize'

/**
 * The one source of the hues: the type below is derived from it. A new hue also needs two colours
 * in the label theme, its own and the matching "on" colour.
 */
export const labelHues = [
  'grey',
  'orange',
  'yellow',
  'green',
  'mint',
  'teal',
  'cyan',
  'blue',
  'indigo',
  'purple',
  'brown',
] as const
type LabelHue = (typeof labelHues)[number]

interface LabelProps extends ViewProps {
  variant: LabelHue
  size: 'regular' | 'small'
  icon?: IconName
  iconVariant?: IconVariant
}

/** A coloured badge. */
export function Label({ variant, size, icon, iconVariant, style, children, ...view }: LabelProps) {
  const { colors, cornerRadius, icon: iconTheme, padding } = useAppTheme().components.label
  // For "blue" the fill is colors.blue, and the text and icon take colors.onBlue.
  const color = colors[`on${capitalizeFirstLetter(variant)}`]
  // The caller's style comes last and so wins over the badge's own. With an icon, the left padding
  // changes from the horizontal value to the iconSide one.
  return (
    <View
      {...view}
      style={[
        {
          alignSelf: 'flex-start',
          flexDirection: 'row',
          alignItems: 'center',
          gap: iconTheme.spacing[size],
          paddingLeft: icon ? padding[size].iconSide : padding[size].horizontal,
          paddingRight: padding[size].horizontal,
          paddingVertical: padding[size].vertical,
          borderRadius: cornerRadius[size],
          backgroundColor: colors[variant],
        },
        style,
      ]}
    >
      {icon && (
        <SvgIcon
          type={icon}
          variant={iconVariant}
          size={iconTheme.size[size]}
          strokeWidth={iconTheme.strokeWidth[size]}
          color={color}
        />
      )}
      <Text variant={size === 'regular' ? 'ButtonTiny' : 'ButtonMicro'} style={{ color }}>
        {children}
      </Text>
    </View>
  )
}
