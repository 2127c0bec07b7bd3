import { convertExactly } from '#/engine/loadUnits'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { roundDecimals } from '#/model/numbers'
import { weightUnitFromIndex } from '#/model/units'
import { logError } from '#/state/errors'
import {
  db,
  doc,
  getDocs,
  getDocsFromCache,
  limit,
  orderBy,
  query,
  waitForPendingWrites,
  where,
  writeBatch,
  type CollectionReference,
  type WriteBatch,
} from '#/state/firebase/client'
import { isSame } from '#/state/isSame'
import { awaitUid, currentUserDocRef, getUid } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { Store } from '#/state/store'
import { inTurn, newestFields, userCollection, userDoc } from '../documents/documents'
import { operation, type OperationContext } from '../documents/operation'
import { selectProgram } from '../documents/programDocuments'
import { programDetailsDoc } from '../making/detailsWriters'
import { checkMacrosSoon } from '../targets/checkMacros'

export interface WeightLogEntry {
  /** When the lifter weighed themselves, in milliseconds. */
  date: number
  /** Kilograms. */
  weight: number
  /** The units index that the lifter uses; older entries have it as text. */
  weightUnit: number | string
}

/** `weightlog/{YYYY-MM-DD}`, with the day's weighings in `entries`. */
export interface WeightLogDay {
  date: string
  /** Kilograms; 0 without entries. */
  averageWeight?: number
  weightUnit?: number | string
}

/** An entry with its place in the log. */
export interface Weighing {
  id: string
  day: string
  /** Kilograms. */
  weight: number
  timestamp: number
}

const getDayKey = (timestamp: number) => formatIsoDay(getCalendarDay(new Date(timestamp)))
const entriesOf = (day: string) => userCollection(`weightlog/${day}/entries`)

/**
 * The days of the given moments that have weighings, in their order. Ten at most: the database takes no longer list.
 */
export async function getWeightLogByDateBatched(timestamps: readonly number[]): Promise<WeightLogDay[]> {
  await awaitUid()
  const { docs } = await getDocs(
    query(userCollection('weightlog'), where('date', 'in', timestamps.map(getDayKey))),
  )
  return docs.map(day => day.data() as WeightLogDay).sort((a, b) => a.date.localeCompare(b.date))
}

type Read = typeof getDocs

const readEntries = async (day: string, read: Read) =>
  (await read(entriesOf(day))).docs.map(entry => entry.data() as WeightLogEntry)

/** Days whose weighings were all deleted are still there. */
const DAYS_TO_SEARCH = 10

async function findNewestWeighing(read: Read): Promise<WeightLogEntry | undefined> {
  const days = query(userCollection('weightlog'), orderBy('date', 'desc'), limit(DAYS_TO_SEARCH))
  for (const { id } of (await read(days)).docs) {
    const entries = await readEntries(id, read)
    if (entries.length) return entries.reduce((last, entry) => (entry.date >= last.date ? entry : last))
  }
  return undefined
}

/**
 * What follows from a day's weighings: its average, and the lifter's bodyweight, which is what they last weighed until they
 * change it elsewhere.
 */
async function sumUp(date: string, read: Read): Promise<WriteBatch> {
  const newest = await findNewestWeighing(read)
  const state = Store.getState()
  const profile = await newestFields<UserProfile>(currentUserDocRef(), state.firebase.profile)
  const entries = await readEntries(date, read)
  const averageWeight = entries.reduce((sum, { weight }) => sum + weight, 0) / (entries.length || 1)
  const batch = writeBatch(db)
  batch.set(userDoc(`weightlog/${date}`), { averageWeight }, { merge: true })

  const lastWeighing = newest ? { date: newest.date, weight: newest.weight } : null
  if (isSame(lastWeighing, profile?.lastWeighing ?? null)) return batch
  batch.set(currentUserDocRef(), { lastWeighing }, { merge: true })
  if (!newest) return batch
  const units = weightUnitFromIndex(Number(newest.weightUnit)) ?? 'kg'
  const value = roundDecimals(convertExactly(newest.weight, 'kg', units), 2)
  batch.set(currentUserDocRef(), { bodyweight: { value, units } }, { merge: true })
  if (selectProgram(state).programDetails)
    batch.set(programDetailsDoc(), { userBioData: { bodyweight: newest.weight } }, { merge: true })
  return batch
}

