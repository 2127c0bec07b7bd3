/*
 * Works through the check-ins that wait in the store, one after the other. Pending writes must
 * reach the database first; then each check-in is looked up there, its step is chosen from the
 * present state, the back end is called and the next week is fetched. Only after that does the
 * check-in leave the waiting list, so an error on the way keeps it there for the next attempt.
 */
import type { CheckinStep } from '#/engine/checkin/chooseCheckinStep'
import {
  db,
  fieldsOf,
  getDocFromServer,
  getDocsFromServer,
  query,
  waitForPendingWrites,
  where,
} from '#/state/firebase/client'
import type { CycleStructure, ProgramWeek } from '#/model/types'
import { isOffline } from '#/state/platform/reachability'
import { awaitUid, currentUserDocRef } from '#/state/profile'
import { logEvent } from '#/state/services'
import type { WaitingCheckin } from '#/state/slices/endOfWeekSheet'
import type { AppThunk } from '#/state/store'
import { weekDoc } from '../day/openDay'
import { callBackend, confirmed, isUnanswered, ServerError } from '../documents/backendFunctions'
import { inTurn, userCollection, userDoc } from '../documents/documents'
import { selectCycleStructure } from '../documents/programDocuments'
import type { CheckinEnd } from './finishEndOfWeek'
import { getChanges, type ProgramChanges } from './programChanges'
import { selectCheckinStep } from './saveCheckin'

const LONGEST_ARRIVAL = 12_000

/** The functions read the database: sets that are still on the device would be missing there. */
export async function waitForWrites(): Promise<void> {
  await inTurn(async () => {}) // logged sets reach the database a moment after the screen
  // Fails before the wait for pending writes, which can't end without a connection.
  if (await isOffline()) throw new ServerError('The device is offline.', 'unavailable')
  await confirmed(waitForPendingWrites(db), LONGEST_ARRIVAL)
}

/** False when the server has refused the week, or when another program or check-in has taken its place. */
async function hasArrived({ week, number, programNumber }: WaitingCheckin): Promise<boolean> {
  // Both are read from the server because the local cache would also show a write that the server
  // has yet to accept.
  const [storedWeek, structure] = await confirmed(
    Promise.all([getDocFromServer(weekDoc(week)), getDocFromServer(userDoc('program/cycleStructure'))]),
  )
  const { checkIn } = (fieldsOf(storedWeek) ?? {}) as Partial<ProgramWeek>
  const program = (fieldsOf(structure) ?? {}) as Partial<CycleStructure>
  // A week that was checked in anew as number 2 no longer matches a waiting check-in with number
  // 1. A missing program number counts as 0, as it does when the check-in is saved.
  return checkIn?.number === number && (program.programNumber ?? 0) === programNumber
}

/** `nextBlock` is the block's number. */
const createNextBlockWithoutModifiers =
  ({ nextBlock }: { nextBlock: number }): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const blocks = Object.values(selectCycleStructure(getState()) ?? {})
    // The number serves as an index from 0 into the blocks in order of their start: after block 0,
    // `nextBlock` is 1 and picks the second one.
    const block = blocks.sort((a, b) => a.startingWeek - b.startingWeek)[nextBlock]
    await callBackend('powerlifting-createBlock', { block, cycleID: nextBlock })
  }

const createNextBlockWithModifiers =
  ({ nextBlock, ...changes }: ProgramChanges & { nextBlock: number }): AppThunk<Promise<void>> =>
  async dispatch => {
    // Must succeed first: if it throws, no block is asked for.
    await callBackend('powerlifting-modifyProgramDetails', changes)
    await dispatch(createNextBlockWithoutModifiers({ nextBlock }))
  }

