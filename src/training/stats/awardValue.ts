/*
 * Words an award's value by its type: volume as a total, 'Absolute Weight' with its reps, anything
 * else as the weight alone.
 */
import { getExerciseNameByShortcode } from '#/engine/exerciseNames'
import type { AwardRecord, ExerciseSettings } from '#/model/exerciseTypes'

type ExercisesById = Readonly<Record<string, ExerciseSettings | undefined>>

/** "Squat (140 kg x 3)" */
export function formatAwardValue(award: AwardRecord, exercisesById: ExercisesById): string {
  const { lift, awardType, unit, reps, kgVolume, lbVolume, weightKG, weightLB } = award
  const name = getExerciseNameByShortcode(lift, exercisesById)
  // Any unit other than 'kg' takes the pound figures, so number and unit are chosen together.
  const isMetric = unit === 'kg'
  if (awardType === 'Volume') return `${name} (${isMetric ? kgVolume : lbVolume} ${unit})`
  const weight = `${isMetric ? weightKG : weightLB} ${unit}`
  return awardType === 'Absolute Weight' ? `${name} (${weight} x ${reps})` : `${name} (${weight})`
}
