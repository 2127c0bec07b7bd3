/*
 * Shows the day between two arrow buttons and hands the caller a new timestamp when one is
 * pressed. It keeps no state: the heading changes only once the caller passes the new time back in
 * as `timestamp`.
 */
import { StyleSheet, View } from 'react-native'
import { getCalendarDay } from '#/model/dates'
import { useToday } from '#/program/week/programContext'
import { spacing } from '#/theme/spacing'
import { HeadlineText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { formatDay } from '../time/mealTime'

interface Props {
  /** In milliseconds. */
  timestamp: number
  onChange: (timestamp: number) => void
}

/** Leads from day to day, at the same time of day. */
export function DaySwitcher({ timestamp, onChange }: Props) {
  const today = useToday()
  // Compares calendar days, not times, so any hour of today reads "Today".
  const isToday = getCalendarDay(new Date(timestamp)) === today
  const go = (days: number) => {
    const date = new Date(timestamp)
    // setDate moves by calendar days in local time, so 18:00 stays 18:00 even when the clocks
    // change in between. It also rolls over: one day before March 1 is the last of February.
    date.setDate(date.getDate() + days)
    onChange(date.getTime())
  }
  const look = { variant: 'text', size: 'normal', semanticIconColor: 'onSurface', noMargin: true } as const
  return (
    <View style={styles.row}>
      <IconButton {...look} icon="chevron-left" accessibilityLabel="Day before" onPress={() => go(-1)} />
      <HeadlineText role="heading" aria-live="polite" textAlign="center" style={styles.title}>
        {isToday ? 'Today' : formatDay(timestamp)}
      </HeadlineText>
      <IconButton {...look} icon="chevron-right" accessibilityLabel="Day after" onPress={() => go(1)} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.s },
  title: { flex: 1 },
})
