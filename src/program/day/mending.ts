import { db, fieldsOf, runTransaction, type DocumentSnapshot } from '#/state/firebase/client'
import { Store } from '#/state/store'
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

/** Brings a day's lists in line with its sets, once a device that didn't know all of them has written the lists. */
export async function mendDay(day: DocumentSnapshot): Promise<void> {
  if (!findMending(day)) return
  const fields = fieldsOf(day) as ProgramDay
  const session = { week: fields.week, day: dayNumberOf({ ...fields, id: day.id }), fields }
  const cleared = findClearedSets(fields)
  // That device has brought them back into the history, too.
  if (cleared.length)
    await inTurn(() =>
      changeHistory(Store.getState(), async history => {
        for (const set of cleared)
          await forgetSet(history, sessionLift(Store.getState(), session, set), set.setIndex)
      }),
    )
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
