/*
 * Turns a day's lifts into the exercise names to display. Each lift first yields a code, from the
 * lifter's choice or the program's own exercise, and the code then yields a name. The functions
 * keep no state, and missing exercises or a missing day are accepted.
 */
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { exerciseNiceNames } from '#/model/movements'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { followsSlot, getSlotKey } from '../dayEntries'
import { getExerciseNameByShortcode } from '../exerciseNames'

type ExercisesById = Readonly<Record<string, Pick<ExerciseSettings, 'exerciseName'> | null | undefined>>
/** By slot key, of the day's own block type. */
type PreferencesBySlot = Readonly<Partial<Record<string, SlotPreferences>>>

/** No screen uses it. */
export const getExerciseNameFromShortCode = (
  exercisesById: ExercisesById,
  code: string,
): string | undefined => exercisesById[code]?.exerciseName

/** An exercise that nobody knows, say because the lifter has deleted it, is named after what it trains. */
function getName(exercisesById: ExercisesById, code: string, category = ''): string {
  // The lookup gives back the code itself when it finds no name, so equality means unknown. With
  // code "_Deleted" and category "GL", "_D" names nothing and "GL" gives "Glute".
  const name = getExerciseNameByShortcode(code, exercisesById)
  if (name !== code) return name
  return (
    exerciseNiceNames[code.slice(0, 2)] ?? exerciseNiceNames[category.slice(0, 2)] ?? `${code}_<undefined>`
  )
}

export const getExerciseNamesFromShortCode = (
  exercisesById: ExercisesById | null | undefined,
  codes: readonly string[],
): string[] => codes.map(code => getName(exercisesById ?? {}, code))

/** What the lifter does in a lift's place. */
function getChosenExercise(
  lift: ProgramDayLift,
  day: ProgramDay,
  preferences: PreferencesBySlot,
): string | null | undefined {
  // A lift that no longer follows its slot keeps the choice stored on the lift, so later changes
  // of preference don't rename it.
  return followsSlot(day, lift)
    ? preferences[getSlotKey(lift) ?? '']?.exercises?.exerciseShortcode
    : lift.exercise.blockPreferenceExerciseShortcode
}

export function getExerciseNamesFromProgramDay(
  exercisesById: ExercisesById | null | undefined,
  day: ProgramDay | null | undefined,
  slotPreferences: PreferencesBySlot = {},
): string[] {
  if (!day) return []
  // Main lifts come first in the result. An accessory can be replaced by a choice only if it is
  // flagged as below.
  const lifts = [
    ...(day.mainLifts ?? []).map(lift => ({ lift, hasSlot: true })),
    ...(day.accLifts ?? []).map(lift => ({ lift, hasSlot: !!lift.exercise.isOrvaneProgram })),
  ]
  return lifts.flatMap(({ lift, hasSlot }) => {
    const { exerciseShortcode, category } = lift.exercise
    const chosen = hasSlot ? getChosenExercise(lift, day, slotPreferences) : null
    // An empty choice falls through like a missing one. A lift with nothing but a category uses
    // that as its code, and one without either adds no name.
    const code = chosen || exerciseShortcode || category
    return code ? getName(exercisesById ?? {}, code, category) : []
  })
}
