import type { SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { getDoneExercise } from './dayEntries'
import { isOfOtherExercise } from './loggedSets'

// A lift that is swapped between two sets holds sets of both exercises.

/** The lift as it was when a set was logged. */
export function withExerciseOf(lift: ProgramDayLift, set: SetPerformance | undefined): ProgramDayLift {
  if (!isOfOtherExercise(set, getDoneExercise(lift))) return lift
  const { exerciseShortcode } = set!
  return {
    ...lift,
    exercise: { ...lift.exercise, exerciseShortcode, blockPreferenceExerciseShortcode: null },
  }
}

/** A lift with some of its sets. */
export function withSetsWhere(
  lift: ProgramDayLift,
  isMeant: (set: SetPerformance) => boolean,
): ProgramDayLift {
  const sets = Object.entries(lift.performance ?? {}).filter(([, set]) => isMeant(set))
  return { ...lift, performance: Object.fromEntries(sets) }
}

/** A lift for each exercise that was done in its place, with that one's sets. The present exercise comes last. */
export function splitByExercise(lift: ProgramDayLift): ProgramDayLift[] {
  const present = getDoneExercise(lift)
  const sets = Object.values(lift.performance ?? {})
  const others = new Map(
    sets.filter(set => isOfOtherExercise(set, present)).map(set => [set.exerciseShortcode, set]),
  )
  if (!others.size) return [lift]
  return [...Array.from(others.values(), set => withExerciseOf(lift, set)), lift].map(each => {
    const shortcode = getDoneExercise(each)
    return withSetsWhere(each, set => (set.exerciseShortcode ?? present) === shortcode)
  })
}
