/*
 * Draws a round check whose background fades in and out with its status. The status comes from the
 * parent; an effect turns each change into a timed move of one shared value, from which the
 * background colour is computed. The icon's colour does not fade but switches at once.
 */
import { useEffect } from 'react'
import { Pressable } from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { getRoundedCheckBoxIconSize, getRoundedCheckBoxSize } from './checkBoxSizes'

interface RoundCheckBoxProps {
  /** 2 for the compact size. */
  density?: number
  /**
   * Left out, it counts as unchecked.
   */
  status?: 'checked' | 'unchecked'
  iconVariant?: IconVariant
  accessibilityLabel?: string
  /** Without it the check takes no presses. */
  onPress?: () => void
}

/** A round check that fades to the primary colour. */
export function RoundCheckBox({
  density = 0,
  status,
  iconVariant,
  accessibilityLabel,
  onPress,
}: RoundCheckBoxProps) {
  const { colors } = useAppTheme()
  const isChecked = status === 'checked'
  // Density 2 gives a circle of 30 with an icon of 18; other values give 40 and 24.
  const size = getRoundedCheckBoxSize(density)

  // Starts empty even for a checked box, so one that is mounted checked fades in.
  const filled = useSharedValue(0)
  useEffect(() => filled.set(withTiming(isChecked ? 1 : 0, { duration: 200 })), [filled, isChecked])
  // Starts from the primary colour at zero opacity, so that the fade changes the opacity and not
  // the hue.
  const range = [rgba(colors.primary, 0), colors.primary]
  const fill = useAnimatedStyle(() => ({ backgroundColor: interpolateColor(filled.get(), [0, 1], range) }))

  return (
    <Pressable
      role="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      disabled={!onPress}
      onPress={onPress}
      style={{ alignSelf: 'flex-start', borderRadius: size }}
    >
      <Animated.View
        style={[
          { width: size, height: size, borderRadius: size, alignItems: 'center', justifyContent: 'center' },
          fill,
        ]}
      >
        <SvgIcon
          type="check"
          variant={iconVariant}
          size={getRoundedCheckBoxIconSize(density)}
          semanticColor={isChecked ? 'onPrimary' : 'onSurfaceVariant'}
        />
      </Animated.View>
    </Pressable>
  )
}
