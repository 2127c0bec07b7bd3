import { logError } from '#/state/errors'
import { arrayRemove, arrayUnion, db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import type { RootState } from '#/state/store'
import { newestFields, userDoc } from '../documents/documents'
import { withoutUndefined } from '../documents/withoutUndefined'
import type { PerformancePost } from '#/model/exerciseTypes'
import { estimateMax } from '#/engine/estimatedMax'
import { createSetRecords, getLocalDate, getVolume, RECORD_COLLECTIONS } from './setRecords'

// What a logged set leaves behind besides its place in the training day. It stands in one entry of `workoutHistory`, that
// of its session, lift, exercise and calendar day, in the exercise's copy of that entry, and in three records.

interface HistoryDay {
  stored: readonly PerformancePost[]
  changed: readonly PerformancePost[]
}

interface HistoryChange {
  state: RootState
  batch: WriteBatch
  /** The entries of the days that change, by date. */
  days: Map<string, HistoryDay>
}

/**
 * Begins a batch with changes of the history, to which the caller adds that of the training day: an app that is closed
 * right after a set keeps both or neither. Call it inside `inTurn`. History that can't be changed is only reported, and
 * doesn't stop the set.
 */
export async function changeHistory(
  state: RootState,
  prepare: (change: HistoryChange) => Promise<void>,
): Promise<WriteBatch> {
  const change: HistoryChange = { state, batch: writeBatch(db), days: new Map() }
  try {
    await prepare(change)
    change.days.forEach((day, date) => writeEntries(change.batch, date, day))
    return change.batch
  } catch (error) {
    logError(error, 'workoutHistory')
    return writeBatch(db)
  }
}

/** Leaves all other entries alone: another device may have changed them since. */
function writeEntries(batch: WriteBatch, date: string, { stored, changed }: HistoryDay) {
  const removed = stored.filter(entry => !changed.includes(entry))
  const added = changed.filter(entry => !stored.includes(entry))
  const write = (path: string, isMeant: (entry: PerformancePost) => boolean = () => true) => {
    const [old, fresh] = [removed.filter(isMeant), added.filter(isMeant)]
    const document = userDoc(path)
    if (old.length) batch.set(document, { performances: arrayRemove(...old) }, { merge: true })
    if (fresh.length) batch.set(document, { performances: arrayUnion(...fresh) }, { merge: true })
  }
  write(`workoutHistory/${date}`)
  for (const shortcode of new Set([...removed, ...added].map(shortcodeOf)))
    write(`exercises/${shortcode}/everySet/${date}`, entry => shortcodeOf(entry) === shortcode)
}

const SESSION_LIFT = ['currentMacrocycleNumber', 'currentWeek', 'currentDay', 'exerciseIndex'] as const

/** One lift of one training session. */
export type SessionLift = Pick<PerformancePost, (typeof SESSION_LIFT)[number]>

const isSameLift = (one: SessionLift, other: SessionLift) =>
  SESSION_LIFT.every(field => (one[field] ?? 0) === (other[field] ?? 0))

const shortcodeOf = ({ lift }: PerformancePost) => lift.exercise.exerciseShortcode

const mirroredHistory = ({ firestore }: RootState) => firestore.data.workoutHistory ?? {}

async function readDay({ state, days }: HistoryChange, date: string): Promise<HistoryDay> {
  const known = days.get(date)
  if (known) return known
  const day = await newestFields(userDoc(`workoutHistory/${date}`), mirroredHistory(state)[date])
  const stored = day?.performances ?? []
  return { stored, changed: stored }
}

const recordDoc = (
  collection: (typeof RECORD_COLLECTIONS)[number],
  date: string,
  entry: PerformancePost,
  setIndex: number | string,
) => {
  const { currentWeek, currentDay, exerciseIndex } = entry
  const id = [date, currentWeek, currentDay, exerciseIndex, setIndex].join('_')
  return userDoc(`exercises/${shortcodeOf(entry)}/${collection}/${id}`)
}

/** The volume of a lift counts up from set to set: those behind a changed one follow. */
function updateVolumes({ batch }: HistoryChange, date: string, entry: PerformancePost, setIndex: number) {
  const sets = entry.lift.performance ?? {}
  for (const key of Object.keys(sets).map(Number))
    if (key > setIndex)
      batch.set(recordDoc('highestVolume', date, entry, key), getVolume(sets, key), { merge: true })
}

/** Adds a logged set to the lifter's history and records. */
export async function recordSet(change: HistoryChange, post: PerformancePost): Promise<void> {
  const now = new Date()
  const date = getLocalDate(now)
  const { stored, changed } = await readDay(change, date)
  // Two devices that logged the same lift without connection have left an entry each.
  const isEarlier = (entry: PerformancePost) =>
    isSameLift(entry, post) && shortcodeOf(entry) === shortcodeOf(post)
  const earlierSets = changed.filter(isEarlier).map(({ lift }) => lift.performance)

  const estimate = estimateMax(post)
  const performance = { ...post.performance, lowMax: estimate?.low, highMax: estimate?.high }
  const sets = Object.assign({}, ...earlierSets, { [post.setIndex]: performance })
  // Phones refuse undefined values in what they add to a list.
  const entry = withoutUndefined({ ...post, performance, lift: { ...post.lift, performance: sets } })

  change.days.set(date, { stored, changed: [...changed.filter(other => !isEarlier(other)), entry] })
  updateVolumes(change, date, entry, post.setIndex)
  for (const [collection, record] of Object.entries(createSetRecords(entry, estimate, now)))
    change.batch.set(
      recordDoc(collection as (typeof RECORD_COLLECTIONS)[number], date, entry, post.setIndex),
      record,
    )
}

/** An entry without one of its sets; nothing when that was the only one. */
function withoutSet(entry: PerformancePost, setIndex: number): PerformancePost | undefined {
  const { [setIndex]: _forgotten, ...sets } = entry.lift.performance!
  const last = Object.keys(sets).at(-1)
  if (last === undefined) return undefined
  const rest = { ...entry, lift: { ...entry.lift, performance: sets } }
  return entry.setIndex === setIndex ? { ...rest, setIndex: Number(last), performance: sets[last]! } : rest
}

/** Takes a set out of the history and deletes its records, so that a mistyped one steers no loads and wins no awards. */
export async function forgetSet(change: HistoryChange, lift: SessionLift, setIndex: number): Promise<void> {
  const holdsSet = (entry: PerformancePost) =>
    isSameLift(entry, lift) && entry.lift.performance?.[setIndex] !== undefined
  const history = mirroredHistory(change.state)
  const dates = Object.keys(history).filter(date => history[date]!.performances?.some(holdsSet))
  // A session can last for days, and one of an older program can have the same numbers: the newest day is the one.
  for (const date of [...new Set([getLocalDate(new Date()), ...dates])].sort().reverse()) {
    const { stored, changed } = await readDay(change, date)
    const holders = changed.filter(holdsSet)
    if (!holders.length) continue

    const rests = new Map(holders.map(entry => [entry, withoutSet(entry, setIndex)]))
    const list = changed.flatMap(entry => (rests.has(entry) ? (rests.get(entry) ?? []) : entry))
    change.days.set(date, { stored, changed: list })
    for (const [entry, rest] of rests) {
      if (rest) updateVolumes(change, date, rest, setIndex)
      for (const collection of RECORD_COLLECTIONS)
        change.batch.delete(recordDoc(collection, date, entry, setIndex))
    }
    return
  }
}
