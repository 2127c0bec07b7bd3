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
  return [
    load,
    ...(reps ? [`x ${reps} ${repType}`] : []),
    ...(intensity ? [`@ ${intensity}${effortUnit}`] : []),
  ].join(' ')
}
