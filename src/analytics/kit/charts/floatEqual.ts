/** Whether two numbers differ by no more than the noise of double precision. */
export function isFloatEqual(a: number, b: number): boolean {
  if (a === b) return true
  const difference = Math.abs(a - b)
  return difference < Number.EPSILON || difference <= Number.EPSILON * Math.min(Math.abs(a), Math.abs(b))
}
