import type { NextDetails, ProgramDetails } from '#/model/detailsTypes'
import { isErrorMessage, logError } from '#/state/errors'
import { db, fieldsOf, getDocFromServer, writeBatch } from '#/state/firebase/client'
import { restartApp } from '#/state/platform/restart'
import { currentUserDocRef, updateProfile } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { logEvent } from '#/state/services'
import { FlowState } from '#/state/slices/flowState'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { showErrorNotification } from '#/state/slices/notifications'
import { updateLegacyStatus, type SignUpState } from '#/state/slices/signUp'
import { incrementSignUpProgressIndex, initializeSignUpProgress } from '#/state/slices/signUpProgress'
import { resetPreview, setActiveDay } from '#/state/slices/userProgram'
import { persistor, Store, type AppDispatch, type AppThunk, type RootState } from '#/state/store'
import { wait } from '#/state/wait'
import { unmarkActiveWorkout } from '../day/activeWorkout'
import { callBackend, type AnswersSource } from '../documents/backendFunctions'
import { clearProgram } from './clearProgram'
import { programDetailsDoc, storeNextDetails } from './detailsWriters'
import { userDoc } from '../documents/documents'
import { comesTrue, getProgramWeeks } from '../documents/listeners'
import { signedInUid } from '../documents/operation'
import { reportNewProgram } from './reportNewProgram'
import { initUserData } from './restore'
import { IncompleteAnswers, prepareSignUpPayload, type SignUpPayload } from './signUpPayload'
import { untilDone } from './untilDone'
import { answered, whileConnected } from './whileConnected'

// Making a program of the questionnaire's answers. The back end makes it, so each step waits for the server.

const PROGRAM_NOT_LOADED =
  'Error loading program data. Please try restarting the app and trying again. If the issue persists please contact support.'

function readAnswers(signUp: SignUpState): SignUpPayload {
  const payload = prepareSignUpPayload(signUp)
  if (typeof payload.userBioData.trainingHistory !== 'number') throw new IncompleteAnswers(PROGRAM_NOT_LOADED)
  return payload
}

/** It tells the sessions of one program from those of the next. */
async function findNextMacrocycleNumber(): Promise<number> {
  const profile: UserProfile | undefined = fieldsOf(await answered(getDocFromServer(currentUserDocRef())))
  return (profile?.currentMacrocycleNumber ?? 0) + 1
}

/**
 * Comes first: without connection it fails soon. The client may have answered for the server, if the line has just gone:
 * a write finds out.
 */
const storeMacrocycleNumber = (currentMacrocycleNumber: number) =>
  answered(updateProfile({ currentMacrocycleNumber }))

/** Replaces the stored answers, and with them whatever else the two documents held. */
function storeAnswers({
  userBioData,
  userProgramData,
  userLiftingData,
  userNutritionData,
}: SignUpPayload): Promise<void> {
  const batch = writeBatch(db)
  batch.set(programDetailsDoc(), { userBioData, userProgramData, userLiftingData })
  if (userNutritionData) batch.set(userDoc('program/programDetails2'), { userNutritionData })
  return answered(batch.commit())
}

const createNewProgram = ({ userProgramData }: ProgramDetails, source?: AnswersSource) =>
  whileConnected(
    callBackend(
      userProgramData.programIndex === 1
        ? 'powerbuilding-createNewPBProgram'
        : 'powerlifting-createNewProgram',
      source,
    ),
  )

/** Brings the new program into the store. After the legacy nutrition questionnaire the app starts anew instead. */
const submitSignupCompleteMiddleware = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    if (getState().signUp.legacyNutritionFinished) {
      dispatch(updateLegacyStatus({ isLegacyUser: false, legacyNutritionFinished: false }))
      await persistor.flush()
      await restartApp()
      return
    }
    const { payload } = await dispatch(initUserData())
    if (isErrorMessage(payload)) throw new Error(payload.message)
    dispatch(resetPreview())
  } catch (error) {
    logError(error, 'submitSignupCompleteMiddleware')
    dispatch(showErrorNotification({ description: PROGRAM_NOT_LOADED }))
  }
}

const hasRunningWorkout = ({ firestore }: RootState) =>
  firestore.ordered.programWeeks?.some(({ trainingDayStatus }) => trainingDayStatus?.includes('active'))

async function showNewProgram(dispatch: AppDispatch): Promise<void> {
  await dispatch(getProgramWeeks())
  // While the old weeks are still there, a workout that ran in them keeps its day open.
  await comesTrue(() => !hasRunningWorkout(Store.getState()))
  dispatch(setActiveDay({ activeWeek: null, activeDay: null }))
  await dispatch(submitSignupCompleteMiddleware())
}

/** What a new lifter reads while their first program is made. */
const STEPS = [
  'Generating your custom program',
  'Analyzing athlete information',
  'Generating your new program',
  'Estimating exercise variations',
  'Program creation complete',
]

