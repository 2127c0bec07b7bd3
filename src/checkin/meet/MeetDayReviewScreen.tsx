/*
 * Leads through an opening page and one page per lift, then submits the results. `answers` holds
 * only what the lifter has changed, and `reviewOf` lays it over defaults taken from the marked
 * attempts. The last page calls `submit`, which checks all weights, sends the review and opens the
 * closing dialog. Either answer there runs `finish`, which makes the final volume before it leaves
 * the screen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { unitOfIndex } from '#/exercises/settings/Units'
import { COMPETITION_LIFTS } from '#/model/meetDay'
import type { CompetitionLift } from '#/model/types'
import { STANDARD_INDEX } from '#/model/units'
import { openScreen } from '#/navigation/openScreen'
import type { MainRoutes } from '#/navigation/routes'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { MessageDialog } from '#/ui/dialogs/MessageDialog'
import { MainContainer } from '#/ui/layout/MainContainer'
import { useBackButton } from '#/ui/platform/useBackButton'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { StepPager } from '../steps/StepPager'
import { AllDoneDialog } from './AllDoneDialog'
import { selectMeetDay } from './meetDay'
import { MeetDayReviewHeader } from './MeetDayReviewHeader'
import { getBestAttempt, isWeight } from './meetResults'
import { createFinalVolume, submitMeetReview, type LiftReview } from './submitMeetReview'
import { TrainingPerformanceCard } from './TrainingPerformanceCard'
import { YouDidItCard } from './YouDidItCard'

/**
 * The opening page comes first, so the lift at index 0 is on page 1.
 */
const PAGES = 1 + COMPETITION_LIFTS.length

/** Takes the results of the meet, and what the lifter thinks of their program. */
export default function MeetDayReviewScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'MeetDayReviewScreen'>) {
  const dispatch = useAppDispatch()
  // Without the route parameter the standard unit applies. Weights are entered and checked in this
  // unit, and `submitMeetReview` gets it along with them.
  const units = unitOfIndex(route.params?.userUnits ?? STANDARD_INDEX)
  const meetDay = useTypedSelector(selectMeetDay)
  const [page, setPage] = useState(0)
  // Partial on both levels: a missing lift or field means that the lifter hasn't touched it.
  // Storing the defaults here would cut them off from later marks.
  const [answers, setAnswers] = useState<Partial<Record<CompetitionLift, Partial<LiftReview>>>>({})
  const [dialog, setDialog] = useState<'check' | 'done'>()
  const closeDialog = () => setDialog(undefined)
  // Page 0 has no page before it, so from there the way back leaves the screen.
  const stepBack = () => (page ? setPage(page - 1) : navigation.goBack())
  // Gives the platform's back button the same effect, but only where there is an earlier page.
  useBackButton(page > 0, stepBack)

  // A field that the lifter hasn't touched follows their marks.
  const reviewOf = (lift: CompetitionLift): LiftReview => ({
    weight: getBestAttempt(meetDay?.[lift], units),
    updateMax: true,
    feedback: 0,
    ...answers[lift],
  })
  // Merges into the latest state instead of the rendered one, so two changes in quick succession
  // both survive, and the other fields of the lift stay as they are.
  const change = (lift: CompetitionLift, answer: Partial<LiftReview>) =>
    setAnswers(before => ({ ...before, [lift]: { ...before[lift], ...answer } }))

  async function submit() {
    // Checks every lift and not just the last page's, since the earlier pages can be left without
    // a valid weight.
    if (!COMPETITION_LIFTS.every(lift => isWeight(reviewOf(lift).weight, units))) return setDialog('check')
    // The names rely on the order of `COMPETITION_LIFTS`. The cast is needed because `map` returns
    // an array of unknown length.
    const [squat, bench, deadlift] = COMPETITION_LIFTS.map(reviewOf) as [LiftReview, LiftReview, LiftReview]
    // If the review didn't go through, no dialog opens and the answers remain, so the lifter can
    // submit again.
    if (await dispatch(submitMeetReview({ squat, bench, deadlift }, units))) setDialog('done')
  }
  // `goOn` is the only difference between the two answers: on to the end of the program, or to the
  // dashboard.
  async function finish(goOn: () => void) {
    closeDialog()
    // Waits, but goes on whatever the result is. `EndOfProgramScreen` asks for the volume again if
    // it isn't marked as adjusted by then.
    await dispatch(createFinalVolume())
    goOn()
  }

  // The bar counts the current page as done: with three lifts it starts at 25% and is full on the
  // last one.
  return (
    <MainContainer>
      <MeetDayReviewHeader progress={`${(100 * (page + 1)) / PAGES}%`} onBackPress={stepBack} />
      <StepPager currentIndex={page} onIndexChange={setPage}>
        <YouDidItCard onNext={() => setPage(1)} />
        {COMPETITION_LIFTS.map((lift, index) => {
          const { weight, updateMax, feedback } = reviewOf(lift)
          // The last lift gets `onSubmit` in place of `onNext`. The others go to `index + 2`, as
          // lift 0 is on page 1 and its successor on page 2.
          const isLast = index === COMPETITION_LIFTS.length - 1
          return (
            <TrainingPerformanceCard
              key={lift}
              title={capitalizeFirstLetter(lift)}
              performance={{ weight, units }}
              setPerformance={performance => change(lift, { weight: performance.weight })}
              updateMax={updateMax}
              onUpdateMaxChange={isWanted => change(lift, { updateMax: isWanted })}
              feedbackIndex={feedback}
              onFeedbackIndexChange={verdict => change(lift, { feedback: verdict })}
              {...(isLast ? { onSubmit: submit } : { onNext: () => setPage(index + 2) })}
            />
          )
        })}
      </StepPager>
      <BottomSafeArea />
      <MessageDialog isVisible={dialog === 'check'} title="Check New Maxes" onClose={closeDialog}>
        Please check that all maxes are filled out before completing your meet
      </MessageDialog>
      <AllDoneDialog
        isVisible={dialog === 'done'}
        onClose={closeDialog}
        onYesPress={() => void finish(() => navigation.popTo('EndOfProgramScreen'))}
        onLaterPress={() => void finish(() => openScreen('DashboardTab'))}
      />
    </MainContainer>
  )
}
