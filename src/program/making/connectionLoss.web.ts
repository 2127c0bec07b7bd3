/** Calls once the device reports that it has lost its connection. Returns how to stop listening. */
export function onConnectionLoss(listener: () => void): () => void {
  window.addEventListener('offline', listener)
  return () => window.removeEventListener('offline', listener)
}