/** Makes a new account's first program. Fails with the error that stopped it; then it can be called again. */
export const initializeUserData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const userID = await signedInUid(dispatch)
  if (!userID) return
  const nextStep = () => dispatch(incrementSignUpProgressIndex())
  dispatch(initializeSignUpProgress({ steps: STEPS }))
  try {
    const payload = readAnswers(getState().signUp)
    await storeMacrocycleNumber(await findNextMacrocycleNumber())
    nextStep()
    await storeAnswers(payload)
    await dispatch(clearProgram({ hideLoadingScreen: false }))
    nextStep()
    await createNewProgram(payload)
    nextStep()
    const { userLiftingData, userBioData } = payload
    const maxes = { userLiftingData, unitsIndex: userBioData.unitsIndex, userID }
    await whileConnected(callBackend('powerlifting-estimateMaxes', maxes))
    logEvent('new_program')
    reportNewProgram(payload)
    await showNewProgram(dispatch)
    nextStep()
  } catch (error) {
    logError(error, 'initializeUserData')
    throw error
  }
}

type Road = 'new program' | 'program change' | 'nutrition only'

const PROGRAM_CHANGES = [FlowState.TrainingPartialPowerBuilding, FlowState.TrainingPartialPowerlifting]
const NUTRITION_ONLY = [
  FlowState.NutritionPartial,
  FlowState.NutritionPartialCurrentUser,
  FlowState.NutritionPartialMaintain,
  FlowState.NutritionPartialMaintainCurrentUser,
]

function chooseRoad({ navigationFlow, flow }: SignUpState): Road {
  if (navigationFlow === 'Change Program' || PROGRAM_CHANGES.includes(flow)) return 'program change'
  return NUTRITION_ONLY.includes(flow) ? 'nutrition only' : 'new program'
}

async function storeNutrition({ userBioData, userNutritionData }: SignUpPayload): Promise<void> {
  const { bodyweight, goalWeight, goalIndex, height } = userBioData
  const batch = writeBatch(db)
  if (userNutritionData) batch.set(userDoc('program/programDetails2'), { userNutritionData })
  batch.update(programDetailsDoc(), {
    'userBioData.bodyweight': bodyweight,
    'userBioData.goalWeight': goalWeight,
    'userBioData.goalIndex': goalIndex,
    'userBioData.height': height,
  })
  await answered(batch.commit())
}

interface Submission {
  /** Chosen once: by the time of another try the questionnaire's flow may have been reset. */
  road: Road
  /** Keeps what is left of the old program, once: after that the server may hold the new one already. */
  keepOldProgram?: () => Promise<unknown>
}

/** The back end changes the program, the stored answers and the maxes together, or nothing: the lifter may give up. */
async function replaceProgram(dispatch: AppDispatch, submission: Submission, answers: NextDetails) {
  const isChange = submission.road === 'program change'
  dispatch(showLoading(isChange ? 'analyzing previous workouts...' : 'analyzing athlete information...'))
  const programVersion = answers.userProgramData.programIndex === 0 ? 'PL1' : 'PB2'
  await storeNextDetails(isChange ? { ...answers, programVersion } : answers)
  await submission.keepOldProgram?.()
  delete submission.keepOldProgram
  if (isChange) {
    dispatch(showLoading('creating your new program...'))
    await whileConnected(callBackend('powerlifting-regenerateUserProgram', { usesNextDetails: true }))
  } else {
    dispatch(showLoading('generating your new program...'))
    await Promise.all([createNewProgram(answers, { usesNextDetails: true }), wait(2000)]) // time to read it
  }
  await dispatch(clearProgram({ reset: 'partial', hideLoadingScreen: false }))
  await unmarkActiveWorkout()
  logEvent(isChange ? 'existing_new_program' : 'new_program')
}

const submit =
  (submission: Submission): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(showLoading('generating your custom program...'))
    const payload = readAnswers(getState().signUp)
    const currentMacrocycleNumber = await findNextMacrocycleNumber()
    if (submission.road === 'nutrition only') {
      dispatch(showLoading('updating nutrition information...'))
      await storeMacrocycleNumber(currentMacrocycleNumber)
      await storeNutrition(payload)
      dispatch(updateLegacyStatus({ isLegacyUser: false, legacyNutritionFinished: true }))
      await dispatch(submitSignupCompleteMiddleware())
    } else {
      await replaceProgram(dispatch, submission, { ...payload, currentMacrocycleNumber })
      reportNewProgram(payload)
      await showNewProgram(dispatch)
    }
    dispatch(hideLoading())
  }

const trySubmitting =
  (submission: Submission): AppThunk<Promise<unknown>> =>
  async dispatch => {
    if (!(await signedInUid(dispatch))) return undefined
    try {
      await dispatch(submit(submission))
      return undefined
    } catch (error) {
      logError(error, 'submitSignUp')
      dispatch(hideLoading())
      if (!(error instanceof IncompleteAnswers)) return error
      dispatch(showErrorNotification({ description: PROGRAM_NOT_LOADED }))
      return undefined
    }
  }

/**
 * Makes a lifter's next program. Never fails: the lifter can try again until it works, or leave it for later. Resolves
 * with whether they haven't.
 */
export const submitSignUp =
  (keepOldProgram?: () => Promise<unknown>): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const submission: Submission = { road: chooseRoad(getState().signUp), keepOldProgram }
    return untilDone(() => dispatch(trySubmitting(submission)), true)
  }
