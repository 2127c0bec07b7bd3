import { logError } from '#/state/errors'
import { arrayRemove, arrayUnion, db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { mirror, Store, type RootState } from '#/state/store'
import { inTurn, newestFields, userDoc } from '../documents/documents'
import { getWorkoutHistory, RECENT } from '../documents/listeners'
import { selectKnownHistory } from '../documents/workoutHistory'
import { withoutUndefined } from '../documents/withoutUndefined'
import type { PerformancePost, SetPerformance } from '#/model/exerciseTypes'
import { estimateMax } from '#/engine/estimatedMax'
import type { LiftPlace } from './daySets'
import type { OpenDay } from './openDay'
import { createSetRecords, getLocalDate, getVolume, RECORD_COLLECTIONS } from './setRecords'

// What a logged set leaves behind besides its place in the training day. It stands in one entry of `workoutHistory`, that
// of its session, lift, exercise and calendar day, in the exercise's copy of that entry, and in three records.

/** The history tells the time of a set, in milliseconds, so that the newer one stays where two devices have logged it. */
export type HistorySet = SetPerformance & { loggedAt?: number }

const SESSION_LIFT = ['currentWeek', 'currentDay', 'exerciseIndex'] as const

/** One lift of one training session. */
export interface SessionLift extends Pick<
  PerformancePost,
  (typeof SESSION_LIFT)[number] | 'currentMacrocycleNumber'
> {
  /** The day's. Older entries have none. */
  programNumber?: number
}

type HistoryEntry = PerformancePost & SessionLift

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

/** The profile's number also grows while the program stays: it counts only where an entry doesn't name its program. */
const isSameProgram = (one: SessionLift, other: SessionLift) =>
  one.programNumber !== undefined && other.programNumber !== undefined
    ? one.programNumber === other.programNumber
    : (one.currentMacrocycleNumber ?? 0) === (other.currentMacrocycleNumber ?? 0)

const isSameLift = (one: SessionLift, other: SessionLift) =>
  isSameProgram(one, other) && SESSION_LIFT.every(field => (one[field] ?? 0) === (other[field] ?? 0))

const shortcodeOf = ({ lift }: PerformancePost) => lift.exercise.exerciseShortcode

const isSameEntry = (one: HistoryEntry, other: HistoryEntry) =>
  isSameLift(one, other) && shortcodeOf(one) === shortcodeOf(other)

/** The sets of all entries, each as it was logged last. */
function joinSets(entries: readonly HistoryEntry[]): Record<string, HistorySet> {
  const joined: Record<string, HistorySet> = {}
  for (const { lift } of entries)
    for (const [key, set] of Object.entries<HistorySet>(lift.performance ?? {}))
      if ((set.loggedAt ?? 0) >= (joined[key]?.loggedAt ?? 0)) joined[key] = set
  return joined
}

export interface DisputedSet {
  entry: HistoryEntry
  setIndex: number
  /** As it was logged last. */
  last: SetPerformance
  earlier: readonly SetPerformance[]
}

/** As the training day has it. */
function toDaySet({ loggedAt: _time, lowMax: _low, highMax: _high, ...set }: HistorySet): SetPerformance {
  return set
}

/** The sets that two devices have logged without knowing of each other. */
export function findDisputedSets(entries: readonly HistoryEntry[]): DisputedSet[] {
  const groups = entries
    .map(entry => entries.filter(other => isSameEntry(entry, other)))
    .filter((doubles, index) => doubles.length > 1 && doubles[0] === entries[index])
  return groups.flatMap(doubles =>
    Object.entries(joinSets(doubles)).flatMap(([key, last]) => {
      const versions = doubles.flatMap<HistorySet>(({ lift }) => lift.performance?.[key] ?? [])
      const earlier = versions.filter(({ loggedAt }) => loggedAt !== last.loggedAt).map(toDaySet)
      if (!earlier.length) return []
      return { entry: doubles[0]!, setIndex: Number(key), last: toDaySet(last), earlier }
    }),
  )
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

function writeRecords({ batch }: HistoryChange, date: string, entry: HistoryEntry, setIndex: number) {
  const performance: HistorySet = entry.lift.performance![setIndex]!
  const post = { ...entry, setIndex, performance }
  const records = createSetRecords(post, estimateMax(post), new Date(performance.loggedAt!))
  for (const collection of RECORD_COLLECTIONS) {
    const document = recordDoc(collection, date, entry, setIndex)
    if (records[collection]) batch.set(document, records[collection])
    else batch.delete(document) // an earlier set's
  }
}

/** Adds a logged set to the lifter's history and records. */
export async function recordSet(change: HistoryChange, post: HistoryEntry): Promise<void> {
  const { now } = change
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
  writeRecords(change, date, entry, post.setIndex)
}

/** Two devices that logged the same lift without connection have left an entry each, with the same earlier sets. */
export const hasDoubles = (entries: readonly HistoryEntry[]): boolean =>
  entries.some((entry, index) => entries.findIndex(other => isSameEntry(entry, other)) < index)

/** Makes one entry of such doubles, the same on every device, so that each set counts once. */
export async function joinDoubles(change: HistoryChange, date: string): Promise<void> {
  const { stored, changed } = await readDay(change, date)
  const joined = changed.flatMap(entry => {
    const doubles = changed.filter(other => isSameEntry(entry, other))
    if (doubles.length === 1) return entry
    if (doubles.at(-1) !== entry) return []
    const sets = joinSets(doubles)
    const whole = {
      ...entry,
      performance: sets[entry.setIndex] ?? entry.performance,
      lift: { ...entry.lift, performance: sets },
    }
    updateVolumes(change, date, whole, -1)
    for (const { setIndex } of findDisputedSets(doubles)) writeRecords(change, date, whole, setIndex)
    return whole
  })
  change.days.set(date, { stored, changed: joined })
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
