import type { UserProgramData } from '#/model/detailsTypes'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OlderVolumeKey, ProgramDay, ProgramWeek, Readiness } from '#/model/types'
import type { EngineLift } from './liftKinds'
import { MOVEMENT_CODES } from '#/model/movements'
import { getSetValues, isGroup, type SetValuesInput, type TodaysSets } from './olderSets'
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

/** The sets of a lift on its day. */
export function getDaySetValues({
  lift,
  exerciseDetails,
  exercises,
  day,
  week,
  userProgramData,
  ...changes
}: {
  lift: SetValuesInput['lift']
  exerciseDetails: ExerciseSettings | null | undefined
  exercises?: SetValuesInput['exercises']
  day: Pick<ProgramDay, 'readiness'> | null | undefined
  /** The day's week. */
  week: Pick<ProgramWeek, 'blockType'> | null | undefined
  userProgramData: ProgramSettings
} & Pick<SetValuesInput, 'shifter' | 'userAddedSets' | 'userRemovedSets'>): TodaysSets {
  const single: EngineLift = isGroup(lift) ? {} : lift
  return getSetValues({
    lift,
    exerciseDetails,
    exercises,
    readiness: findReadiness(single.exercise?.movement, day?.readiness),
    blockType: week?.blockType,
    programIndex: userProgramData?.programIndex ?? undefined,
    repType: getVolumeKey(single, exerciseDetails, userProgramData),
    ...changes,
  })
}
