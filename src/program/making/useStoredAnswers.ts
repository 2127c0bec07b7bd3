import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useAppDispatch, useTypedSelector, type RootState } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { rehydrateSignUpState } from './programChanges'

/**
 * No program is made without a height. Targets that the lifter has set on another device since then are newer than
 * this one's.
 */
function hasNewestAnswers(state: RootState): boolean {
  const { userBioData, userNutritionData } = state.signUp
  const stored = selectProgram(state).programDetails2?.userNutritionData
  const setHere = userNutritionData.lastFineTuneMacros
  const isOutdated = setHere !== null && (stored?.lastFineTuneMacros ?? 0) > setHere
  return userBioData.height !== null && !isOutdated
}

interface StoredAnswers {
  /** Answers on this device may have been given and never stored. */
  isAlwaysFilled?: boolean
}

/**
 * For a questionnaire that changes a few of the stored answers and stores them all: whether it can begin. Where this
 * device doesn't have them, it is filled with the stored ones before. Without a program it closes.
 */
export function useStoredAnswers({ isAlwaysFilled = false }: StoredAnswers = {}): boolean {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFilled = useTypedSelector(state => hasNewestAnswers(state) && !isAlwaysFilled)
  const [isReady, setReady] = useState(isFilled)

  useEffect(() => {
    if (isReady) return
    void dispatch(rehydrateSignUpState()).then(isRestored =>
      isRestored ? setReady(true) : navigation.goBack(),
    )
  }, [dispatch, isReady, navigation])

  return isReady
}
