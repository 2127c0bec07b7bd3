/*
 * Turns one row of a combo set into the params of the logging screen: the engine supplies the
 * load, the lift what was logged before.
 */
import { getComboLoad, getRM10, type ComboSetValue } from '#/engine/comboSets'
import type { PerformanceRouteParams } from '#/navigation/routes'

/** What a row hands to the screen that logs its set. */
export function getComboLogParams(
  set: ComboSetValue,
  place: Pick<PerformanceRouteParams, 'currentWeek' | 'currentDay' | 'exerciseIndex'>,
  isComplete: boolean,
): PerformanceRouteParams {
  const { lift, exerciseDetails, is10RMTest, weightIncrement, isLastSet } = set
  // Sets count from 1 and performance is read from 0, so set 1 finds its own log at entry 0 and
  // nothing at entry -1 as the set before. The screen also gets this lowered index.
  const setIndex = set.set - 1
  const { weightToUse, unitsToUse } = getRM10(set, isComplete)
  return {
    ...place,
    isComboSet: true,
    lift,
    setIndex,
    is10RMTest,
    weightIncrement,
    isLastSet,
    isPerSide: set.isPerSide,
    expectedPerformance: {
      reps: [10],
      rpe: set.rpe,
      units: unitsToUse,
      weight: [getComboLoad(weightToUse, set)],
    },
    actualPerformance: lift.performance?.[setIndex],
    previousPerformance: lift.performance?.[setIndex - 1],
    ignorePreviousPerformance: false,
    isAccessory: lift.isAccessory,
    exerciseType: 'regularAccessory',
    exerciseID: lift.exercise.exerciseShortcode ?? '',
    exerciseStyle: exerciseDetails?.style,
    restTime: lift.restTime,
  }
}
