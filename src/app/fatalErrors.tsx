import { reloadAppAsync } from 'expo'
import { Component, type ReactNode } from 'react'
import { Platform } from 'react-native'
import { logError } from '#/state/errors'
import { showAlert } from '#/state/platform/alert'

let shown = false

async function offerRestart() {
  if (shown) return
  shown = true
  await showAlert(
    'Unexpected error occurred',
    'We have reported this to our team! Please press the restart button to "Restart" the app.',
    [{ text: 'Restart' }],
  )
  shown = false
  await reloadAppAsync()
}

/** Reports whatever nobody caught; after a fatal error the app can only restart. */
export function catchUncaughtErrors() {
  if (Platform.OS === 'web') {
    window.addEventListener('error', event => logError(event.error ?? event.message, 'uncaught'))
    window.addEventListener('unhandledrejection', event => logError(event.reason, 'unhandled rejection'))
    return
  }
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    logError(error, 'uncaught')
    if (isFatal) offerRestart().catch(logError)
  })
}

/** A screen that fails to draw takes the whole app down: nothing is left on it to press. */
export class FatalErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }
  static getDerivedStateFromError = () => ({ failed: true })
  override componentDidCatch(error: Error) {
    logError(error, 'render')
    offerRestart().catch(logError)
  }
  override render() {
    return this.state.failed ? null : this.props.children
  }
}
