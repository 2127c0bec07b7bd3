/*
 * Paints the gradient as the background of the text itself and clips it to the letters, so one
 * text is enough and no mask is needed.
 */
import { View, type TextStyle } from 'react-native'
import { useStyledTheme } from '#/theme/styledTheme'
import { Text } from '#/theme/Text'
import { cssGradient } from '../layout/cssGradient'
import type { GradientTextProps } from './gradientTextProps'

/** Text whose letters show a gradient: a browser can clip a background to them. */
export function GradientText({
  variant = 'Body1',
  gradient,
  customGradient,
  color,
  textAlign,
  textStyle,
  containerStyle,
  adjustsFontSizeToFit: _adjustsFontSizeToFit,
  numberOfLines = 1,
  children,
}: GradientTextProps) {
  const theme = useStyledTheme()
  const text = { variant, numberOfLines, children }
  // A custom gradient wins over a named one from the theme.
  const drawn = customGradient ?? (gradient && theme.gradient[gradient])
  if (!drawn) return <Text {...text} style={color ? { color } : undefined} />
  // Comes last in the style list, because a colour from `textStyle` would otherwise cover the
  // gradient.
  const letters = { backgroundImage: cssGradient(drawn), backgroundClip: 'text', color: 'transparent' }
  return (
    <View style={containerStyle}>
      <Text {...text} style={[textStyle, { textAlign }, letters as TextStyle]} />
    </View>
  )
}
