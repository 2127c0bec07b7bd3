/*
 * Holds the named progressions and answers questions about them in both directions: from a name to
 * its steps, and from a list of steps back to a name. Names may come from stored settings, so the
 * lookups by name all go through one function that accepts unknown ones, and the getters then fall
 * back to six zeros. They return the table's own lists rather than copies, so callers must not
 * change them.
 */
import { deepFreeze } from '#/model/table'
import type { ProgressionSteps } from '#/model/slotTypes'

/** Six steps, for the weeks T1, T2, 1, 2, 3 and 4 of a block. */
interface ProgressionPattern {
  /** Fractions of the max. */
  LoadProgression: ProgressionSteps
  /** null: the pattern exists for effort only. */
  RepProgression: ProgressionSteps | null
  /**
   * Shares its list with the reps in `createPattern`, so the two are either both there or both
   * null.
   */
  SetProgression: ProgressionSteps | null
  RirProgression: ProgressionSteps
  RpeProgression: ProgressionSteps
  /** Other RPE steps that count as this pattern too. */
  RpeProgressionAlt?: ProgressionSteps
}

/**
 * Steps for reps and sets are one argument because they are the same numbers in these patterns.
 */
const createPattern = (
  LoadProgression: ProgressionSteps,
  repsOrSets: ProgressionSteps | null,
  RirProgression: ProgressionSteps,
  RpeProgression: ProgressionSteps,
): ProgressionPattern => ({
  LoadProgression,
  RepProgression: repsOrSets,
  SetProgression: repsOrSets,
  RirProgression,
  RpeProgression,
})

const NO_STEPS: ProgressionSteps = [0, 0, 0, 0, 0, 0]
const PLATEAU_RPE: ProgressionSteps = [-2, -1.5, -1, 0, 0, 0]

/** In the order in which patterns are listed and recognised. */
// prettier-ignore
const PROGRESSION_DATA = deepFreeze({
  '+1 INT (Plateau)': {
    ...createPattern([-0.025, -0.0125, 0, 0.025, 0.05, 0.05], [-2, -1, 0, 1, 2, 2], [1, 0.5, 0, -1, -2, -2], PLATEAU_RPE),
    RpeProgressionAlt: PLATEAU_RPE,
  },
  '+1 INT (Linear)': createPattern([-0.025, -0.0125, 0, 0.025, 0.05, 0.075], [-2, -1, 0, 1, 2, 3], [1, 0.5, 0, -1, -2, -3], [-1, -0.5, 0, 1, 2, 3]),
  '+0.5 INT (Linear)': createPattern([-0.025, -0.0125, 0, 0.0125, 0.025, 0.0375], null, [1, 0.5, 0, -0.5, -1, -1.5], [-1, -0.5, 0, 0.5, 1, 1.5]),
  'Static': createPattern(NO_STEPS, NO_STEPS, NO_STEPS, NO_STEPS),
  '-0.5 INT (Linear)': createPattern([0.025, 0.0125, 0, -0.0125, -0.025, -0.0375], null, [-1, -0.5, 0, 0.5, 1, 1.5], [1, 0.5, 0, -0.5, -1, -1.5]),
  '-1 INT (Linear)': createPattern([0.025, 0.0125, 0, -0.025, -0.05, -0.075], [2, 1, 0, -1, -2, -3], [-1, -0.5, 0, 1, 2, 3], [1, 0.5, 0, -1, -2, -3]),
  '+1 INT (Inverted Plateau)': createPattern([-0.025, -0.0125, 0, 0, 0.025, 0.025], [-2, -1, 0, 0, 1, 1], [1, 0.5, 0, 0, -1, -1], [-1, -0.5, 0, 0, 1, 1]),
  '-1 INT (Inverted Plateau)': createPattern([0.025, 0.0125, 0, 0, -0.025, -0.025], [2, 1, 0, 0, -1, -1], [-1, -0.5, 0, 0, 1, 1], [1, 0.5, 0, 0, -1, -1]),
  'Alternating A': createPattern([-0.0125, -0.025, 0, 0.05, 0.025, 0.075], null, [0.5, 1, 0, -2, -1, -3], [-0.5, -1, 0, 2, 1, 3]),
  'Alternating B': createPattern([-0.025, -0.0125, 0.05, 0.025, 0.075, 0], null, [1, 0.5, -2, -1, -3, 0], [-1, -0.5, 2, 1, 3, 0]),
  'Pacing A': createPattern([-0.025, -0.0125, 0, 0.025, 0.05, -0.025], [-2, -1, 0, 1, 2, -1], [1, 0.5, 0, -1, -2, -1], [-1, -0.5, 0, 1, 2, -1]),
  'Pacing B': createPattern([-0.025, -0.0125, 0, 0.025, 0.05, 0.025], [-2, -1, 0, 1, 2, 1], [1, 0.5, 0, -1, -2, 1], [-1, -0.5, 0, 1, 2, 1]),
} satisfies Record<string, ProgressionPattern>)

