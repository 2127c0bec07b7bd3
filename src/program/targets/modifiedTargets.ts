import { selectProgram } from '../documents/programDocuments'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { updateHistoricalData, updateNutritionData } from '#/state/slices/signUp'
import type { AppThunk, RootState } from '#/state/store'
import { getTdee } from './calculatedResults'
import { getDailyTargets, getDateOfFinishTimestamp } from './dailyTargets'
import { getCalories, getWeeksTilFinished, getWeightChangePerWeek } from './targetRules'

export const getManualCalories = ({ gramsProtein, gramsFats, gramsCarbs }: ManualMacros) =>
  getCalories({ protein: gramsProtein, fats: gramsFats, carbs: gramsCarbs })

/**
 * The targets that follow from the changed answers, or those that the lifter sets themselves: then their expenditure is
 * taken to lie as far from them as it does from the computed ones.
 */
export function getModifiedTargets(state: Pick<RootState, 'signUp' | 'firestore'>, manual?: ManualMacros) {
  const { userBioData, userNutritionData } = state.signUp
  const bodyWeight = userBioData.bodyweight ?? NaN
  const goalWeight = userBioData.goalWeight ?? NaN
  const expenditure = getTdee(state)
  const tdee = expenditure.currentTdee
  const rate = userNutritionData.targetRateOfChangePercent / 100
  const weightChangePerWeek = Math.round(100 * getWeightChangePerWeek(rate, bodyWeight)) / 100
  const computed = getDailyTargets({
    bodyWeight,
    goalWeight,
    weightChangePerWeek,
    tdee,
    bmr: expenditure.initialBmr,
    protein: userNutritionData.protein ?? NaN,
    preferredDiet: userNutritionData.preferredDiet,
  })
  const differenceBetweenTdeeAndDailyTarget = computed.dailyCalorieTarget - tdee
  const targets = manual ? { ...manual, dailyCalorieTarget: getManualCalories(manual) } : computed
  return {
    ...targets,
    ...expenditure,
    currentTdee: manual ? targets.dailyCalorieTarget - differenceBetweenTdeeAndDailyTarget : tdee,
    differenceBetweenTdeeAndDailyTarget,
    weightChangePerWeek,
    weeksTillFinished: getWeeksTilFinished(goalWeight - bodyWeight, weightChangePerWeek),
  }
}

/** Puts among the answers a record of the last week and of what is stored before it changes. */
export const rememberTargets = (): AppThunk => (dispatch, getState) => {
  const state = getState()
  const { programDetails, programDetails2 } = selectProgram(state)
  dispatch(
    updateHistoricalData({
      ...state.macros.data?.weeksAvgs,
      date: Date.now(),
      currentSnapShot: { userNutritionData: programDetails2?.userNutritionData ?? null, ...programDetails },
    }),
  )
}

/** Puts the targets among the answers, with the expenditure that they come from and a record of what was stored before. */
export const storeTargetsAndExpenditure =
  (manual?: ManualMacros): AppThunk =>
  (dispatch, getState) => {
    const { differenceBetweenTdeeAndDailyTarget, weightChangePerWeek, weeksTillFinished, ...targets } =
      getModifiedTargets(getState(), manual)
    dispatch(rememberTargets())
    dispatch(
      updateNutritionData({
        ...targets,
        dateOfFinishTimestamp: getDateOfFinishTimestamp(weeksTillFinished),
        usedManualOverride: !!manual,
        lastFineTuneMacros: Date.now(),
      }),
    )
  }
