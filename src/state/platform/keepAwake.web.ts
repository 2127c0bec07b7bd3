import { useEffect } from 'react'

/** The display stays on while the caller is shown. A browser drops the lock whenever its page is hidden. */
export function useKeepAwake(): void {
  useEffect(() => {
    let lock: WakeLockSentinel | undefined
    let isShown = true
    const ask = async () => {
      if (document.visibilityState !== 'visible') return
      const granted = await navigator.wakeLock?.request('screen').catch(() => undefined) // a weak battery refuses
      if (isShown) lock = granted
      else void granted?.release()
    }
    void ask()
    document.addEventListener('visibilitychange', ask)
    return () => {
      isShown = false
      document.removeEventListener('visibilitychange', ask)
      void lock?.release()
    }
  }, [])
}