/**
 * Taken from the table's keys, so a pattern added there is a valid name at once.
 */
export type ProgressionName = keyof typeof PROGRESSION_DATA

/** The names come from stored settings too, so a name may be unknown. */
function getProgressionData(name: string): ProgressionPattern | null {
  // Looks at own keys alone: a stored name such as "toString" would otherwise be found on the
  // prototype and pass for a pattern.
  return Object.hasOwn(PROGRESSION_DATA, name) ? PROGRESSION_DATA[name as ProgressionName] : null
}

/**
 * An unknown name gives zeros, so the base values stay unchanged.
 */
export const getLoadProgression = (name: string) => getProgressionData(name)?.LoadProgression ?? NO_STEPS
/**
 * Zeros also stand in for a pattern whose reps are null; `hasRepProgression` tells that case from
 * "Static".
 */
export const getRepProgression = (name: string) => getProgressionData(name)?.RepProgression ?? NO_STEPS
export const getSetProgression = (name: string) => getProgressionData(name)?.SetProgression ?? NO_STEPS
export const getRirProgression = (name: string) => getProgressionData(name)?.RirProgression ?? NO_STEPS
export const getRpeProgression = (name: string) => getProgressionData(name)?.RpeProgression ?? NO_STEPS

/**
 * An unknown name gives undefined here, not null, and so counts as having rep steps: the zeros of
 * "Static".
 */
export const hasRepProgression = (name: string) => getProgressionData(name)?.RepProgression !== null
export const hasSetProgression = (name: string) => getProgressionData(name)?.SetProgression !== null // no screen uses it

/**
 * The lengths are compared first, so a shorter list of zeros is not "Static" by equality, and a
 * missing list matches nothing.
 */
const isSame = (a: readonly number[], b: readonly number[] | null | undefined) =>
  a.length === b?.length && a.every((step, index) => step === b[index])

/** The first pattern with these rep or RPE steps; steps of the lifter's own count as "Static". */
export function findProgressionType(
  steps: readonly number[] | null | undefined,
  isRpe = false,
): ProgressionName {
  // Keys come in the order in which the table lists them, which decides between patterns with
  // equal steps.
  const names = Object.keys(PROGRESSION_DATA) as ProgressionName[]
  const found = names.find(name => {
    // Typed as the general pattern because `RpeProgressionAlt` isn't in all entries.
    const { RepProgression, RpeProgression, RpeProgressionAlt }: ProgressionPattern = PROGRESSION_DATA[name]
    const candidates = isRpe ? [RpeProgression, RpeProgressionAlt] : [RepProgression]
    // Null steps match nothing and end as "Static". Rep steps of [-2, -1, 0, 1, 2, 3] pass the
    // plateau, which ends in 2, and give "+1 INT (Linear)".
    return steps && candidates.some(candidate => isSame(steps, candidate))
  })
  return found ?? 'Static'
}
