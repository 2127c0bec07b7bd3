import type { UserProgramData } from '#/model/detailsTypes'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OlderVolumeKey, ProgramDay, ProgramWeek, Readiness } from '#/model/types'
import type { EngineLift } from './liftKinds'
import { MOVEMENT_CODES } from '#/model/movements'
import { getSetValues, type SetValuesInput, type TodaysSets } from './olderSets'
import { repTypeFromExerciseDetails } from './repTypes'

// What the older engine takes from the day and the program's settings.

const NEUTRAL = 2

/** The readiness of a movement; accessories are always neutral. */
export function findReadiness(
  movementCode: string | null | undefined,
  readiness: Readiness | undefined,
): number {
  return readiness?.[MOVEMENT_CODES.findIndex(code => code === movementCode)] ?? NEUTRAL
}

type ProgramSettings = Partial<UserProgramData> | null | undefined

/** Each main lift may have an intensity of its own. */
function getIntensityPreference(lift: EngineLift, settings: ProgramSettings): number {
  const own = {
    SQ: settings?.intensitySquat,
    BN: settings?.intensityBench,
    DL: settings?.intensityDeadlift,
  }[lift.exercise?.category?.slice(0, 2) ?? '']
  return own ?? settings?.intensity ?? 0
}

/** The key of the prescription that applies to the lifter. */
export const getVolumeKey = (
  lift: EngineLift,
  exerciseDetails: ExerciseSettings | null | undefined,
  settings: ProgramSettings,
): OlderVolumeKey | undefined =>
  repTypeFromExerciseDetails(exerciseDetails, getIntensityPreference(lift, settings))

/** The sets of a lift as its day plans them, without the workout's added and removed sets. */
export function getSimplifiedSetValues({
  lift,
  exerciseDetails,
  exercises,
  day,
  week,
  userProgramData,
  shifter,
}: {
  lift: EngineLift
  exerciseDetails: ExerciseSettings | null | undefined
  exercises?: SetValuesInput['exercises']
  day: ProgramDay | null | undefined
  /** The day's week. */
  week: Pick<ProgramWeek, 'blockType'> | null | undefined
  userProgramData: ProgramSettings
  shifter?: SetValuesInput['shifter']
}): TodaysSets {
  return getSetValues({
    lift,
    exerciseDetails,
    exercises,
    readiness: findReadiness(lift.exercise?.movement, day?.readiness),
    blockType: week?.blockType,
    shifter,
    programIndex: userProgramData?.programIndex ?? undefined,
    repType: getVolumeKey(lift, exerciseDetails, userProgramData),
  })
}
