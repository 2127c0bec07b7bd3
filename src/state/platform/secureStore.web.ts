import { deviceStorage } from './deviceStorage'

/** A page has no safe place for secrets: passwords are left to the browser, which offers to keep them. */
export const secureStore = {
  getItem: deviceStorage.getItem,
  setItem: async (key: string, value: string): Promise<void> => {
    if (key !== 'PASSWORD') await deviceStorage.setItem(key, value)
  },
  removeItem: deviceStorage.removeItem,
}
