/*
 * Asks for the lifting style on each lift, leaving the questions and the storing to LiftAnswers.
 */
import { useTypedSelector } from '#/state/store'
import type { StepProps } from '../flow/LegacyStack'
import { StyledSectionHeader } from '../kit/page'
import { isAnsweredForAll, LiftAnswers } from './LiftAnswers'
import { TrainingStep } from './TrainingStep'

const questions = {
  squat: { title: 'Squat style', options: ['High Bar', 'Low Bar'] },
  bench: { title: 'Bench style', options: ['Narrow grip', 'Standard grip', 'Wide grip'] },
  deadlift: { title: 'Deadlift style', options: ['Conventional', 'Sumo'] },
}

export default function UserTechnique(step: StepProps) {
  // Checks the same field that LiftAnswers writes below; the two names have to match, or the
  // button would follow other answers than those on the page.
  const isComplete = useTypedSelector(({ signUp }) => isAnsweredForAll(signUp.userLiftingData, 'style'))
  return (
    <TrainingStep {...step} isComplete={isComplete}>
      <StyledSectionHeader>What are your lifting styles?</StyledSectionHeader>
      <LiftAnswers field="style" questions={questions} />
    </TrainingStep>
  )
}
