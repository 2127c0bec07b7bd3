/*
 * Gathers questionnaire answers in one Redux slice, grouped into personal, nutrition, program and
 * lifting data. Screens dispatch partial updates that are merged into one group, while resets,
 * quick starts and a restored program overwrite whole groups or many fields at once. Defaults come
 * from the factories in `detailsDefaults`, called anew whenever a group is reset. Since later
 * actions write over earlier ones, their order decides which answer stands: a restore or reset has
 * to come before the answers that should survive it.
 */
import { createAction, createReducer } from '@reduxjs/toolkit'
import {
  createPowerbuildingFocus,
  createUserBioData,
  createUserLiftingData,
  createUserNutritionData,
  createUserProgramData,
} from '#/model/detailsDefaults'
import type { UserBioData, UserLiftingData, UserNutritionData, UserProgramData } from '#/model/detailsTypes'
import { FlowState } from './flowState'
import { quickStartAnswers } from './quickStartAnswers'

/** Which questionnaire is running. */
export type NavigationFlow =
  | 'Onboarding'
  | 'OnboardingFromSignIn'
  | 'Change Program'
  | 'Fresh Start'
  | 'Modify Goal Weight'
  | 'Modify Nutrition Program'
  | 'Modify Intensity Program'

/** Averages of the food and weight that the lifter has logged so far. */
interface HistoricalData {
  /** Milliseconds since the epoch. */
  date: number | null
  /**
   * Null at the start and after `clearHistoricalData`. An `updateHistoricalData` turns missing
   * averages into 0, so a 0 may also stand for a value that the update left out.
   */
  avgCalories: number | null
  avgCarbs: number | null
  avgFats: number | null
  avgProteins: number | null
  avgWeight: number | null
  totalDaysLogged: number | null
  snapShot?: unknown
}

/** The answers of every questionnaire, until its last step stores them. Weights are kilograms, heights centimetres. */
export interface SignUpState {
  flow: FlowState
  navigationFlow: NavigationFlow | null
  userBioData: UserBioData
  userNutritionData: UserNutritionData
  userProgramData: UserProgramData
  userLiftingData: UserLiftingData
  historicalData: HistoricalData
  /** Has a program but no nutrition targets yet. The old data is backed up before a new program is made. */
  isLegacyUser: boolean | null
  legacyNutritionFinished: boolean | null
  fullReset: boolean | null
  /** The answers come from the stored program. */
  rehydratedExistingUserState: boolean
  /** By screen: what the lifter has answered in a change of program that isn't made yet. */
  keptAnswers: Record<string, object>
  /** The program for which they were given. */
  keptFor: unknown
  isQuickStart: boolean
  actions?: string
}

/**
 * A function, because it serves twice: `createReducer` calls it for the initial state, and both
 * reset actions use it as their case reducer, where the returned object replaces the old state.
 * `actions` is left out, so a reset also removes an earlier 'signup_complete'.
 */
const createInitialState = (): SignUpState => ({
  flow: FlowState.NutritionAndPowerBuildingMaintain,
  navigationFlow: null,
  userBioData: createUserBioData(),
  userNutritionData: createUserNutritionData(),
  userProgramData: createUserProgramData(),
  userLiftingData: createUserLiftingData(),
  historicalData: {
    date: null,
    avgCalories: null,
    avgCarbs: null,
    avgFats: null,
    avgProteins: null,
    avgWeight: null,
    totalDaysLogged: null,
    snapShot: null,
  },
  isLegacyUser: null,
  legacyNutritionFinished: null,
  fullReset: null,
  rehydratedExistingUserState: false,
  keptAnswers: {},
  keptFor: null,
  isQuickStart: false,
})

type StoredAnswers = Pick<SignUpState, 'userBioData' | 'userLiftingData' | 'userProgramData'> & {
  userNutritionData?: UserNutritionData
  rehydratedExistingUserState: boolean
}

/**
 * The snapshot arrives as `currentSnapShot` and is stored as `snapShot`, hence the swap of keys.
 */
type HistoricalUpdate = Partial<Omit<HistoricalData, 'snapShot'>> & { currentSnapShot?: unknown }

