import { getSlotKind, type SlotKind } from '#/data/slots'
import type { SlotType } from '#/model/slotTypes'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { Weekday } from '#/model/types'
import type { SemanticColor } from '#/theme/schemes'

// What a list of slots is drawn with. Indices go by movement: squat, bench, deadlift, accessories.

const COLORS: readonly SemanticColor[] = ['squatData', 'benchData', 'deadliftData', 'labelSecondary']
const BACKGROUNDS: readonly SemanticColor[] = ['onSquatData', 'onBenchData', 'onDeadliftData']
const PLACEHOLDERS: readonly SemanticColor[] = ['primaryDataHigh', 'secondaryDataHigh', 'tertiaryDataHigh']

/** No screen uses it. */
export const getExerciseColorByIndex = (index: number): SemanticColor | undefined => COLORS[index]
/** No screen uses it. */
export const getExerciseBackgroundColorByIndex = (index: number): SemanticColor =>
  BACKGROUNDS[index] ?? 'labelSecondary'
export const getPlaceholderColorByIndex = (index: number): SemanticColor | undefined => PLACEHOLDERS[index]

const SUFFIXES: Record<SlotKind, string> = {
  strength: ' - Strength',
  lowerRep: ' - Acc. Lower Reps',
  higherRep: ' - Acc. Higher Reps',
  supplement: ' - Strength',
}

/** What stands behind the name of a slot such as "SQ11". */
export function getSuffix(code: string): string {
  const type = code.slice(2)
  if (!/^[123]?[1-6]$/.test(type)) return ''
  if (type === '31') return ' - Equipped'
  return SUFFIXES[getSlotKind(type as SlotType)]
}

/** No screen uses it. */
export const defaultMovementLocationList = (): Record<Weekday, string[]> =>
  Object.fromEntries(WEEK_DAYS.map(day => [day, []])) as unknown as Record<Weekday, string[]>

type DayListItem<Day> =
  | { type: 'header'; id: Day; day: Day }
  | { type: 'exercise'; id: string; exerciseName: string }

/** Each day's header with its exercises behind it. No screen uses it. */
export const transformData = <Day extends string>(days: Readonly<Record<Day, readonly string[]>>) =>
  (Object.entries(days) as [Day, readonly string[]][]).flatMap(([day, exercises]): DayListItem<Day>[] => [
    { type: 'header', id: day, day },
    ...exercises.map(exerciseName => ({
      type: 'exercise' as const,
      id: `${day}-${exerciseName}`,
      exerciseName,
    })),
  ])
