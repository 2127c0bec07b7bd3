import { useEffect } from 'react'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { rehydrateSignUpState } from './programChanges'

/** For a page that leads to questionnaires: fills them with the lifter's stored answers when it opens. */
export function useRestoredAnswers(): void {
  const dispatch = useAppDispatch()
  const hasProgram = useTypedSelector(state => selectProgram(state).programDetails !== undefined)
  useEffect(() => {
    if (hasProgram) void dispatch(rehydrateSignUpState())
  }, [dispatch, hasProgram])
}
