/** Whether two values of documents hold the same. */
export function isSame(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false
  if (Array.isArray(a) !== Array.isArray(b)) return false
  const [x, y] = [a as Record<string, unknown>, b as Record<string, unknown>]
  const keys = Object.keys(x)
  return keys.length === Object.keys(y).length && keys.every(key => isSame(x[key], y[key]))
}

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' &&
  value !== null &&
  (Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype)

/**
 * `after`, with every part that holds the same as it did before taken from there: whoever shows an unchanged part is not
 * drawn anew.
 */
export function reuse<Value>(before: unknown, after: Value): Value {
  if (isSame(before, after)) return before as Value
  if (!isPlain(before) || !isPlain(after) || Array.isArray(before) !== Array.isArray(after)) return after
  const old = before as Record<string, unknown>
  if (Array.isArray(after)) return after.map((item, index) => reuse(old[index], item)) as Value
  return Object.fromEntries(
    Object.entries(after).map(([key, value]) => [key, reuse(old[key], value)]),
  ) as Value
}
