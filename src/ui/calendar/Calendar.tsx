/*
 * Puts one row of weekday names and then a block for each month into a full-screen sheet. The ref
 * goes straight to the sheet, so this component holds no state about being open.
 */
import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { FullScreenBottomSheet, type FullScreenSheetHandle } from '../sheets/FullScreenBottomSheet'
import { getMonthStartDates, type CalendarDay } from './calendarDays'
import { CalendarHeader } from './CalendarHeader'
import { CalendarMonth } from './CalendarMonth'

interface CalendarProps {
  ref?: Ref<FullScreenSheetHandle>
  startDate: Date
  /**
   * Its own month is left out: from 15 January to 10 March only January and February are drawn.
   */
  endDate: Date
  /**
   * Called for the neighbouring months' days that fill up the first and last weeks, too.
   */
  renderDate: (day: CalendarDay) => ReactNode
}

/** The months between two dates, over the whole screen. */
export const Calendar = ({ ref, startDate, endDate, renderDate }: CalendarProps) => (
  <FullScreenBottomSheet ref={ref} title="Calendar">
    <View style={{ gap: spacing.m }}>
      <CalendarHeader />
      {getMonthStartDates(startDate, endDate).map(month => (
        <CalendarMonth key={month.toString()} startDate={month} renderDate={renderDate} />
      ))}
    </View>
  </FullScreenBottomSheet>
)
