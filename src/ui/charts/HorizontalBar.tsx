/*
 * Draws a thin rounded bar whose length is a share of its parent's width.
 */
import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'

interface HorizontalBarProps {
  /** Of the width of what holds the bar. */
  percentage: number
  semanticColor: SemanticColor
}

/**
 * In a parent 200 wide, 25 gives a bar of 50. The value is not clamped here.
 */
export function HorizontalBar({ percentage, semanticColor }: HorizontalBarProps) {
  const { colors } = useAppTheme()
  return (
    <View
      style={{ width: `${percentage}%`, height: 5, borderRadius: 6, backgroundColor: colors[semanticColor] }}
    />
  )
}
