/*
 * Draws a pressable pill whose colours follow a state that the owner passes in; a press changes
 * nothing here by itself. The theme's tag section gives the measures for each size and the default
 * colours for each state, which the caller may replace while the tag is on. An outer view clips
 * the touchable inside it, and the touchable holds a row of left icon, text and right icon.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { Text } from '#/theme/Text'
import { MaterialTouchable, type MaterialTouchableProps } from '../buttons/MaterialTouchable'

/**
 * Style, ripple colour and disabled are taken out of the touchable's props because the tag sets
 * them itself; the rest, such as onPress, passes straight through.
 */
interface TagProps extends Omit<MaterialTouchableProps, 'style' | 'rippleColor' | 'disabled'> {
  state: 'toggleOn' | 'toggleOff'
  size?: 'default' | 'inline'
  icon?: IconName
  rightIcon?: IconName
  /** The variant of both icons. */
  rightIconVariant?: IconVariant
  /** Only while on. */
  backgroundColor?: SemanticColor
  /** Only while on. */
  textColor?: SemanticColor
  disabled?: boolean
  /**
   * Goes to the touchable after the tag's own values, so it can override even the fill, the
   * padding and the opacity.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Goes to the outer view around the touchable, after its rounding.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Goes to the row that holds the icons and the text.
   */
  contentContainerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  children?: ReactNode
}

/** A pill that is on or off. */
export function Tag({
  state,
  size = 'default',
  icon,
  rightIcon,
  rightIconVariant,
  backgroundColor,
  textColor,
  disabled = false,
  style,
  containerStyle,
  contentContainerStyle,
  textStyle,
  children,
  ...touchable
}: TagProps) {
  const { colors, components } = useAppTheme()
  const { colors: tagColors, cornerRadius, icon: iconTheme, padding } = components.tag
  const isOn = state === 'toggleOn'
  // With backgroundColor "primary", an on tag is filled with colors.primary, while an off tag
  // keeps tagColors.toggleOff.
  const fill = isOn && backgroundColor ? colors[backgroundColor] : tagColors[state]
  const color = isOn && textColor ? colors[textColor] : tagColors[isOn ? 'onToggleOn' : 'onToggleOff']
  // Set on both the outer view and the touchable, so that the fill and the ripple end at the same
  // round corners.
  const rounded: ViewStyle = { borderRadius: cornerRadius[size], overflow: 'hidden' }

  // Both icons share size, stroke and colour with each other, and the colour with the text, unless
  // textStyle changes the latter.
  const renderIcon = (type: IconName) => (
    <SvgIcon
      type={type}
      variant={rightIconVariant}
      size={iconTheme.size[size]}
      strokeWidth={iconTheme.strokeWidth[size]}
      color={color}
    />
  )
  // The touchable's own props are spread first, so the tag's disabled, ripple colour and style
  // win. Each side with an icon takes the iconSide padding, independently of the other.
  return (
    <View style={[styles.frame, rounded, containerStyle]}>
      <MaterialTouchable
        {...touchable}
        disabled={disabled}
        rippleColor={colors.black5}
        style={[
          styles.surface,
          rounded,
          {
            paddingLeft: icon ? padding[size].iconSide : padding[size].horizontal,
            paddingRight: rightIcon ? padding[size].iconSide : padding[size].horizontal,
            paddingVertical: padding[size].vertical,
            backgroundColor: fill,
            opacity: disabled ? 0.38 : 1,
          },
          style,
        ]}
      >
        <View style={[styles.content, { gap: iconTheme.spacing[size] }, contentContainerStyle]}>
          {icon && renderIcon(icon)}
          <Text variant={size === 'default' ? 'ButtonSmall' : 'Body3'} style={[{ color }, textStyle]}>
            {children}
          </Text>
          {rightIcon && renderIcon(rightIcon)}
        </View>
      </MaterialTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start' },
  surface: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center' },
})
