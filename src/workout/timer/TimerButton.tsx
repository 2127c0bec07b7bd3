/*
 * Draws a plain timer icon while no rest runs and the time left while one does. Both dispatch the
 * same toggle action, and the sheet reads its own state from the store, so nothing is passed down
 * to it. The sheet sits beside the two faded views, not within them, and so stays mounted when one
 * view replaces the other.
 */
import { StyleSheet } from 'react-native'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { SFMono } from '#/theme/fonts'
import { Button } from '#/ui/buttons/Button'
import { IconButton } from '#/ui/buttons/IconButton'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { ScreenTheme } from '../frame/HeaderTheme'
import { toggleTimerSheet } from '../slice'
import { TimerSheet } from './TimerSheet'
import { formatCountdown, useTimerIsRunning, useTimerSecondsLeft } from './timeLeft'

/** Shows how much of the rest is left. */
export function TimerButton() {
  const dispatch = useAppDispatch()
  const toggle = () => dispatch(toggleTimerSheet())
  return (
    <>
      {useTimerIsRunning() ? (
        <FadeTransitionView key="running">
          <Countdown onPress={toggle} />
        </FadeTransitionView>
      ) : (
        <FadeTransitionView key="idle">
          <IconButton
            variant="text"
            size="medium"
            icon="timer-2"
            iconVariant="gestalt"
            accessibilityLabel="Exercise Timer"
            onPress={toggle}
          />
        </FadeTransitionView>
      )}
      <ScreenTheme>
        <TimerSheet />
      </ScreenTheme>
    </>
  )
}

/**
 * A component of its own, so the second-by-second reading redraws this part alone: TimerButton
 * reads a boolean, which changes only when a rest starts or ends.
 */
function Countdown({ onPress }: { onPress: () => void }) {
  const { colors } = useAppTheme()
  // Seconds are rounded up: with 59,001 ms left this reads 1:00, and 0:00 can't show while time
  // remains.
  const timeLeft = formatCountdown(useTimerSecondsLeft())
  return (
    <Button
      accessibilityLabel={`Exercise Timer, ${timeLeft}`}
      variant="primary"
      size="medium"
      leftIcon="timer-2"
      leftIconVariant="gestalt"
      backgroundColor={colors.orange500}
      textColor={colors.black}
      textStyle={styles.countdown}
      onPress={onPress}
    >
      {timeLeft}
    </Button>
  )
}

const styles = StyleSheet.create({ countdown: { fontFamily: SFMono.Semibold600 } })
