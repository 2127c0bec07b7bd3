/*
 * Draws the nutrition questionnaires only once `useStoredAnswers` returns something truthy, and a
 * loading view without a message until then.
 */
import { modifyGoalWeightSteps, modifyNutritionSteps, type QuestionnaireStep } from '#/onboarding/flows'
import { useStoredAnswers } from '#/program/making/useStoredAnswers'
import { LoadingView } from '#/ui/LoadingView'
import { QuestionStack } from './QuestionStack'

export const ModifyGoalWeightStack = () => <StoredAnswersStack steps={modifyGoalWeightSteps} />
export const ModifyNutritionProgramStack = () => <StoredAnswersStack steps={modifyNutritionSteps} />

/**
 * The choice is made above the navigator, so no question screen mounts before the answers are
 * there.
 */
const StoredAnswersStack = ({ steps }: { steps: readonly QuestionnaireStep[] }) =>
  useStoredAnswers() ? <QuestionStack steps={steps} /> : <LoadingView text="" />
