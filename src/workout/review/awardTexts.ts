/*
 * Puts an award into one line of text: the name of the exercise, then the feat in the unit of its
 * set.
 */
import { findExercise } from '#/data/exercises/catalogue'
import type { AwardRecord, ExerciseSettings } from '#/model/exerciseTypes'

type Exercises = Readonly<Record<string, ExerciseSettings>> | undefined

function getExerciseName({ actualExerciseUsed, lift }: AwardRecord, exercises: Exercises): string {
  // The exercise that was really used goes before the one the award is filed under; `||` passes
  // over an empty string too. The catalogue is asked first, then the given settings.
  const shortcode = actualExerciseUsed || lift
  return findExercise(shortcode)?.exerciseName || exercises?.[shortcode]?.exerciseName || 'Unknown Exercise'
}

function getFeat({ awardType, unit, reps, ...award }: AwardRecord): string {
  // The record holds both units, but only that of the set is exact.
  const [weight, volume] = unit === 'lb' ? [award.weightLB, award.lbVolume] : [award.weightKG, award.kgVolume]
  const amount = `${awardType === 'Volume' ? volume : weight} ${unit}`
  return awardType === 'Absolute Weight' ? `${amount} x ${reps}` : amount
}

/** "Comp Squat (140 kg x 3)" */
export const describeAward = (award: AwardRecord, exercises: Exercises): string =>
  `${getExerciseName(award, exercises)} (${getFeat(award)})`
