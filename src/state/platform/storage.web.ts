import { keepsSiteData } from './siteData'

const PREFIX = 'tovrin.records/'
const memory = new Map<string, string>()

/** A few small records outside the store, read and written at once. Signing out clears all of them. */
export const storage = keepsSiteData
  ? {
      get: (key: string): string | null => localStorage.getItem(PREFIX + key),
      set: (key: string, value: string): void => localStorage.setItem(PREFIX + key, value),
      remove: (key: string): void => localStorage.removeItem(PREFIX + key),
      clearAll(): void {
        for (const key of Object.keys(localStorage)) if (key.startsWith(PREFIX)) localStorage.removeItem(key)
      },
    }
  : {
      get: (key: string): string | null => memory.get(key) ?? null,
      set: (key: string, value: string): void => void memory.set(key, value),
      remove: (key: string): void => void memory.delete(key),
      clearAll: (): void => memory.clear(),
    }
