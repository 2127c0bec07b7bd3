/*
 * Draws a filled bar inside a rounded track. The one `progress` value sets the fill's width and,
 * through `progressRole`, what a screen reader hears.
 */
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { mix } from '#/theme/color'
import type { SemanticColor } from '#/theme/schemes'
import { progressRole } from './progressRole'

interface HorizontalFilledProgressBarProps {
  /**
   * A string such as '40%' is both drawn and announced as 40; a number is a width in points and is
   * drawn only.
   */
  progress?: DimensionValue
  height?: number
  /** The track takes a lighter shade of it. */
  backgroundColor?: SemanticColor
  progressColor?: SemanticColor
  backgroundStyle?: StyleProp<ViewStyle>
  progressStyle?: StyleProp<ViewStyle>
}

export function HorizontalFilledProgressBar({
  progress = 0,
  height = 12,
  backgroundColor = 'secondaryContainer',
  progressColor = 'secondaryFixedDim',
  backgroundStyle,
  progressStyle,
}: HorizontalFilledProgressBarProps) {
  const { colors } = useAppTheme()
  // The track colour is one fifth white. Hiding the overflow cuts the fill to the rounded corners.
  const track: ViewStyle = {
    height,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: mix(0.2, 'white', colors[backgroundColor]),
  }
  return (
    <View {...progressRole(progress)} style={[track, backgroundStyle]}>
      <View style={[{ height, width: progress, backgroundColor: colors[progressColor] }, progressStyle]} />
    </View>
  )
}
