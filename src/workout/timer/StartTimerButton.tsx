import { useAppDispatch } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { startTimer, stopTimer } from '../slice'
import { formatCountdown, useTimerSecondsLeft } from './timeLeft'

/** Starts the rest of `time` seconds that a set asks for, and ends a running one. */
export function StartTimerButton({ time }: { time: number }) {
  const dispatch = useAppDispatch()
  const secondsLeft = useTimerSecondsLeft()
  const countdown = formatCountdown(secondsLeft)
  return (
    <Button
      variant="primary"
      size="medium"
      leftIcon="timer-2"
      leftIconVariant="gestalt"
      accessibilityLabel={secondsLeft ? `Stop Timer ${countdown}` : undefined}
      onPress={() => dispatch(secondsLeft ? stopTimer() : startTimer(time))}
    >
      {secondsLeft ? countdown : 'Start Timer'}
    </Button>
  )
}
