import { isWeekLocked } from '#/engine/days/dayStatus'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'

interface PressedDay {
  status: TrainingDayStatus
  week: Pick<ProgramWeek, 'status' | 'blockType'>
  /** Missing in the program's first week. */
  previousWeek: Pick<ProgramWeek, 'status'> | undefined
  /** Its block is built as soon as a check-in that is saved has reached the server. */
  isBehindCheckin: boolean
  isOtherWorkoutActive: boolean
}

/** What a press on a day leads to: the day itself, or what stands in front of it. */
export type DayPress =
  | 'workout'
  | 'meetDay'
  | 'checkin'
  | 'previousBlock'
  | 'previousWeek'
  | 'otherWorkout'
  | 'recovery'
  | 'day'

export const isMeetDay = (status: TrainingDayStatus, { blockType }: Pick<ProgramWeek, 'blockType'>) =>
  status === 'comp' && isFinalPhase(blockType)

export function chooseDayPress(day: PressedDay): DayPress {
  const { status, week, previousWeek } = day
  if (status === 'active') return 'workout'
  if (isMeetDay(status, week)) return 'meetDay'
  if (day.isBehindCheckin) return 'checkin'
  if (isWeekLocked(week)) return 'previousBlock'
  if (previousWeek && previousWeek.status !== 'complete') return 'previousWeek'
  if (day.isOtherWorkoutActive) return 'otherWorkout'
  return status === 'RAS' ? 'recovery' : 'day'
}