export const setNavigationFlow = createAction<{ navigationFlow: NavigationFlow | null }>(
  'SET_NAVIGATION_FLOW',
)
export const resetNavigationFlow = createAction('RESET_NAVIGATION_FLOW')
export const resetData = createAction('RESET_DATA')
const clearQuestionnaire = createAction('CLEAR_QUESTIONNAIRE')
/**
 * Merges at the top level only: a group passed here, such as `userBioData`, replaces the old group
 * whole. Apart from the resets, this is the one action here that writes `keptFor` and
 * `isQuickStart`.
 */
export const updateSignUpData = createAction<Partial<SignUpState>>('UPDATE_SIGN_UP_DATA')
/**
 * A second answer for the same screen replaces the first whole; answers of other screens stay.
 */
export const keepAnswer = createAction<{ screen: string; answer: object }>('KEEP_ANSWER')
export const updateBioData = createAction<Partial<UserBioData>>('UPDATE_BIO_DATA')
export const updateNutritionData = createAction<Partial<UserNutritionData>>('UPDATE_NUTRITION_DATA')
export const resetWeightChangeData = createAction('RESET_WEIGHT_CHANGE_DATA')
export const updateProgramData = createAction<Partial<UserProgramData>>('UPDATE_PROGRAM_DATA')
export const resetPowerbuildingData = createAction('RESET_POWERBUILDING_DATA')
/** A lift's record is replaced whole. */
export const updateLiftingData = createAction<Partial<UserLiftingData>>('UPDATE_LIFTING_DATA')
export const updateTrainingStartDate = createAction<{ newStartDate: UserProgramData['startDate'] }>(
  'UPDATE_TRAINING_START_DATE',
)
export const updateHistoricalData = createAction<HistoricalUpdate>('UPDATE_HISTORICAL_DATA')
export const clearHistoricalData = createAction('CLEAR_HISTORICAL_DATA')
export const updateQuestionnaireFullReset = createAction('UPDATE_QUESTIONNAIRE_FULL_RESET')
export const startNutritionData = createAction('START_NUTRITION_DATA')
export const updateLegacyStatus = createAction<{
  isLegacyUser: boolean | null
  legacyNutritionFinished: boolean | null
}>('UPDATE_LEGACY_STATUS')
export const restoreQuestionnaire = createAction<StoredAnswers>('RESTORE_QUESTIONNAIRE')
const updateQuestionnaireTrainingOnly = createAction('UPDATE_QUESTIONNAIRE_TRAINING_ONLY')
const quickStartStrength = createAction('UPDATE_QUESTIONNAIRE_QUICKSTART_STRENGTH')
const quickStartMuscle = createAction('UPDATE_QUESTIONNAIRE_QUICKSTART_MUSCLE')
export const quickStartTone = createAction('UPDATE_QUESTIONNAIRE_QUICKSTART_TONE')
const previewProgramCreated = createAction('PREVIEW_PROGRAM_CREATED')
export const updateFlow = createAction<FlowState>('UPDATE_FLOW')

/**
 * Lays the preset over the answers already given: fields that it names are overwritten, others
 * stay. After an age of 30, 'tone' keeps the 30 and sets `repPreference` to 1. Each lift is
 * assigned as a whole record, so a squat `max` of 180 becomes 0.
 */
function answerQuickly(state: SignUpState, goal: Parameters<typeof quickStartAnswers>[0]) {
  const answers = quickStartAnswers(goal)
  Object.assign(state.userBioData, answers.userBioData)
  Object.assign(state.userLiftingData, answers.userLiftingData)
  Object.assign(state.userProgramData, answers.userProgramData)
}

/**
 * The `void` in the short cases matters. Immer takes a returned value other than the draft itself
 * as the new state, and throws if the draft was changed too; an assignment or an `Object.assign`
 * to a nested group would return just such a value.
 */
