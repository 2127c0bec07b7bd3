const LOCK = 'open tabs'

/** Runs work only if no other tab has the app open. Where the browser can't tell, one may be. */
export async function whenOnlyTab(work: () => Promise<void>): Promise<void> {
  if (!('locks' in navigator)) return
  await navigator.locks.request(LOCK, { ifAvailable: true }, async lock => {
    if (lock) await work()
  })
}

/** From now on this tab counts as open, until it is closed. Where site data is blocked, locks are refused. */
export function noteOpenTab(): void {
  if ('locks' in navigator)
    navigator.locks.request(LOCK, { mode: 'shared' }, () => new Promise(() => {})).catch(() => {})
}
