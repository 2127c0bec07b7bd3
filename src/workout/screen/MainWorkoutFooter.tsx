/*
 * Shows the buttons that fit the session's status and runs what they stand for. An active session
 * can be reviewed or cancelled, a complete one looked at or resumed, and any other status offers
 * the start. Ending only opens the review screen, whereas cancelling is carried out here. The
 * status comes in as a prop, so the buttons change when the parent passes a new one, not when they
 * are pressed.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { StyleSheet } from 'react-native'
import type { TrainingDayStatus } from '#/model/types'
import type { TrainingRoutes } from '#/navigation/routes'
import { postCancelWorkout } from '#/program/day/session/cancel'
import { resumeWorkout, setTrainingDayActive } from '#/program/day/trainingDayState'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { cancelNotification } from '#/state/platform/notifications'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { leaveWorkout } from '../leaveWorkout'

/** "Workout still active", some hours after the start. */
const REMINDER = 'startWorkout'

/**
 * Shared by the start and resume buttons. The const assertion keeps the literal types that the
 * button's props need when this is spread.
 */
const playIcon = { leftIcon: 'play', leftIconVariant: 'filled' } as const

/** Starts, ends, cancels or resumes the session. */
export function MainWorkoutFooter({ status }: { status: TrainingDayStatus }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation<NavigationProp<TrainingRoutes>>()
  const { resetActiveWeek } = useActiveWeekContext()
  // Disables the cancel button and shows the overlay, so that a second press can't cancel again
  // while the first is under way.
  const [isCancelling, setCancelling] = useState(false)
  const arrival = useArrival()

  const review = () => navigation.navigate('SessionReviewScreen')
  // A reminder that can't be withdrawn mustn't hold up the end of the session, so a failure is
  // swallowed and nobody waits for it.
  const endReminder = () => void cancelNotification(REMINDER).catch(() => {})
  // Only an active session takes this way. The button of a complete one calls review directly and
  // leaves the reminder alone.
  const endAndReview = () => {
    endReminder()
    review()
  }
  async function cancel() {
    setCancelling(true)
    endReminder()
    // The week is reset and the screen left only after the cancellation has gone through; both
    // would otherwise run while the session is still being cancelled.
    await dispatch(postCancelWorkout())
    setCancelling(false)
    resetActiveWeek()
    leaveWorkout(navigation)
  }

  return (
    <Animated.View style={[styles.footer, arrival]}>
      {status === 'active' && (
        <>
          <Button variant="primary" size="large" leftIcon="flag" onPress={endAndReview}>
            Review and End Session
          </Button>
          <Button
            variant="secondary"
            size="large"
            leftIcon="cross"
            disabled={isCancelling}
            onPress={() => void cancel()}
          >
            Cancel Workout
          </Button>
          {isCancelling && <MaterialLoadingOverlay />}
        </>
      )}
      {status === 'complete' && (
        <>
          <Button variant="primary" size="large" leftIcon="check" onPress={review}>
            Workout Complete
          </Button>
          <Button variant="primary" size="large" {...playIcon} onPress={() => void dispatch(resumeWorkout())}>
            Resume Workout
          </Button>
        </>
      )}
      {status !== 'active' && status !== 'complete' && (
        <Button
          variant="primary"
          size="large"
          {...playIcon}
          onPress={() => void dispatch(setTrainingDayActive())}
        >
          Start Workout
        </Button>
      )}
    </Animated.View>
  )
}

/** Fades in once. A browser begins an entering animation anew whenever another screen has lain over this one. */
function useArrival() {
  const opacity = useSharedValue(0)
  // Invisible for one second, then faded in over half a second, so fully there after 1.5 seconds.
  // The shared value stays the same object between renders, so a change of status doesn't replay
  // the fade.
  useEffect(() => opacity.set(withDelay(1000, withTiming(1, { duration: 500 }))), [opacity])
  return useAnimatedStyle(() => ({ opacity: opacity.get() }))
}

const styles = StyleSheet.create({ footer: { gap: spacing.l } })
