import {
  db,
  fieldsOf,
  getDocFromCache,
  runTransaction,
  waitForPendingWrites,
  type DocumentReference,
  type DocumentSnapshot,
} from '#/state/firebase/client'
import { isSame } from '#/state/isSame'
import { Store } from '#/state/store'
import { wait } from '#/state/wait'
import { inTurn, userDoc } from '../documents/documents'
import { isLongAgo, needWorkoutHistory } from '../documents/readHistory'
import type { ProgramDay } from '#/model/types'
import { changeSet, findClearedSets, isSameProgram, listOf, mendLists, withAllSets } from './daySets'
import { dayDoc, dayNumberOf } from './openDay'
import {
  changeHistory,
  findDisputedSets,
  forgetSet,
  hasDoubles,
  joinDoubles,
  sessionLift,
  type DisputedSet,
} from './performanceHistory'
import type { PerformanceDay } from '#/model/exerciseTypes'

/** What the lists of a day must change to, if anything. */
function findMending(day: ProgramDay): object | undefined {
  const lists = mendLists(day)
  return Object.keys(lists).length ? lists : undefined
}

const dayIn = (snapshot: DocumentSnapshot) => (fieldsOf(snapshot) ?? {}) as ProgramDay

/** What a device has kept for the server arrives bit by bit: a set that it cleared can be logged anew a moment later. */
const ARRIVAL = 1000

/**
 * Two devices that didn't know of each other have both written the history, too: whichever came last, a set that one of
 * them has cleared can stand there again.
 */
const forgetClearedSets = (document: DocumentReference) =>
  inTurn(async () => {
    const fields = dayIn(await getDocFromCache(document))
    if (!findMending(fields)) return
    const session = { week: fields.week, day: dayNumberOf({ ...fields, id: document.id }), fields }
    const cleared = findClearedSets(fields)
    if (!cleared.length) return
    await changeHistory(Store.getState(), async history => {
      for (const set of cleared)
        await forgetSet(history, sessionLift(Store.getState(), session, set), set.setIndex)
    })
  })

/** Brings a day's lists in line with its sets, once a device that didn't know all of them has written the lists. */
export async function mendDay(id: string, day: ProgramDay): Promise<void> {
  if (!findMending(day)) return
  const document = userDoc(`programDays/${id}`)
  await waitForPendingWrites(db)
  await wait(ARRIVAL)
  if (isLongAgo(day)) await Store.dispatch(needWorkoutHistory())
  await forgetClearedSets(document)
  // All devices that are open do this at once: the first one does it.
  await runTransaction(db, async transaction => {
    const mending = findMending(dayIn(await transaction.get(document)))
    if (mending) transaction.update(document, mending)
  })
}

/** In the training day a set is as the last device has sent it, which needn't have logged it last. */
async function mendSet({ entry, setIndex, last, earlier }: DisputedSet): Promise<void> {
  const document = dayDoc(entry.currentWeek, entry.currentDay)
  await runTransaction(db, async transaction => {
    const day = withAllSets(dayIn(await transaction.get(document)))
    const lift = day[listOf(entry)]?.find(({ liftID }) => liftID === entry.lift.liftID)
    const held = lift?.performance?.[setIndex]
    // Whatever else stands there came later.
    if (isSameProgram(day, entry) && earlier.some(set => isSame(set, held)))
      transaction.update(document, changeSet(day, entry, setIndex, last))
  })
}

export async function mendHistory(
  date: string,
  { performances = [] }: Partial<PerformanceDay>,
): Promise<void> {
  if (!hasDoubles(performances)) return
  const disputed = findDisputedSets(performances)
  if (disputed.length) {
    await waitForPendingWrites(db)
    await wait(ARRIVAL)
    for (const set of disputed) await mendSet(set)
  }
  await inTurn(() => changeHistory(Store.getState(), history => joinDoubles(history, date)))
}
