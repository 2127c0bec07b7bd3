import type { DocumentReference, WriteBatch } from '#/state/firebase/client'
import { Store, type RootState } from '#/state/store'
import { newestFields, userDoc } from './documents'
import type { ProgramDay, ProgramDayLift, ProgramWeek, TrainingDayStatus } from './types'

export interface OpenDay {
  week: number
  day: number
  document: DocumentReference
  fields: ProgramDay
}

export const dayDoc = (week: number, day: number) => userDoc(`programDays/week${week}_${day}`)
export const weekDoc = (week: number) => userDoc(`programWeeks/week${week}`)

/** The number of a training day in its week. Older documents have it in their id only. */
export const dayNumberOf = ({ day, id = '' }: Pick<ProgramDay, 'day' | 'id'>): number =>
  day ?? Number(id.slice(id.lastIndexOf('_') + 1))

/** The training day that the lifter has open, as the store shows it; nothing before it has arrived. */
export function findOpenDay({ firestore }: RootState): OpenDay | undefined {
  const listed = firestore.ordered.dayInfo?.[0] as (ProgramDay & { id: string }) | undefined
  if (!listed) return undefined
  const fields = firestore.data.dayInfo as unknown as ProgramDay
  return {
    week: listed.week,
    day: dayNumberOf(listed),
    document: userDoc(`programDays/${listed.id}`),
    fields,
  }
}

export function openDay(state: RootState): OpenDay {
  const open = findOpenDay(state)
  if (!open) throw new Error('No training day is open.')
  return open
}

/** The open day with its newest fields, for whoever rewrites its lists. Call it inside `inTurn`. */
export async function newestOpenDay(state: RootState): Promise<OpenDay> {
  const open = openDay(state)
  return { ...open, fields: (await newestFields(open.document, open.fields))! }
}

/** A copy of a day's lifts in which one lift is changed. */
export function replaceLift(
  lifts: readonly ProgramDayLift[] | undefined,
  liftID: number,
  change: (lift: ProgramDayLift) => ProgramDayLift,
): ProgramDayLift[] {
  if (!lifts?.some(lift => lift.liftID === liftID)) throw new Error(`The day has no lift ${liftID}.`)
  return lifts.map(lift => (lift.liftID === liftID ? change(lift) : lift))
}

/**
 * Adds a day's new status to a batch: it stands in the day and in its week, and the two always change together. `also`
 * holds further fields for either document. Call it inside `inTurn`.
 */
export async function setDayStatus(
  batch: WriteBatch,
  week: number,
  day: number,
  status: TrainingDayStatus,
  also: { day?: object; week?: object } = {},
): Promise<void> {
  const mirrored = Store.getState().firestore.data.programWeeks?.[`week${week}`] as ProgramWeek | undefined
  const programWeek = await newestFields(weekDoc(week), mirrored)
  if (!programWeek) throw new Error(`The program has no week ${week}.`)
  const trainingDayStatus = [...programWeek.trainingDayStatus]
  trainingDayStatus[day - 1] = status
  batch.update(dayDoc(week, day), { ...also.day, status })
  batch.update(weekDoc(week), { ...also.week, trainingDayStatus })
}
