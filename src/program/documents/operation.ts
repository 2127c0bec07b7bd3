import { logError } from '#/state/errors'
import type { DocumentReference } from '#/state/firebase/client'
import { findUid, getUid } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { showErrorNotification } from '#/state/slices/notifications'
import type { AppDispatch, AppThunk, RootState } from '#/state/store'

interface Settings {
  /** Stands in error reports. */
  name: string
  /** What the lifter reads when it fails. Without it a failure is only reported. */
  failure?: string
  /** The same for a refusal that comes later, where whoever starts the operation tells of a failure themselves. */
  refusal?: string
  /** Covers the screen under this title, which can be empty, while the operation runs. */
  overlay?: string
  /** Milliseconds that the overlay stays after a success, so that the changed documents show first. */
  overlayStays?: number
  /** Do nothing when nobody is signed in, in place of asking them to log in. */
  quietWhenSignedOut?: boolean
}

export interface OperationContext {
  dispatch: AppDispatch
  getState: () => RootState
  /**
   * Resolves when the device holds the write, fails when it can't take it. `touched` is a document that the write
   * changes. A refusal that comes later counts as a failure of the operation, too: it is reported, and the lifter reads
   * about it.
   */
  settle: (write: Promise<unknown>, touched: DocumentReference) => Promise<void>
}

/** The signed-in user's id; without one they are asked to log in. */
export async function signedInUid(dispatch: AppDispatch): Promise<string | undefined> {
  const uid = await findUid()
  if (!uid) dispatch(showErrorNotification({ title: 'Notice', description: 'Please log in again' }))
  return uid
}

/**
 * Makes an action of something that a lifter does: it needs a signed-in user, and it never throws. Resolves with
 * whether it was done; `run` can answer false when there was nothing to do.
 */
export function operation<Arguments extends unknown[]>(
  { name, failure, refusal = failure, overlay, overlayStays = 0, quietWhenSignedOut = false }: Settings,
  run: (context: OperationContext, ...values: Arguments) => Promise<unknown>,
) {
  return (...values: Arguments): AppThunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      // With a user it begins at once: whoever signs out right after it waits for its turn.
      const uid = getUid() ?? (await (quietWhenSignedOut ? findUid() : signedInUid(dispatch)))
      if (!uid) return false
      const failed = (error: unknown, description: string | undefined) => {
        logError(error, name)
        // Whoever is there after a sign-out has nothing to do with it.
        if (description && getUid() === uid) dispatch(showErrorNotification({ description }))
      }
      const settle: OperationContext['settle'] = (write, touched) =>
        settleWrite(write, touched, error => failed(error, refusal))
      if (overlay !== undefined) dispatch(showLoading(overlay))
      try {
        const result = await run({ dispatch, getState, settle }, ...values)
        // At once, where it need not stay: the next operation may bring an overlay of its own.
        if (overlayStays) setTimeout(() => dispatch(hideLoading()), overlayStays)
        else if (overlay !== undefined) dispatch(hideLoading())
        return result !== false
      } catch (error) {
        failed(error, failure)
        if (overlay !== undefined) dispatch(hideLoading())
        return false
      }
    }
}
