import { logError } from '#/state/errors'
import { db, writeBatch } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { replaces, setKept, setStored, type SetChange } from '#/state/slices/setChanges'
import { inTurn } from '../documents/documents'
import type { PerformancePost } from '#/model/exerciseTypes'
import { changeSet, isSameProgram, listOf, replaceLift, type LiftPlace } from './daySets'
import { changeDay, newestDay, newestOpenDay, openDay, type OpenDay } from './openDay'
import { RECENT } from '../documents/listeners'
import { operation, type OperationContext } from '../documents/operation'
import { withoutUndefined } from '../documents/withoutUndefined'
import { changeHistory, forgetOldSet, forgetSet, recordSet, sessionLift } from './performanceHistory'
import { dropSet, keepSet, readKeptSets } from './setJournal'
import type { ProgramDayLift } from '#/model/types'

// The way of a logged set:
// 1. The press on "Done" posts it here, and the device's journal keeps it (`setJournal.ts`): from now on it shows.
// 2. The database client takes it into its own queue, on the device as well, with its history and records.
// 3. The live copy of the day brings it back to the store (`src/state/mirror`), and the journal lets go of it.
// 4. As soon as there is a connection the queue goes to the server, which tells the other phone's live copy.
// After a restart the journal's sets go the same way once more (`storeKeptSets`).

type SetPlace = LiftPlace & Pick<PerformancePost, 'setIndex'>

/** What the set-logging screen posts. The lift's position and the program's number are found here. */
type SetPost = Omit<PerformancePost, 'exerciseIndex' | 'currentMacrocycleNumber'>

function findLift({ fields }: OpenDay, place: LiftPlace): ProgramDayLift {
  const lift = fields[listOf(place)]?.find(({ liftID }) => liftID === place.lift.liftID)
  if (!lift) throw new Error(`The day has no lift ${place.lift.liftID}.`)
  return lift
}

/** Writes a change to the history, the records and the day. Call it inside `inTurn`. */
async function writeChange(context: OperationContext, change: SetChange): Promise<void> {
  const { uid, time, performance, ...place } = change
  const { getState, settle } = context
  if (uid !== getUid()) throw new Error('The set belongs to another user.')
  const day = await newestDay(getState(), place.currentWeek, place.currentDay)
  const isInDay = isSameProgram(day.fields, place)
  const logged = isInDay ? findLift(day, place).performance?.[place.setIndex] : undefined
  if (isInDay && !logged && !performance) return
  await changeHistory(
    getState(),
    async history => {
      // Done with another exercise or on another day, the old set has its records elsewhere.
      if (logged || !performance) {
        const old = { ...place, ...logged?.loggedIn }
        const date = await forgetSet(history, old, place.setIndex)
        if (!date || date < RECENT) forgetOldSet(old, place.setIndex).catch(reportFailure)
      }
      if (performance) await recordSet(history, { ...place, performance })
    },
    new Date(time),
  )
  if (!isInDay) return
  const batch = writeBatch(db)
  changeDay(batch, day, changeSet(day.fields, place, place.setIndex, performance))
  await settle(batch.commit(), day.document)
}

const reportFailure = (error: unknown) => logError(error, 'store set')

/** Once the database holds a change, the journal needn't, nor those that it has replaced. */
function leaveJournal({ dispatch, getState }: OperationContext, change: SetChange): void {
  const done = getState().setChanges.shown.filter(other => replaces(change, other))
  dispatch(setStored(change))
  Promise.all(done.map(dropSet)).catch(reportFailure)
}

type OpenDayChange = Pick<SetChange, 'performance' | 'lift' | 'isAccessory' | 'setIndex' | 'isMaxTest'>

/**
 * Resolves as soon as the device's journal keeps the change, which then shows at once; the database gets it behind.
 * Where no journal can be written, the database has to have it first.
 */
function changeOpenDay(context: OperationContext, day: OpenDay, set: OpenDayChange): Promise<unknown> {
  const place = sessionLift(context.getState(), day, set)
  const change = withoutUndefined<SetChange>({ ...set, ...place, uid: getUid()!, time: Date.now() })
  const kept = keepSet(change).then(() => context.dispatch(setKept(change)))
  const stored = inTurn(async () => {
    await kept.catch(() => {})
    await writeChange(context, change)
    void kept.catch(() => {}).then(() => leaveJournal(context, change))
  })
  // What is only in the journal then stays there until the next start.
  stored.catch(reportFailure)
  return Promise.race([stored, kept.catch(() => stored)])
}

/** Stores what the journal still holds because the app was closed too soon. */
export const storeKeptSets = operation({ name: 'storeKeptSets', quietWhenSignedOut: true }, context =>
  inTurn(async () => {
    const changes = await readKeptSets(getUid()!)
    for (const change of changes) context.dispatch(setKept(change))
    for (const change of changes)
      await writeChange(context, change).then(() => leaveJournal(context, change), reportFailure)
  }),
)

/** Logs a set of the open training day, or replaces it. */
export const postPerformance = operation(
  {
    name: 'postPerformance',
    failure:
      'Unable to log performance. Please try again. If this problem persists, please try restarting the app.',
  },
  async (context, post: SetPost) => {
    const day = openDay(context.getState())
    if (post.currentWeek !== day.week || post.currentDay !== day.day)
      throw new Error('The set belongs to a training day that is no longer open.')
    findLift(day, post)
    await changeOpenDay(context, day, post)
  },
)

/** Takes a logged set of the open training day back. */
export const clearPerformance = operation(
  {
    name: 'clearPerformance',
    failure:
      'Unable to clear performance, please try again. If this problem persists please reach out to our team.',
  },
  async (context, set: SetPlace) => {
    const day = openDay(context.getState())
    const lift = findLift(day, set)
    await changeOpenDay(context, day, { ...set, lift, isMaxTest: false, performance: null })
  },
)

/** Stores the lifter's note for a lift of the open training day. */
export const postNotes = operation(
  {
    name: 'postNotes',
    failure:
      'Unable to set notes. Please try again. If this problem persists, please try restarting the app or contact support.',
  },
  ({ getState, settle }, { notes, ...place }: LiftPlace & { notes: string }) =>
    inTurn(async () => {
      const day = await newestOpenDay(getState())
      const lifts = replaceLift(day.fields[listOf(place)], place.lift.liftID, lift => ({
        ...lift,
        userNotes: notes,
      }))
      const batch = writeBatch(db)
      changeDay(batch, day, { [listOf(place)]: lifts })
      await settle(batch.commit(), day.document)
    }),
)
