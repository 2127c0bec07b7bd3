import type { UnknownAction } from '@reduxjs/toolkit'
import type { SignUpState } from '#/state/slices/signUp'
import { Store, useAppDispatch, useTypedSelector, type AppThunk } from '#/state/store'
import { SingleChoiceQuestion, type SingleChoice } from './SingleChoiceQuestion'
import { useStackNavigation } from './useStackNavigation'

export interface StoredChoice extends Omit<SingleChoice, 'onBackPress'> {
  /** The position of the stored answer. */
  read: (answers: SignUpState) => number | null | undefined
  /** The actions that store an answer. */
  store: (index: number, answers: SignUpState) => UnknownAction | UnknownAction[]
  /** Names the screen that follows, where it is not the next one of the stack. */
  next?: (index: number, answers: SignUpState) => string | undefined
  /** What Back does in place of leading to the screen before. */
  onBack?: () => AppThunk<unknown>
}

/** Makes the screen of a question whose answer, one of a list, goes into the questionnaire's state. */
export const singleChoiceScreen = ({ read, store, next, onBack, ...question }: StoredChoice) =>
  function SingleChoiceScreen() {
    const dispatch = useAppDispatch()
    const { goOn } = useStackNavigation()
    const answer = useTypedSelector(({ signUp }) => read(signUp))

    function submit(index: number) {
      const { signUp } = Store.getState()
      ;[store(index, signUp)].flat().forEach(action => dispatch(action))
      goOn(next?.(index, signUp))
    }
    return (
      <SingleChoiceQuestion
        {...question}
        answer={answer}
        onSubmit={submit}
        onBackPress={onBack && (() => void dispatch(onBack()))}
      />
    )
  }
