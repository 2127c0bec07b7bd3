import { registerRootComponent } from 'expo'
import { App } from '#/app/App'
import { logError } from '#/state/errors'
import { CRASH_REPORTER_ENABLED } from '#/state/settings'

if (CRASH_REPORTER_ENABLED)
  import('#/state/errorReporter')
    .then(({ wrap }) => registerRootComponent(wrap(App)))
    .catch(error => {
      logError(error, 'error reporter')
      registerRootComponent(App)
    })
else registerRootComponent(App)
