import { logError } from '#/state/errors'
import { db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import type { RootState } from '#/state/store'
import { newestFields, userDoc } from '../documents/documents'
import type { PerformanceDay, PerformancePost } from '#/model/exerciseTypes'
import { estimateMax } from '#/engine/estimatedMax'
import { createSetRecords, getLocalDate, getVolume, RECORD_COLLECTIONS } from './setRecords'

// What a logged set leaves behind besides its place in the training day. It stands in one entry of `workoutHistory`, that
// of its session, lift, exercise and calendar day, in the exercise's copy of that entry, and in three records.

/** Changes that go to the database together. */
interface HistoryChange {
  state: RootState
  batch: WriteBatch
  /** The changed days' entries, by date. */
  days: Map<string, PerformancePost[]>
}

/**
 * Prepares changes of the history. Call it inside `inTurn`, and the function that it resolves with right behind the change
 * of the training day: an app that is closed in between would leave one without the other. The set itself stands in the
 * training day, so that nobody waits for the history, and what goes wrong with it is only reported.
 */
export async function prepareHistory(
  state: RootState,
  prepare: (change: HistoryChange) => Promise<void>,
): Promise<() => void> {
  const report = (error: unknown) => logError(error, 'workoutHistory')
  const change: HistoryChange = { state, batch: writeBatch(db), days: new Map() }
  try {
    await prepare(change)
    return () => void change.batch.commit().catch(report)
  } catch (error) {
    report(error)
    return () => {}
  }
}

const SESSION_LIFT = ['currentMacrocycleNumber', 'currentWeek', 'currentDay', 'exerciseIndex'] as const

/** One lift of one training session. */
export type SessionLift = Pick<PerformancePost, (typeof SESSION_LIFT)[number]>

const isSameLift = (one: SessionLift, other: SessionLift) =>
  SESSION_LIFT.every(field => (one[field] ?? 0) === (other[field] ?? 0))

const shortcodeOf = ({ lift }: PerformancePost) => lift.exercise.exerciseShortcode

const mirroredHistory = ({ firestore }: RootState) =>
  (firestore.data.workoutHistory ?? {}) as unknown as Readonly<Record<string, PerformanceDay>>

async function readDay({ state, days }: HistoryChange, date: string): Promise<PerformancePost[]> {
  const changed = days.get(date)
  if (changed) return changed
  const day = await newestFields(userDoc(`workoutHistory/${date}`), mirroredHistory(state)[date])
  return day?.performances ?? []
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

/** Writes a day's list, the copy of the exercise whose entry has changed, and the volumes that follow the changed set. */
function writeDay(
  { batch, days }: HistoryChange,
  date: string,
  performances: PerformancePost[],
  changed: PerformancePost,
  setIndex: number,
) {
  const shortcode = shortcodeOf(changed)
  days.set(date, performances)
  batch.set(userDoc(`workoutHistory/${date}`), { performances })
  batch.set(userDoc(`exercises/${shortcode}/everySet/${date}`), {
    performances: performances.filter(entry => shortcodeOf(entry) === shortcode),
  })
  const sets = changed.lift.performance ?? {}
  for (const key of Object.keys(sets).map(Number))
    if (key > setIndex)
      batch.set(recordDoc('highestVolume', date, changed, key), getVolume(sets, key), { merge: true })
}

/** Adds a logged set to the lifter's history and records. */
export async function recordSet(change: HistoryChange, post: PerformancePost): Promise<void> {
  const now = new Date()
  const date = getLocalDate(now)
  const performances = await readDay(change, date)
  const earlier = performances.find(
    entry => isSameLift(entry, post) && shortcodeOf(entry) === shortcodeOf(post),
  )

  const estimate = estimateMax(post)
  const performance = { ...post.performance, lowMax: estimate?.low, highMax: estimate?.high }
  const sets = { ...earlier?.lift.performance, [post.setIndex]: performance }
  const entry = { ...post, performance, lift: { ...post.lift, performance: sets } }

  const list = earlier
    ? performances.map(other => (other === earlier ? entry : other))
    : [...performances, entry]
  writeDay(change, date, list, entry, post.setIndex)
  for (const [collection, record] of Object.entries(createSetRecords(entry, estimate, now)))
    change.batch.set(
      recordDoc(collection as (typeof RECORD_COLLECTIONS)[number], date, entry, post.setIndex),
      record,
    )
}

/** Takes a set out of the history and deletes its records, so that a mistyped one steers no loads and wins no awards. */
export async function forgetSet(change: HistoryChange, lift: SessionLift, setIndex: number): Promise<void> {
  const holdsSet = (entry: PerformancePost) =>
    isSameLift(entry, lift) && entry.lift.performance?.[setIndex] !== undefined
  const history = mirroredHistory(change.state)
  const dates = Object.keys(history).filter(date => history[date]!.performances?.some(holdsSet))
  // A session can last for days, and one of an older program can have the same numbers: the newest entry is the one.
  for (const date of [...new Set([getLocalDate(new Date()), ...dates])].sort().reverse()) {
    const performances = await readDay(change, date)
    const entry = performances.find(holdsSet)
    if (!entry) continue

    const { [setIndex]: _forgotten, ...sets } = entry.lift.performance!
    const last = Object.keys(sets).at(-1)
    const rest: PerformancePost = { ...entry, lift: { ...entry.lift, performance: sets } }
    if (last !== undefined && entry.setIndex === setIndex)
      Object.assign(rest, { setIndex: Number(last), performance: sets[last] })

    const list = performances.flatMap(other => (other !== entry ? [other] : last === undefined ? [] : [rest]))
    writeDay(change, date, list, rest, setIndex)
    for (const collection of RECORD_COLLECTIONS)
      change.batch.delete(recordDoc(collection, date, entry, setIndex))
    return
  }
}
