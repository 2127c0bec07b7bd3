/*
 * Builds the params for logging a set of a card with one exercise. Both engines' rows pass through
 * getCommonParams, which reads this set's log and the one before it and decides whether that
 * earlier log counts; each exported builder then adds what its own engine knows.
 */
import { isBodyweight, isPerSide } from '#/data/exercises/catalogue'
import { getWeightIncrement } from '#/engine/loggedSets'
import type { LiftKind } from '#/engine/older/liftKinds'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import type { PerformanceRouteParams } from '#/navigation/routes'
import type { NewerSetRow } from '#/program/day/useOrvaneSetValues'
import type { SetRow } from '#/program/day/useSetValues'

// What a row hands to the screen that logs its set.

type Plan = PerformanceRouteParams['expectedPerformance']

/** Whether the set before says nothing about this one. */
export function ignorePreviousPerformance(
  setNumber: number,
  { reps }: Pick<Plan, 'reps'>,
  previous: Pick<SetPerformance, 'reps'> | undefined,
  benchmarkTopSetSettings: readonly string[] | undefined,
): boolean {
  // Inclusive: with two benchmark settings, numbers up to 2 ignore the set before. This check must
  // stay ahead of the next one, which would answer false for number 1.
  if (setNumber <= (benchmarkTopSetSettings?.length ?? 0)) return true
  if (setNumber === 1) return false
  // Missing or unreadable reps become NaN, which fails both comparisons below, so that set is
  // ignored. For planned reps of 8 to 10, a logged 9 counts and a logged 12 is ignored.
  const logged = Number.parseFloat(previous?.reps ?? '')
  return !(logged >= Math.min(...reps) && logged <= Math.max(...reps))
}

/** Of a card with one exercise. */
export interface CardPlace {
  lift: ProgramDayLift
  exerciseIndex: number
  currentWeek: number
  currentDay: number
  exerciseType: LiftKind
  exerciseDetails: ExerciseSettings
}

/**
 * The rest of the place, such as week and day, is passed on as it is, while exerciseDetails gives
 * only its style.
 */
function getCommonParams(
  { lift, exerciseDetails, ...place }: CardPlace,
  setIndex: number,
  expectedPerformance: Plan,
): PerformanceRouteParams {
  const previousPerformance = lift.performance?.[setIndex - 1]
  return {
    ...place,
    lift,
    setIndex,
    expectedPerformance,
    actualPerformance: lift.performance?.[setIndex],
    previousPerformance,
    ignorePreviousPerformance: ignorePreviousPerformance(
      setIndex,
      expectedPerformance,
      previousPerformance,
      lift.benchmarkTopSetSettings,
    ),
    isAccessory: lift.isAccessory,
    exerciseID: lift.exercise.exerciseShortcode!,
    exerciseStyle: exerciseDetails.style,
    is10RMTest: false,
    restTime: lift.restTime,
  }
}

export function getOlderLogParams(
  place: CardPlace,
  { set, expectedPerformance }: SetRow,
): PerformanceRouteParams {
  // These flags come with the set and hide the imported functions of the same names within this
  // function.
  const { weightIncrement, isBodyweight, isPerSide } = set
  return {
    ...getCommonParams(place, set.set, expectedPerformance),
    weightIncrement,
    isBodyweight,
    isPerSide,
  }
}

export function getNewerLogParams(place: CardPlace, row: NewerSetRow): PerformanceRouteParams {
  const { set, expectedPerformance, sameProtocolAsPreviousSet, isUsingPercentageOverride } = row
  // The newer row's flags are looked up in the catalogue by this code instead of being read from
  // the set.
  const shortcode = place.lift.exercise.exerciseShortcode
  return {
    ...getCommonParams(place, set.set, expectedPerformance),
    sameProtocolAsPreviousSet,
    isUsingPercentageOverride,
    orvaneSetType: set.type,
    currentSetPercentage: set.data.percentage?.[0],
    weightIncrement: getWeightIncrement(place.exerciseDetails),
    isBodyweight: isBodyweight(shortcode),
    isPerSide: isPerSide(shortcode),
  }
}
