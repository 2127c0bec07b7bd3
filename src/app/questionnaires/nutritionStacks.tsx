import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { modifyGoalWeightSteps, modifyNutritionSteps, type QuestionnaireStep } from '#/onboarding/flows'
import { rehydrateSignUpState } from '#/program/programChanges'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { LoadingView } from '#/ui/LoadingView'
import { QuestionStack } from './QuestionStack'

export const ModifyGoalWeightStack = () => <StoredAnswersStack steps={modifyGoalWeightSteps} />
export const ModifyNutritionProgramStack = () => <StoredAnswersStack steps={modifyNutritionSteps} />

/**
 * Changes a few of the stored answers and stores them all. On a device where none have been given, the questionnaire is
 * filled with the stored ones before the first question.
 */
function StoredAnswersStack({ steps }: { steps: readonly QuestionnaireStep[] }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  // Everybody has answered this one.
  const isFilled = useTypedSelector(({ signUp }) => signUp.userBioData.birthday !== null)
  const [isReady, setReady] = useState(isFilled)

  useEffect(() => {
    if (isReady) return
    void dispatch(rehydrateSignUpState()).then(isRestored =>
      isRestored ? setReady(true) : navigation.goBack(),
    )
  }, [dispatch, isReady, navigation])

  return isReady ? <QuestionStack steps={steps} /> : <LoadingView text="" />
}
