/*
 * Offers preset rest lengths and, while a rest runs, a button to end it. Presses go to the store
 * as actions; followTimer hears those that start or stop a timer and sets or clears the alarm, so
 * no alarm is handled here.
 */
import { StyleSheet, View } from 'react-native'
import { Divider } from 'react-native-paper'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'
import { closeTimerSheet, startTimer, stopTimer } from '../slice'
import { formatCountdown, useTimerIsRunning } from './timeLeft'

/**
 * In seconds; 90 is drawn as "1:30". The numbers also serve as React keys, so a length may appear
 * only once.
 */
const PRESETS = [60, 90, 120, 180, 240, 300]

/** Starts a rest of a usual length, and ends one early. */
export function TimerSheet() {
  const dispatch = useAppDispatch()
  // Visibility lives in the store, not here, which lets TimerButton open the sheet without holding
  // a reference to it.
  const isOpen = useTypedSelector(({ timer }) => timer.action === 'open_timer_sheet')
  // A stored length doesn't prove that a rest is running, so a preset is highlighted only if
  // isRunning holds too.
  const lengthSeconds = useTypedSelector(({ timer }) => timer.lengthSeconds)
  const isRunning = useTimerIsRunning()

  const close = () => dispatch(closeTimerSheet())
  // Pressing a preset during a rest replaces that rest: followTimer clears the old alarm before it
  // sets one for the new length.
  const start = (seconds: number) => {
    close()
    dispatch(startTimer(seconds))
  }
  const stop = () => {
    close()
    dispatch(stopTimer())
  }

  return (
    <AnimatedBottomSheet
      isVisible={isOpen}
      onClose={close}
      title="Exercise Timer"
      subTitle="The timer will ring automatically when complete."
    >
      <View style={styles.column}>
        <View style={styles.presets}>
          {PRESETS.map(seconds => (
            <Button
              key={seconds}
              variant={isRunning && lengthSeconds === seconds ? 'primary' : 'outlined'}
              size="large"
              containerStyle={styles.preset}
              onPress={() => start(seconds)}
            >
              {formatCountdown(seconds)}
            </Button>
          ))}
        </View>
        {isRunning && (
          <>
            <Divider style={styles.divider} />
            <Button variant="error" size="large" onPress={stop}>
              End Timer
            </Button>
          </>
        )}
      </View>
    </AnimatedBottomSheet>
  )
}

const styles = StyleSheet.create({
  column: { gap: spacing.m },
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
  // Three fill a row.
  preset: { flexGrow: 1, flexBasis: '28%' },
  divider: { height: 0.5 },
})
