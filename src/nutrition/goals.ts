import type { Macros } from '#/model/food'
import { selectProgram } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'

/** What a lifter should eat in a day. Ordinary values stand in for targets that they don't have. */
export function useNutritionGoals(): Macros {
  const targets = useTypedSelector(state => selectProgram(state).programDetails2?.userNutritionData)
  return {
    calories: Math.round(targets?.dailyCalorieTarget || 1800), // the least that a lifter is told has a long fraction
    proteins: targets?.gramsProtein || 130,
    carbs: targets?.gramsCarbs || 150,
    fats: targets?.gramsFats || 75,
  }
}
