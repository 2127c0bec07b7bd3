import { getCalendarDay, getMidnight } from '#/model/dates'
import { db, doc, fieldsOf, getDocFromServer, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { logEvent } from '#/state/services'
import { showLoading } from '#/state/slices/globalUI'
import { showSuccessNotification } from '#/state/slices/notifications'
import { clearHistoricalData, restoreQuestionnaire, updateLiftingData } from '#/state/slices/signUp'
import type { AppDispatch } from '#/state/store'
import { wait } from '#/state/wait'
import { callBackend } from '../documents/backendFunctions'
import { clearProgram } from './clearProgram'
import { createUserNutritionData } from '#/model/detailsDefaults'
import type { ProgramDetails, UserProgramData } from '#/model/detailsTypes'
import { programDetailsDoc, storeNextDetails } from './detailsWriters'
import { userCollection, userDoc } from '../documents/documents'
import { getProgramWeeks } from '../documents/listeners'
import { operation, type OperationContext } from '../documents/operation'
import { selectProgram } from '../documents/programDocuments'
import { readPresentLifts } from '../exercises/competitionMaxes'
import { reportCreatedProgram } from './reportNewProgram'
import { initUserData } from './restore'
import { hasTargets, withStoredBirthday } from './signUpPayload'
import { answered } from './whileConnected'
import { hasPrepWeek } from '#/model/trainingDays'

const failure = (what: string) =>
  `Unable to ${what}, please try again. If this problem persists please reach out to our team.`

/** Stores changed settings for the next program. Without connection it fails at once. */
async function storeNextProgramData(
  change: (stored: UserProgramData) => Partial<UserProgramData>,
): Promise<void> {
  const details = fieldsOf(await answered(getDocFromServer(programDetailsDoc()))) as
    | ProgramDetails
    | undefined
  if (!details) throw new Error('There is no program to change.')
  const userProgramData = { ...details.userProgramData, ...change(details.userProgramData) }
  await storeNextDetails({ ...details, userProgramData })
}

async function rebuildProgram(
  dispatch: AppDispatch,
  options: { fullReset: boolean; usesNextDetails?: boolean },
): Promise<void> {
  dispatch(showLoading('rebuilding your program...'))
  await callBackend('powerlifting-regenerateUserProgram', options)
  logEvent('regenerated_program')
  reportCreatedProgram('powerlifting')
  await dispatch(getProgramWeeks())
  dispatch(showSuccessNotification({ title: 'Complete', description: 'Your program has been updated!' }))
}

/** Makes the program anew from the stored settings. No screen uses it. */
export const regenerateProgram = operation(
  {
    name: 'regenerateProgram',
    failure: failure('regenerate program'),
    overlay: 'rebuilding your program...',
  },
  ({ dispatch }, fullReset: boolean = false) => rebuildProgram(dispatch, { fullReset }),
)

/** 0 for more volume to 2 for more intensity. The program starts anew. */
export const updateIntensity = operation(
  { name: 'updateIntensity', failure: failure('update intensity'), overlay: 'updating intensity...' },
  async ({ dispatch }, intensity: number) => {
    await storeNextProgramData(() => ({ intensity }))
    await callBackend('powerlifting-regenerateUserProgramFullReset', { usesNextDetails: true })
    await dispatch(clearProgram({ reset: 'partial', hideLoadingScreen: false }))
    await dispatch(initUserData())
    logEvent('changed_intensity')
  },
)

/** Starts the program anew, today, towards another meet. `newMeetDate` counts as the device's calendar shows it. */
export const updateMeetDate = operation(
  { name: 'updateMeetDate', failure: failure('update meet date'), overlay: 'updating meet date...' },
  async ({ dispatch }, { newMeetDate, keepBridge = false }: { newMeetDate: Date; keepBridge?: boolean }) => {
    await storeNextProgramData(({ timezone, trainingDays }) => {
      const startDate = new Date()
      return {
        meetDate: getMidnight(getCalendarDay(newMeetDate), timezone),
        meetIndex: 1,
        startDate,
        bridgeBlocksYN: keepBridge ? 1 : 0,
        prepWeek: hasPrepWeek({ startDate, timezone, trainingDays }),
      }
    })
    logEvent('changed_meet_date')
    await rebuildProgram(dispatch, { fullReset: true, usesNextDetails: true })
    await dispatch(clearProgram({ reset: 'trainingOnly', hideLoadingScreen: false }))
  },
)

export const QUESTIONNAIRE_FAILED = failure('load user data')

/** Stores the body and nutrition answers, with the record of what was stored before, and what else is in the batch. */
export async function storeAnswers(
  { dispatch, getState, settle }: OperationContext,
  batch: WriteBatch,
): Promise<void> {
  const { userBioData, userNutritionData, historicalData } = getState().signUp
  // No program is made without this one: the questionnaire was not filled from the stored answers, and would erase them.
  if (!userBioData.height) throw new Error('The questionnaire lacks the stored answers.')
  batch.update(programDetailsDoc(), { userBioData: withStoredBirthday(userBioData) })
  if (hasTargets(userNutritionData)) batch.set(userDoc('program/programDetails2'), { userNutritionData })
  if (historicalData.date) batch.set(doc(userCollection('historicalUserData')), historicalData)
  await Promise.all([settle(batch.commit(), programDetailsDoc()), wait(2000)]) // time to read the overlay
  dispatch(clearHistoricalData())
}

/** Stores edited body and nutrition answers. The program stays as it is. */
export const submitModifiedData = operation(
  { name: 'submitModifiedData', failure: QUESTIONNAIRE_FAILED, overlay: 'generating your new program...' },
  context => storeAnswers(context, writeBatch(db)),
)

/** Fills the questionnaire with the answers that the program was made of, and with the present maxes. */
export const rehydrateSignUpState = operation(
  { name: 'rehydrateSignUpState', failure: QUESTIONNAIRE_FAILED, quietWhenSignedOut: true },
  async ({ dispatch, getState }) => {
    const { programDetails, programDetails2 } = selectProgram(getState())
    if (!programDetails) throw new Error('There is no program yet.')
    const { userBioData, userProgramData, userLiftingData } = programDetails
    // At once, or it would replace what they answer meanwhile.
    dispatch(
      restoreQuestionnaire({
        rehydratedExistingUserState: true,
        userBioData: {
          ...userBioData,
          goalWeight: userBioData.goalWeight ?? userBioData.bodyweight,
          goalIndex: userBioData.goalIndex ?? 1,
        },
        userLiftingData,
        userProgramData,
        userNutritionData: programDetails2?.userNutritionData ?? {
          ...createUserNutritionData(),
          targetRateOfChange: -1, // so that none are stored
        },
      }),
    )
    const uid = getUid()
    const presentLifts = await readPresentLifts(getState(), userLiftingData)
    if (getUid() === uid) dispatch(updateLiftingData(presentLifts)) // the next lifter begins afresh
  },
)
