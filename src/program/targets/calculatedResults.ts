import type { UserBioData } from '#/model/detailsTypes'
import { selectProgram } from '../documents/programDocuments'
import { WEEK_DAYS } from '#/model/trainingDays'
import { dateToDate } from '#/model/dates'
import { roundDecimals } from '#/model/numbers'
import { updateNutritionData } from '#/state/slices/signUp'
import type { AppThunk, RootState } from '#/state/store'
import { reCalculateBMR } from './bmr'
import { getDailyTargets, getDateOfFinishTimestamp } from './dailyTargets'
import {
  getActivityFactor,
  getActivityLevel,
  getInitialTdee,
  getLiftstyleFactor,
  getRawTdee,
  getWeightChangePerWeek,
  getWeeksTilFinished,
} from './targetRules'

// The questionnaire's answers in figures. An answer that is missing makes them NaN.

type Answers = Pick<RootState, 'signUp' | 'firestore'>

/** The stored body data while the questionnaire holds none. */
function getBody(state: Answers): UserBioData {
  const { userBioData, isLegacyUser } = state.signUp
  const isAnswered = userBioData.bodyweight !== null || isLegacyUser !== null
  return (isAnswered ? undefined : selectProgram(state).programDetails?.userBioData) ?? userBioData
}

/** What the lifter's body burns in a day: at rest, with their activity, and with digestion on top. */
export function getTdee(state: Answers) {
  const { userNutritionData, userProgramData } = state.signUp
  const { genderIndex, bodyweight, height, birthday, lifeStress } = getBody(state)
  const { bmrAvg: initialBmr } = reCalculateBMR(
    genderIndex,
    bodyweight ?? NaN,
    height ?? NaN,
    birthday && dateToDate(birthday),
    (userNutritionData.bodyfat ?? 0) / 100,
  )
  const activity = getActivityLevel(WEEK_DAYS.map(day => userProgramData.trainingDays[day]))
  const rawTdee = getRawTdee(getLiftstyleFactor(lifeStress ?? 0), getActivityFactor(activity), initialBmr)
  const initialTdee = getInitialTdee(rawTdee)
  // Once there are targets, the expenditure has been learned from what the lifter eats.
  return { initialBmr, rawTdee, initialTdee, currentTdee: userNutritionData.currentTdee ?? initialTdee }
}

/** A new lifter's first targets. */
export function getCalculatedResults(state: Answers) {
  const answers = state.signUp.userNutritionData
  const { protein, preferredDiet } =
    answers.protein === null ? (selectProgram(state).programDetails2?.userNutritionData ?? answers) : answers
  const body = getBody(state)
  const bodyWeight = body.bodyweight ?? NaN
  const goalWeight = body.goalWeight ?? NaN
  const expenditure = getTdee(state)
  const weightChangePerWeek = roundDecimals(
    getWeightChangePerWeek(answers.targetRateOfChangePercent / 100, bodyWeight),
    2,
  )
  const targets = getDailyTargets({
    bodyWeight,
    goalWeight,
    weightChangePerWeek,
    tdee: expenditure.initialTdee,
    bmr: expenditure.initialBmr,
    protein: protein ?? NaN,
    preferredDiet,
  })
  return {
    ...targets,
    ...expenditure,
    currentTdee: expenditure.initialTdee,
    differenceBetweenTdeeAndDailyTarget: targets.dailyCalorieTarget - expenditure.initialTdee,
    weeksTillFinished: getWeeksTilFinished(goalWeight - bodyWeight, weightChangePerWeek),
  }
}

/** Puts the first targets among the answers, unless one that they need is missing. */
export const storeCalculatedResults = (): AppThunk => (dispatch, getState) => {
  const { differenceBetweenTdeeAndDailyTarget, weeksTillFinished, ...targets } =
    getCalculatedResults(getState())
  if (!Object.values(targets).every(Number.isFinite)) return
  dispatch(
    updateNutritionData({
      ...targets,
      dateOfFinishTimestamp: getDateOfFinishTimestamp(weeksTillFinished),
      usedManualOverride: false,
      lastFineTuneMacros: Date.now(),
    }),
  )
}
