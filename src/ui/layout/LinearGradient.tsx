import { View, type ViewProps, type ViewStyle } from 'react-native'
import type { Gradient, GradientKey } from '#/theme/gradients'
import { useStyledTheme } from '#/theme/styledTheme'
import { cssGradient } from './cssGradient'

export interface GradientProps {
  gradient?: GradientKey
  /** Wins over `gradient`. */
  customGradient?: Gradient
}

// Phones and browsers know the same style under different names, and each ignores the other's.
const background = (image: string) =>
  ({ backgroundImage: image, experimental_backgroundImage: image }) as ViewStyle

/** A view with a gradient for its background. Without one it is plain. */
export function LinearGradient({ gradient, customGradient, style, ...view }: ViewProps & GradientProps) {
  const theme = useStyledTheme()
  const drawn = customGradient ?? (gradient && theme.gradient[gradient])
  return <View {...view} style={[drawn && background(cssGradient(drawn)), style]} />
}
