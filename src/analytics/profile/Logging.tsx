/*
 * Shows the training days of the current week and the next as a strip that scrolls sideways, each
 * with a label and an icon. Week documents from the store are cut to their training days, and
 * every status is reduced to one of three kinds of progress, which decides both the icon and the
 * spoken label. The icon of a running day is animated, but only while its screen is in focus.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { Circle, Path, Svg } from 'react-native-svg'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import { Card } from '../kit/Card'

interface LoggedDay {
  label: string
  status: TrainingDayStatus
}

/**
 * The status list can be longer than the week: with startingWeek 3, a count of 4 and 7 statuses,
 * W3D1 to W3D4 remain. A missing week gives no days, and a missing count keeps all of them.
 */
const daysOf = (week: ProgramWeek | undefined): LoggedDay[] =>
  (week?.trainingDayStatus ?? []).slice(0, week?.trainingDaysCount).map((status, day) => ({
    label: `W${week!.startingWeek}D${day + 1}`,
    status,
  }))

type Progress = 'pending' | 'active' | 'done'

/**
 * Only the statuses named here are running or ahead. Any other counts as done, so a new status for
 * a day still to come has to be added to the list.
 */
function getProgress(status: TrainingDayStatus): Progress {
  if (status === 'active') return 'active'
  const isAhead = status === 'pending' || status === 'taper' || status === 'RAS' || status === 'comp'
  return isAhead ? 'pending' : 'done'
}

/**
 * Read out in place of the icon, which has no text of its own.
 */
const SPOKEN: Record<Progress, string> = { pending: 'to do', active: 'running', done: 'done' }

/** The days of this week and the next. */
export function Logging() {
  const { currentWeek = 1 } = useProfile()
  const weeks = useTypedSelector(({ firestore }) => firestore.data.programWeeks)
  // After the last week of a program the second lookup finds nothing and adds no days. The labels
  // serve as list keys too, so the two weeks must differ in startingWeek.
  const days = [...daysOf(weeks?.[`week${currentWeek}`]), ...daysOf(weeks?.[`week${currentWeek + 1}`])]
  return (
    <Card padding="none">
      <LabelMediumText semanticColor="onSurfaceVariant" style={styles.title}>
        LOGGING
      </LabelMediumText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.days}
      >
        {days.map(({ label, status }) => (
          <View
            key={label}
            accessible
            accessibilityLabel={`${label} ${SPOKEN[getProgress(status)]}`}
            style={styles.day}
          >
            <LabelMediumText>{label}</LabelMediumText>
            <DayIcon progress={getProgress(status)} />
          </View>
        ))}
      </ScrollView>
    </Card>
  )
}

/**
 * Shared by all three icons so that they take up the same room; shapes are outlines unless they
 * set a fill.
 */
const ICON = { width: 28, height: 28, viewBox: '0 0 28 28', fill: 'none' }

function DayIcon({ progress }: { progress: Progress }) {
  const { colors } = useAppTheme()
  // A component of its own, so that the animation hooks run just for the running day.
  if (progress === 'active') return <TurningIcon />
  // The circle is 2π x 11, about 69.1, around, and a dash with its gap takes 6.9, so ten dashes
  // close it almost without a seam.
  if (progress === 'pending')
    return (
      <Svg {...ICON}>
        <Circle cx={14} cy={14} r={11} stroke={colors.tertiary} strokeWidth={2} strokeDasharray="3.8 3.1" />
      </Svg>
    )
  return (
    <Svg {...ICON}>
      <Circle cx={14} cy={14} r={12} fill={colors.primary} />
      <Path
        d="M9 14.5l3.5 3.5l7-7.5"
        stroke={colors.onPrimary}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}

/**
 * Milliseconds for one full turn.
 */
const TURN = 4000

/** Turns while somebody can see it. */
function TurningIcon() {
  const { colors } = useAppTheme()
  const isSeen = useIsFocusedScreen()
  const turn = useSharedValue(0)
  useEffect(() => {
    if (!isSeen) return
    // Aims one whole turn past the present value, so the icon goes on from the angle where it
    // stopped. Each repetition jumps back to its start, say from 1.3 to 0.3, which is the same
    // angle and can't be seen.
    turn.set(withRepeat(withTiming(turn.get() + 1, { duration: TURN, easing: Easing.linear }), -1))
    // Runs when focus is lost and on unmounting; without it the endless repeat would go on out of
    // sight.
    return () => cancelAnimation(turn)
  }, [isSeen, turn])
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${360 * turn.get()}deg` }] }))
  return (
    <Animated.View style={turning}>
      <Svg {...ICON}>
        <Circle cx={14} cy={14} r={11} stroke={colors.secondary} strokeOpacity={0.3} strokeWidth={2.5} />
        <Path d="M14 3a11 11 0 0 1 11 11" stroke={colors.secondary} strokeWidth={2.5} strokeLinecap="round" />
      </Svg>
    </Animated.View>
  )
}

/**
 * The strip's flexGrow of 0 overrides the growth that a ScrollView has by default, so it is only
 * as tall as its days.
 */
const styles = StyleSheet.create({
  title: { paddingTop: spacing.m, paddingHorizontal: spacing.m },
  strip: { flexGrow: 0 },
  days: { paddingBottom: spacing.m, paddingHorizontal: spacing.s },
  day: { minWidth: 64, alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.xs },
})
