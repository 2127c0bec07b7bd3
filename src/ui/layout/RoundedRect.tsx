/*
 * Centres its children in a padded box with rounded corners and an optional fill from the theme.
 */
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SpacingType } from '#/theme/deviceMetrics'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'

interface RoundedRectProps {
  backgroundColor?: SemanticColor
  /** Padding on all sides. */
  p?: SpacingType
  borderRadius?: number
  /**
   * A single style object, not an array: it is spread into the computed style, after the other
   * values, and so overrides them.
   */
  style?: ViewStyle
  children?: ReactNode
}

/**
 * Without a backgroundColor the fill stays undefined and whatever lies behind the box shows
 * through.
 */
export function RoundedRect({
  backgroundColor,
  p = 's',
  borderRadius = 6,
  style,
  children,
}: RoundedRectProps) {
  const { colors } = useAppTheme()
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        padding: spacing[p],
        borderRadius,
        backgroundColor: backgroundColor && colors[backgroundColor],
        ...style,
      }}
    >
      {children}
    </View>
  )
}
