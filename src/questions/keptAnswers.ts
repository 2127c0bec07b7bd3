import { createContext, useContext } from 'react'
import { keepAnswer } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useStackNavigation } from './useStackNavigation'

/** Whether a questionnaire that is left half-way begins with its answers the next time. */
export const KeepsAnswersContext = createContext(false)

/** The answer that the calling screen begins with, if there is one, and how it keeps another. */
export function useKeptAnswer<Answer extends object>() {
  const keepsAnswers = useContext(KeepsAnswersContext)
  const dispatch = useAppDispatch()
  const screen = useStackNavigation().getCurrentScreenName()
  const kept = useTypedSelector(({ signUp }) => (keepsAnswers ? signUp.keptAnswers[screen] : undefined))
  return {
    kept: kept as Partial<Answer> | undefined,
    keep: (answer: Answer) => void (keepsAnswers && dispatch(keepAnswer({ screen, answer }))),
  }
}
