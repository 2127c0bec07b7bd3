/*
 * Draws a pressable tile whose fill fades between two theme colours and whose label comes and goes
 * under the icon. Selection drives a shared value from 0 to 1, and the animated style turns that
 * value into the fill. Expansion is separate: it only mounts or unmounts the label, while the
 * layout transitions smooth the change in size.
 */
import { useEffect } from 'react'
import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  FadeIn,
  FadeOut,
  interpolateColor,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelMediumText } from '#/theme/Text'

interface MorphingButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  /** Shows the label under the icon. */
  isExpanded: boolean
  isSelected: boolean
  icon: IconName
  iconVariant?: IconVariant
  style?: StyleProp<ViewStyle>
  /**
   * Must be a string, since it is also the accessibility label and so names the tile while the
   * label is hidden.
   */
  children: string
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

/** A tile that grows a label when its row is opened. */
export function MorphingButton({
  isExpanded,
  isSelected,
  icon,
  iconVariant,
  style,
  children,
  ...pressable
}: MorphingButtonProps) {
  const { colors, cornerRadius } = useAppTheme()
  // The content colour switches at once; only the fill behind it is animated.
  const contentColor = isSelected ? 'inverseOnSurface' : 'labelPrimary'

  // Starts at 0 even for a tile that is mounted selected, so such a tile fades into its selected
  // fill.
  const selection = useSharedValue(0)
  useEffect(() => selection.set(withTiming(isSelected ? 1 : 0)), [selection, isSelected])
  const { fillQuaternary, inverseSurface } = colors
  const filled = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(selection.get(), [0, 1], [fillQuaternary, inverseSurface]),
  }))

  // The caller's props come after the role, label and layout and can replace them. `aria-expanded`
  // follows the selection, not `isExpanded`, which only governs the label.
  return (
    <AnimatedPressable
      role="button"
      accessibilityLabel={children}
      aria-expanded={isSelected}
      layout={LinearTransition}
      {...pressable}
      style={[styles.tile, { borderRadius: cornerRadius.S }, filled, style]}
    >
      <Animated.View layout={LinearTransition} style={styles.column}>
        <SvgIcon type={icon} variant={iconVariant} size={18} semanticColor={contentColor} />
        {isExpanded && (
          <Animated.View entering={FadeIn} exiting={FadeOut}>
            <LabelMediumText semanticColor={contentColor}>{children}</LabelMediumText>
          </Animated.View>
        )}
      </Animated.View>
    </AnimatedPressable>
  )
}

const styles = StyleSheet.create({
  tile: { flex: 1, paddingVertical: 8, paddingHorizontal: 12 },
  column: { alignItems: 'center', gap: 2 },
})
