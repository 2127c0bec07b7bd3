/** Stored values that may be one value or a list of them. */
export function toList<T>(value: T | readonly T[] | null | undefined): readonly T[] {
  if (value === null || value === undefined) return []
  return Array.isArray(value) ? (value as readonly T[]) : [value as T]
}

/** The mean as it is; `averages` rounds it. */
export const average = (list: readonly number[]): number =>
  list.reduce((sum, value) => sum + value, 0) / list.length

export const clamp = (value: number, low: number, high: number): number =>
  Math.min(Math.max(value, low), high)

/** "8-10". A range with equal ends is one number. */
export const formatRange = (values: readonly number[], separator = '-'): string =>
  [...new Set(values)].join(separator)
