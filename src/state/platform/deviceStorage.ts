import { Storage } from 'expo-sqlite/kv-store'

/** The device's key-value storage: large, and answers later. */
export const deviceStorage = {
  getItem: (key: string): Promise<string | null> => Storage.getItem(key),
  /** All records whose keys begin so, by their keys. */
  async getAll(prefix: string): Promise<[key: string, value: string][]> {
    const keys = (await Storage.getAllKeys()).filter(key => key.startsWith(prefix))
    const records = await Storage.multiGet(keys)
    return records.filter((record): record is [string, string] => record[1] !== null)
  },
  setItem: (key: string, value: string): Promise<void> => Storage.setItem(key, value),
  removeItem: async (key: string): Promise<void> => void (await Storage.removeItem(key)),
}
