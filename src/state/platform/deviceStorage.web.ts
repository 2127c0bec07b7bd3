import { del, get, set } from 'idb-keyval'

const memory = new Map<string, string>()
const isThere = typeof indexedDB !== 'undefined'

/** The browser's database: large, and answers later. Where there is none, things last as long as the page. */
export const deviceStorage = {
  getItem: async (key: string): Promise<string | null> =>
    (isThere ? await get<string>(key) : memory.get(key)) ?? null,
  setItem: async (key: string, value: string): Promise<void> =>
    isThere ? set(key, value) : void memory.set(key, value),
  removeItem: async (key: string): Promise<void> => (isThere ? del(key) : void memory.delete(key)),
}