/** Has the back end do what follows a week. Resolves with whether its block has ended with it. */
const takeStep =
  (step: CheckinStep, checkin: WaitingCheckin): AppThunk<Promise<{ endOfBlock: boolean }>> =>
  async dispatch => {
    const { week, cycleID, blockType, accessoriesReport, scores, withProgramModifications } = checkin
    const changes = getChanges(checkin)
    const ended = { userID: await awaitUid(), cycleID, blockType }
    const report = {
      ...ended,
      blockVolume: typeof checkin.blockVolume === 'number' ? checkin.blockVolume : null,
      accessoriesReport,
      finalSquat: scores.squat,
      finalBench: scores.bench,
      finalDeadlift: scores.deadlift,
      finalUpperPull: scores.upperPull,
    }
    const modifyWeek = (more?: { modsOnly: true }) =>
      callBackend('powerlifting-endOfWeekMods', { ...report, ...changes, currentWeek: week, ...more })

    switch (step.kind) {
      case 'goOn':
        break
      case 'openBlock':
        const nextBlock = cycleID + 1
        if (withProgramModifications) await dispatch(createNextBlockWithModifiers({ ...changes, nextBlock }))
        else await dispatch(createNextBlockWithoutModifiers({ nextBlock }))
        break
      case 'changeBridge':
        try {
          await modifyWeek({ modsOnly: true })
          break
        } catch (error) {
          // Without an answer the error goes up and the same step is tried again later. A real
          // refusal leads to the alternative step instead, whose own result is returned, so
          // `endOfBlock` tells of the step that was taken in the end. No path runs on into the
          // next case.
          if (await isUnanswered(error)) throw error
          return dispatch(takeStep(step.otherwise, checkin))
        }
      case 'adjustWeek':
        if (withProgramModifications) await modifyWeek()
        else await callBackend('powerlifting-weekToWeekAdjustment', { ...report, week })
        const type = withProgramModifications ? 'end_of_week_with_mods' : 'end_of_week_without_mods'
        logEvent('completed_week', { blockType, type })
        break
      case 'endBlock':
        // The changes go ahead of the adjustment, and an error in them keeps the block from being
        // ended.
        if (withProgramModifications) await callBackend('powerlifting-modifyProgramDetails', changes)
        await callBackend('powerlifting-endOfBlockAdjustment', { ...ended, week })
        logEvent('completed_week', { blockType, type: 'endOfBlock' })
    }
    return { endOfBlock: step.kind === 'endBlock' }
  }

/** The next workout must open and take sets also when the connection is lost at this very moment. */
async function bringNextWeek(week: number): Promise<void> {
  // Reading from the server also fills the local cache. Only the days are narrowed down: after
  // week 4, those of week 5.
  const days = query(userCollection('programDays'), where('week', '==', week + 1))
  const program = ['program', 'programWeeks', 'programBlocks'].map(userCollection)
  const documents = [days, ...program].map(each => getDocsFromServer(each))
  await confirmed(Promise.all([...documents, getDocFromServer(currentUserDocRef())]))
}

/** Has the server do its part of all check-ins that wait for it. Resolves with how the last one ended. */
export const sendCheckins = (): AppThunk<Promise<CheckinEnd>> => async (dispatch, getState) => {
  // With nothing waiting this stays empty, and `finishEndOfWeek` falls back on its defaults: weeks
  // are renewed and no block has ended.
  let end: CheckinEnd = {}
  await waitForWrites()
  for (const checkin of getState().endOfWeekSheet.waiting) {
    const isThere = await hasArrived(checkin)
    if (isThere) {
      // Chosen anew rather than kept from the time of saving, since the program in the store may
      // have changed while the check-in waited.
      const step = selectCheckinStep(getState(), checkin)
      end = { ...(await dispatch(takeStep(step, checkin))), cycleID: checkin.cycleID }
      await bringNextWeek(checkin.week)
    }
    // One that hasn't arrived is dropped too, since sending it again would find the same mismatch.
    // The error comes after that, so the check-ins behind it stay in the list for the next call,
    // and `endOfWeekCheckin` sees that its week no longer waits and saves it again.
    dispatch({ type: 'CHECKIN_DONE', checkin })
    if (!isThere) throw new Error(`The server doesn’t have the check-in of week ${checkin.week}.`)
  }
  return end
}
