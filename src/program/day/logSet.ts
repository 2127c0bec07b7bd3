import { db, writeBatch } from '#/state/firebase/client'
import { inTurn } from '../documents/documents'
import type { PerformancePost } from '#/model/exerciseTypes'
import { changeSet, listOf, replaceLift, type DayLift } from './daySets'
import { changeDay, newestOpenDay, type OpenDay } from './openDay'
import { operation } from '../documents/operation'
import { changeHistory, forgetSet, recordSet, sessionLift } from './performanceHistory'
import type { ProgramDayLift } from '#/model/types'

type LoggedSet = DayLift & Pick<PerformancePost, 'setIndex'>

/** What the set-logging screen posts. The lift's position and the program's number are found here. */
export type SetPost = Omit<PerformancePost, 'exerciseIndex' | 'currentMacrocycleNumber'>

const findLift = ({ fields }: OpenDay, place: DayLift): ProgramDayLift | undefined =>
  fields[listOf(place)]?.find(({ liftID }) => liftID === place.lift.liftID)

/** Logs a set of the open training day, or replaces it. */
export const postPerformance = operation(
  {
    name: 'postPerformance',
    failure:
      'Unable to log performance. Please try again. If this problem persists, please try restarting the app.',
  },
  ({ getState, settle }, post: SetPost) =>
    inTurn(async () => {
      const day = await newestOpenDay(getState())
      if (post.currentWeek !== day.week || post.currentDay !== day.day)
        throw new Error('The set belongs to a training day that is no longer open.')
      const { setIndex, performance } = post
      const wasLogged = findLift(day, post)?.performance?.[setIndex] !== undefined
      const batch = writeBatch(db)
      changeDay(batch, day, changeSet(day.fields, post, setIndex, performance))
      const place = sessionLift(getState(), day, post)
      await changeHistory(getState(), async history => {
        // Done with another exercise or on another day, the old set has its records elsewhere.
        if (wasLogged) await forgetSet(history, place, setIndex)
        await recordSet(history, { ...post, ...place })
      })
      await settle(batch.commit(), day.document)
    }),
)

/** Takes a logged set of the open training day back. */
export const clearPerformance = operation(
  {
    name: 'clearPerformance',
    failure:
      'Unable to clear performance, please try again. If this problem persists please reach out to our team.',
  },
  ({ getState, settle }, set: LoggedSet) =>
    inTurn(async () => {
      const day = await newestOpenDay(getState())
      const batch = writeBatch(db)
      changeDay(batch, day, changeSet(day.fields, set, set.setIndex, null))
      if (findLift(day, set)?.performance?.[set.setIndex] === undefined) return
      await changeHistory(getState(), history =>
        forgetSet(history, sessionLift(getState(), day, set), set.setIndex),
      )
      await settle(batch.commit(), day.document)
    }),
)

/** Stores the lifter's note for a lift of the open training day. */
export const postNotes = operation(
  {
    name: 'postNotes',
    failure:
      'Unable to set notes. Please try again. If this problem persists, please try restarting the app or contact support.',
  },
  ({ getState, settle }, { notes, ...place }: DayLift & { notes: string }) =>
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
