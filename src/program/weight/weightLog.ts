import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { logError } from '#/state/errors'
import {
  db,
  doc,
  getDocs,
  query,
  setDoc,
  where,
  writeBatch,
  type CollectionReference,
  type DocumentReference,
} from '#/state/firebase/client'
import { awaitUid } from '#/state/profile'
import { newestFields, userCollection, userDoc } from '../documents/documents'
import { operation } from '../documents/operation'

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

/** The days of the given moments that have weighings, in their order. Ten at most: the database takes no longer list. */
export async function getWeightLogByDateBatched(timestamps: readonly number[]): Promise<WeightLogDay[]> {
  await awaitUid()
  const dates = timestamps.map(timestamp => formatIsoDay(getCalendarDay(new Date(timestamp))))
  const { docs } = await getDocs(query(userCollection('weightlog'), where('date', 'in', dates)))
  return docs.map(day => day.data() as WeightLogDay).sort((a, b) => a.date.localeCompare(b.date))
}

/** Files a weighing under its local day. */
export const addWeightLogItem = operation(
  { name: 'addWeightLogItem', failure: 'Your weight could not be saved.' },
  async ({ settle }, entry: WeightLogEntry) => {
    const date = formatIsoDay(getCalendarDay(new Date(entry.date)))
    const day = userDoc(`weightlog/${date}`)
    const entries = userCollection(`weightlog/${date}/entries`)
    const known = await newestFields<WeightLogDay>(day)
    const batch = writeBatch(db)
    batch.set(
      day,
      { date, weightUnit: entry.weightUnit, averageWeight: known?.averageWeight ?? entry.weight },
      { merge: true },
    )
    batch.set(doc(entries), entry)
    await settle(batch.commit(), day)
    // Weighings from another device may have to come over the network first: nobody waits for them.
    storeAverage(day, entries).catch(error => logError(error, 'addWeightLogItem'))
  },
)

async function storeAverage(day: DocumentReference, entries: CollectionReference): Promise<void> {
  const weights = (await getDocs(entries)).docs.map(entry => (entry.data() as WeightLogEntry).weight)
  const averageWeight = weights.reduce((sum, weight) => sum + weight, 0) / (weights.length || 1)
  await setDoc(day, { averageWeight }, { merge: true })
}
