import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native'
import { useContext, useEffect, useLayoutEffect, useState } from 'react'

/** The closed screens that were opened with values. */
const closed = new Set<string>()

/**
 * A browser's forward button opens a closed screen again with the values that it was opened with. They may have changed
 * since, and saving would bring the old ones back: such a screen closes before anybody sees it. Returns whether it does.
 */
export function useClosedForGood(): boolean {
  const navigation = useContext(NavigationContext)
  const { key = '', params } = useContext(NavigationRouteContext) ?? {}
  const [isClosed] = useState(() => closed.has(key))
  const hasValues = !!params && !('screen' in params) // a stack is told which of its screens to show

  useEffect(() => {
    if (hasValues) return navigation?.addListener('beforeRemove', () => void closed.add(key))
  }, [navigation, key, hasValues])
  useLayoutEffect(() => {
    if (isClosed) navigation?.dispatch({ ...StackActions.pop(), target: navigation.getState().key })
  }, [navigation, isClosed])
  return isClosed
}
