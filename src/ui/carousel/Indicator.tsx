/*
 * Animates one dot between a circle and a longer pill, with width and colour both driven by a
 * single shared value from 0 to 1.
 */
import { useEffect } from 'react'
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

const SIZE = 12
const STRETCHED = 40

interface IndicatorProps {
  isSelected: boolean
  selectedColor: string
  defaultColor: string
}

export function Indicator({ isSelected, selectedColor, defaultColor }: IndicatorProps) {
  // Starts at its target, so a dot that is mounted selected is already stretched.
  const selection = useSharedValue(isSelected ? 1 : 0)
  useEffect(() => selection.set(withTiming(isSelected ? 1 : 0)), [isSelected, selection])
  // Halfway, at 0.5, the width is 12 + 0.5 × 28 = 26.
  const look = useAnimatedStyle(() => ({
    width: interpolate(selection.get(), [0, 1], [SIZE, STRETCHED]),
    backgroundColor: interpolateColor(selection.get(), [0, 1], [defaultColor, selectedColor]),
  }))
  return <Animated.View style={[{ height: SIZE, borderRadius: SIZE }, look]} />
}
