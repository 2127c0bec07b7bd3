import type { ProgramDay, ProgramDayLift, ProgramWeek, TrainingDayStatus } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'
import { isTouched } from './dayStatus'

// Weeks that begin anew because the lifter repeats the week's end before them.

/** A taper has its own word for a day that can be trained. */
const reopen = (
  status: TrainingDayStatus,
  blockType: ProgramWeek['blockType'] | undefined,
): TrainingDayStatus => {
  if (!isTouched(status)) return status
  return isFinalPhase(blockType) ? 'taper' : 'pending'
}

const clearLift = ({ performance, results, userNotes, ...lift }: ProgramDayLift): ProgramDayLift => lift

/** The day as it was before the lifter came, with the exercises that they have chosen for it. */
export function clearDay(day: ProgramDay): ProgramDay {
  const { readiness, rehab, date, sessionStart, sessionEnd, sessionLength, loggedSets, ...rest } = day
  return {
    ...rest,
    status: reopen(day.status, day.blockType),
    ...(day.mainLifts && { mainLifts: day.mainLifts.map(clearLift) }),
    ...(day.accLifts && { accLifts: day.accLifts.map(clearLift) }),
  }
}

/** The week without its check-in. */
export function clearWeek(week: ProgramWeek): ProgramWeek {
  const { readinessScores, readiness, mindset, mainLiftsReport, accessoriesReport, ...others } = week
  const { accReadiness, checkIn, doneCheckIns, dayStatuses, ...rest } = others
  const trainingDayStatus = week.trainingDayStatus.map(status => reopen(status, week.blockType))
  return { ...rest, status: 'pending', trainingDayStatus }
}
