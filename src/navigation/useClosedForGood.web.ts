import {
  NavigationContext,
  NavigationRouteContext,
  StackActions,
  type NavigationAction,
} from '@react-navigation/native'
import { useContext, useEffect, useLayoutEffect, useState } from 'react'

/** Counts what may have changed what a closed screen would show: presses, keys, and screens that the app has closed. */
let changes = 0
for (const type of ['click', 'input', 'pointerup', 'keydown'])
  window.addEventListener(type, event => void (isForBrowser(event) || changes++), true)

/** "Forward" has keys and a mouse button of its own, and stands in the menu of the right one. */
function isForBrowser({ altKey, metaKey, button = 0 }: Event & Partial<KeyboardEvent & MouseEvent>): boolean {
  return altKey || metaKey || button > 0
}

/** The closed screens, each with the count at which it may come back. */
const closed = new Map<string, number>()

/** Whether the browser's own buttons close a screen: no other screen asks for it then. */
const isBrowserStep = ({ type, source }: NavigationAction) =>
  !source && (type === 'GO_BACK' || type === 'RESET')

/**
 * A browser's forward button opens closed screens again, with the values that they were opened with. After the browser's
 * own step back that is right, as long as nothing has changed since. What the app has closed is over: saved once more, it
 * would bring old values back. Such a screen closes before anybody sees it. Returns whether it does.
 */
export function useClosedForGood(): boolean {
  const navigation = useContext(NavigationContext)
  const { key = '' } = useContext(NavigationRouteContext) ?? {}
  const [isClosed] = useState(() => {
    const stack = navigation?.getState()
    const liesOnAnother = stack?.type === 'stack' && stack.routes[0]?.key !== key // or nothing would be left
    return liesOnAnother && closed.has(key) && closed.get(key) !== changes
  })

  useEffect(() => {
    if (isClosed) return
    closed.delete(key)
    return navigation?.addListener('beforeRemove', ({ data: { action } }) => {
      closed.set(key, isBrowserStep(action) ? changes : changes++)
    })
  }, [navigation, key, isClosed])
  useLayoutEffect(() => {
    if (isClosed) navigation?.dispatch({ ...StackActions.pop(), target: navigation.getState().key })
  }, [navigation, isClosed])
  return isClosed
}
