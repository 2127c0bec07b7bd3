/*
 * Shows the last step of a workout and sends its result off. The outer component takes the open
 * day from the store and the inner one keeps all state for that day. The awards and the form
 * appear together, once the awards are there or the wait for them has run out. `Debrief` and
 * `SportPsychology` fill in one shared form through `change`, and `finish` posts that form and
 * leaves the workout only if the post succeeded.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'
import type { ProgramDay } from '#/model/types'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import type { TrainingRoutes } from '#/navigation/routes'
import { selectOpenDay } from '#/program/day/openDay'
import { postFinishWorkout } from '#/program/day/session/finish'
import { successHaptic } from '#/state/platform/haptics'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { Header } from '#/ui/headers/Header'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { pictures } from '#/ui/pictures'
import { ContentSheetScrollView } from '../frame/ContentSheetScrollView'
import { DashboardContainer } from '../frame/DashboardContainer'
import { leaveWorkout } from '../leaveWorkout'
import { stopTimer } from '../slice'
import { Debrief, SportPsychology } from './Debrief'
import { FinishWorkoutButton } from './FinishWorkoutButton'
import { SessionAwards } from './SessionAwards'
import { useReviewForm } from './useReviewForm'
import { useSessionAwards } from './useSessionAwards'

type ScreenProps = NativeStackScreenProps<TrainingRoutes, 'SessionReviewScreen'>

/** So long the form waits for the awards above it: nothing holds up the end of a workout. */
const LONGEST_HOLD = 4000

/** Ends a workout: what it has brought, how it went, and the slide that finishes it. */
export default function SessionReviewScreen(props: ScreenProps) {
  const day = useTypedSelector(selectOpenDay)
  // The key mounts a fresh review when another day opens, so neither the form nor the late and
  // submitting flags carry over from one day to the next. Without an open day nothing is drawn.
  return day ? <SessionReview key={day.id} {...props} day={day} /> : null
}

function SessionReview({ navigation, day }: ScreenProps & { day: ProgramDay }) {
  const dispatch = useAppDispatch()
  // While this is falsy the spinner stays, unless time runs out first. The form then shows above
  // an empty list of awards, and awards that come later still reach `SessionAwards`.
  const awards = useSessionAwards(day)
  const [isLate, setLate] = useState(false)
  useEffect(() => {
    // Runs once per mount and is cleared on unmount, so it can't set state on a screen that is
    // gone. Awards that come sooner don't stop it: the flag then changes nothing on screen.
    const limit = setTimeout(() => setLate(true), LONGEST_HOLD)
    return () => clearTimeout(limit)
  }, [])
  const { form, change } = useReviewForm(day)
  const [isSubmitting, setSubmitting] = useState(false)

  const finish = async () => {
    successHaptic()
    // Until the post has answered, the back button and the panning gesture are off, so the lifter
    // can't leave halfway.
    setSubmitting(true)
    // The timer of a workout that runs meanwhile goes on.
    if (day.status !== 'complete') dispatch(stopTimer())
    const isFinished = await dispatch(postFinishWorkout(form))
    setSubmitting(false)
    // After a failed post the screen stays mounted and the form keeps its answers for another try.
    // The button gets the outcome as well.
    if (isFinished) leaveWorkout(navigation)
    return isFinished
  }

  return (
    <DashboardContainer
      title="Session Review"
      gradientImage={pictures.workoutGradient}
      header={
        <Header leftComponent={<BackButtonWithText semanticTextColor="white" disabled={isSubmitting} />} />
      }
      enableHandlePanningGesture={!isSubmitting}
    >
      <ContentSheetScrollView contentContainerStyle={{ gap: spacing.m }}>
        {awards || isLate ? (
          <>
            <SessionAwards awards={awards ?? []} />
            <Debrief {...{ form, change }} />
            <SportPsychology {...{ form, change }} />
            <FinishWorkoutButton onComplete={finish} />
          </>
        ) : (
          <MaterialActivityIndicator />
        )}
        <BottomTabBarAvoidingFooter />
        {isSubmitting && <MaterialLoadingOverlay />}
      </ContentSheetScrollView>
    </DashboardContainer>
  )
}
