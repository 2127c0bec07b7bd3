import { Storage } from 'expo-sqlite/kv-store'

/** The device's key-value storage: large, and answers later. */
export const deviceStorage = {
  getItem: (key: string): Promise<string | null> => Storage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => Storage.setItem(key, value),
  removeItem: async (key: string): Promise<void> => void (await Storage.removeItem(key)),
}
