import { useRef, useSyncExternalStore } from 'react'
import { Store, type RootState } from '#/state/store'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'

const never = () => () => {}

/**
 * Like `useTypedSelector`, for what takes the whole history to work out: a tab that nobody sees stays as it was while
 * the lifter logs their sets elsewhere. `selector` must give the same result for the same state.
 */
export function useAnalytics<Result>(selector: (state: RootState) => Result): Result {
  const isSeen = useIsFocusedScreen()
  const last = useRef<{ result: Result }>(undefined)
  return useSyncExternalStore(isSeen ? Store.subscribe : never, () => {
    if (isSeen || !last.current) last.current = { result: selector(Store.getState()) }
    return last.current.result
  })
}
