/*
 * Draws a pressable label with optional icons on both sides, coloured by variant and state. The
 * chip itself tracks only whether it is being pressed; the selection comes from the parent through
 * `state`. At each render the `disabled` prop, the press and the given state are reduced to one
 * shown state, which selects the fill, the overlay and the content colour. The fill is painted by
 * the outer frame and the overlay by the Pressable above it.
 */
import { useState, type ReactNode } from 'react'
import {
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { BodyText3 } from '#/theme/Text'

type ChipVariant = 'normal' | 'outlined' | 'tintMedium'
type ChipState = 'unselected' | 'pressed' | 'selected' | 'disabled'

/**
 * The omitted props are declared anew in narrower forms: Pressable would also accept functions for
 * `style` and `children`, which the code here does not handle.
 */
export interface ChipProps extends Omit<PressableProps, 'style' | 'children' | 'disabled'> {
  variant: ChipVariant
  /**
   * `disabled` as a state changes only the look; the prop of that name also stops the presses.
   */
  state: ChipState
  leftIcon?: IconName
  leftIconVariant?: IconVariant
  leftIconSemanticColor?: SemanticColor
  rightIcon?: IconName
  rightIconVariant?: IconVariant
  rightIconSemanticColor?: SemanticColor
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A fill, and where there are two, the second lies over the first. */
const fills: Record<ChipVariant, Record<ChipState, [SemanticColor, SemanticColor?]>> = {
  normal: {
    unselected: ['fillSecondary'],
    pressed: ['fillSecondary', 'inverseTintLighter'],
    selected: ['primary'],
    disabled: ['fillSecondary'],
  },
  outlined: {
    unselected: ['transparent'],
    pressed: ['transparent', 'inverseTintLightest'],
    selected: ['fillPrimary'],
    disabled: ['transparent'],
  },
  tintMedium: {
    unselected: ['tintMedium'],
    pressed: ['tintMedium'],
    selected: ['primary'],
    disabled: ['tintMedium'],
  },
}

/**
 * An outlined chip keeps the dark label when selected, as its fill is not the primary colour.
 */
function contentColor(variant: ChipVariant, state: ChipState): SemanticColor {
  if (state === 'disabled') return 'gray2'
  return state === 'selected' && variant !== 'outlined' ? 'white' : 'labelPrimary'
}

/** A small pressable choice. */
export function Chip({
  variant,
  state,
  leftIcon,
  leftIconVariant = 'line',
  leftIconSemanticColor,
  rightIcon,
  rightIconVariant = 'line',
  rightIconSemanticColor,
  disabled = false,
  style,
  children,
  onPress,
  onPressIn,
  onPressOut,
  ...pressable
}: ChipProps) {
  const [isPressed, setPressed] = useState(false)
  const { colors, components } = useAppTheme()
  const { cornerRadius, icon, margin, padding } = components.chip
  // Disabled wins over pressed, and pressed over the given state: a selected `normal` chip held
  // down shows the pressed fills and `labelPrimary` until it is released.
  const shownState = disabled ? 'disabled' : isPressed ? 'pressed' : state
  const [fill, overlay = 'transparent'] = fills[variant][shownState]
  const color = contentColor(variant, shownState)

  // A chip without `onPress` never takes the pressed look, but the caller's own handler still
  // runs.
  const handlePressIn = (event: GestureResponderEvent) => {
    if (onPress) setPressed(true)
    onPressIn?.(event)
  }
  // Clears the flag without looking at `onPress`, so the look cannot stick if that prop goes away
  // during a press.
  const handlePressOut = (event: GestureResponderEvent) => {
    setPressed(false)
    onPressOut?.(event)
  }
  // The default colour applies when the caller gave none for this icon.
  const renderIcon = (type: IconName, iconVariant: IconVariant, semanticColor = color) => (
    <SvgIcon
      type={type}
      variant={iconVariant}
      size={icon.size}
      strokeWidth={iconVariant === 'filled' ? undefined : icon.strokeWidth}
      semanticColor={semanticColor}
    />
  )
  // The border takes up room too, so its width is subtracted. With a margin of 8 and a padding of
  // 4, the result is 8 - 1 + 4 = 11, and the border of 1 makes it 12 again.
  const side = (hasIcon: boolean) =>
    (hasIcon ? margin.iconSide : margin.horizontal) - BORDER + padding.horizontal

  // The caller's remaining props are spread after `role`, which they may replace, but before
  // `disabled` and the press handlers, which they may not.
  return (
    <View style={[styles.frame, { borderRadius: cornerRadius, backgroundColor: colors[fill] }]}>
      <Pressable
        role={onPress ? 'button' : undefined}
        {...pressable}
        disabled={disabled}
        onPress={onPress}
        onPressIn={handlePressIn}
        onPressOut={handlePressOut}
        style={[
          styles.surface,
          {
            gap: icon.spacing,
            paddingLeft: side(!!leftIcon),
            paddingRight: side(!!rightIcon),
            paddingVertical: margin.vertical - BORDER + padding.vertical,
            borderRadius: cornerRadius,
            borderColor: variant === 'outlined' ? colors.gray3 : 'transparent',
            backgroundColor: colors[overlay],
          },
          style,
        ]}
      >
        {leftIcon && renderIcon(leftIcon, leftIconVariant, leftIconSemanticColor)}
        <BodyText3 semanticColor={color}>{children}</BodyText3>
        {rightIcon && renderIcon(rightIcon, rightIconVariant, rightIconSemanticColor)}
      </Pressable>
    </View>
  )
}

/** Every chip has one, seen or not, so that all have the same size. */
const BORDER = 1

/**
 * Reads `BORDER` as the module loads, so that constant must stay above; the component reads it
 * only when rendering.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start', overflow: 'hidden' },
  surface: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: BORDER },
})
