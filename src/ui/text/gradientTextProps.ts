/*
 * Props that join those of a gradient with those of a text on it. The children are one plain
 * string, so nested elements do not fit.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { TypographyKey } from '#/theme/typography'
import type { GradientProps } from '../layout/LinearGradient'

export interface GradientTextProps extends GradientProps {
  variant?: TypographyKey
  /** Used when there is no gradient. */
  color?: string
  textAlign?: TextStyle['textAlign']
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  adjustsFontSizeToFit?: boolean
  numberOfLines?: number
  children?: string
}
