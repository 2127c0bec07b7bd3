import type { ProgramWeek, TrainingDayStatus } from '#/model/types'

export interface TrainingDayNumbers {
  week: number
  day: number
}

/** The week of the running workout. */
export const findRunningWeek = (weeks: readonly ProgramWeek[]): ProgramWeek | undefined =>
  inOrder(weeks).find(week => week.trainingDayStatus?.includes('active'))

/** The running workout, or else the first day that can be trained. */
export function findNextWorkout(weeks: readonly ProgramWeek[]): TrainingDayNumbers | undefined {
  const active = findRunningWeek(weeks)
  if (active) return firstDay(active, 'active')
  // A day of the taper is as available as any other.
  const open = inOrder(weeks).find(
    week => week.status !== 'complete' && week.trainingDayStatus?.some(status => available.includes(status)),
  )
  return open && firstDay(open, ...available)
}

const available: TrainingDayStatus[] = ['pending', 'taper']

const inOrder = (weeks: readonly ProgramWeek[]) =>
  [...weeks].sort((first, second) => (first.cycleID ?? 0) - (second.cycleID ?? 0))

const firstDay = (week: ProgramWeek, ...wanted: TrainingDayStatus[]): TrainingDayNumbers => ({
  week: week.startingWeek,
  day: week.trainingDayStatus.findIndex(status => wanted.includes(status)) + 1,
})
