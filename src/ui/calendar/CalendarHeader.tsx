/*
 * Draws the weekday initials in seven equal cells. The Sunday start, the missing gap and the side
 * padding match the week rows of `CalendarMonth`, which keeps the columns aligned.
 */
import { StyleSheet, View } from 'react-native'
import { LabelMediumText } from '#/theme/Text'
import { Row } from '../layout/Row'

/**
 * Full names, because the initials S and T occur twice.
 */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

export const CalendarHeader = () => (
  <Row gap="none" padding="m">
    {weekdays.map(name => (
      <View key={name} accessible aria-label={name} style={styles.cell}>
        <LabelMediumText semanticColor="onSurfaceVariant">{name[0]}</LabelMediumText>
      </View>
    ))}
  </Row>
)

const styles = StyleSheet.create({ cell: { flex: 1, alignItems: 'center' } })
