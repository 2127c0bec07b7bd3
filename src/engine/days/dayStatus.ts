import type { ProgramDay, ProgramWeek, TrainingDayStatus } from '#/model/types'

// How a training day's status reads to the lifter.

export type UiDayStatus = 'available' | 'in-progress' | 'complete' | 'skipped' | 'disabled' | 'none'
export type UiDayStatusMicro = Exclude<UiDayStatus, 'available'> | 'incomplete'

const UI_STATUSES: Partial<Record<TrainingDayStatus, UiDayStatus>> = {
  pending: 'available',
  taper: 'available',
  active: 'in-progress',
  complete: 'complete',
  skipped: 'skipped',
  disabled: 'disabled',
}

export const toUiDayStatus = (status: TrainingDayStatus | null | undefined): UiDayStatus =>
  (status && UI_STATUSES[status]) ?? 'none'

/** For the small status icon, which calls an available day incomplete. */
export function toUiDayStatusMicro(status: TrainingDayStatus | null | undefined): UiDayStatusMicro {
  const shown = toUiDayStatus(status)
  return shown === 'available' ? 'incomplete' : shown
}

/** Days of rest and the meet itself have no session that could be long or hard. */
export const hasSession = ({ status, isComp }: Pick<ProgramDay, 'status' | 'isComp'>): boolean =>
  !isComp && status !== 'off' && status !== 'RAS' && status !== 'comp'

/** Some day of the week is still to be trained. No screen uses it. */
export const hasPendingDays = (statuses: readonly TrainingDayStatus[]): boolean =>
  statuses.some(status => status === 'pending' || status === 'active' || status === 'taper')

/** What the lifter has begun is theirs. */
export const isTouched = (status: TrainingDayStatus): boolean =>
  status === 'active' || status === 'complete' || status === 'skipped'

export const isWeekLocked = ({ status }: Pick<ProgramWeek, 'status'>): boolean => status === 'holding'
