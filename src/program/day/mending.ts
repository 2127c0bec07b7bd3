import {
  db,
  fieldsOf,
  getDocFromCache,
  runTransaction,
  type DocumentReference,
  type DocumentSnapshot,
} from '#/state/firebase/client'
import { Store } from '#/state/store'
import { wait } from '#/state/wait'
import { inTurn } from '../documents/documents'
import type { ProgramDay } from '#/model/types'
import { findClearedSets, mendLists } from './daySets'
import { dayNumberOf } from './openDay'
import { changeHistory, forgetSet, hasDoubles, joinDoubles, sessionLift } from './performanceHistory'
import type { PerformanceDay } from '#/model/exerciseTypes'

/** What the lists of a stored day must change to, if anything. */
function findMending(day: DocumentSnapshot): object | undefined {
  const lists = mendLists((fieldsOf(day) ?? {}) as ProgramDay)
  return Object.keys(lists).length ? lists : undefined
}

/** What a device has kept for the server arrives bit by bit: a set that it cleared can be logged anew a moment later. */
const ARRIVAL = 1000

/**
 * Two devices that didn't know of each other have both written the history, too: whichever came last, a set that one of
 * them has cleared can stand there again.
 */
const forgetClearedSets = (document: DocumentReference) =>
  inTurn(async () => {
    const day = await getDocFromCache(document)
    if (!findMending(day)) return
    const fields = fieldsOf(day) as ProgramDay
    const session = { week: fields.week, day: dayNumberOf({ ...fields, id: day.id }), fields }
    const cleared = findClearedSets(fields)
    if (!cleared.length) return
    await changeHistory(Store.getState(), async history => {
      for (const set of cleared)
        await forgetSet(history, sessionLift(Store.getState(), session, set), set.setIndex)
    })
  })

/** Brings a day's lists in line with its sets, once a device that didn't know all of them has written the lists. */
export async function mendDay(day: DocumentSnapshot): Promise<void> {
  if (!findMending(day)) return
  await wait(ARRIVAL)
  await forgetClearedSets(day.ref)
  // All devices that are open do this at once: the first one does it.
  await runTransaction(db, async transaction => {
    const mending = findMending(await transaction.get(day.ref))
    if (mending) transaction.update(day.ref, mending)
  })
}

export async function mendHistory(day: DocumentSnapshot): Promise<void> {
  const { performances = [] } = (fieldsOf(day) ?? {}) as Partial<PerformanceDay>
  if (!hasDoubles(performances)) return
  await inTurn(() => changeHistory(Store.getState(), history => joinDoubles(history, day.id)))
}
