/*
 * Turns a week and its stored day documents into plain data, without touching the store. Each day
 * document is first reduced to a nested day with its exercises, and the flat list of headers and
 * exercises is then built from those nested days, so both views hold the same days in the same
 * order. The original lift and exercise objects travel along by reference in both.
 */
import type { LiftExercise, ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'

// One week of the program, laid out for the screens that edit or sum it up.

type ExerciseCodes = Pick<
  LiftExercise,
  'exerciseShortcode' | 'blockPreferenceExerciseShortcode' | 'category' | 'weakness' | 'movement'
>
type LiftSettings = Pick<ProgramDayLift, 'isOrvaneProgram' | 'sets' | 'liftID' | 'volume' | 'isAccessory'>

interface SourceLift {
  mainLiftType: ProgramDayLift['type']
  fullExercise: LiftExercise
  fullMainLift: ProgramDayLift
}

export interface WeekExercise extends ExerciseCodes, LiftSettings, SourceLift {
  /** The exercise that is really done. */
  finalExerciseShortcode: string | undefined
  type: LiftExercise['type']
  /** Position in the day's main lifts. */
  index: number
}

interface WeekProgramDay extends Pick<
  ProgramDay,
  'accLifts' | 'blockType' | 'cycleID' | 'status' | 'week' | 'movements'
> {
  /** From 1. */
  day: number
  /** The day document's id. */
  dayKey: string
  exercises: WeekExercise[]
}

export interface WeekHeaderItem {
  id: string
  type: 'header'
  day: number
  tag: string
  description: string
}

export interface WeekExerciseItem extends ExerciseCodes, LiftSettings, SourceLift {
  id: string
  type: 'exercise'
  /** The code of the exercise that is really done. */
  exerciseName: string | undefined
  exerciseType: LiftExercise['type']
  day: number
  /**
   * Equals the `index` of the nested exercise, so a list item can be traced back to its entry in
   * the day's `mainLifts`.
   */
  originalIndex: number
}

export type WeekExerciseListItem = WeekHeaderItem | WeekExerciseItem

export interface WeekExercises {
  weeklyProgramDays: WeekProgramDay[]
  movements: string[]
  /** Each day's header with its exercises behind it. */
  transformedData: WeekExerciseListItem[]
  /** The week that all this is about. */
  activeWeek: Pick<
    ProgramWeek,
    'startingWeek' | 'trainingDaysCount' | 'blockType' | 'expectedDate' | 'cycleID' | 'status'
  >
}

/**
 * The index is taken before lifts without an exercise drop out, so it still points into the stored
 * `mainLifts`. With a squat, a note and a bench press, the result has the indexes 0 and 2, not 0
 * and 1.
 */
function readExercises({ mainLifts }: ProgramDay): WeekExercise[] {
  return (mainLifts ?? []).flatMap((lift, index) => {
    const { exercise } = lift
    if (!exercise) return [] // some stored lifts are only a note
    const { exerciseShortcode, blockPreferenceExerciseShortcode, type, category, weakness, movement } =
      exercise
    const { isOrvaneProgram, sets, liftID, volume, isAccessory, type: mainLiftType } = lift
    return {
      exerciseShortcode,
      blockPreferenceExerciseShortcode,
      finalExerciseShortcode: blockPreferenceExerciseShortcode || exerciseShortcode,
      type,
      category,
      weakness,
      movement,
      index,
      isOrvaneProgram,
      sets,
      liftID,
      volume,
      isAccessory,
      mainLiftType,
      fullExercise: exercise,
      fullMainLift: lift,
    }
  })
}

/**
 * The exercise's own `type` is taken out and handed on as `exerciseType`, because `type` tells
 * headers from exercises in the list. Ids join the day's key and the stored index, such as
 * `week1_4-1`, which keeps them unique within the week.
 */
const listDay = ({ day, dayKey, exercises }: WeekProgramDay): WeekExerciseListItem[] => [
  { id: `day-${day}`, type: 'header', day, tag: `Day ${day}`, description: dayKey },
  ...exercises.map(
    ({ index, type, finalExerciseShortcode, ...exercise }): WeekExerciseItem => ({
      ...exercise,
      id: `${dayKey}-${index}`,
      type: 'exercise',
      exerciseName: finalExerciseShortcode,
      exerciseType: type,
      day,
      originalIndex: index,
    }),
  ),
]

/** `programDays` are the store's documents by id; days that it lacks are left out. */
export function generateWeekExercises(
  week: ProgramWeek,
  programDays: Readonly<Record<string, ProgramDay>> | null | undefined,
): WeekExercises {
  // Days are counted from 1 up to the week's number of training days, and a missing document
  // leaves a gap without renumbering the rest. With a count of 4 and documents for days 1 and 4
  // only, the result holds the days 1 and 4. Documents beyond the count are not looked up.
  const weeklyProgramDays = Array.from({ length: week.trainingDaysCount }, (_, index) => index + 1).flatMap(
    (day): WeekProgramDay[] => {
      const dayKey = `week${week.startingWeek}_${day}`
      const document = programDays?.[dayKey]
      if (!document) return []
      // The movements are those stored with the day, not derived from its exercises, so swapping
      // an exercise leaves them as they are.
      const { accLifts, blockType, cycleID, status, movements } = document
      const exercises = readExercises(document)
      return [
        { day, dayKey, exercises, accLifts, blockType, cycleID, status, week: document.week, movements },
      ]
    },
  )
  const { startingWeek, trainingDaysCount, blockType, expectedDate, cycleID, status } = week
  return {
    weeklyProgramDays,
    movements: weeklyProgramDays.flatMap(({ movements }) => movements ?? []),
    transformedData: weeklyProgramDays.flatMap(listDay),
    activeWeek: { startingWeek, trainingDaysCount, blockType, expectedDate, cycleID, status },
  }
}
