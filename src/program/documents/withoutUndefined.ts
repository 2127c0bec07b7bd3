const isPlain = (value: object) => Object.getPrototypeOf(value) === Object.prototype

/** A copy in which absent fields are truly absent, as in the database. Times and other objects stay what they are. */
export function withoutUndefined<Value>(value: Value): Value
export function withoutUndefined(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutUndefined)
  if (typeof value !== 'object' || value === null || !isPlain(value)) return value
  return Object.fromEntries(
    Object.entries(value).flatMap(([key, inner]) =>
      inner === undefined ? [] : [[key, withoutUndefined(inner)]],
    ),
  )
}
