import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { modifyGoalWeightSteps, modifyNutritionSteps, type QuestionnaireStep } from '#/onboarding/flows'
import { rehydrateSignUpState } from '#/program/making/programChanges'
import { selectProgram } from '#/program/documents/programDocuments'
import { useAppDispatch, useTypedSelector, type RootState } from '#/state/store'
import { LoadingView } from '#/ui/LoadingView'
import { QuestionStack } from './QuestionStack'

export const ModifyGoalWeightStack = () => <StoredAnswersStack steps={modifyGoalWeightSteps} />
export const ModifyNutritionProgramStack = () => <StoredAnswersStack steps={modifyNutritionSteps} />

/** Everybody has told his birthday. Targets that he has set on another device since then are newer than this one's. */
function hasNewestAnswers(state: RootState): boolean {
  const { userBioData, userNutritionData } = state.signUp
  const stored = selectProgram(state).programDetails2?.userNutritionData
  const setHere = userNutritionData.lastFineTuneMacros
  const isOutdated = setHere !== null && (stored?.lastFineTuneMacros ?? 0) > setHere
  return userBioData.birthday !== null && !isOutdated
}

/**
 * Changes a few of the stored answers and stores them all. Where this device doesn't have them, the questionnaire is filled
 * with the stored ones before the first question.
 */
function StoredAnswersStack({ steps }: { steps: readonly QuestionnaireStep[] }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFilled = useTypedSelector(hasNewestAnswers)
  const [isReady, setReady] = useState(isFilled)

  useEffect(() => {
    if (isReady) return
    void dispatch(rehydrateSignUpState()).then(isRestored =>
      isRestored ? setReady(true) : navigation.goBack(),
    )
  }, [dispatch, isReady, navigation])

  return isReady ? <QuestionStack steps={steps} /> : <LoadingView text="" />
}
