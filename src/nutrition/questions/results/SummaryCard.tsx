/*
 * Draws a padded, rounded box around its children, with padding, gap and corners taken from the
 * theme.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'

interface SummaryCardProps {
  /**
   * A name from the colour scheme, not a colour value; it is looked up in the current theme, so it
   * follows light and dark.
   */
  backgroundColor?: SemanticColor
  children?: ReactNode
}

export function SummaryCard({ backgroundColor = 'surfaceContainerHighest', children }: SummaryCardProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      style={{
        padding: spacing.m,
        gap: spacing.s,
        borderRadius: cornerRadius.L,
        backgroundColor: colors[backgroundColor],
      }}
    >
      {children}
    </View>
  )
}
