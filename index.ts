/*
 * Registers the app's root component. With crash reports enabled, the reporter is loaded first and
 * gets the store before the wrapped app is registered; if that fails, the error is logged and the
 * app starts without it.
 */
import { registerRootComponent } from 'expo'
import type { ComponentType } from 'react'
import { App } from '#/app/App'
import { drawAtOnce } from '#/app/start/drawAtOnce'
import { logError } from '#/state/errors'
import { CRASH_REPORTER_ENABLED } from '#/state/settings'
import { rootReducer, Store } from '#/state/store'

const register = (component: ComponentType) => drawAtOnce(() => registerRootComponent(component))

if (CRASH_REPORTER_ENABLED)
  import('#/state/errorReporter')
    .then(({ reportStore, wrap }) => {
      reportStore(Store, rootReducer)
      register(wrap(App))
    })
    .catch(error => {
      logError(error, 'error reporter')
      register(App)
    })
else register(App)
