import { PicturesAhead } from '#/onboarding/checkpoints/PicturesAhead'
import {
  accountSteps,
  changeOrvaneProgramCurrentUserSteps,
  changeOrvaneProgramSteps,
  changeProgramSteps,
  freshStartSteps,
  modifyIntensitySteps,
  onboardingSteps,
} from '#/onboarding/flows'
import { useTypedSelector, type RootState } from '#/state/store'
import { QuestionStack } from './QuestionStack'

const postSignUpSteps = ['SummaryOfTraining2Screen'] as const
const visitorSteps = [...accountSteps, ...onboardingSteps]

/** Who has answered everything finds the making of their program again after a restart, or its end. */
function selectResumedStep({ firebase, signUp }: RootState) {
  if (firebase.profile.isSignUpComplete) return 'SummaryOfTraining2Screen'
  return signUp.isGenerating ? 'SummaryOfTraining1Screen' : undefined
}

/** A new lifter's way to their first program. */
export function QuestionnaireStack() {
  const needsAccount = useTypedSelector(
    ({ firebase, signUp }) => signUp.navigationFlow === 'Onboarding' && !firebase.auth.uid,
  )
  const firstStep = useTypedSelector(selectResumedStep)
  return (
    <>
      <QuestionStack steps={needsAccount ? visitorSteps : onboardingSteps} firstStep={firstStep} />
      <PicturesAhead />
    </>
  )
}

export const PostSignUpStackScreens = () => <QuestionStack steps={postSignUpSteps} />

export const ChangeProgramStack = () => <QuestionStack steps={changeProgramSteps} />
export const ChangeOrvaneProgramStack = () => <QuestionStack steps={changeOrvaneProgramSteps} />
export const ChangeOrvaneProgramStackCurrentUser = () => (
  <QuestionStack steps={changeOrvaneProgramCurrentUserSteps} />
)
export const FreshStartStack = () => <QuestionStack steps={freshStartSteps} />
export const ModifyIntensityProgramStack = () => <QuestionStack steps={modifyIntensitySteps} />

export { ModifyGoalWeightStack, ModifyNutritionProgramStack } from './nutritionStacks'
