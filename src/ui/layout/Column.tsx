/*
 * Stacks its children with a gap named from the theme's spacing.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'

interface ColumnProps {
  /**
   * The default `flex-start` lets children keep their own width, where a plain view would stretch
   * them.
   */
  alignItems?: ViewStyle['alignItems']
  gap?: SpacingType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Children one below the other. */
export const Column = ({ alignItems = 'flex-start', gap = 'none', style, children }: ColumnProps) => (
  <View style={[{ alignItems, gap: spacing[gap] }, style]}>{children}</View>
)
