const MOST_SETS_AT_ONCE = 8

/**
 * Shares weekly sets evenly over slots or sessions; what is left over goes to the first ones. Nobody gets less than
 * one set or more than eight.
 */
export function shareSets(total: number, places: number): number[] {
  const each = Math.floor(total / places)
  const leftOver = total - each * places
  return Array.from({ length: places }, (_, index) =>
    Math.min(Math.max(each + (index < leftOver ? 1 : 0), 1), MOST_SETS_AT_ONCE),
  )
}
