/** Freezes a table through and through: its rows are shared by everyone who reads it. */
export function deepFreeze<T>(value: T): T {
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.values(value).forEach(deepFreeze)
    Object.freeze(value)
  }
  return value
}

/**
 * A table that reads like a plain frozen object, but builds each key's value when it is first read,
 * so that loading the module costs nothing.
 */
export function lazyTable<K extends string, V>(
  keys: readonly K[],
  build: (key: K) => V,
): { readonly [key in K]: V } {
  const built = new Map<K, V>()
  const table = {} as { [key in K]: V }
  for (const key of keys) {
    Object.defineProperty(table, key, {
      enumerable: true,
      get() {
        if (!built.has(key)) built.set(key, deepFreeze(build(key)))
        return built.get(key)
      },
    })
  }
  return Object.freeze(table)
}
