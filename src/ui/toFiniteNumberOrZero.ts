/** No screen uses it. */
export function toFiniteNumberOrZero(value: unknown) {
  const number = Number(value)
  return Number.isFinite(number) ? number : 0
}
