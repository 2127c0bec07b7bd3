import {
  getDailyCalorieTarget,
  getDailyMacroNutrientCalories,
  getGramsCarbs,
  getGramsFats,
  getGramsProtein,
  getSelectedFatsPreference,
} from './targetRules'

interface Plan {
  bodyWeight: number
  goalWeight: number
  weightChangePerWeek: number
  tdee: number
  bmr: number
  /** Grams for each kilogram of bodyweight. */
  protein: number
  preferredDiet: number | null
}

export interface DailyTargets {
  dailyCalorieTarget: number
  gramsProtein: number
  gramsFats: number
  gramsCarbs: number
}

/** What to eat in a day to get from one weight to the other. */
export function getDailyTargets(plan: Plan): DailyTargets {
  const { bodyWeight, goalWeight, protein, preferredDiet } = plan
  const isGain = goalWeight > bodyWeight
  const target = getDailyCalorieTarget(isGain, plan.weightChangePerWeek, plan.tdee, plan.bmr)
  const fatShare = getSelectedFatsPreference(preferredDiet, target, protein, bodyWeight) / 100
  const calories = getDailyMacroNutrientCalories(target, bodyWeight, protein, fatShare)
  return {
    dailyCalorieTarget: target,
    gramsProtein: Math.round(getGramsProtein(calories.protein)),
    gramsFats: Math.round(getGramsFats(calories.fats)),
    gramsCarbs: Math.round(getGramsCarbs(calories.carbs)),
  }
}

/** Milliseconds since the epoch, the same time of day as now. */
export function getDateOfFinishTimestamp(weeks: number, now = new Date()): number {
  return new Date(now).setDate(now.getDate() + weeks * 7)
}
