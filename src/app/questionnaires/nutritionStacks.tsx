import { modifyGoalWeightSteps, modifyNutritionSteps, type QuestionnaireStep } from '#/onboarding/flows'
import { useStoredAnswers } from '#/program/making/useStoredAnswers'
import { QuestionCount } from '#/questions/useStackNavigation'
import { LoadingView } from '#/ui/LoadingView'
import { QuestionStack } from './QuestionStack'

/** Only who has kept their weight so far is asked how fast to change it. */
export const ModifyGoalWeightStack = () => (
  <QuestionCount value={modifyGoalWeightSteps.indexOf('WeightChangeScreen')}>
    <StoredAnswersStack steps={modifyGoalWeightSteps} />
  </QuestionCount>
)
export const ModifyNutritionProgramStack = () => <StoredAnswersStack steps={modifyNutritionSteps} />

const StoredAnswersStack = ({ steps }: { steps: readonly QuestionnaireStep[] }) =>
  useStoredAnswers() ? <QuestionStack steps={steps} /> : <LoadingView text="" />
