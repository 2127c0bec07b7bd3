import { del, get, set } from 'idb-keyval'

/** The browser's database: large, and answers later. */
export const deviceStorage = {
  getItem: async (key: string): Promise<string | null> => (await get<string>(key)) ?? null,
  setItem: (key: string, value: string): Promise<void> => set(key, value),
  removeItem: (key: string): Promise<void> => del(key),
}
