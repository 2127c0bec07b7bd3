/** Whether the internet is known to be reachable. */
export const isInternetReachable = async (): Promise<boolean> => navigator.onLine

/** Whether the device is known to have no connection at all. */
export const isOffline = async (): Promise<boolean> => !navigator.onLine

/** Calls whenever the device has a connection again. Returns how to stop listening. */
export function onReconnect(listener: () => void): () => void {
  window.addEventListener('online', listener)
  return () => window.removeEventListener('online', listener)
}