export const signUp = createReducer(createInitialState, builder =>
  builder
    .addCase(setNavigationFlow, (state, { payload }) => void (state.navigationFlow = payload.navigationFlow))
    .addCase(resetNavigationFlow, state => void (state.navigationFlow = null))
    .addCase(resetData, createInitialState)
    .addCase(clearQuestionnaire, createInitialState)
    .addCase(updateSignUpData, (state, { payload }) => void Object.assign(state, payload))
    .addCase(keepAnswer, (state, { payload }) => void (state.keptAnswers[payload.screen] = payload.answer))
    .addCase(updateBioData, (state, { payload }) => void Object.assign(state.userBioData, payload))
    .addCase(
      updateNutritionData,
      (state, { payload }) => void Object.assign(state.userNutritionData, payload),
    )
    .addCase(resetWeightChangeData, ({ userNutritionData }) => {
      // Takes two defaults out of a fresh record, so that the other nutrition answers, such as
      // `protein`, stay.
      const { targetRateOfChange, targetRateOfChangePercent } = createUserNutritionData()
      Object.assign(userNutritionData, { targetRateOfChange, targetRateOfChangePercent })
    })
    .addCase(updateProgramData, (state, { payload }) => void Object.assign(state.userProgramData, payload))
    .addCase(resetPowerbuildingData, state => {
      // Only the focus goes back to its default; the chosen program and its intensity stay.
      state.userProgramData.powerbuilding = createPowerbuildingFocus()
    })
    .addCase(updateLiftingData, (state, { payload }) => void Object.assign(state.userLiftingData, payload))
    .addCase(updateTrainingStartDate, (state, { payload }) => {
      state.userProgramData.startDate = payload.newStartDate
    })
    .addCase(updateHistoricalData, (state, { payload }) => {
      const { date, avgCalories, avgCarbs, avgFats, avgProteins, avgWeight, totalDaysLogged } = payload
      // Built anew, so nothing of an earlier update survives: after one with `avgCalories` 2500,
      // another with just `avgWeight` 81 stores 81 and 0 calories. `??` replaces null as well as
      // undefined but keeps a given 0.
      state.historicalData = {
        date: date ?? Date.now(),
        avgCalories: avgCalories ?? 0,
        avgCarbs: avgCarbs ?? 0,
        avgFats: avgFats ?? 0,
        avgProteins: avgProteins ?? 0,
        avgWeight: avgWeight ?? 0,
        totalDaysLogged: totalDaysLogged ?? 0,
        snapShot: payload.currentSnapShot,
      }
    })
    .addCase(clearHistoricalData, state => {
      // Back to nulls, unlike an update with an empty payload, which would store zeros and the
      // current time.
      state.historicalData = createInitialState().historicalData
    })
    .addCase(updateQuestionnaireFullReset, state => {
      // The defaults below take the place of the stored program's answers, so the flag mustn't
      // claim them any longer.
      state.rehydratedExistingUserState = false
      state.fullReset = true
      // The goal weight comes after the spread, so it wins over the default. With a goal of 80 and
      // an age of 30, the 80 stays and the age returns to its default. Nutrition data, `flow` and
      // `keptAnswers` aren't touched by this reset.
      state.userBioData = { ...createUserBioData(), goalWeight: state.userBioData.goalWeight }
      state.userLiftingData = createUserLiftingData()
      state.userProgramData = createUserProgramData()
    })
    .addCase(startNutritionData, state => {
      state.isLegacyUser = true
      // Starts from defaults instead of merging, so earlier nutrition answers are dropped.
      state.userNutritionData = createUserNutritionData()
    })
    .addCase(updateLegacyStatus, (state, { payload }) => {
      // Both flags are written together: to change one, a caller must pass the other's present
      // value too.
      state.isLegacyUser = payload.isLegacyUser
      state.legacyNutritionFinished = payload.legacyNutritionFinished
    })
    .addCase(restoreQuestionnaire, (state, { payload }) => {
      state.rehydratedExistingUserState = payload.rehydratedExistingUserState
      // The groups are replaced, not merged, so answers given before the restore are lost. `flow`,
      // `navigationFlow` and `keptAnswers` stay as they are.
      state.userBioData = payload.userBioData
      state.userLiftingData = payload.userLiftingData
      state.userProgramData = payload.userProgramData
      // A lifter who never set nutrition targets has none stored.
      state.userNutritionData = payload.userNutritionData ?? createUserNutritionData()
    })
    .addCase(updateQuestionnaireTrainingOnly, (state: Partial<SignUpState>) => {
      delete state.userNutritionData
    })
    .addCase(quickStartStrength, state => answerQuickly(state, 'strength'))
    .addCase(quickStartMuscle, state => answerQuickly(state, 'muscle'))
    .addCase(quickStartTone, state => answerQuickly(state, 'tone'))
    .addCase(previewProgramCreated, state => void (state.actions = 'signup_complete'))
    .addCase(updateFlow, (state, { payload }) => void (state.flow = payload)),
)
