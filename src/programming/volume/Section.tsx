/*
 * Wraps its children in a padded column with even gaps; a given `style` comes last and so
 * overrides these defaults.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'

interface SectionProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A part of the volume editor. */
export const Section = ({ style, children }: SectionProps) => (
  <View style={[{ padding: spacing.m, gap: spacing.sm }, style]}>{children}</View>
)
