import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OlderPrescription, OlderVolumeKey, RepType } from '#/model/types'
import type { EngineLift } from './liftKinds'
import { toList } from '#/model/numberLists'

/** The key of a lift's `volume`: a rep type, raised by the intensity setting or not, or time under tension. */
export type VolumeKey = OlderVolumeKey | 'TUT'

/** Exercises that the lifter made may have no rep type. */
export const getRepType = (exerciseDetails: ExerciseSettings): RepType => exerciseDetails.repType ?? 'HR'

/** Nothing without an exercise document. Intensity 1 selects the medium and 2 the high prescriptions. */
export function repTypeFromExerciseDetails(
  exerciseDetails: ExerciseSettings | null | undefined,
  intensityPreference: number,
): OlderVolumeKey | undefined {
  if (!exerciseDetails) return undefined
  const repType = getRepType(exerciseDetails)
  if (intensityPreference === 1) return `${repType}_MEDIUM_INTENSITY`
  if (intensityPreference === 2) return `${repType}_HIGH_INTENSITY`
  return repType
}

/** A main lift's prescription under a key. An accessory's is the list of reps alone. */
export function getPrescription(
  lift: EngineLift,
  key: VolumeKey | undefined,
): Partial<OlderPrescription> | undefined {
  const entry = key && lift.volume?.[key]
  return Array.isArray(entry) ? { reps: entry } : entry || undefined
}

/** The reps of a lift as the day's overview shows them. No screen uses it. */
export function getReps(lift: EngineLift, key: VolumeKey | undefined): string | number {
  let reps: number | readonly number[] = getPrescription(lift, key)?.reps ?? [0]
  if (lift.isBridge && lift.totalReps) reps = lift.totalReps
  if (lift.isRehab) reps = toList(lift.SRI?.[1])
  if (lift.isAccessory) reps = getPrescription(lift, key)?.reps ?? [0]
  if (lift.isTaper || lift.isPrep) reps = lift.topReps ?? reps
  if (lift.isCarrying) return `${lift.distance ?? 0} yards`
  if (lift.isJumping) reps = lift.reps ?? reps
  if (typeof reps === 'number') return reps
  return reps[0] === -1 ? 'AMRAP' : reps.join(' - ')
}

/** No screen uses it. */
export function formattedRepTypeFromLift(lift: EngineLift | null | undefined, repType?: string): string {
  if (repType === 'TUT') return 'Seconds'
  if (lift?.isCarrying) return 'Distance'
  return lift?.isBridge && !lift.isJumping ? 'Total Reps' : 'Reps'
}
