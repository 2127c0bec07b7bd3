import * as Sentry from '@sentry/react-native'
import { CRASH_REPORTER_DSN } from './settings'

Sentry.init({ dsn: CRASH_REPORTER_DSN, enabled: Boolean(CRASH_REPORTER_DSN) })

export const { captureException, setUser, wrap } = Sentry
