/*
 * Works out the fields to store after one lift's frequency has changed: the mode, that lift's own
 * field and all three frequencies packed into one number.
 */
import type { AdvisedFrequency } from '#/engine/split/advisedFrequency'
import type { OrvaneBlockTypePreference } from '#/model/detailsTypes'
import type { CompetitionLift } from '#/model/types'

/**
 * Must already hold the new value of the changed lift.
 */
export type LiftFrequencies = Readonly<Record<CompetitionLift, number>>

type Advice = Pick<
  AdvisedFrequency,
  'defaultOrvaneSquatFrequency' | 'defaultOrvaneBenchFrequency' | 'defaultOrvaneDeadliftFrequency'
>

/** What a block stores when the lifter has `changed` the frequency of a lift. */
export function chooseFrequency(
  frequencies: LiftFrequencies,
  changed: CompetitionLift,
  advised: Advice,
): Partial<OrvaneBlockTypePreference> {
  const { squat, bench, deadlift } = frequencies
  const isAdvised =
    squat === advised.defaultOrvaneSquatFrequency &&
    bench === advised.defaultOrvaneBenchFrequency &&
    deadlift === advised.defaultOrvaneDeadliftFrequency
  // Squat 2, bench 4 and deadlift 2 are joined as text into 242, so each needs to be a single
  // digit for the places to keep their meaning.
  return {
    mode: isAdvised ? 'system' : 'collaborative',
    [`${changed}Frequency`]: frequencies[changed],
    frequency: Number(`${squat}${bench}${deadlift}`),
  }
}
