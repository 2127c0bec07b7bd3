import {
  ACTIVITY_MULTIPLIER_0_SESSIONS,
  ACTIVITY_MULTIPLIER_1_TO_2_SESSIONS,
  ACTIVITY_MULTIPLIER_3_TO_4_SESSIONS,
  ACTIVITY_MULTIPLIER_4_TO_6_SESSIONS,
  ACTIVITY_MULTIPLIER_6_PLUS_SESSIONS,
  CALORIES_PER_KILOGRAM,
  CARBS_PER_GRAM,
  FATS_PER_GRAM,
  LIFESTYLE_MULTIPLIER_HIGH,
  LIFESTYLE_MULTIPLIER_LOW,
  LIFESTYLE_MULTIPLIER_MODERATE,
  LIFESTYLE_MULTIPLIER_VERY_HIGH,
  LIFESTYLE_MULTIPLIER_VERY_LOW,
  PROTEIN_PER_GRAM,
  TDEE_TEF_MULTIPLIER,
} from './constants'

// From a lifter's energy expenditure to what they eat in a day. Energy is in kilocalories, weights are kilograms.
// `Math.round` takes halves upward, below zero too. What is computed from a missing answer is NaN.

/** One value for each macronutrient: grams, or their energy. */
interface PerMacro {
  protein: number
  fats: number
  carbs: number
}

const LIFESTYLE_FACTORS = [
  LIFESTYLE_MULTIPLIER_VERY_LOW,
  LIFESTYLE_MULTIPLIER_LOW,
  LIFESTYLE_MULTIPLIER_MODERATE,
  LIFESTYLE_MULTIPLIER_HIGH,
  LIFESTYLE_MULTIPLIER_VERY_HIGH,
]

/** By the answer on life stress. */
export const getLiftstyleFactor = (lifeStress: number): number =>
  LIFESTYLE_FACTORS[lifeStress] ?? LIFESTYLE_MULTIPLIER_LOW

const ACTIVITY_FACTORS = [
  ACTIVITY_MULTIPLIER_0_SESSIONS,
  ACTIVITY_MULTIPLIER_1_TO_2_SESSIONS,
  ACTIVITY_MULTIPLIER_3_TO_4_SESSIONS,
  ACTIVITY_MULTIPLIER_4_TO_6_SESSIONS,
  ACTIVITY_MULTIPLIER_6_PLUS_SESSIONS,
]

export const getActivityFactor = (activityLevel: number): number =>
  ACTIVITY_FACTORS[activityLevel] ?? ACTIVITY_MULTIPLIER_0_SESSIONS

/** From one flag for each day of the week. */
export function getActivityLevel(isTrainingDay: readonly boolean[]): number {
  const count = isTrainingDay.filter(Boolean).length
  return [0, 1, 1, 2, 2, 3, 4, 4][count] ?? 0
}

export const getRawTdee = (lifestyleFactor: number, activityFactor: number, bmr: number): number =>
  Math.round((lifestyleFactor + activityFactor) * bmr)

export const getInitialTdee = (rawTdee: number): number => Math.round(rawTdee * TDEE_TEF_MULTIPLIER)

/** @param rate a fraction of the bodyweight */
export const getWeightChangePerWeek = (rate: number, bodyWeight: number): number => rate * bodyWeight

const getCaloriesPerDay = (weightChangePerWeek: number) => (weightChangePerWeek * CALORIES_PER_KILOGRAM) / 7

/** Nobody is told to eat less than four fifths of what their body burns at rest. */
export function getDailyCalorieTarget(
  isGain: boolean,
  weightChangePerWeek: number,
  tdee: number,
  bmr: number,
): number {
  const change = getCaloriesPerDay(weightChangePerWeek)
  const target = Math.round(isGain ? tdee + change : tdee - change)
  const minimum = 0.8 * bmr
  return minimum >= target ? minimum : target
}

/** A target that leads from one weight to another in so many weeks. No screen uses it. */
export const getNewMacroTarget = (target: number, from: number, to: number, weeks: number): number =>
  target + (CALORIES_PER_KILOGRAM * (to - from)) / weeks / 7

const LEAST_CARBS = 50
const RESERVED_CARBS = 200

const roundToMultiple = (value: number, of: number) => of * Math.round(value / of)

/**
 * @param protein grams for each kilogram of bodyweight
 * @param fatShare fraction of the target
 */
export function getDailyMacroNutrientCalories(
  target: number,
  bodyWeight: number,
  protein: number,
  fatShare: number,
): PerMacro {
  const proteinCalories = bodyWeight * getProteinCalories(protein)
  const fats = roundToMultiple(fatShare * target, FATS_PER_GRAM)
  const carbs = roundToMultiple(target - proteinCalories - fats, CARBS_PER_GRAM)
  if (carbs >= LEAST_CARBS) return { protein: proteinCalories, fats, carbs }
  return {
    protein: proteinCalories,
    fats: Math.max(0, target - RESERVED_CARBS - proteinCalories),
    carbs: RESERVED_CARBS,
  }
}

/** Percent of the target that comes from fat. A ketogenic diet gives it whatever protein and a few carbs leave. */
export function getSelectedFatsPreference(
  preferredDiet: number | null | undefined,
  target: number,
  protein: number,
  bodyWeight: number,
): number {
  if (preferredDiet === 1) return 20
  if (preferredDiet === 2) return 60
  if (preferredDiet !== 3) return 35
  const left = target - bodyWeight * getProteinCalories(protein) - RESERVED_CARBS
  return Math.max(0, (left / target) * 100)
}

/**
 * The expenditure that a week of logged food and weight speaks for. One week moves it by 5 % at most.
 * @param weightChange of that week, negative for a loss
 */
export function getUserAdjustedTdee(
  currentTdee: number,
  weightChange: number,
  averageCalories: number,
  bmr: number,
): number {
  const adjusted = getAvgAdjustedTdee(averageCalories - getCaloriesPerDay(weightChange), currentTdee)
  const minimum = LIFESTYLE_MULTIPLIER_VERY_LOW * bmr
  return adjusted <= minimum ? Math.ceil(minimum) : adjusted
}

function getAvgAdjustedTdee(candidate: number, currentTdee: number): number {
  const mean = (candidate + currentTdee) / 2
  if (Number.isNaN(mean)) return currentTdee
  const margin = 0.05 * currentTdee
  return Math.min(currentTdee + margin, Math.max(currentTdee - margin, mean))
}

/** Whole weeks; -1 when the goal is never reached. */
export function getWeeksTilFinished(weightDifference: number, weightChangePerWeek: number): number {
  const weeks = Math.round(Math.abs(weightDifference) / weightChangePerWeek)
  return Number.isFinite(weeks) ? weeks : -1
}

const getProteinCalories = (grams: number): number => grams * PROTEIN_PER_GRAM
const getFatsCalories = (grams: number): number => grams * FATS_PER_GRAM
const getCarbsCalories = (grams: number): number => grams * CARBS_PER_GRAM

/** Of grams. */
export const getCalories = ({ protein, fats, carbs }: PerMacro): number =>
  getProteinCalories(protein) + getFatsCalories(fats) + getCarbsCalories(carbs)

export const getGramsProtein = (calories: number): number => calories / PROTEIN_PER_GRAM
export const getGramsFats = (calories: number): number => calories / FATS_PER_GRAM
export const getGramsCarbs = (calories: number): number => calories / CARBS_PER_GRAM
