/**
 * Offers lighter and heavier alternatives to a programmed rep range by moving along a ladder of
 * usual rep counts.
 */
const REP_LADDER = [1, 2, 3, 4, 5, 6, 8, 10, 12, 15, 20, 25, 30]

/** Five rep ranges for the work sets, from lower to higher; the third is the programmed one. */
export function generateWorkingSetsData(reps: readonly number[] | null | undefined): number[][] {
  if (!reps?.length) return [[1], [2], [3], [4], [5]]
  const low = Math.min(...reps)
  const high = Math.max(...reps)
  // A single count moves by one rep and ignores the ladder.
  if (reps.length === 1) {
    return [Math.max(low - 2, 1), Math.max(low - 1, 1), low, low + 1, low + 2].map(count => [count])
  }

  const below = REP_LADDER.filter(count => count < low)
  const above = REP_LADDER.filter(count => count > high)
  const down = Math.max(below.at(-1) ?? low - 1, 1)
  const furtherDown = Math.max(below.at(-2) ?? low - 2, 1)
  const up = above[0] ?? high + 3
  const isOnLadder = REP_LADDER.includes(low) && REP_LADDER.includes(high)
  // Past the ladder's end fixed distances take over: 25 to 30 is followed by 30 to 33 and 33 to
  // 38.
  const furtherUp = above[1] ?? (isOnLadder ? high + 8 : up + 3)
  return [
    [furtherDown, down],
    [down, low],
    [low, high],
    [high, up],
    [up, furtherUp],
  ]
}
