/*
 * Turns the program's fields of a lift into the reps, percentage, RPE and intensity of one set.
 * The three exported functions serve accessories, rehabilitation and main lifts, and the caller
 * picks one by the lift's flags. What intensity means depends on the path: an effort, a distance,
 * a weight or a fraction of a base, so a reader has to know the kind of lift and set.
 */
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { isBridgeWeek, isPreparatoryWeek } from '#/model/weekCode'
import { isBridge, isSetProgram, type EngineLift } from './liftKinds'
import { convertLoad } from '../loadUnits'
import { getExerciseUnit, readUnit } from '../loggedSets'
import { toList } from '#/model/numberLists'
import { getPrescription, getRepType, type VolumeKey } from './repTypes'
import { round } from '#/model/rounding'
import { withoutNoise, type SetKind, type SetValue } from './setValue'

type Prescription = Pick<SetValue, 'reps' | 'percentage' | 'rpe' | 'intensity'>

/** Values from the program, [0] where it has none. */
const listOrZero = (value: number | readonly number[] | null | undefined): number[] => {
  // The result is never empty, so callers may read [0] unchecked, and it is a copy, so the
  // program's own array is not shared.
  const list = toList(value)
  return list.length > 0 ? [...list] : [0]
}

export function prescribeAccessory(
  lift: EngineLift,
  exerciseDetails: ExerciseSettings,
  programIndex: number,
  weekCode: string,
): Prescription {
  const effort = listOrZero(lift.intensity)
  const reps = listOrZero(getPrescription(lift, getRepType(exerciseDetails))?.reps)
  // Accessories have no share of a max: the percentage is a fixed -1, and the effort fills both
  // rpe and intensity.
  const prescription = { reps, percentage: [-1], rpe: effort, intensity: effort }
  // This comes before the categories, so core work in a taper gets topReps as well.
  if (isSetProgram(lift)) return { ...prescription, reps: listOrZero(lift.topReps), intensity: [4] }

  // Powerbuilding programs set the effort themselves, except around their blocks.
  const isStandard = programIndex === 0 || isBridgeWeek(weekCode) || isPreparatoryWeek(weekCode)
  switch (lift.exercise?.category) {
    case 'AB': {
      const seconds = exerciseDetails.style === 'TUT' ? lift.volume?.TUT : undefined
      const standardEffort = isStandard && { rpe: [2, 3], intensity: [2, 3] }
      return { ...prescription, reps: seconds ? [...seconds] : reps, ...standardEffort }
    }
    case 'JP':
      return { ...prescription, reps: listOrZero(lift.reps) }
    case 'CE':
      return { ...prescription, reps: listOrZero(lift.distance), intensity: listOrZero(lift.distance) }
    default:
      return prescription
  }
}

/** Rehabilitation loads are fractions of the competition lift's max. */
export function prescribeRehab(
  lift: EngineLift,
  exerciseDetails: ExerciseSettings,
  competitionLift: ExerciseSettings | null | undefined,
): Prescription {
  const [, reps, fraction = 0] = lift.SRI ?? []
  const max = competitionLift?.max
  const prescription = { reps: listOrZero(reps), percentage: [fraction], rpe: [6] }
  // Without a max the list stays empty, where [0] would read as a load of zero.
  if (!max?.amount) return { ...prescription, intensity: [] }
  const units = readUnit(max.units)
  // Rounding happens in the unit of the max, before the conversion: 200 kg × 0.5 gives 100 kg,
  // which is then converted to the exercise's unit.
  const weight = round(withoutNoise(max.amount * fraction), units === 'lb' ? 5 : 2.5)
  return { ...prescription, intensity: [convertLoad(weight, units, getExerciseUnit(exerciseDetails))] }
}

function prescribeSetProgram(lift: EngineLift, isDropSet: boolean): Omit<Prescription, 'intensity'> {
  // For top sets this is false, and || then falls back to the top set's value, as it does for a
  // drop value of 0.
  const dropReps = isDropSet && toList(lift.dropRepAdj)[0]
  const dropPercentage = isDropSet && toList(lift.dropPercentage)[0]
  return {
    reps: listOrZero(dropReps || lift.topReps),
    percentage: listOrZero(dropPercentage || lift.topPercentage),
    rpe: isDropSet ? listOrZero(lift.dropRPE) : [8],
  }
}

function prescribeReps(
  lift: EngineLift,
  type: SetKind,
  volumeKey: VolumeKey | undefined,
): Omit<Prescription, 'intensity'> {
  const isDropSet = type === 'dropSet'
  if (isSetProgram(lift)) return prescribeSetProgram(lift, isDropSet)
  if (isBridge(lift)) {
    return {
      reps: listOrZero(lift.repsPerSet),
      percentage: listOrZero(lift.percentage),
      rpe: listOrZero(lift.rpe),
    }
  }
  const { reps, percentage, rpe } = getPrescription(lift, volumeKey) ?? {}
  const dropReps = isDropSet && toList(lift.dropRepAdj)[0]
  // Unlike the reps above, a stored percentage of 0 is kept, because ?? falls back only when there
  // is none.
  const dropPercentage = isDropSet ? toList(lift.dropPercentage)[0] : undefined
  return {
    reps: listOrZero(dropReps || reps),
    percentage: listOrZero(dropPercentage ?? percentage),
    rpe: isDropSet ? [6] : listOrZero(rpe),
  }
}

export function prescribeMainLift(
  lift: EngineLift,
  type: SetKind,
  volumeKey: VolumeKey | undefined,
  exerciseDetails: ExerciseSettings,
  shifter: number,
): Prescription {
  const prescription = prescribeReps(lift, type, volumeKey)
  const { percentage, rpe } = prescription
  // A shifter of 0 leaves the max as the base, while -1 rules it out even if a max is known.
  // Without a base a top set planned at 0.8 and RPE 7 gets 7 as its intensity; a drop set keeps
  // its percentage either way.
  const hasBase = shifter > 0 || (shifter !== -1 && (exerciseDetails.max?.amount ?? 0) > 0)
  const usesPercentage = type === 'dropSet' || (hasBase && percentage[0]! > 0)
  return { ...prescription, intensity: usesPercentage ? percentage : rpe }
}
