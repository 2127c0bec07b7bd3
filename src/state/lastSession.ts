import { logError } from './errors'
import { storage } from './platform/storage'
import type { SessionState } from './session'

const KEY = 'lastSession'

/**
 * Who used the app last, in a small record that is read at once: their first screen needn't wait for all that is saved.
 * That follows a moment later and then counts.
 */
export function readLastSession(): SessionState | undefined {
  try {
    return (JSON.parse(storage.get(KEY) ?? 'null') as SessionState | null) ?? undefined
  } catch (error) {
    logError(error, 'read last session')
    return undefined
  }
}

/** `null` for someone who has no screens of their own yet: the next start then waits until it knows more. */
export function keepLastSession(session: SessionState | null): void {
  try {
    if (!session) return storage.remove(KEY)
    const { photo: _large, ...profile } = session.profile
    const { auth, isSetUp } = session
    storage.set(KEY, JSON.stringify({ auth, profile, isSetUp, isConfirmed: false } satisfies SessionState))
  } catch (error) {
    logError(error, 'keep last session')
  }
}
