/*
 * Draws a line as wide as its parent in a colour of the theme.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'

interface HorizontalLineProps {
  /**
   * Counted in layout points: the default 0.5 is one pixel on a screen with two pixels to the
   * point.
   */
  thickness?: number
  semanticColor?: SemanticColor
  style?: StyleProp<ViewStyle>
}

export function HorizontalLine({ thickness = 0.5, semanticColor = 'outline', style }: HorizontalLineProps) {
  const { colors } = useAppTheme()
  return (
    <View style={[{ width: '100%', height: thickness, backgroundColor: colors[semanticColor] }, style]} />
  )
}
