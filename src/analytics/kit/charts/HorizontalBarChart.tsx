import { View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'

export interface HorizontalBarItem {
  value: number
  barColor: string
  innerLabel: string
  innerLabelColor: SemanticColor
  label: string
  labelColor?: SemanticColor
}

const HEIGHT = 24
/** The longest bar leaves room for its label. */
const LONGEST = 80

/** A bar in each row, with texts in it and beside it. */
export function HorizontalBarChart({ data }: { data: readonly HorizontalBarItem[] }) {
  const largest = Math.max(0, ...data.flatMap(({ value }) => (Number.isFinite(value) ? value : [])))
  return data.map(({ value, barColor, innerLabel, innerLabelColor, label, labelColor }) => {
    const isTold = value > 0
    return (
      <Row key={innerLabel} gap="s">
        <View
          style={{
            width: `${isTold ? (value / largest) * LONGEST : 0}%`,
            // A short bar still holds its text.
            minWidth: 'auto',
            minHeight: HEIGHT,
            borderRadius: 4,
            backgroundColor: isTold ? barColor : undefined,
            justifyContent: 'center',
            paddingHorizontal: spacing.s,
          }}
        >
          <LabelMediumText numberOfLines={1} semanticColor={isTold ? innerLabelColor : 'onSurface'}>
            {innerLabel}
          </LabelMediumText>
        </View>
        <BodyText1 semanticColor={labelColor} style={{ flexShrink: 1 }}>
          {label}
        </BodyText1>
      </Row>
    )
  })
}
