import { SQLiteStorage } from 'expo-sqlite/kv-store'

const records = new SQLiteStorage('records')

/** A few small records outside the store, read and written at once. Signing out clears all of them. */
export const storage = {
  get: (key: string): string | null => records.getItemSync(key),
  set: (key: string, value: string): void => records.setItemSync(key, value),
  remove: (key: string): void => void records.removeItemSync(key),
  clearAll: (): void => void records.clearSync(),
}
