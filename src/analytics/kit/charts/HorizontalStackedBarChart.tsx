/*
 * Draws one bar split into coloured segments, with a row of texts above and below. The width comes
 * from `onLayout`; until it is known there are no segments, and the track stays empty. Afterwards
 * the same filtered list feeds the bar and both rows of text, with `widthOf` setting the sizes.
 */
import { useState } from 'react'
import { StyleSheet, View, type TextStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'

interface StackedBarSegment {
  /**
   * Also the React key of the segment, so it has to be unique within the bar.
   */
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
  // A NaN among the values makes the total NaN, which fails `total > 0` and leaves the empty
  // track.
  const total = data.reduce((sum, { value }) => sum + value, 0)
  const share = (value: number) => (total > 0 ? value / total : 0)
  const segments = width > 0 && total > 0 ? data.filter(({ value }) => value > 0) : []
  // The gaps come off before the width is shared out: three segments in 302 have 300 left, so a
  // share of 0.5 is 150 wide.
  const room = width - (segments.length - 1) * GAP

  // Each width is rounded by itself, so the sum can miss `room`: three equal shares of 100 make
  // 99.
  const widthOf = ({ value }: StackedBarSegment) => Math.round(share(value) * room)
  // Several segments can have this value, and then each of them gets `flex: 1` in the rows of
  // text.
  const largest = Math.max(...segments.map(({ value }) => value))

  /** A text at each segment. Where one is wider than its segment, the largest gives way. */
  const texts = (write: (segment: StackedBarSegment) => string, style?: TextStyle) => (
    <View style={styles.row}>
      {segments.map(segment => (
        <View
          key={segment.label}
          style={
            segment.value === largest ? { flex: 1 } : { minWidth: widthOf(segment), paddingRight: spacing.xs }
          }
        >
          <LabelLargeText numberOfLines={1} style={style}>
            {write(segment)}
          </LabelLargeText>
        </View>
      ))}
    </View>
  )
  return (
    <View style={{ gap: spacing.s }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {texts(({ value }) => `${Math.round(100 * share(value))}%`, { opacity: 0.65 })}
      <View
        style={[
          styles.row,
          { height, borderRadius: barBorderRadius, backgroundColor: colors[backgroundColor] },
        ]}
      >
        {segments.map(segment => (
          <View
            key={segment.label}
            style={{
              width: widthOf(segment),
              borderRadius: barBorderRadius,
              backgroundColor: colors[segment.color],
            }}
          />
        ))}
      </View>
      {texts(({ label }) => label)}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: GAP } })
