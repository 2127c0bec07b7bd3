import { StyleSheet } from 'react-native'
import { LabelMediumText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'

/** "12 AM" for 0, "1 PM" for 13. */
export const formatHour = (hour: number) => `${hour % 12 || 12} ${hour < 12 ? 'AM' : 'PM'}`

/** Begins an hour of the day, from 0 to 23. */
export const HourRow = ({ hour }: { hour: number }) => (
  <Row>
    <LabelMediumText semanticColor="onSurfaceVariant">{formatHour(hour)}</LabelMediumText>
    <HorizontalLine style={styles.line} />
  </Row>
)

const styles = StyleSheet.create({ line: { flex: 1 } })
