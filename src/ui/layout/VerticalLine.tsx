/*
 * Draws a line as a narrow filled View, by default one point thick and as high as its parent.
 */
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'

interface VerticalLineProps {
  /**
   * A percentage refers to the parent's height; a number is in points.
   */
  height?: DimensionValue
  thickness?: number
  semanticColor?: SemanticColor
  /**
   * Comes last, so it can override the thickness, height and colour.
   */
  style?: StyleProp<ViewStyle>
}

export function VerticalLine({
  height = '100%',
  thickness = 1,
  semanticColor = 'labelPrimary',
  style,
}: VerticalLineProps) {
  const { colors } = useAppTheme()
  return <View style={[{ width: thickness, height, backgroundColor: colors[semanticColor] }, style]} />
}
