import { isNewerEngine } from '#/model/engines'
import { chooseCheckinStep, type CheckinStep } from '#/engine/checkin/chooseCheckinStep'
import { findOpenWeek, placeIn } from '#/engine/checkin/openWeek'
import { createWeeklyReadiness, getDailyScores } from '#/engine/checkin/weeklyReadiness'
import { clearDay, clearWeek } from '#/engine/days/clearWeek'
import { isWeekLocked } from '#/engine/days/dayStatus'
import type { PlannedBlock } from '#/model/blockSources'
import type { ProgramWeek } from '#/model/types'
import { logError } from '#/state/errors'
import { db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import type { EndOfWeekSheetState, WaitingCheckin } from '#/state/slices/endOfWeekSheet'
import type { AppThunk, RootState } from '#/state/store'
import { changeDay, dayDoc, heldDay, weekDoc } from '../day/openDay'
import { inTurn, newestFields } from '../documents/documents'
import { selectProgram, selectProgramData } from '../documents/programDocuments'
import { hasNewPreferences } from './newPreferences'
import { collectChanges } from './programChanges'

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

/** Whether the lifter is there already, or its block is built and has reached the device. */
const isReady = ({ firebase, firestore }: RootState, week: ProgramWeek): boolean =>
  week.startingWeek === firebase.profile.currentWeek ||
  (!isWeekLocked(week) && firestore.data.programDays?.[`week${week.startingWeek}_1`] !== undefined)

/** Where a lifter goes on who has ended this week. Nobody goes back. */
const selectNextWeek = ({ firebase, firestore }: RootState, ended: number): ProgramWeek | undefined =>
  findOpenWeek(firestore.ordered.programWeeks ?? [], Math.max(ended + 1, firebase.profile.currentWeek ?? 0))

/** Whether they can do so before the server has done its part. */
export function canGoOn(state: RootState, ended: number): boolean {
  const next = selectNextWeek(state, ended)
  return next !== undefined && isReady(state, next)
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

/**
 * The same check-in keeps its number, however often and on however many devices it is sent. `isNew`: the server works on the
 * week once more.
 */
const numberCheckIn = ({ checkIn }: ProgramWeek, isNew: boolean) =>
  checkIn && !isNew ? checkIn : { number: (checkIn?.number ?? 0) + 1, date: new Date() }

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

/** What begins anew when a week's end is repeated: the next week or, behind the last one of a block, the next block. */
function selectRepeated({ firestore }: RootState, ended: ProgramWeek): ProgramWeek[] {
  const weeks = firestore.ordered.programWeeks ?? []
  const next = weeks.find(({ startingWeek }) => startingWeek === ended.startingWeek + 1)
  if (!next) return []
  return next.cycleID === ended.cycleID ? [next] : weeks.filter(({ cycleID }) => cycleID === next.cycleID)
}

async function clear(batch: WriteBatch, state: RootState, { startingWeek }: ProgramWeek): Promise<void> {
  const document = weekDoc(startingWeek)
  const week = (await newestFields(document, selectWeek(state, startingWeek)))!
  batch.set(document, clearWeek(week))
  const days = week.trainingDayStatus.map((_, index) => heldDay(state, startingWeek, index + 1))
  for (const { document, fields } of await Promise.all(days))
    if (fields) batch.set(document, clearDay(fields))
}

/**
 * Ends the week on the device, with the answers in the store. The lifter goes on where that can be trained already, or
 * else once the server has built it. Resolves with what follows; all but "goOn" needs the server and waits for it.
 */
export const saveCheckin =
  (withProgramModifications: boolean): AppThunk<Promise<CheckinStep>> =>
  dispatch =>
    inTurn(() => dispatch(save(withProgramModifications)))

const save =
  (hasChanges: boolean): AppThunk<Promise<CheckinStep>> =>
  async (dispatch, getState) => {
    const state = getState()
    const { action, waiting, weekToRepeat, ...answers } = state.endOfWeekSheet
    const week = Number(answers.week)
    const document = weekDoc(week)
    const stored = await newestFields(document, selectWeek(state, week))
    // Since they answered, another program can have taken its place.
    if (stored?.blockType !== answers.blockType) throw new Error('Unable to find days')

    // Who has changed their mind and trained the week once more ends it like any other.
    const isRepeated = weekToRepeat === week && stored.status === 'complete'
    const cleared = isRepeated ? selectRepeated(state, stored).filter(each => !isWeekLocked(each)) : []
    const scores = getScores(stored, state.endOfWeekSheet)
    const programNumber = selectProgram(state).cycleStructure?.programNumber ?? 0
    const others = waiting.filter(each => each.programNumber === programNumber)
    const changes = collectChanges([...others, { ...answers, withProgramModifications: hasChanges }])
    // The next block may be under way: that changes only when the lifter asks for it.
    const isInBlock = selectWeek(state, week + 1)?.cycleID === stored.cycleID
    const checkIn = numberCheckIn(stored, isRepeated || isInBlock || changes !== undefined)
    const checkin: WaitingCheckin = {
      ...answers,
      ...changes,
      week,
      blockType: stored.blockType,
      cycleID: stored.cycleID,
      number: checkIn.number,
      programNumber,
      scores,
      withProgramModifications: changes !== undefined,
    }
    const step = selectCheckinStep(state, checkin)
    const isPowerlifting = selectProgramData(state)?.programIndex === 0
    const batch = writeBatch(db)
    batch.update(document, { ...createWeekChange(state.endOfWeekSheet, scores, isPowerlifting), checkIn })
    await stayInProgram(batch, state, week)
    for (const each of cleared) await clear(batch, state, each)

    const next = cleared[0] ?? selectNextWeek(state, week)
    const isOpen = next && ((step.kind === 'goOn' && !isWeekLocked(next)) || isReady(state, next))
    // Until then they stand in the week that it waits for.
    const place = isOpen ? next : next && selectWeek(state, next.startingWeek - 1)
    if (place && place.startingWeek !== state.firebase.profile.currentWeek)
      batch.set(currentUserDocRef(), placeIn(place), { merge: true })
    // Before the week is complete: an app that is killed in between must not forget what is left to do.
    for (const each of waiting)
      if ([stored, ...cleared].some(({ startingWeek }) => startingWeek === each.week))
        dispatch({ type: 'CHECKIN_DONE', checkin: each })
    if (step.kind !== 'goOn') dispatch({ type: 'CHECKIN_SAVED', checkin })
    await settleWrite(batch.commit(), document, error => logError(error, 'check-in'))
    return step
  }
