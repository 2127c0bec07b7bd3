/*
 * Shows one month drawn in the page and a whole calendar that opens in a sheet. Both draw their
 * days with the same function, and the sheet is opened through a ref, not through state.
 */
import { useRef } from 'react'
import { BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Calendar } from '#/ui/calendar/Calendar'
import type { CalendarDay } from '#/ui/calendar/calendarDays'
import { CalendarHeader } from '#/ui/calendar/CalendarHeader'
import { CalendarMonth } from '#/ui/calendar/CalendarMonth'
import { Circle } from '#/ui/layout/Circle'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { Sample } from './Sample'

/**
 * Days that spill over from a neighbouring month get no fill and a lighter text, so the month
 * itself stands out.
 */
const renderDay = ({ type, dayOfMonth }: CalendarDay) => (
  <Circle size={28} semanticColor={type === 'current-month' ? 'surfaceContainerHighest' : undefined}>
    <BodyText3 semanticColor={type === 'current-month' ? 'onSurface' : 'onSurfaceLight'}>
      {dayOfMonth}
    </BodyText3>
  </Circle>
)

export function Calendars() {
  // Null until the calendar is mounted, hence the "?." on press. Months in the dates below count
  // from 0: (2026, 6, 15) is 15 July 2026 and (2027, 1, 1) is 1 February 2027.
  const calendar = useRef<FullScreenSheetHandle>(null)
  return (
    <>
      <Sample of="CalendarHeader, CalendarMonth">
        <CalendarHeader />
        <CalendarMonth startDate={new Date(2026, 8, 1)} renderDate={renderDay} />
      </Sample>
      <Sample of="Calendar">
        <Button variant="tonal" size="medium" onPress={() => calendar.current?.present()}>
          Open
        </Button>
        <Calendar
          ref={calendar}
          startDate={new Date(2026, 6, 15)}
          endDate={new Date(2027, 1, 1)}
          renderDate={renderDay}
        />
      </Sample>
    </>
  )
}
