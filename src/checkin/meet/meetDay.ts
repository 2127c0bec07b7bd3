import { dateToDate, formatIsoDay, getCalendarDay } from '#/model/dates'
import type { AttemptStatus, LiftAttempts, MeetDayRecord } from '#/model/meetDay'
import type { CompetitionLift } from '#/model/types'
import { confirmed } from '#/program/documents/backendFunctions'
import { inTurn, newestFields, userDoc } from '#/program/documents/documents'
import { operation, type OperationContext } from '#/program/documents/operation'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { db, fieldsOf, runTransaction, setDoc, updateDoc } from '#/state/firebase/client'
import { showSuccessNotification } from '#/state/slices/notifications'
import type { RootState } from '#/state/store'
import { findAttempts, isPlanned, planAttempts, type AttemptPlace, type MeetAttempts } from './attempts'
import { selectMeetLifts } from './useMeetLifts'

export const meetDayDoc = () => userDoc('program/meetDay')
export const selectMeetDay = (state: RootState) => selectProgram(state).meetDay

const failure = (what: string) =>
  `Unable to ${what}, please try again. If this problem persists please reach out to our team.`

/** The attempts that follow from all that the device knows of the three lifts; undefined while one of them is missing. */
function planMeet(state: RootState) {
  const lifts = selectMeetLifts(state)
  const startDate = selectProgramData(state)?.startDate
  if (!lifts || !startDate) return undefined
  const start = dateToDate(startDate)
  const attempts = lifts.map(({ lift, max, history }) => {
    const records = history.filter(({ date }) => dateToDate(date) >= start)
    return [lift, findAttempts({ records, max })]
  })
  return Object.fromEntries(attempts) as MeetAttempts
}

/** What the lifter goes by: an attempt that the device doesn't have is as planned. */
export function selectAttempts(state: RootState, meetDay = selectMeetDay(state)): MeetAttempts | undefined {
  if (isPlanned(meetDay)) return meetDay
  const plan = planMeet(state)
  return (
    plan && {
      squat: { ...plan.squat, ...meetDay?.squat },
      bench: { ...plan.bench, ...meetDay?.bench },
      deadlift: { ...plan.deadlift, ...meetDay?.deadlift },
    }
  )
}

const CREATION = { name: 'createMeetDayNumbers', failure: failure('create meet day attempts') }
const CREATED = { title: 'Done', description: 'Attempts created!' }

function newRecord(state: RootState): MeetDayRecord {
  const plan = planMeet(state)
  if (!plan) throw new Error('The device lacks the lifts that attempts follow from.')
  return { ...plan, status: 'pending' }
}

/** Plans the meet anew. Marks and review are gone then. */
export const createMeetDayNumbers = operation(CREATION, async ({ dispatch, getState, settle }) => {
  await settle(setDoc(meetDayDoc(), newRecord(getState())), meetDayDoc())
  dispatch(showSuccessNotification(CREATED))
})

/** For whoever hasn't asked for them: what the server has stays, and so do changes that are still on their way there. */
export const createFirstAttempts = operation(CREATION, async ({ dispatch, getState }) => {
  const record = newRecord(getState())
  const isNew = await confirmed(
    runTransaction(db, async transaction => {
      const stored = fieldsOf(await transaction.get(meetDayDoc())) as MeetDayRecord | undefined
      if (isPlanned(stored)) return false
      transaction.set(meetDayDoc(), record)
      if (stored) transaction.set(meetDayDoc(), stored, { merge: true })
      return true
    }),
  )
  if (isNew) dispatch(showSuccessNotification(CREATED))
  return isNew
})

/** Keeps a copy of the day's attempts beside those of the lifter's other meets. */
export const backupMeetDayNumbers = operation(
  { name: 'backupMeetDayNumbers', failure: failure('backup meet day numbers') },
  async ({ dispatch, getState, settle }) => {
    const stored = await newestFields(meetDayDoc(), selectMeetDay(getState()))
    const attempts = selectAttempts(getState(), stored)
    if (!stored && !attempts) throw new Error('There are no attempts yet.')
    const date = formatIsoDay(getCalendarDay(new Date()))
    const cycle = getState().firebase.profile.currentMacrocycleNumber ?? 0
    const document = userDoc(`historicMeetDayPerformances/${date}_cycle_${cycle}`)
    await settle(setDoc(document, { date, meetDayData: { ...stored, ...attempts } }), document)
    dispatch(showSuccessNotification({ title: 'Done', description: 'Meet Day numbers backed up!' }))
  },
)

/** Names nothing but the attempt's weight: without connection the server may have other attempts, and marks. */
const addWeight = ({ getState, settle }: OperationContext, { lift, type }: AttemptPlace, kilograms: number) =>
  inTurn(async () => {
    const meetDay = await newestFields(meetDayDoc(), selectMeetDay(getState()))
    const { weight, units } = selectAttempts(getState(), meetDay)![lift][type].attempt
    const attempt = { weight: weight + kilograms, units }
    await settle(setDoc(meetDayDoc(), { [lift]: { [type]: { attempt } } }, { merge: true }), meetDayDoc())
  })

/** Adds kilograms to an attempt. Quick presses add up; one whose answer gets lost is sent again, and still counts once. */
export const stepAttempt = operation({ name: 'stepAttempt' }, addWeight)

export const markAttempt = operation(
  { name: 'markAttempt' },
  async (context, place: AttemptPlace, status: AttemptStatus) => {
    const { lift, type } = place
    // The mark is for the weight that the lifter saw, which may only be planned so far.
    if (!selectMeetDay(context.getState())?.[lift]?.[type]) await addWeight(context, place, 0)
    await context.settle(updateDoc(meetDayDoc(), { [`${lift}.${type}.status`]: status }), meetDayDoc())
  },
)

/** Plans a lift's attempts anew, from the max that the lifter expects of themselves, in kilograms. */
export const updateEstimatedMax = operation(
  { name: 'updateEstimatedMax' },
  async ({ settle }, lift: CompetitionLift, estimate: number) => {
    const attempts: LiftAttempts = planAttempts(estimate)
    await settle(setDoc(meetDayDoc(), { [lift]: attempts }, { merge: true }), meetDayDoc())
  },
)
