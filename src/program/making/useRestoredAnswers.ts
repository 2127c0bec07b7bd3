import { useEffect } from 'react'
import { useAppDispatch, useTypedSelector, type AppThunk } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { rehydrateSignUpState } from './programChanges'

/** A new program that waits for a connection will be made of the answers that are there. */
const refillAnswers = (): AppThunk => (dispatch, getState) => {
  if (!getState().signUp.waitingChange) void dispatch(rehydrateSignUpState())
}

/** For a page that leads to questionnaires: fills them with the lifter's stored answers when it opens. */
export function useRestoredAnswers(): void {
  const dispatch = useAppDispatch()
  const hasProgram = useTypedSelector(state => selectProgram(state).programDetails !== undefined)
  useEffect(() => {
    if (hasProgram) dispatch(refillAnswers())
  }, [dispatch, hasProgram])
}
