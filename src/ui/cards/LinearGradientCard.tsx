/*
 * Lays its children out on a gradient that fills the room its parent gives. The gradient is chosen
 * by `gradient` or `customGradient`, both handed on untouched. The order of the style array
 * settles conflicts: flex, gap and padding first, then the caller's `style`, and the radius last.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'
import { LinearGradient, type GradientProps } from '../layout/LinearGradient'
import { paddingStyle, type Paddings } from '../layout/spacingStyle'

interface LinearGradientCardProps
  extends GradientProps, Paddings<'padding' | 'paddingHorizontal' | 'paddingVertical'> {
  /** Wins over a corner radius in `style`. */
  borderRadius?: number
  /**
   * A key of the spacing scale, not a number of points.
   */
  gap?: SpacingType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const LinearGradientCard = ({
  gradient,
  customGradient,
  borderRadius = 18,
  padding = 's',
  paddingHorizontal,
  paddingVertical,
  gap = 'none',
  style,
  children,
}: LinearGradientCardProps) => (
  <LinearGradient
    gradient={gradient}
    customGradient={customGradient}
    style={[
      { flex: 1, gap: spacing[gap] },
      paddingStyle({ padding, paddingHorizontal, paddingVertical }),
      style,
      { borderRadius },
    ]}
  >
    {children}
  </LinearGradient>
)
