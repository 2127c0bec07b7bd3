/*
 * Wraps its children in a padded, fully rounded view. Without `semanticColor` it paints no
 * background of its own, and `style` has the last word on either.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'

interface PillProps {
  semanticColor?: SemanticColor
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function Pill({ semanticColor, style, children }: PillProps) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.pill, semanticColor && { backgroundColor: colors[semanticColor] }, style]}>
      {children}
    </View>
  )
}

/**
 * The radius of 100 gives half-round ends up to a height of 200.
 */
const styles = StyleSheet.create({
  pill: { borderRadius: 100, paddingVertical: spacing.xs, paddingHorizontal: 1.25 * spacing.s },
})
