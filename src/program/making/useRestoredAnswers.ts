import { useEffect } from 'react'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { rehydrateSignUpState } from './programChanges'

/**
 * For a page that leads to questionnaires: fills them with the lifter's stored answers when it opens.
 * @param overlay covers the page until then
 */
export function useRestoredAnswers({
  overlay,
  isNeeded = true,
}: { overlay?: string; isNeeded?: boolean } = {}): void {
  const dispatch = useAppDispatch()
  const hasProgram = useTypedSelector(state => selectProgram(state).programDetails !== undefined)
  useEffect(() => {
    if (!hasProgram || !isNeeded) return
    if (overlay) dispatch(showLoading(overlay))
    void dispatch(rehydrateSignUpState()).then(() => overlay && dispatch(hideLoading()))
  }, [dispatch, hasProgram, isNeeded, overlay])
}
