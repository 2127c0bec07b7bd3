import { arrayRemove, arrayUnion, type DocumentReference, type WriteBatch } from '#/state/firebase/client'
import { Store, type RootState } from '#/state/store'
import { newestFields, userDoc } from '../documents/documents'
import { withSetChanges } from './daySets'
import type { ProgramDay, ReadinessScore, TrainingDayStatus } from '#/model/types'

type ListedDay = ProgramDay & { id: string }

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

/** The open training day. undefined while it loads, null when there is no such day. */
export function selectOpenDay({
  firestore,
  userProgram,
  setChanges,
}: RootState): ListedDay | null | undefined {
  const { activeWeek, activeDay } = userProgram
  const day = firestore.ordered.dayInfo?.[0]
  if (!day) return firestore.answered.dayInfo ? null : undefined
  // Right after another day was opened, the last one is still there.
  const isOpen = activeWeek === null || activeDay === null || day.id === `week${activeWeek}_${activeDay}`
  return isOpen ? withSetChanges(day, setChanges.shown) : undefined
}

/** The open training day for whoever changes it; nothing before it has arrived. */
export function findOpenDay(state: RootState): OpenDay | undefined {
  const day = selectOpenDay(state)
  if (!day) return undefined
  const fields = state.firestore.data.dayInfo!
  return { week: day.week, day: dayNumberOf(day), document: userDoc(`programDays/${day.id}`), fields }
}

export function openDay(state: RootState): OpenDay {
  const open = findOpenDay(state)
  if (!open) throw new Error('No training day is open.')
  return open
}

/** A day with its newest fields, for whoever rewrites its lists. Call it inside `inTurn`. */
export async function newestDay({ firestore }: RootState, week: number, day: number): Promise<OpenDay> {
  const document = dayDoc(week, day)
  const isOpen = firestore.ordered.dayInfo?.[0]?.id === document.id
  const mirrored = isOpen ? firestore.data.dayInfo : firestore.data.programDays?.[document.id]
  const fields = await newestFields(document, mirrored)
  if (!fields) throw new Error(`The device doesn't have the training day ${document.id}.`)
  return { week, day, document, fields }
}

/** The day on the page, by its numbers: on a slow device its document comes a moment after the page. */
export function shownDay(state: RootState): Pick<OpenDay, 'week' | 'day'> {
  const { activeWeek: week, activeDay: day } = state.userProgram
  return week !== null && day !== null ? { week, day } : openDay(state)
}

/** The open day in the same way. */
export async function newestOpenDay(state: RootState): Promise<OpenDay> {
  const { week, day } = openDay(state)
  return newestDay(state, week, day)
}

/**
 * Adds a change of a training day to a batch. All changes go this way: each names the day's program, so that the database
 * refuses one that has waited for a connection while another device replaced the program.
 */
export function changeDay(
  batch: WriteBatch,
  { document, fields }: { document: DocumentReference; fields: ProgramDay | undefined },
  change: Partial<ProgramDay>,
): void {
  // What the device has never seen hasn't changed under it.
  const program = fields && { programNumber: fields.programNumber ?? 0 }
  batch.update(document, { ...change, ...program })
}

/** What the device holds of a day; no fields where it has not heard of it yet. */
export async function heldDay({ firestore }: RootState, week: number, day: number) {
  const document = dayDoc(week, day)
  return { document, fields: await newestFields(document, firestore.data.programDays?.[document.id]) }
}

/**
 * Adds a day's new status to a batch: it stands in the day and in its week, and the two always change together. `also`
 * holds further fields for either document, and the day's score for the week, which takes the place of an earlier one;
 * null only takes that one back. Call it inside `inTurn`.
 */
export async function setDayStatus(
  batch: WriteBatch,
  week: number,
  day: number,
  status: TrainingDayStatus,
  also: { day?: object; week?: object; readinessScore?: ReadinessScore | null } = {},
): Promise<void> {
  const state = Store.getState()
  const [programWeek, held] = await Promise.all([
    newestFields(weekDoc(week), state.firestore.data.programWeeks?.[`week${week}`]),
    heldDay(state, week, day),
  ])
  if (!programWeek) throw new Error(`The program has no week ${week}.`)
  const trainingDayStatus = [...programWeek.trainingDayStatus]
  trainingDayStatus[day - 1] = status
  changeDay(batch, held, { ...also.day, status })
  batch.update(weekDoc(week), { ...also.week, trainingDayStatus, [`dayStatuses.${day}`]: status })
  if (also.readinessScore === undefined) return
  // The list isn't rewritten as a whole: another device may add the scores of other days meanwhile.
  const earlier = programWeek.readinessScores?.filter(score => score.day === day) ?? []
  if (earlier.length) batch.update(weekDoc(week), { readinessScores: arrayRemove(...earlier) })
  if (also.readinessScore)
    batch.update(weekDoc(week), { readinessScores: arrayUnion({ ...also.readinessScore, day }) })
}
