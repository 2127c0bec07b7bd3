import type { ProgramWeek, TrainingDayStatus } from '#/model/types'

interface Completion {
  done: number
  total: number
  skipped: number
  /** From 0 to 100. */
  percent: number
}

export function getWeekCompletion({ trainingDayStatus, trainingDaysCount }: ProgramWeek): Completion {
  const count = (wanted: TrainingDayStatus) => trainingDayStatus.filter(status => status === wanted).length
  const skipped = count('skipped')
  const done = count('complete') + skipped
  const total = trainingDaysCount - count('disabled')
  return { done, total, skipped, percent: total > 0 ? Math.round((done / total) * 100) : 0 }
}

/** Weeks of the lifter's own block, and open ones of the block before. */
export function isWeekToComplete(
  { cycleID, status }: ProgramWeek,
  currentBlock: number | undefined,
  hasPrep: boolean,
): boolean {
  if (currentBlock === undefined) return false
  return (
    cycleID === currentBlock ||
    (currentBlock === 0 && hasPrep && cycleID === 1) ||
    (cycleID === currentBlock - 1 && status !== 'holding')
  )
}

/** Nothing is left to train, so that the week can be checked in. Days of a taper don't hold it up. */
export const isWeekTrained = ({ trainingDayStatus }: Pick<ProgramWeek, 'trainingDayStatus'>): boolean =>
  !trainingDayStatus.some(status => status === 'pending' || status === 'active')
