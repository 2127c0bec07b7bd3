import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useState } from 'react'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native'
import type { TrainingDayStatus } from '#/model/types'
import type { TrainingRoutes } from '#/navigation/routes'
import { postCancelWorkout } from '#/program/day/session/cancel'
import { startWorkout } from '#/program/day/session/start'
import { resumeWorkout } from '#/program/day/trainingDayState'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { showAlert } from '#/state/platform/alert'
import { cancelNotification } from '#/state/platform/notifications'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'

/** "Workout still active", some hours after the start. */
const REMINDER = 'startWorkout'

/** Starts, ends, cancels or resumes the session. */
export function MainWorkoutFooter({ status }: { status: TrainingDayStatus }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation<NavigationProp<TrainingRoutes>>()
  const { resetActiveWeek } = useActiveWeekContext()
  const [isCancelling, setCancelling] = useState(false)

  const review = () => navigation.navigate('SessionReviewScreen')
  const endAndReview = () => {
    void cancelNotification(REMINDER).catch(() => {})
    review()
  }
  async function cancel() {
    const answer = await showAlert('Cancel Workout?', 'The sets that you have logged stay.', [
      { text: 'Go On Training', style: 'cancel' },
      { text: 'Cancel Workout', style: 'destructive' },
    ])
    if (answer !== 1) return
    setCancelling(true)
    const isCancelled = await dispatch(postCancelWorkout())
    setCancelling(false)
    if (!isCancelled) return
    void cancelNotification(REMINDER).catch(() => {})
    resetActiveWeek()
    navigation.reset({ index: 0, routes: [{ name: 'Train2HomeScreen' }] })
  }

  return (
    <Animated.View entering={FadeIn.duration(500).delay(1000)} style={styles.footer}>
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
        </>
      )}
      {status === 'complete' && (
        <>
          <Button variant="primary" size="large" leftIcon="check" onPress={review}>
            Workout Complete
          </Button>
          <Button
            variant="primary"
            size="large"
            leftIcon="play"
            onPress={() => void dispatch(resumeWorkout())}
          >
            Resume Workout
          </Button>
        </>
      )}
      {status !== 'active' && status !== 'complete' && (
        <Button variant="primary" size="large" leftIcon="play" onPress={() => void dispatch(startWorkout())}>
          Start Workout
        </Button>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ footer: { gap: spacing.l } })
