import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { logError } from '#/state/errors'
import {
  db,
  doc,
  getDocs,
  getDocsFromCache,
  query,
  setDoc,
  where,
  writeBatch,
  type CollectionReference,
  type DocumentReference,
  type WriteBatch,
} from '#/state/firebase/client'
import { awaitUid } from '#/state/profile'
import { inTurn, userCollection, userDoc } from '../documents/documents'
import { operation, type OperationContext } from '../documents/operation'
import { checkMacrosSoon } from '../targets/checkMacros'

export interface WeightLogEntry {
  /** When the lifter weighed himself, in milliseconds. */
  date: number
  /** Kilograms. */
  weight: number
  /** The units index that he uses; older entries have it as text. */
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

/** The days of the given moments that have weighings, in their order. Ten at most: the database takes no longer list. */
export async function getWeightLogByDateBatched(timestamps: readonly number[]): Promise<WeightLogDay[]> {
  await awaitUid()
  const { docs } = await getDocs(
    query(userCollection('weightlog'), where('date', 'in', timestamps.map(getDayKey))),
  )
  return docs.map(day => day.data() as WeightLogDay).sort((a, b) => a.date.localeCompare(b.date))
}

type Read = typeof getDocs
/** Kilograms by the entry's id. */
type Weights = Map<string, number>

async function readWeights(entries: CollectionReference, read: Read): Promise<Weights> {
  const { docs } = await read(entries)
  return new Map(docs.map(entry => [entry.id, (entry.data() as WeightLogEntry).weight]))
}

const getAverage = (weights: Weights) =>
  [...weights.values()].reduce((sum, weight) => sum + weight, 0) / (weights.size || 1)

/** Changes a day's entries and their average in one batch: `change` makes the same change to both. */
const changeDay = (
  { dispatch, settle }: OperationContext,
  date: string,
  change: (batch: WriteBatch, weights: Weights, entries: CollectionReference) => void,
) =>
  inTurn(async () => {
    const day = userDoc(`weightlog/${date}`)
    const entries = entriesOf(date)
    const weights = await readWeights(entries, getDocsFromCache)
    const batch = writeBatch(db)
    change(batch, weights, entries)
    const averageWeight = getAverage(weights)
    batch.set(day, { date, averageWeight }, { merge: true })
    await settle(batch.commit(), day)
    completeAverage(day, entries, averageWeight)
      .then(() => dispatch(checkMacrosSoon()))
      .catch((error: unknown) => logError(error, 'completeAverage'))
  })

/** This device may lack entries that another one has made. They come over the network, so nobody waits for them. */
async function completeAverage(day: DocumentReference, entries: CollectionReference, known: number) {
  const averageWeight = getAverage(await readWeights(entries, getDocs))
  if (averageWeight !== known) await setDoc(day, { averageWeight }, { merge: true })
}

const failure = 'Your weight could not be saved.'

/** Files a weighing under its local day. */
export const addWeightLogItem = operation(
  { name: 'addWeightLogItem', failure },
  (context, entry: WeightLogEntry) => {
    const day = getDayKey(entry.date)
    return changeDay(context, day, (batch, weights, entries) => {
      const added = doc(entries)
      batch.set(added, entry)
      batch.set(userDoc(`weightlog/${day}`), { weightUnit: entry.weightUnit }, { merge: true })
      weights.set(added.id, entry.weight)
    })
  },
)

/** Corrects a weighing, in kilograms. Whoever starts it tells of a failure. */
export const updateWeightLogItem = operation(
  { name: 'updateWeightLogItem', refusal: failure },
  (context, { id, day }: Pick<Weighing, 'id' | 'day'>, weight: number) =>
    changeDay(context, day, (batch, weights, entries) => {
      batch.update(doc(entries, id), { weight })
      weights.set(id, weight)
    }),
)

export const deleteWeightLogItem = operation(
  { name: 'deleteWeightLogItem', failure: 'This weight could not be deleted.' },
  (context, { id, day }: Pick<Weighing, 'id' | 'day'>) =>
    changeDay(context, day, (batch, weights, entries) => {
      batch.delete(doc(entries, id))
      weights.delete(id)
    }),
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
