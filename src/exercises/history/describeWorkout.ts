import type { ExerciseResult } from '#/model/exerciseTypes'

/** What was lifted in a workout. Of a meet only the load is known. */
export type Workout = Omit<ExerciseResult, 'type'>

/** "100kg x 5 reps @ 8RPE" */
export function describeWorkout(
  workout: Workout,
  effortUnit = workout.intensityType === 'rir' ? 'RIR' : 'RPE',
): string {
  const { amount, units, reps, repType = 'reps', intensity, intensityType } = workout
  const load = `${amount}${units ?? ''}`
  if (intensityType === 'yards') return `${load} x ${intensity} yards`
  // Nothing left in reserve is an effort, too.
  const hasEffort = !!intensity || (intensity === 0 && intensityType === 'rir')
  return [
    load,
    ...(reps ? [`x ${reps} ${repType}`] : []),
    ...(hasEffort ? [`@ ${intensity}${effortUnit}`] : []),
  ].join(' ')
}
