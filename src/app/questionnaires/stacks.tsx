/*
 * Binds lists of steps to `QuestionStack`, one component for each way into a questionnaire.
 * `loadQuestionnaire` picks them by their export names, so renaming an export changes what its
 * callers must ask for.
 */
import { PicturesAhead } from '#/onboarding/checkpoints/PicturesAhead'
import {
  accountSteps,
  changeOrvaneProgramCurrentUserSteps,
  changeOrvaneProgramSteps,
  changeProgramSteps,
  freshStartSteps,
  modifyIntensitySteps,
  onboardingSteps,
  type QuestionnaireStep,
} from '#/onboarding/flows'
import { KeepsAnswersContext } from '#/questions/keptAnswers'
import { useTypedSelector } from '#/state/store'
import { QuestionStack } from './QuestionStack'

/**
 * `as const` keeps the literal name; a plain array would widen to strings, which are no
 * `QuestionnaireStep`.
 */
const postSignUpSteps = ['SummaryOfTraining2Screen'] as const
/**
 * The account comes first, so its steps precede the questions.
 */
const visitorSteps = [...accountSteps, ...onboardingSteps]

/** A new lifter's way to their first program. */
export function QuestionnaireStack() {
  // Both conditions must hold. Once a uid arrives in the onboarding flow, this turns false and the
  // navigator is given `onboardingSteps` alone.
  const needsAccount = useTypedSelector(
    ({ firebase, signUp }) => signUp.navigationFlow === 'Onboarding' && !firebase.auth.uid,
  )
  return (
    <>
      <QuestionStack steps={needsAccount ? visitorSteps : onboardingSteps} />
      <PicturesAhead />
    </>
  )
}

export const PostSignUpStackScreens = () => <QuestionStack steps={postSignUpSteps} />

/**
 * The context must lie around the navigator to reach its screens. The stacks for a fresh start and
 * for the intensity do without it.
 */
const ChangeStack = ({ steps }: { steps: readonly QuestionnaireStep[] }) => (
  <KeepsAnswersContext value={true}>
    <QuestionStack steps={steps} />
  </KeepsAnswersContext>
)
export const ChangeProgramStack = () => <ChangeStack steps={changeProgramSteps} />
export const ChangeOrvaneProgramStack = () => <ChangeStack steps={changeOrvaneProgramSteps} />
export const ChangeOrvaneProgramStackCurrentUser = () => (
  <ChangeStack steps={changeOrvaneProgramCurrentUserSteps} />
)
export const FreshStartStack = () => <QuestionStack steps={freshStartSteps} />
export const ModifyIntensityProgramStack = () => <QuestionStack steps={modifyIntensitySteps} />

export { ModifyGoalWeightStack, ModifyNutritionProgramStack } from './nutritionStacks'
