import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { logError } from '#/state/errors'
import {
  db,
  doc,
  getDocs,
  getDocsFromCache,
  query,
  updateDoc,
  waitForPendingWrites,
  where,
  writeBatch,
  type CollectionReference,
  type WriteBatch,
} from '#/state/firebase/client'
import { awaitUid, getUid } from '#/state/profile'
import { inTurn, userCollection, userDoc } from '../documents/documents'
import { operation, type OperationContext } from '../documents/operation'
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

async function readAverage(day: string, read: typeof getDocs): Promise<number> {
  const { docs } = await read(entriesOf(day))
  return docs.reduce((sum, entry) => sum + (entry.data() as WeightLogEntry).weight, 0) / (docs.length || 1)
}

/** Each day's latest change. What an earlier one's second look has read may no longer hold. */
const latest = new Map<string, object>()

/** Changes a day's weighings, and the average that follows from them. */
async function changeWeighings(
  { dispatch, settle }: OperationContext,
  date: string,
  change: (batch: WriteBatch, entries: CollectionReference) => void,
): Promise<void> {
  const uid = getUid()
  const day = userDoc(`weightlog/${date}`)
  const mine = {}
  latest.set(date, mine)
  const isLatest = () => latest.get(date) === mine && getUid() === uid
  await inTurn(async () => {
    const batch = writeBatch(db)
    change(batch, entriesOf(date))
    await settle(batch.commit(), day)
    const averageWeight = await readAverage(date, getDocsFromCache)
    await settle(updateDoc(day, { averageWeight }), day)
  })
  dispatch(checkMacrosSoon())
  // The server also knows what another device has weighed. Nobody waits for it.
  waitForPendingWrites(db)
    .then(() => readAverage(date, getDocs))
    .then(async averageWeight => isLatest() && (await updateDoc(day, { averageWeight })))
    .catch((error: unknown) => isLatest() && logError(error, 'weightlog'))
}

const failure = 'Your weight could not be saved.'

/** Files a weighing under its local day. */
export const addWeightLogItem = operation(
  { name: 'addWeightLogItem', failure },
  (context, entry: WeightLogEntry) => {
    const date = getDayKey(entry.date)
    return changeWeighings(context, date, (batch, entries) => {
      batch.set(userDoc(`weightlog/${date}`), { date, weightUnit: entry.weightUnit }, { merge: true })
      batch.set(doc(entries), entry)
    })
  },
)

/** Corrects a weighing, in kilograms. Whoever starts it tells of a failure. */
export const updateWeightLogItem = operation(
  { name: 'updateWeightLogItem', refusal: failure },
  (context, { id, day }: Pick<Weighing, 'id' | 'day'>, weight: number) =>
    changeWeighings(context, day, (batch, entries) => batch.update(doc(entries, id), { weight })),
)

/** No screen uses it. */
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

async function readDays(days: readonly string[], read: typeof getDocs): Promise<WeightHistory> {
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
