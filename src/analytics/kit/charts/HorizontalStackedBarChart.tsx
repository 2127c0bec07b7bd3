import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'

export interface StackedBarSegment {
  label: string
  value: number
  color: SemanticColor
}

interface HorizontalStackedBarChartProps {
  data: readonly StackedBarSegment[]
  backgroundColor: SemanticColor
  height?: number
  barBorderRadius?: number
}

const GAP = 1

/** One bar in shares, with the percentages above and the names below. Without anything to share it is an empty track. */
export function HorizontalStackedBarChart({
  data,
  backgroundColor,
  height = 8,
  barBorderRadius = 100,
}: HorizontalStackedBarChartProps) {
  const { colors } = useAppTheme()
  const [width, setWidth] = useState(0)
  const total = data.reduce((sum, { value }) => sum + value, 0)
  const share = (value: number) => (total > 0 ? value / total : 0)
  const segments = width > 0 && total > 0 ? data.filter(({ value }) => value > 0) : []
  const room = width - (segments.length - 1) * GAP

  const row = (draw: (segment: StackedBarSegment) => ReactNode) => (
    <View style={{ flexDirection: 'row', gap: GAP }}>
      {segments.map(segment => (
        <View key={segment.label} style={{ width: Math.round(share(segment.value) * room) }}>
          {draw(segment)}
        </View>
      ))}
    </View>
  )
  return (
    <View style={{ gap: spacing.s }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {row(({ value }) => (
        <LabelLargeText numberOfLines={1} style={{ opacity: 0.65 }}>
          {Math.round(100 * share(value))}%
        </LabelLargeText>
      ))}
      <View style={{ height, borderRadius: barBorderRadius, backgroundColor: colors[backgroundColor] }}>
        {row(({ color }) => (
          <View style={{ height, borderRadius: barBorderRadius, backgroundColor: colors[color] }} />
        ))}
      </View>
      {row(({ label }) => (
        <LabelLargeText numberOfLines={1}>{label}</LabelLargeText>
      ))}
    </View>
  )
}
