/*
 * Draws the top of a training day: a close button, the title between arrows to the neighbouring
 * days, the day's status, and a row of pills with date and load. Each part reads the active day
 * through hooks of its own, so no data is handed down from Header. While values are missing, the
 * parts show placeholders and keep their place.
 */
import { StyleSheet, View } from 'react-native'
import { hasSession, toUiDayStatusMicro } from '#/engine/days/dayStatus'
import { formatDuration } from '#/engine/days/dayEstimate'
import { formatMonthAndDay, getIsoWeekday } from '#/model/dates'
import { rgba } from '#/theme/color'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelLargeText, LabelMediumText, Text } from '#/theme/Text'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { IconButton } from '#/ui/buttons/IconButton'
import { AndroidStatusBarOffset } from '#/ui/headers/AndroidStatusBarOffset'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'
import { weekDays } from '../calendar/dayTexts'
import { DayStatusMicro } from '../dayCard/DayStatus'
import { useActiveDay } from './activeDay'
import { useOverviewReadiness } from './readinessOfDay'
import { useActiveDayDate } from './useActiveDayDate'
import { useDayLoad } from './useDayLoad'
import { useTrainingDayRelativeNavigation } from './useDayNavigation'

/** The title may grow with the lifter's text size, but leaves room for the day itself. */
const MAX_TITLE_SCALE = 1.3
/** What the buttons and the gaps beside the title take. */
const BESIDE_TITLE = 2 * (spacing.m + spacing.l + 42)
/** Of the font's size, on average, also in a wide font: only phones shrink a text to fit by themselves. */
const LETTER_WIDTH = 0.72

export function Header() {
  const day = useActiveDay()
  // Either handler may be undefined, and DayButton then shows its arrow disabled.
  const { toPreviousDay, toNextDay } = useTrainingDayRelativeNavigation()
  return (
    <View style={styles.header}>
      <AndroidStatusBarOffset />
      <View style={styles.close}>
        <CloseButton variant="passthrough" />
      </View>
      <Row gap="l" justifyContent="center">
        <DayButton icon="chevron-left" label="Previous day" onPress={toPreviousDay} />
        <HeaderText />
        <DayButton icon="chevron-right" label="Next day" onPress={toNextDay} />
      </Row>
      <DayStatusMicroRow />
      {day?.status !== 'disabled' && <BottomRow />}
    </View>
  )
}

const DayButton = ({ icon, label, onPress }: { icon: IconName; label: string; onPress?: () => void }) => (
  <IconButton
    variant="onImage"
    size="medium"
    icon={icon}
    accessibilityLabel={label}
    disabled={!onPress}
    onPress={onPress}
  />
)

/**
 * The title is a weekday in the final phase, and otherwise week and day numbers such as "W3 D2".
 * Its font size is worked out from the screen's width, because shrinking to fit can't be relied on
 * in a browser.
 */
function HeaderText() {
  const { date, day, isFinalPhase, weekNumber } = useActiveDayDate()
  const { width } = useScreen()
  // ISO weekdays run from 1 for Monday to 7, the list from 0. Without a date the text is empty,
  // which makes the division below infinite, so the size stays at 45.
  const weekday = date === undefined ? '' : weekDays[getIsoWeekday(date) - 1]!
  // The longer the title, the smaller its letters: if 194.4 are left beside the buttons, the six
  // characters of "W12 D3" get 194.4 / 4.32 = 45, the nine of "Wednesday" 194.4 / 6.48 = 30.
  const title = isFinalPhase ? weekday : `W${weekNumber} D${day}`
  return (
    <Text
      role="heading"
      numberOfLines={1}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={MAX_TITLE_SCALE}
      semanticColor="white100"
      style={[
        styles.title,
        { fontSize: Math.min(45, (width - BESIDE_TITLE) / (LETTER_WIDTH * title.length)) },
      ]}
    >
      {title}
    </Text>
  )
}

/**
 * Touches the first letter only, so "very-hard" becomes "Very-hard".
 */
const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

function DayStatusMicroRow() {
  const day = useActiveDay()
  // A blank keeps the line's height, so that the header doesn't jump once the day arrives.
  if (!day) return <LabelLargeText> </LabelLargeText>
  const status = toUiDayStatusMicro(day.status)
  // Either sign is enough: the flag still marks a meet day whose status has moved on from "comp".
  const isMeetDay = day.isComp || day.status === 'comp'
  // Shown only when the status maps to "none". A meet day with a status of its own shows that
  // status instead.
  const other = isMeetDay ? 'Meet day' : day.status === 'RAS' ? 'Recovery day' : 'None'
  return (
    <Row gap="xs" justifyContent="center">
      <DayStatusMicro status={status} color="white100" />
      <LabelLargeText semanticColor="white100">
        {status === 'none' ? other : capitalize(status)}
      </LabelLargeText>
    </Row>
  )
}

/**
 * The date pill is there for each day that isn't disabled. The other three need a session, but
 * also stand in with their fallbacks while the day is unknown, so the row doesn't grow later.
 */
function BottomRow() {
  const { date } = useActiveDayDate()
  const day = useActiveDay()
  // A rating of 0 is treated like a missing one and shows "TBD".
  const { sessionRPE } = useOverviewReadiness()
  const { duration, difficultyLevelName } = useDayLoad()
  return (
    <View style={styles.pills}>
      <Section icon="calendar-event">{date === undefined ? 'TBD' : formatMonthAndDay(date)}</Section>
      {(!day || hasSession(day)) && (
        <>
          <Section icon="thermometer">{sessionRPE ? `${sessionRPE}/10` : 'TBD'}</Section>
          <Section icon="time">{formatDuration(duration, 'TBD')}</Section>
          <Section icon="dashboard">{difficultyLevelName ? capitalize(difficultyLevelName) : 'N/A'}</Section>
        </>
      )}
    </View>
  )
}

/**
 * Takes a plain string, since the child goes straight into a text element; callers format numbers
 * and dates beforehand.
 */
const Section = ({ icon, children }: { icon: IconName; children: string }) => (
  <View style={styles.pill}>
    <SvgIcon type={icon} size={14} semanticColor="white100" />
    <LabelMediumText semanticColor="white100">{children}</LabelMediumText>
  </View>
)

/**
 * The title may shrink, so the arrows keep their width beside it, and the pills wrap onto further
 * lines on a narrow screen.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: spacing.m, paddingBottom: spacing.s, gap: spacing.xs },
  close: { alignItems: 'flex-end', paddingTop: spacing.s },
  title: { flexShrink: 1, fontWeight: '700', letterSpacing: 0, textAlign: 'center' },
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingTop: spacing.xl,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
    borderRadius: 100,
    backgroundColor: rgba('black', 0.3),
  },
})
