/*
 * Cuts a gradient to the shape of a text by using that text as a mask, or draws plain text when no
 * gradient is given.
 */
import MaskedView from '@react-native-masked-view/masked-view'
import { Text } from '#/theme/Text'
import { LinearGradient } from '../layout/LinearGradient'
import type { GradientTextProps } from './gradientTextProps'

/** Text whose letters show a gradient. */
export function GradientText({
  variant = 'Body1',
  gradient,
  customGradient,
  color,
  textAlign,
  textStyle,
  containerStyle,
  adjustsFontSizeToFit = false,
  numberOfLines = 1,
  children,
}: GradientTextProps) {
  // Shared by the mask and the invisible copy that sizes the gradient; if they differed, letters
  // could fall outside the coloured area.
  const text = { variant, adjustsFontSizeToFit, numberOfLines, children }
  if (!gradient && !customGradient) return <Text {...text} style={color ? { color } : undefined} />
  return (
    <MaskedView style={containerStyle} maskElement={<Text {...text} style={[textStyle, { textAlign }]} />}>
      <LinearGradient gradient={gradient} customGradient={customGradient}>
        {/* Gives the gradient the text's size. */}
        <Text {...text} style={[textStyle, { textAlign, opacity: 0 }]} />
      </LinearGradient>
    </MaskedView>
  )
}
