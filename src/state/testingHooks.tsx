/*
 * Lets a test call a hook inside a mounted component with the app's store around it.
 */
import { Fragment, type ComponentType, type ReactNode } from 'react'
import { AppRegistry } from 'react-native'
import { Provider } from 'react-redux'
import { onTestFinished } from 'vitest'
import { Store } from './store'

/** For tests: uses a hook on a screen of its own. `current` is what it returned last. */
export function showHook<Result>(
  useHook: () => Result,
  Around: ComponentType<{ children: ReactNode }> = Fragment,
): { current?: Result } {
  // Each render refills this same object, so read `current` anew after a change: a copy taken
  // earlier keeps the old result.
  const shown: { current?: Result } = {}
  function Screen() {
    shown.current = useHook()
    return null
  }
  const App = () => (
    <Provider store={Store}>
      <Around>
        <Screen />
      </Around>
    </Provider>
  )
  AppRegistry.registerComponent('test', () => App)
  const root = document.body.appendChild(document.createElement('div'))
  const app = AppRegistry.runApplication('test', { rootTag: root }) as unknown as { unmount: () => void }
  // Vitest ties this to the running test, so `showHook` has to be called within one.
  onTestFinished(() => {
    app.unmount()
    root.remove()
  })
  return shown
}
