import { dateToDate, formatIsoDay, getCalendarDay } from '#/model/dates'
import { ATTEMPTS, COMPETITION_LIFTS, type AttemptStatus, type LiftAttempts } from '#/model/meetDay'
import type { CompetitionLift } from '#/model/types'
import { inTurn, newestFields, userDoc } from '#/program/documents/documents'
import { operation } from '#/program/documents/operation'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { setDoc, updateDoc } from '#/state/firebase/client'
import { showSuccessNotification } from '#/state/slices/notifications'
import type { RootState } from '#/state/store'
import { findAttempts, planAttempts, type AttemptPlace } from './attempts'
import { selectMeetLifts } from './useMeetLifts'

export const meetDayDoc = () => userDoc('program/meetDay')
export const selectMeetDay = (state: RootState) => selectProgram(state).meetDay

const failure = (what: string) =>
  `Unable to ${what}, please try again. If this problem persists please reach out to our team.`

/** Works attempts out from all that the device knows of the three lifts. */
const creation = (options: { mergeFields?: string[] }) =>
  operation(
    { name: 'createMeetDayNumbers', failure: failure('create meet day attempts') },
    async ({ dispatch, getState, settle }) => {
      const lifts = selectMeetLifts(getState())
      const startDate = selectProgramData(getState())?.startDate
      if (!lifts || !startDate) throw new Error('The device lacks the lifts that attempts follow from.')
      const start = dateToDate(startDate)
      const attempts = lifts.map(({ lift, max, history }) => {
        const records = history.filter(({ date }) => dateToDate(date) >= start)
        return [lift, findAttempts({ records, max })]
      })
      const meetDay = { ...Object.fromEntries(attempts), status: 'pending' }
      await settle(setDoc(meetDayDoc(), meetDay, options), meetDayDoc())
      dispatch(showSuccessNotification({ title: 'Done', description: 'Attempts created!' }))
    },
  )

/** Plans the meet anew. Marks and review are gone then. */
export const createMeetDayNumbers = creation({})

/**
 * For whoever hasn't asked for them. Writes nothing but weights: without connection the device may lack marks and a review
 * that the server has.
 */
export const createFirstAttempts = creation({
  mergeFields: COMPETITION_LIFTS.flatMap(lift => ATTEMPTS.map(type => `${lift}.${type}.attempt`)),
})

/** Keeps a copy of the day's attempts beside those of the lifter's other meets. */
export const backupMeetDayNumbers = operation(
  { name: 'backupMeetDayNumbers', failure: failure('backup meet day numbers') },
  async ({ dispatch, getState, settle }) => {
    const meetDayData = await newestFields(meetDayDoc(), selectMeetDay(getState()))
    if (!meetDayData) throw new Error('There are no attempts yet.')
    const date = formatIsoDay(getCalendarDay(new Date()))
    const cycle = getState().firebase.profile.currentMacrocycleNumber ?? 0
    const document = userDoc(`historicMeetDayPerformances/${date}_cycle_${cycle}`)
    await settle(setDoc(document, { date, meetDayData }), document)
    dispatch(showSuccessNotification({ title: 'Done', description: 'Meet Day numbers backed up!' }))
  },
)

/** Adds kilograms to an attempt. Quick presses add up; one whose answer gets lost is sent again, and still counts once. */
export const stepAttempt = operation(
  { name: 'stepAttempt' },
  ({ getState, settle }, { lift, type }: AttemptPlace, kilograms: number) =>
    inTurn(async () => {
      const meetDay = await newestFields(meetDayDoc(), selectMeetDay(getState()))
      const weight = (meetDay?.[lift]?.[type].attempt.weight ?? 0) + kilograms
      await settle(updateDoc(meetDayDoc(), { [`${lift}.${type}.attempt.weight`]: weight }), meetDayDoc())
    }),
)

export const markAttempt = operation(
  { name: 'markAttempt' },
  async ({ settle }, { lift, type }: AttemptPlace, status: AttemptStatus) => {
    await settle(updateDoc(meetDayDoc(), { [`${lift}.${type}.status`]: status }), meetDayDoc())
  },
)

/** Plans a lift's attempts anew, from the max that the lifter expects of themselves, in kilograms. */
export const updateEstimatedMax = operation(
  { name: 'updateEstimatedMax' },
  async ({ settle }, lift: CompetitionLift, estimate: number) => {
    const attempts: LiftAttempts = planAttempts(estimate)
    await settle(updateDoc(meetDayDoc(), { [lift]: attempts }), meetDayDoc())
  },
)
