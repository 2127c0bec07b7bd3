import { logError } from '#/state/errors'
import { db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { settleWrite } from '#/state/settleWrite'
import type { RootState } from '#/state/store'
import { newestFields, userDoc } from './documents'
import type { PerformanceDay, PerformancePost } from './exerciseTypes'
import { createSetRecords, estimateMax, getLocalDate, getVolume, RECORD_COLLECTIONS } from './setRecords'

// What a logged set leaves behind besides its place in the training day. It stands in one entry of `workoutHistory`, that
// of its session, lift, exercise and calendar day, in the exercise's copy of that entry, and in three records.
// Call both operations inside `inTurn`.

const SESSION_LIFT = ['currentMacrocycleNumber', 'currentWeek', 'currentDay', 'exerciseIndex'] as const

/** One lift of one training session. */
export type SessionLift = Pick<PerformancePost, (typeof SESSION_LIFT)[number]>

const isSameLift = (one: SessionLift, other: SessionLift) =>
  SESSION_LIFT.every(field => (one[field] ?? 0) === (other[field] ?? 0))

const shortcodeOf = ({ lift }: PerformancePost) => lift.exercise.exerciseShortcode

const mirroredHistory = ({ firestore }: RootState) =>
  (firestore.data.workoutHistory ?? {}) as unknown as Readonly<Record<string, PerformanceDay>>

async function readDay(state: RootState, date: string): Promise<PerformancePost[]> {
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
  batch: WriteBatch,
  date: string,
  performances: PerformancePost[],
  changed: PerformancePost,
  setIndex: number,
) {
  const shortcode = shortcodeOf(changed)
  batch.set(userDoc(`workoutHistory/${date}`), { performances })
  batch.set(userDoc(`exercises/${shortcode}/everySet/${date}`), {
    performances: performances.filter(entry => shortcodeOf(entry) === shortcode),
  })
  const sets = changed.lift.performance ?? {}
  for (const key of Object.keys(sets).map(Number))
    if (key > setIndex)
      batch.set(recordDoc('highestVolume', date, changed, key), getVolume(sets, key), { merge: true })
}

/** Nobody waits for these writes, and the set itself stands in the training day: a failure is only reported. */
const send = (batch: WriteBatch, date: string) =>
  settleWrite(batch.commit(), userDoc(`workoutHistory/${date}`), error => logError(error, 'workoutHistory'))

/** Adds a logged set to the lifter's history and records. */
export async function recordSet(state: RootState, post: PerformancePost): Promise<void> {
  const now = new Date()
  const date = getLocalDate(now)
  const performances = await readDay(state, date)
  const earlier = performances.find(
    entry => isSameLift(entry, post) && shortcodeOf(entry) === shortcodeOf(post),
  )

  const estimate = estimateMax(post)
  const performance = { ...post.performance, lowMax: estimate?.low, highMax: estimate?.high }
  const sets = { ...earlier?.lift.performance, [post.setIndex]: performance }
  const entry = { ...post, performance, lift: { ...post.lift, performance: sets } }

  const batch = writeBatch(db)
  const list = earlier
    ? performances.map(other => (other === earlier ? entry : other))
    : [...performances, entry]
  writeDay(batch, date, list, entry, post.setIndex)
  for (const [collection, record] of Object.entries(createSetRecords(entry, estimate, now)))
    batch.set(
      recordDoc(collection as (typeof RECORD_COLLECTIONS)[number], date, entry, post.setIndex),
      record,
    )
  await send(batch, date)
}

/** Takes a set out of the history and deletes its records, so that a mistyped one steers no loads and wins no awards. */
export async function forgetSet(state: RootState, lift: SessionLift, setIndex: number): Promise<void> {
  const holdsSet = (entry: PerformancePost) =>
    isSameLift(entry, lift) && entry.lift.performance?.[setIndex] !== undefined
  const history = mirroredHistory(state)
  const dates = Object.keys(history).filter(date => history[date]!.performances?.some(holdsSet))
  // A session can last for days, and one of an older program can have the same numbers: the newest entry is the one.
  for (const date of [...new Set([getLocalDate(new Date()), ...dates])].sort().reverse()) {
    const performances = await readDay(state, date)
    const entry = performances.find(holdsSet)
    if (!entry) continue

    const { [setIndex]: _forgotten, ...sets } = entry.lift.performance!
    const last = Object.keys(sets).at(-1)
    const rest: PerformancePost = { ...entry, lift: { ...entry.lift, performance: sets } }
    if (last !== undefined && entry.setIndex === setIndex)
      Object.assign(rest, { setIndex: Number(last), performance: sets[last] })

    const batch = writeBatch(db)
    const list = performances.flatMap(other => (other !== entry ? [other] : last === undefined ? [] : [rest]))
    writeDay(batch, date, list, rest, setIndex)
    for (const collection of RECORD_COLLECTIONS) batch.delete(recordDoc(collection, date, entry, setIndex))
    return send(batch, date)
  }
}
