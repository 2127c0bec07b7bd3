import { useEffect, useState } from 'react'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { secureStore } from '#/state/platform/secureStore'

type Store = typeof secureStore

/**
 * A value kept on the device as JSON: [value, set, remove, isLoaded]. It is the default until something was read or set,
 * and a storage that fails only means that nothing is kept.
 */
function useStoredValue<Value>(store: Store, key: string, defaultValue: Value) {
  const [value, setValue] = useState(defaultValue)
  const [isLoaded, setLoaded] = useState(false)

  useEffect(() => {
    store
      .getItem(key)
      .then(text => {
        if (text !== null) setValue(JSON.parse(text) as Value)
      })
      .catch(() => {})
      .finally(() => setLoaded(true))
  }, [store, key])

  async function set(newValue: Value) {
    try {
      await store.setItem(key, JSON.stringify(newValue))
      setValue(newValue)
    } catch {}
  }

  async function remove() {
    await store.removeItem(key).catch(() => {})
    setValue(defaultValue)
    setLoaded(false)
  }

  return [value, set, remove, isLoaded] as const
}

export const useSecureStore = <Value>(key: string, defaultValue: Value) =>
  useStoredValue(secureStore, key, defaultValue)

export const useAsyncStorage = <Value>(key: string, defaultValue: Value) =>
  useStoredValue(deviceStorage, key, defaultValue)
