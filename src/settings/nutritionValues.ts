import { roundDecimals } from '#/model/numbers'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { selectProgram } from '#/program/documents/programDocuments'
import type { RootState } from '#/state/store'

// What a lifter's nutrition is set to, as the rows of the settings show it; undefined before they have answered.

export function selectGoalWeight(state: RootState): string | undefined {
  const { goalWeight, unitsIndex = 1 } = selectProgram(state).programDetails?.userBioData ?? {}
  if (!goalWeight) return undefined
  return `${roundDecimals(toShownWeight(goalWeight, unitsIndex), 1)} ${getShownUnit(unitsIndex)}`
}

export function selectCalories(state: RootState): string | undefined {
  const calories = selectProgram(state).programDetails2?.userNutritionData?.dailyCalorieTarget
  return calories ? `${Math.round(calories)} cal` : undefined
}
