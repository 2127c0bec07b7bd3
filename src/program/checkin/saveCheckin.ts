import { isNewerEngine } from '#/model/engines'
import { chooseCheckinStep, type CheckinStep } from '#/engine/checkin/chooseCheckinStep'
import { createWeeklyReadiness, getDailyScores } from '#/engine/checkin/weeklyReadiness'
import { isWeekLocked } from '#/engine/days/dayStatus'
import type { PlannedBlock } from '#/model/blockSources'
import type { ProgramWeek } from '#/model/types'
import { isPreparatoryWeek } from '#/model/weekCode'
import { logError } from '#/state/errors'
import { db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import type { EndOfWeekSheetState, WaitingCheckin } from '#/state/slices/endOfWeekSheet'
import type { AppThunk, RootState } from '#/state/store'
import { changeDay, dayDoc, weekDoc } from '../day/openDay'
import { inTurn, newestFields } from '../documents/documents'
import { selectProgram, selectProgramData } from '../documents/programDocuments'
import { hasNewPreferences } from './newPreferences'

const selectWeek = ({ firestore }: RootState, week: number): ProgramWeek | undefined =>
  firestore.data.programWeeks?.[`week${week}`]

/** What follows this week, by the program as the store has it. */
export function selectCheckinStep(
  state: RootState,
  { week, ...checkin }: Pick<WaitingCheckin, 'week' | 'blockType' | 'cycleID' | 'withProgramModifications'>,
): CheckinStep {
  const { programDetails: details, volumeData } = selectProgram(state)
  const { userBioData, userProgramData } = details ?? {}
  const nextCycleID = selectWeek(state, week + 1)?.cycleID
  const next: PlannedBlock | undefined = state.firestore.data.programBlocks?.[`Block${nextCycleID}`]
  return chooseCheckinStep({
    ...checkin,
    nextCycleID,
    hasNewPreferences:
      !!next?.madeFrom &&
      !!details &&
      !!volumeData &&
      hasNewPreferences(next.madeFrom, { details, volumeData }),
    wantsDeload: userBioData?.deloadPreference === 1,
    isOrvaneProgram: isNewerEngine(userProgramData),
  })
}

/**
 * Whether the week behind this one can be trained as it is planned, before the server has done its part. What is
 * trained in a block that is yet to be built would be lost.
 */
export function canTrainNextWeek(state: RootState, week: number): boolean {
  const ended = selectWeek(state, week)
  const next = selectWeek(state, week + 1)
  if (!ended || !next || isWeekLocked(next)) return false
  const isOpen = next.cycleID === ended.cycleID || isPreparatoryWeek(ended.blockType)
  return isOpen && state.firestore.data.programDays?.[`week${week + 1}_1`] !== undefined
}

function getScores({ readinessScores }: ProgramWeek, { mainLiftsReport }: EndOfWeekSheetState) {
  return createWeeklyReadiness({
    ...getDailyScores(readinessScores),
    squatReport: mainLiftsReport.squat,
    benchReport: mainLiftsReport.bench,
    deadliftReport: mainLiftsReport.deadlift,
    upperPullReport: mainLiftsReport.upperPull,
  })
}

/** The same check-in keeps its number, however often and on however many devices it is sent. */
function numberCheckIn({ startingWeek, checkIn }: ProgramWeek, weekToRepeat: number | null) {
  if (checkIn && weekToRepeat !== startingWeek) return checkIn
  return { number: (checkIn?.number ?? 0) + 1, date: new Date() }
}

function createWeekChange(
  { mindset, mainLiftsReport, accessoriesReport }: EndOfWeekSheetState,
  { squat, bench, deadlift, upperPull }: WaitingCheckin['scores'],
  isPowerlifting: boolean,
): Partial<ProgramWeek> {
  const answers = { status: 'complete', mindset, mainLiftsReport, accessoriesReport } as const
  if (isPowerlifting) return { ...answers, readiness: [squat, bench, deadlift] }
  return { ...answers, readiness: [squat, bench, deadlift, upperPull], accReadiness: accessoriesReport }
}

/**
 * Training days name their program. With one of them in the batch the database refuses all of it when it has waited for
 * a connection while another device replaced the program: the new one's first weeks are yet to be trained.
 */
async function stayInProgram(batch: WriteBatch, { firestore }: RootState, week: number): Promise<void> {
  const document = dayDoc(week, 1)
  const fields = await newestFields(document, firestore.data.programDays?.[`week${week}_1`])
  if (fields) changeDay(batch, { document, fields }, {})
}

/**
 * Ends the week on the device, with the answers in the store. The lifter goes to the next week where that one can be
 * trained already. Resolves with what follows; all but "goOn" needs the server and waits for it.
 */
export const saveCheckin =
  (withProgramModifications: boolean): AppThunk<Promise<CheckinStep>> =>
  dispatch =>
    inTurn(() => dispatch(save(withProgramModifications)))

const save =
  (withProgramModifications: boolean): AppThunk<Promise<CheckinStep>> =>
  async (dispatch, getState) => {
    const state = getState()
    const { action, waiting, weekToRepeat, ...answers } = state.endOfWeekSheet
    const week = Number(answers.week)
    const document = weekDoc(week)
    const stored = await newestFields(document, selectWeek(state, week))
    // Since they answered, another program can have taken its place.
    if (stored?.blockType !== answers.blockType) throw new Error('Unable to find days')

    const scores = getScores(stored, state.endOfWeekSheet)
    const checkIn = numberCheckIn(stored, weekToRepeat)
    const checkin: WaitingCheckin = {
      ...answers,
      week,
      blockType: stored.blockType,
      cycleID: stored.cycleID,
      number: checkIn.number,
      programNumber: selectProgram(state).cycleStructure?.programNumber ?? 0,
      scores,
      withProgramModifications,
      // Unless they repeat the week.
      isLate: weekToRepeat !== week && (state.firebase.profile.currentWeek ?? 0) > week + 1,
    }
    const step = selectCheckinStep(state, checkin)
    const isPowerlifting = selectProgramData(state)?.programIndex === 0
    const batch = writeBatch(db)
    batch.update(document, { ...createWeekChange(state.endOfWeekSheet, scores, isPowerlifting), checkIn })
    await stayInProgram(batch, state, week)
    const next = selectWeek(state, week + 1)
    if (next && !checkin.isLate && (step.kind === 'goOn' || canTrainNextWeek(state, week))) {
      const place = { currentWeek: next.startingWeek, currentBlock: next.cycleID }
      batch.set(currentUserDocRef(), place, { merge: true })
    }
    // Before the week is complete: an app that is killed in between must not forget what is left to do.
    if (step.kind !== 'goOn') dispatch({ type: 'CHECKIN_SAVED', checkin })
    await settleWrite(batch.commit(), document, error => logError(error, 'check-in'))
    return step
  }
