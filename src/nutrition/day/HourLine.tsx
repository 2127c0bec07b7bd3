/*
 * Draws the label of an hour, read from the timestamp in the device's time zone, and a line that
 * takes the rest of the row.
 */
import { StyleSheet } from 'react-native'
import { LabelMediumText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { formatHour } from '../time/mealTime'

/** Begins an hour of the day. */
export const HourLine = ({ date }: { date: number }) => (
  <Row style={styles.row}>
    <LabelMediumText semanticColor="onSurfaceVariant" style={styles.hour}>
      {formatHour(new Date(date).getHours())}
    </LabelMediumText>
    <HorizontalLine thickness={1} semanticColor="outlineVariant" style={styles.line} />
  </Row>
)

/**
 * The label's least width lets the lines start at the same place whenever the labels fit in it.
 */
const styles = StyleSheet.create({
  row: { minHeight: 40 },
  hour: { minWidth: 44 },
  line: { flex: 1 },
})
