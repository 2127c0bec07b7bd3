/*
 * Draws one week of the strip as a pill with its number and a status icon. Whether the lifter is
 * in the week and whether its days are shown are independent: the first sets the colours and the
 * icon, the second the selected state, the focus and a short blink. The parent decides both and
 * handles the press.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Text } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { PILL_HEIGHT, PILL_WIDTH, type SelectorWeek } from './weekStrip'

interface WeekPillProps {
  week: SelectorWeek
  /** The lifter is in this week. */
  isCurrentWeek: boolean
  /** Its days are shown. */
  isViewing: boolean
  onPress: () => void
}

export function WeekPill({ week, isCurrentWeek, isViewing, onPress }: WeekPillProps) {
  const { colors } = useAppTheme()
  const opacity = useSharedValue(1)
  useEffect(() => {
    // On becoming the shown week, the pill drops to half opacity at once and returns to full
    // within 400 ms. A pill that is left doesn't animate.
    if (isViewing)
      opacity.set(withSequence(withTiming(0.5, { duration: 0 }), withTiming(1, { duration: 400 })))
  }, [isViewing, opacity])
  const blink = useAnimatedStyle(() => ({ opacity: opacity.get() }))

  // Being current outranks the status: a current week that is already complete gets the dot and
  // the label "current week", not the check.
  const state = isCurrentWeek ? 'current' : week.status
  return (
    <Touchable
      accessibilityLabel={`Week ${week.startingWeek}, ${STATE_LABELS[state]}`}
      accessibilityState={{ selected: isViewing }}
      // Passing through them would select each. Arrows scroll from the one that is shown.
      focusable={isViewing}
      onPress={onPress}
      style={styles.touch}
    >
      <Animated.View
        style={[styles.pill, { backgroundColor: isCurrentWeek ? colors.primary : colors.bgSecondary }, blink]}
      >
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={MOST_MAGNIFIED}
          semanticColor={isCurrentWeek ? 'white' : 'labelPrimary'}
          style={styles.label}
        >
          {`W${week.startingWeek}`}
        </Text>
        <View style={styles.icon}>
          <StatusIcon state={state} />
        </View>
      </Animated.View>
    </Touchable>
  )
}

/**
 * Built on the status type, so a new status doesn't compile until `STATE_LABELS` has a text for
 * it.
 */
type WeekState = SelectorWeek['status'] | 'current'

const STATE_LABELS: Record<WeekState, string> = {
  current: 'current week',
  complete: 'complete',
  pending: 'open',
  holding: 'locked',
}

/**
 * A `holding` week gets no icon. The box around it has a fixed size, so the label stays at the
 * same height as in the other pills.
 */
function StatusIcon({ state }: { state: WeekState }) {
  if (state === 'current') return <View style={styles.dot} />
  if (state === 'complete')
    return <SvgIcon type="check-circle" variant="filled" semanticColor="pillSuccessIcon" />
  if (state === 'pending')
    return <SvgIcon type="circle" variant="gestalt" size={16} semanticColor="labelTertiary" />
  return null
}

/** "W12" fills the pill at this size. */
const MOST_MAGNIFIED = 1.4

/**
 * Half the width as radius makes the ends of the pill round, and 3.5 does the same for the dot of
 * 7. The pill's size is fixed, which is why the label's growth is capped: 12 becomes at most 12 ×
 * 1.4 = 16.8.
 */
const styles = StyleSheet.create({
  touch: { borderRadius: PILL_WIDTH / 2 },
  pill: {
    width: PILL_WIDTH,
    height: PILL_HEIGHT,
    paddingTop: 16,
    paddingBottom: 9,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: PILL_WIDTH / 2,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 7,
    elevation: 4,
  },
  label: { fontSize: 12, fontWeight: '700', textAlign: 'center' },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 7,
    height: 7,
    borderRadius: 3.5,
    backgroundColor: 'white',
    shadowColor: '#FF453A',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 1,
    shadowRadius: 10,
  },
})
