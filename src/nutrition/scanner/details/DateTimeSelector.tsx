/*
 * Lets the user set one timestamp by two rows of controls that keep no copy of it. Each control
 * derives a complete new timestamp from the current one or from the clock and passes it up, and
 * the new value comes back by props to both rows. The row for the time also measures where its
 * text stands, so that the marker of the line below can point at it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { CaptionText } from '#/theme/Text'
import { VerticalLine } from '#/ui/layout/VerticalLine'
import { OldButton } from '#/ui/legacy/OldButton'
import { DatePicker } from '#/ui/platform/DatePicker'
import { useScreen } from '#/ui/platform/screen'
import { formatMealTime } from '../../time/mealTime'
import { formatDate, getQuarterHour, getYesterday, moveToDay } from './mealTimestamp'
import { TimeLine } from './TimeLine'

/**
 * Both the space between the rows and the distance the marker has to bridge from the line up to
 * the time. The two must stay equal, or the marker ends short of the text or runs into it.
 */
const TIME_LINE_CONTAINER_GAP = spacing.m

interface DateTimeSelectorProps {
  /** In milliseconds. */
  timestamp: number
  /**
   * Gets the day and the time together. The line changes the time and keeps the day, the date
   * buttons do the reverse, and "Now" replaces both.
   */
  onChangeTimestamp: (timestamp: number) => void
}

/** When a meal was eaten: the time of day on a line, the day by buttons. */
export const DateTimeSelector = (props: DateTimeSelectorProps) => (
  <View style={styles.selector}>
    <TimeSelector {...props} />
    <DateSelector {...props} />
  </View>
)

/**
 * "Now" takes the quarter hour that has begun, so at 10:07 it gives 10:00 today, even if another
 * day was chosen before.
 */
function TimeSelector({ timestamp, onChangeTimestamp }: DateTimeSelectorProps) {
  const { width } = useScreen()
  // The middle of the time's text. Half the screen serves until the first layout reports the real
  // place: a text at 150 that is 50 wide gives 175. Longer times or larger text report again, and
  // the marker follows.
  const [markerX, setMarkerX] = useState(width / 2)
  return (
    <>
      <View style={styles.row}>
        <CaptionText style={styles.caption}>Time</CaptionText>
        <TextButton
          color="primary"
          icon={<SvgIcon type="timer" size={14} semanticColor="primary" />}
          onPress={() => onChangeTimestamp(getQuarterHour())}
        >
          Now
        </TextButton>
        <VerticalLine semanticColor="outline" />
        <View onLayout={({ nativeEvent: { layout } }) => setMarkerX(Math.round(layout.x + layout.width / 2))}>
          <CaptionText semanticColor="secondary" style={styles.value}>
            {formatMealTime(new Date(timestamp))}
          </CaptionText>
        </View>
      </View>
      <TimeLine
        timestamp={timestamp}
        onChangeTimestamp={onChangeTimestamp}
        width={width - 2 * spacing.m}
        markerX={markerX}
        gapAbove={TIME_LINE_CONTAINER_GAP}
      />
    </>
  )
}

function DateSelector({ timestamp, onChangeTimestamp }: DateTimeSelectorProps) {
  // Serves as the open state, too: the picker exists only while this is set. Each press on
  // "Select..." stores a new date, so the picker starts at the current day, not at the one chosen
  // before.
  const [pickerStart, setPickerStart] = useState<Date>()
  // Only the calendar day of `day` counts, its time is dropped. A meal at 9:15 stays at 9:15 when
  // "Yesterday" is pressed at 18:00.
  const choose = (day: Date) => onChangeTimestamp(moveToDay(timestamp, day))
  return (
    <View style={styles.row}>
      <CaptionText style={styles.caption}>Date</CaptionText>
      <TextButton onPress={() => setPickerStart(new Date())}>Select...</TextButton>
      <TextButton onPress={() => choose(getYesterday())}>Yesterday</TextButton>
      <TextButton color="primary" onPress={() => choose(new Date())}>
        Today
      </TextButton>
      <CaptionText semanticColor="secondary" style={styles.value}>
        {formatDate(new Date(timestamp))}
      </CaptionText>
      {pickerStart && (
        <DatePicker
          isVisible
          value={pickerStart}
          onConfirm={day => {
            // Takes the picker away; without this it would stay on the screen after the choice.
            setPickerStart(undefined)
            choose(day)
          }}
          onCancel={() => setPickerStart(undefined)}
        />
      )}
    </View>
  )
}

interface TextButtonProps {
  color?: SemanticColor
  icon?: React.ReactNode
  onPress: () => void
  children: string
}

const TextButton = ({ color = 'onSurface', icon, onPress, children }: TextButtonProps) => (
  <OldButton leftComponent={icon} backgroundColor="surfaceContainerHighest" onPress={onPress}>
    <CaptionText semanticColor={color}>{children}</CaptionText>
  </OldButton>
)

const styles = StyleSheet.create({
  selector: { gap: TIME_LINE_CONTAINER_GAP },
  // In large text the last ones stand below.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s, marginLeft: 2 },
  caption: { minWidth: 30 },
  value: { fontVariant: ['tabular-nums'] },
})