/** Changes a day's weighings, and what follows from them. */
async function changeWeighings(
  { dispatch, settle }: OperationContext,
  date: string,
  change: (batch: WriteBatch, entries: CollectionReference) => void,
): Promise<void> {
  const uid = getUid()
  const day = userDoc(`weightlog/${date}`)
  await inTurn(async () => {
    const batch = writeBatch(db)
    change(batch, entriesOf(date))
    batch.set(day, { date }, { merge: true })
    await settle(batch.commit(), day)
    await settle((await sumUp(date, getDocsFromCache)).commit(), day)
  })
  dispatch(checkMacrosSoon())
  // The server also knows what another device has weighed. Nobody waits for it.
  waitForPendingWrites(db)
    .then(() => sumUp(date, getDocs))
    .then(async sums => getUid() === uid && (await sums.commit()))
    .catch((error: unknown) => getUid() === uid && logError(error, 'weightlog'))
}

const failure = 'Your weight could not be saved.'

/** Files a weighing under its local day. */
export const addWeightLogItem = operation(
  { name: 'addWeightLogItem', failure },
  (context, entry: WeightLogEntry) => {
    const day = getDayKey(entry.date)
    return changeWeighings(context, day, (batch, entries) => {
      batch.set(doc(entries), entry)
      batch.set(userDoc(`weightlog/${day}`), { weightUnit: entry.weightUnit }, { merge: true })
    })
  },
)

/** Corrects a weighing, in kilograms. Whoever starts it tells of a failure. */
export const updateWeightLogItem = operation(
  { name: 'updateWeightLogItem', refusal: failure },
  (context, { id, day }: Pick<Weighing, 'id' | 'day'>, weight: number) =>
    changeWeighings(context, day, (batch, entries) => batch.update(doc(entries, id), { weight })),
)

export const deleteWeightLogItem = operation(
  { name: 'deleteWeightLogItem', failure: 'This weight could not be deleted.' },
  (context, { id, day }: Pick<Weighing, 'id' | 'day'>) =>
    changeWeighings(context, day, (batch, entries) => batch.delete(doc(entries, id))),
)

/** Weighings by their day. */
export type WeightHistory = Readonly<Record<string, Weighing[]>>

/** A screenful. With more at once, whatever else the lifter does would wait behind them in the database client. */
const DAYS_AT_ONCE = 12

/** Hands on all weighings, the newest days first: what the device holds, and then the same from the server. */
export async function getAllWeightLogEntries(
  found: (days: WeightHistory) => void,
  signal?: AbortSignal,
): Promise<void> {
  try {
    await awaitUid()
    const log = userCollection('weightlog')
    for (const read of [getDocsFromCache, getDocs]) {
      const days = (await read(log)).docs.map(({ id }) => id).sort((a, b) => b.localeCompare(a))
      while (days.length && !signal?.aborted) found(await readDays(days.splice(0, DAYS_AT_ONCE), read))
    }
  } catch (error) {
    logError(error, 'getAllWeightLogEntries')
    throw error
  }
}

async function readDays(days: readonly string[], read: Read): Promise<WeightHistory> {
  const readDay = async (day: string): Promise<[string, Weighing[]]> => {
    const { docs } = await read(entriesOf(day))
    const weighings = docs.map(entry => {
      const { weight, date } = entry.data() as WeightLogEntry
      return { id: entry.id, day, weight, timestamp: date }
    })
    return [day, weighings]
  }
  return Object.fromEntries(await Promise.all(days.map(readDay)))
}
