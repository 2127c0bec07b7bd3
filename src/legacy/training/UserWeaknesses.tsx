import { openScreen } from '#/navigation/openScreen'
import { changeProgram } from '#/onboarding/changeProgram'
import { setNavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { StepProps } from '../flow/LegacyStack'
import { StyledSectionHeader } from '../kit/page'
import { StepPage } from '../kit/StepPage'
import { isAnsweredForAll, LiftAnswers } from './LiftAnswers'

const questions = {
  squat: { title: 'Squat weakness', options: ['Rounding Over', 'In the hole', 'Above parallel'] },
  bench: { title: 'Bench weakness', options: ['Off the chest', 'Midrange', 'Lockout'] },
  deadlift: { title: 'Deadlift weakness', options: ['Off the floor', 'Midrange', 'Lockout'] },
}

/** The last question: the answers become a new program. */
export default function UserWeaknesses(step: StepProps) {
  const dispatch = useAppDispatch()
  const isComplete = useTypedSelector(({ signUp }) => isAnsweredForAll(signUp.userLiftingData, 'weakness'))

  async function makeProgram() {
    dispatch(setNavigationFlow({ navigationFlow: 'Change Program' }))
    await dispatch(changeProgram())
    openScreen('Train2Tab')
  }
  return (
    <StepPage {...step} action="GET YOUR PROGRAM" isDisabled={!isComplete} onPress={() => void makeProgram()}>
      <StyledSectionHeader>What do you struggle the most with your lifts?</StyledSectionHeader>
      <LiftAnswers field="weakness" questions={questions} />
    </StepPage>
  )
}
