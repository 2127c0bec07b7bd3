/*
 * Asks for the weak point of each lift and then has the new program made. It builds on
 * TrainingPage instead of TrainingStep because no step follows: the button starts changeProgram,
 * which works from the answers gathered in the store.
 */
import { changeProgram } from '#/onboarding/changeProgram'
import { setNavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { StyledSectionHeader } from '../kit/page'
import { isAnsweredForAll, LiftAnswers } from './LiftAnswers'
import { TrainingPage } from './TrainingStep'

const questions = {
  squat: { title: 'Squat weakness', options: ['Rounding Over', 'In the hole', 'Above parallel'] },
  bench: { title: 'Bench weakness', options: ['Off the chest', 'Midrange', 'Lockout'] },
  deadlift: { title: 'Deadlift weakness', options: ['Off the floor', 'Midrange', 'Lockout'] },
}

/** The last question: the answers become a new program. */
export default function UserWeaknesses() {
  const dispatch = useAppDispatch()
  const isComplete = useTypedSelector(({ signUp }) => isAnsweredForAll(signUp.userLiftingData, 'weakness'))

  function makeProgram() {
    // A plain action takes effect at once, so the navigation flow is already set when
    // changeProgram starts.
    dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
    void dispatch(changeProgram())
  }
  return (
    <TrainingPage action="GET YOUR PROGRAM" isDisabled={!isComplete} onPress={makeProgram}>
      <StyledSectionHeader>What do you struggle the most with your lifts?</StyledSectionHeader>
      <LiftAnswers field="weakness" questions={questions} />
    </TrainingPage>
  )
}
