const MOST_SETS_AT_ONCE = 8

/**
 * Shares weekly sets evenly over slots or sessions; what is left over goes to the first ones. Nobody gets less than
 * one set, or more than eight as long as the `chosen` weekly sets need no more.
 */
export function shareSets(total: number, places: number, chosen = 0): number[] {
  const each = Math.floor(total / places)
  const leftOver = total - each * places
  const most = Math.max(MOST_SETS_AT_ONCE, Math.ceil(chosen / places))
  return Array.from({ length: places }, (_, index) =>
    Math.min(Math.max(each + (index < leftOver ? 1 : 0), 1), most),
  )
}
