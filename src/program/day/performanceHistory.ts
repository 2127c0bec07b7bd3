import { logError } from '#/state/errors'
import { arrayRemove, arrayUnion, db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { mirror, Store, type RootState } from '#/state/store'
import { inTurn, newestFields, userDoc } from '../documents/documents'
import { getWorkoutHistory, RECENT } from '../documents/listeners'
import { selectKnownHistory } from '../documents/workoutHistory'
import { withoutUndefined } from '../documents/withoutUndefined'
import type { PerformancePost } from '#/model/exerciseTypes'
import { estimateMax } from '#/engine/estimatedMax'
import type { LiftPlace } from './daySets'
import {
  isSameEntry,
  isSameLift,
  joinSets,
  shortcodeOf,
  type HistoryEntry,
  type HistorySet,
  type SessionLift,
} from './historyEntries'
import type { OpenDay } from './openDay'
import { createSetRecords, getLocalDate, getVolume, RECORD_COLLECTIONS } from './setRecords'

// What a logged set leaves behind besides its place in the training day. It stands in one entry of `workoutHistory`, that
// of its session, lift, exercise and calendar day, in the exercise's copy of that entry, and in three records.

interface HistoryDay {
  stored: readonly HistoryEntry[]
  changed: readonly HistoryEntry[]
}

interface HistoryChange {
  state: RootState
  /** When the lifter did what changes. */
  now: Date
  batch: WriteBatch
  /** The entries of the days that change, by date. */
  days: Map<string, HistoryDay>
}

/**
 * Changes the history, before the caller changes the training day: a set that shows there is in the history, even if the
 * app is closed at once, and a day whose program was replaced meanwhile refuses only its own change. Call it inside
 * `inTurn`. History that can't be changed is only reported, and doesn't stop the set.
 */
export async function changeHistory(
  state: RootState,
  prepare: (change: HistoryChange) => Promise<void>,
  now = new Date(),
): Promise<void> {
  const change: HistoryChange = { state, now, batch: writeBatch(db), days: new Map() }
  const failed = (error: unknown) => logError(error, 'workoutHistory')
  try {
    await prepare(change)
    change.days.forEach((day, date) => writeEntries(change.batch, date, day))
    change.batch.commit().catch(failed)
    for (const [date, { changed }] of change.days)
      if (date < RECENT) mirror.show('workoutHistory', { [date]: { performances: changed } })
  } catch (error) {
    failed(error)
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

/**
 * Cards can stand elsewhere on the screen, and the lifter moves lifts about in their day: the history goes by their
 * numbers, those of the accessories behind those of the main lifts.
 */
export function sessionLift(
  state: RootState,
  { week, day, fields }: Omit<OpenDay, 'document'>,
  { lift, isAccessory }: LiftPlace,
): SessionLift {
  return {
    currentMacrocycleNumber: state.firebase.profile.currentMacrocycleNumber ?? 0,
    programNumber: fields.programNumber,
    currentWeek: week,
    currentDay: day,
    exerciseIndex: lift.liftID + (isAccessory ? (fields.mainLifts?.length ?? 0) : 0),
  }
}

async function readDay({ state, days }: HistoryChange, date: string): Promise<HistoryDay> {
  const known = days.get(date)
  if (known) return known
  const day = await newestFields(userDoc(`workoutHistory/${date}`), selectKnownHistory(state)[date])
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
export async function recordSet(change: HistoryChange, post: HistoryEntry): Promise<void> {
  const { now, batch } = change
  const date = getLocalDate(now)
  const { stored, changed } = await readDay(change, date)
  const earlier = changed.filter(entry => isSameEntry(entry, post))

  const estimate = estimateMax(post)
  const performance: HistorySet = {
    ...post.performance,
    lowMax: estimate?.low,
    highMax: estimate?.high,
    loggedAt: now.getTime(),
  }
  const sets = { ...joinSets(earlier), [post.setIndex]: performance }
  // Phones refuse undefined values in what they add to a list.
  const entry = withoutUndefined({ ...post, performance, lift: { ...post.lift, performance: sets } })

  change.days.set(date, { stored, changed: [...changed.filter(other => !earlier.includes(other)), entry] })
  updateVolumes(change, date, entry, post.setIndex)
  const records = createSetRecords(entry, estimate, now)
  for (const collection of RECORD_COLLECTIONS) {
    const document = recordDoc(collection, date, entry, post.setIndex)
    if (records[collection]) batch.set(document, records[collection])
    else batch.delete(document) // an earlier set's
  }
}

/** An entry without one of its sets; nothing when that was the only one. */
function withoutSet(entry: HistoryEntry, setIndex: number): HistoryEntry | undefined {
  const { [setIndex]: _forgotten, ...sets } = entry.lift.performance!
  const last = Object.keys(sets).at(-1)
  if (last === undefined) return undefined
  const rest = { ...entry, lift: { ...entry.lift, performance: sets } }
  return entry.setIndex === setIndex ? { ...rest, setIndex: Number(last), performance: sets[last]! } : rest
}

/**
 * Takes a set out of the history and deletes its records, so that a mistyped one steers no loads and wins no awards. Tells
 * the day on which it stood, if the device knows that.
 */
export async function forgetSet(
  change: HistoryChange,
  lift: SessionLift,
  setIndex: number,
  isMeant: (date: string) => boolean = () => true,
): Promise<string | undefined> {
  const holdsSet = (entry: HistoryEntry) =>
    isSameLift(entry, lift) && entry.lift.performance?.[setIndex] !== undefined
  const history = selectKnownHistory(change.state)
  const dates = Object.keys(history).filter(date => history[date]!.performances?.some(holdsSet))
  // A session can last for days, and one of an older program can have the same numbers: the newest day is the one.
  for (const date of [...new Set([getLocalDate(change.now), ...dates])].sort().reverse()) {
    if (!isMeant(date)) continue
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
    return date
  }
  return undefined
}

/** Does the same for a set of long ago, once the device has the days of which it knows nothing certain before. */
export async function forgetOldSet(lift: SessionLift, setIndex: number): Promise<void> {
  if (Store.getState().firestore.answered.workoutHistory) return
  await Store.dispatch(getWorkoutHistory())
  await inTurn(() =>
    changeHistory(Store.getState(), async history => {
      await forgetSet(history, lift, setIndex, date => date < RECENT)
    }),
  )
}
