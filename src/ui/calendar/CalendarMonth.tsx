/*
 * Draws one month as a heading and rows of seven days, leaving the look of each day to
 * `renderDate`. A list that starts in January shows no year until it reaches September.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { MONTHS } from '#/model/dates'
import { spacing } from '#/theme/spacing'
import { Headline } from '#/theme/Text'
import { Row } from '../layout/Row'
import { Spacer } from '../layout/Spacer'
import { MaterialDivider } from '../settings/MaterialDivider'
import { getDatesInMonth, type CalendarDay } from './calendarDays'

/** The year stands above this month alone. */
const SEPTEMBER = 8

interface CalendarMonthProps {
  /** The month's first day. */
  startDate: Date
  /**
   * Gets days of the adjoining months as well, told apart by `type`. The week from 29 December
   * 2024 to 4 January 2025 is drawn under both months.
   */
  renderDate: (day: CalendarDay) => ReactNode
}

/**
 * `getDatesInMonth` takes the weekday of `startDate` as that of day 1, so any other day of the
 * month would shift the grid. `dayOfMonth` can serve as a key because seven days in a row never
 * repeat a number.
 */
export const CalendarMonth = ({ startDate, renderDate }: CalendarMonthProps) => (
  <View style={styles.month}>
    {startDate.getMonth() === SEPTEMBER && (
      <>
        <Headline role="heading" style={styles.heading}>
          {startDate.getFullYear()}
        </Headline>
        <MaterialDivider bold />
        <Spacer height="m" />
      </>
    )}
    <Headline role="heading" style={styles.heading}>
      {MONTHS[startDate.getMonth()]}
    </Headline>
    {getDatesInMonth(startDate).map((week, index) => (
      <Row key={index} gap="none" paddingVertical="s" paddingHorizontal="m">
        {week.map(day => (
          <View key={day.dayOfMonth} style={styles.day}>
            {renderDate(day)}
          </View>
        ))}
      </Row>
    ))}
  </View>
)

const styles = StyleSheet.create({
  month: { alignSelf: 'stretch' },
  heading: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  day: { flex: 1, minWidth: 28, minHeight: 28, alignItems: 'center', justifyContent: 'center' },
})
