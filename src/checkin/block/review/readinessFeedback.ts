/*
 * Turns a lift's mean readiness into one sentence. The mean first becomes a bucket from 1 to 6,
 * which then picks from a list ordered from unknown to highest; only the top entry differs by
 * lift.
 */
import type { CompetitionLift } from '#/model/types'

const LIFT_NAMES: Readonly<Record<CompetitionLift, string>> = {
  squat: 'squat',
  bench: 'bench press',
  deadlift: 'deadlift',
}

const UNKNOWN =
  'I do not have enough readiness information to adjust training - keep logging workouts and I will adjust training as I gather more information.'
const LOW = 'it’s possible we could use less training volume as you routinely reported low readiness.'
const RIGHT = 'we’re right where we want to be.'
const HIGH = 'we might be able to train harder as your readiness was routinely high!'

/** From "no answers" (1) to "always ready" (6). */
function getReadinessBucket(readiness: number): number {
  // The negated test also catches NaN, which `readiness <= 0` would let through.
  if (!(readiness > 0)) return 1
  // Counts the limits reached: 2.25 reaches two of them, so it gives 4, while 2.24 reaches one and
  // gives 3.
  return 2 + [1.5, 2.25, 3.5, 4.25].filter(limit => readiness >= limit).length
}

const ALWAYS_READY: Readonly<Record<CompetitionLift, string>> = { squat: RIGHT, bench: HIGH, deadlift: HIGH }

/** What a block's mean readiness says about a lift's training. */
export function getReadinessFeedback(lift: CompetitionLift, readiness: number): string {
  const feedback = [UNKNOWN, LOW, LOW, RIGHT, HIGH, ALWAYS_READY[lift]][getReadinessBucket(readiness) - 1]!
  return `For ${LIFT_NAMES[lift]}, ${feedback}`
}
