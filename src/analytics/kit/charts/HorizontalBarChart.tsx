/*
 * Shows values as horizontal bars beside a column of texts. Both columns map over the same `data`
 * and give their rows the same `cell` height and gap, which is all that keeps a bar level with its
 * text. Bar widths are shares of the largest value in the data.
 */
import { useWindowDimensions, View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'

interface HorizontalBarItem {
  value: number
  barColor: string
  /**
   * Serves as the React key in both columns, so it has to differ between items.
   */
  innerLabel: string
  innerLabelColor: SemanticColor
  label: string
  labelColor?: SemanticColor
}

const HEIGHT = 24

/** A bar in each row, with a text in it and one beside it. */
export function HorizontalBarChart({ data }: { data: readonly HorizontalBarItem[] }) {
  const { fontScale } = useWindowDimensions()
  // Rows grow with the reader's font size but never shrink: a scale of 1.5 gives 36, while 0.85
  // still gives 24.
  const cell = { height: HEIGHT * Math.max(1, fontScale), justifyContent: 'center' } as const
  const largest = Math.max(0, ...data.flatMap(({ value }) => (Number.isFinite(value) ? value : [])))
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={data.map(({ innerLabel, label }) => `${innerLabel}: ${label}`).join(', ')}
      style={{ flexDirection: 'row', gap: spacing.s }}
    >
      <View style={{ flex: 1, gap: spacing.s }}>
        {data.map(({ value, barColor, innerLabel, innerLabelColor }) => {
          // Zero, negative values and NaN get no bar, only their text. This also keeps the share
          // below from dividing by a largest value of 0. With a largest value of 80, 20 becomes
          // 25%.
          const isTold = value > 0
          return (
            <View
              key={innerLabel}
              style={[
                cell,
                {
                  alignSelf: 'flex-start',
                  // A short bar still holds its text.
                  minWidth: isTold ? `${(value / largest) * 100}%` : undefined,
                  borderRadius: 4,
                  backgroundColor: isTold ? barColor : undefined,
                  paddingHorizontal: spacing.s,
                },
              ]}
            >
              <LabelMediumText numberOfLines={1} semanticColor={isTold ? innerLabelColor : 'onSurface'}>
                {innerLabel}
              </LabelMediumText>
            </View>
          )
        })}
      </View>
      {/* A column of its own: the bars stay comparable, however long the texts are. */}
      <View style={{ minWidth: '20%', gap: spacing.s }}>
        {data.map(({ innerLabel, label, labelColor }) => (
          <View key={innerLabel} style={cell}>
            <BodyText1 numberOfLines={1} semanticColor={labelColor}>
              {label}
            </BodyText1>
          </View>
        ))}
      </View>
    </View>
  )
}
