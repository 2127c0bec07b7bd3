/** When the lifter was last asked to rate the app, and how often they have been. */
export interface ReviewRecord {
  timesShown?: number
  lastSent?: string
}

const TWO_WEEKS = 14 * 24 * 3600 * 1000
const MOST_REPEATS = 4

/** Not before the second week, and then every two weeks at most, five times in all. */
export function isReviewDue(
  currentWeek: number,
  { timesShown = 0, lastSent }: ReviewRecord,
  now: Date,
): boolean {
  if (currentWeek <= 1) return false
  if (!timesShown) return true
  return timesShown <= MOST_REPEATS && !!lastSent && now.getTime() - Date.parse(lastSent) >= TWO_WEEKS
}
