import { createStore, del, get, promisifyRequest, set } from 'idb-keyval'
import { keepsSiteData } from './siteData'

const memory = new Map<string, string>()
const database = keepsSiteData ? createStore('keyval-store', 'keyval') : undefined

/** The browser's database: large, and answers later. Where there is none, things last as long as the page. */
export const deviceStorage = {
  getItem: async (key: string): Promise<string | null> =>
    (database ? await get<string>(key, database) : memory.get(key)) ?? null,
  /** All records whose keys begin so, by their keys. */
  async getAll(prefix: string): Promise<[key: string, value: string][]> {
    if (!database) return [...memory].filter(([key]) => key.startsWith(prefix))
    const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`)
    const [keys, values] = await database('readonly', store =>
      Promise.all([promisifyRequest(store.getAllKeys(range)), promisifyRequest(store.getAll(range))]),
    )
    return keys.map((key, index) => [key as string, values[index] as string])
  },
  setItem: async (key: string, value: string): Promise<void> =>
    database ? set(key, value, database) : void memory.set(key, value),
  removeItem: async (key: string): Promise<void> => (database ? del(key, database) : void memory.delete(key)),
}
