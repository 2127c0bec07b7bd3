import { dateToDate } from '#/model/dates'
import type { RootState } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { reCalculateBMR } from './bmr'
import { getDailyTargets, type DailyTargets } from './dailyTargets'
import { getUserAdjustedTdee, getWeeksTilFinished, getWeightChangePerWeek } from './targetRules'

export interface FineTunedTargets {
  targets: DailyTargets
  /** What they burn in a day, as the week has shown. */
  currentTdee: number
  /** Of the week, in kilograms. */
  avgWeight: number
  /** Kilograms, never negative. */
  weightChangePerWeek: number
  /** To the goal, negative for a loss. */
  weightDifference: number
  /** -1 when the goal is never reached. */
  weeksTilFinished: number
}

/**
 * The targets that follow from what the lifter has eaten and weighed in the last week. Nothing while they have logged
 * too little, or when an answer is missing that they need.
 */
export function getFineTunedTargets(
  state: Pick<RootState, 'firestore' | 'macros'>,
): FineTunedTargets | undefined {
  const { programDetails, programDetails2 } = selectProgram(state)
  const bio = programDetails?.userBioData
  const nutrition = programDetails2?.userNutritionData
  const { weeksAvgs, avgWeightBefore } = state.macros.data ?? {}
  if (!bio || !nutrition || !weeksAvgs?.avgWeight) return undefined

  const { avgWeight, avgCalories } = weeksAvgs
  const storedWeight = bio.bodyweight ?? avgWeight
  const goalWeight = bio.goalWeight ?? avgWeight
  const { bmrAvg: bmr } = reCalculateBMR(
    bio.genderIndex,
    storedWeight,
    bio.height ?? NaN,
    bio.birthday && dateToDate(bio.birthday),
    (nutrition.bodyfat ?? 0) / 100,
  )
  // Each check-in before a workout changes the stored weight, so it says little about the week.
  const weightChange = avgWeight - (avgWeightBefore ?? storedWeight)
  const previousTdee = nutrition.currentTdee || nutrition.initialTdee || NaN
  const currentTdee = Math.round(getUserAdjustedTdee(previousTdee, weightChange, avgCalories, bmr))
  const weightChangePerWeek = getWeightChangePerWeek(nutrition.targetRateOfChangePercent / 100, avgWeight)
  const targets = getDailyTargets({
    bodyWeight: avgWeight,
    goalWeight,
    weightChangePerWeek,
    tdee: currentTdee,
    bmr,
    protein: nutrition.protein ?? NaN,
    preferredDiet: nutrition.preferredDiet,
  })
  const weightDifference = goalWeight - avgWeight
  if (![bmr, currentTdee, ...Object.values(targets)].every(Number.isFinite)) return undefined
  return {
    targets,
    currentTdee,
    avgWeight,
    weightChangePerWeek,
    weightDifference,
    weeksTilFinished: getWeeksTilFinished(weightDifference, weightChangePerWeek),
  }
}
