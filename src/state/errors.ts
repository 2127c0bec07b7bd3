import { setDateErrorReporter } from '#/model/dates'
import { isInternetReachable } from './platform/reachability'
import { CRASH_REPORTER_ENABLED } from './settings'

/** How an asynchronous action says that it failed, in place of throwing. */
export interface ErrorMessage {
  message: string
}

/** Reports an error while the internet is reachable. Returns at once and never throws. */
export function logError(error: unknown, tag?: string, extra?: Record<string, unknown>): void {
  if (__DEV__) console.warn(`[${tag ?? 'error'}]`, error, extra ?? '')
  if (!CRASH_REPORTER_ENABLED) return
  report(error, tag, extra).catch(() => {})
}

setDateErrorReporter(logError)

async function report(error: unknown, tag?: string, extra?: Record<string, unknown>) {
  if (!(await isInternetReachable())) return
  const { captureException } = await import('./errorReporter')
  captureException(error, { ...(tag && { tags: { tag } }), extra })
}

export const createError = (message: string): ErrorMessage => ({ message })

/** An exception counts as a failure record too. */
export const isErrorMessage = (value: unknown): value is ErrorMessage =>
  typeof value === 'object' && value !== null && 'message' in value

/** A hook for debugging. It writes nothing, and nothing reads its answer. */
export const customLog = (_value: unknown, _label?: string): null => null

/** Groups of at most `size` items; an empty list gives one empty group. */
export function chunkArray<Item>(list: readonly Item[], size: number): Item[][] {
  const groups = [list.slice(0, size)]
  for (let start = size; start < list.length; start += size) groups.push(list.slice(start, start + size))
  return groups
}
