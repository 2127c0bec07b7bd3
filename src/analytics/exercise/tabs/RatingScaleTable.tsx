/*
 * Renders a rating scale as a table: a header row, then one row per item with a coloured dot, its
 * step, its meaning and optionally its RIR. Header and rows are separate flex rows, so the columns
 * line up only because both use the same `range` and `description` styles.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelLargeText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'

/**
 * `range` is also the row's key, so it must be unique within a table.
 */
export interface RatingItem {
  /** "8.5" */
  range: string
  description: string
  color: string
  /** Repetitions in reserve. */
  RIR?: string
}

/**
 * These flags switch header labels only. The cells depend on the items: RIR shows wherever an item
 * has one. The description's header cell is rendered even without its label, because its flex
 * pushes "RIR" to the right edge.
 */
interface RatingScaleTableProps {
  items: readonly RatingItem[]
  showRangeHeader?: boolean
  showRPEHeader?: boolean
  showDescriptionHeader?: boolean
  showRIRHeader?: boolean
}

/** What each step of a scale means. */
export const RatingScaleTable = ({
  items,
  showRangeHeader,
  showRPEHeader,
  showDescriptionHeader,
  showRIRHeader,
}: RatingScaleTableProps) => (
  <View style={styles.table}>
    <Row>
      {showRangeHeader && <LabelLargeText style={styles.range}>Score</LabelLargeText>}
      {showRPEHeader && <LabelLargeText style={styles.range}>RPE</LabelLargeText>}
      <LabelLargeText style={styles.description}>{showDescriptionHeader && 'Description'}</LabelLargeText>
      {showRIRHeader && <LabelLargeText>RIR</LabelLargeText>}
    </Row>
    {items.map(({ range, description, color, RIR }) => (
      <View key={range} style={styles.item}>
        <HorizontalLine />
        <Row>
          <Row style={styles.range}>
            <View style={[styles.circle, { backgroundColor: color }]} />
            <BodyText1>{range}</BodyText1>
          </Row>
          <BodyText1 semanticColor="onSurfaceVariant" style={styles.description}>
            {description}
          </BodyText1>
          {RIR && <BodyText1>{RIR}</BodyText1>}
        </Row>
      </View>
    ))}
  </View>
)

/**
 * Half of it, 7, is the radius that makes the square a circle.
 */
const CIRCLE_SIZE = 14

const styles = StyleSheet.create({
  table: { marginTop: spacing.m, gap: spacing.s },
  item: { gap: spacing.s },
  range: { width: 80 },
  description: { flex: 1 },
  circle: { width: CIRCLE_SIZE, height: CIRCLE_SIZE, borderRadius: CIRCLE_SIZE / 2 },
})
