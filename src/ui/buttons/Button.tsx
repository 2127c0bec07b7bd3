/*
 * The general text button, with optional icons on either side. The variant, the disabled state and
 * any fill of the caller's own go through `buttonColors`, and the resulting fill, content and
 * border colours paint the surface, the text and icons, and the frame. Sizes, paddings and radii
 * are looked up in the theme by `size`. The only state is whether a finger is down, which matters
 * just for the text variant.
 */
import { useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { ButtonSize } from '#/theme/components/button'
import { isIconName, type IconName, type IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { Text } from '#/theme/Text'
import { capitalizeFirstLetter } from '../text/capitalize'
import { buttonColors, type ButtonVariant } from './buttonColors'
import { MaterialTouchable, type MaterialTouchableProps } from './MaterialTouchable'

/**
 * The press handlers are left out because the button uses them to track its pressed state, and the
 * ripple colour because it is derived from the fill.
 */
export interface ButtonProps extends Omit<
  MaterialTouchableProps,
  'style' | 'rippleColor' | 'onPressIn' | 'onPressOut'
> {
  variant: ButtonVariant
  size: ButtonSize
  /**
   * Wins over `backgroundColor` when both are given; the text colours follow the same order.
   */
  semanticBackgroundColor?: SemanticColor
  backgroundColor?: string
  semanticTextColor?: SemanticColor
  textColor?: string
  leftIcon?: IconName
  leftIconVariant?: IconVariant
  leftIconSemanticColor?: SemanticColor
  /**
   * A name is drawn in the button's size and colour, whereas an element is rendered as it comes
   * and must bring its own.
   */
  rightIcon?: IconName | ReactElement
  rightIconVariant?: IconVariant
  rightIconSemanticColor?: SemanticColor
  /** The pressable surface. */
  style?: StyleProp<ViewStyle>
  /** The frame around it. */
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  children?: ReactNode
}

export function Button({
  variant,
  size,
  semanticBackgroundColor,
  backgroundColor,
  semanticTextColor,
  textColor,
  leftIcon,
  leftIconVariant = 'line',
  leftIconSemanticColor,
  rightIcon,
  rightIconVariant = 'line',
  rightIconSemanticColor,
  disabled,
  style,
  containerStyle,
  textStyle,
  children,
  ...touchable
}: ButtonProps) {
  // Lives here because the text variant has no visible ripple and dims its surface instead.
  const [isPressed, setPressed] = useState(false)
  const theme = useAppTheme()
  const { cornerRadius, padding, icon } = theme.components.button
  // Stays undefined when the caller sets no fill.
  const ownFill = semanticBackgroundColor ? theme.colors[semanticBackgroundColor] : backgroundColor
  const { fill, content, border } = buttonColors(theme, { variant, disabled, fill: ownFill })
  const ownTextColor = semanticTextColor ? theme.colors[semanticTextColor] : textColor
  // A disabled button ignores the caller's text colour, so that it still looks disabled.
  const contentColor = disabled ? content : (ownTextColor ?? content)
  // Both the frame and the surface get this: the frame to shape its border, the surface to keep
  // the ripple inside the corners.
  const rounded: ViewStyle = { borderRadius: cornerRadius[size], overflow: 'hidden' }

  // Filled icons get no stroke width, since the theme's widths are meant for outlines.
  const renderIcon = (type: IconName, iconVariant: IconVariant, semanticColor?: SemanticColor) => (
    <SvgIcon
      type={type}
      variant={iconVariant}
      size={icon.size[size]}
      strokeWidth={iconVariant === 'filled' ? undefined : icon.strokeWidth[size]}
      semanticColor={semanticColor}
      color={contentColor}
    />
  )

  // `touchable` is spread first, so the props set here prevail. The padding is chosen per side:
  // with only a left icon, the left takes `iconSide` and the right keeps `horizontal`.
  return (
    <View style={[styles.frame, rounded, { borderColor: border }, containerStyle]}>
      <MaterialTouchable
        {...touchable}
        disabled={disabled}
        rippleColor={rippleColor(variant, fill)}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        style={[
          styles.surface,
          rounded,
          {
            backgroundColor: fill,
            paddingLeft: leftIcon ? padding[size].iconSide : padding[size].horizontal,
            paddingRight: rightIcon ? padding[size].iconSide : padding[size].horizontal,
            paddingVertical: padding[size].vertical,
          },
          variant === 'text' && isPressed && styles.dimmed,
          style,
        ]}
      >
        <View style={[styles.content, { gap: icon.spacing[size] }]}>
          {leftIcon && renderIcon(leftIcon, leftIconVariant, leftIconSemanticColor)}
          <Text
            variant={`Button${capitalizeFirstLetter(size)}`}
            style={[styles.label, { color: contentColor }, textStyle]}
          >
            {children}
          </Text>
          {isIconName(rightIcon)
            ? renderIcon(rightIcon, rightIconVariant, rightIconSemanticColor)
            : rightIcon}
        </View>
      </MaterialTouchable>
    </View>
  )
}

/**
 * A transparent fill would give an invisible ripple, so black at a quarter opacity stands in for
 * it; other fills are used at that same opacity.
 */
function rippleColor(variant: ButtonVariant, fill: string) {
  if (variant === 'text') return 'transparent'
  return rgba(fill === 'transparent' ? 'black' : fill, 0.25)
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1 },
  surface: { justifyContent: 'center' },
  dimmed: { opacity: 0.2 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center' },
})
