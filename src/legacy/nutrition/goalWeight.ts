import { getDietGoalIndex } from '#/model/dietGoals'
import { readTypedNumber, roundDecimals } from '#/model/numbers'
import { toShownWeight, toStoredWeight } from '#/model/shownWeight'
import { convertKgToLbsAndRoundToNearestFive, convertLbsToKg, isStandard } from '#/model/units'

// Both weights are kilograms. Lifters who see pounds see them rounded.

export const getShownBodyWeight = (kg: number, unitsIndex: number): number =>
  isStandard(unitsIndex) ? convertKgToLbsAndRoundToNearestFive(kg) : roundDecimals(kg, 1)

const LIGHTEST = convertLbsToKg(50)
const HEAVIEST = convertLbsToKg(400)

/** A typed weight in kilograms; nothing when nobody weighs that. */
export function readBodyWeight(text: string, unitsIndex: number): number | undefined {
  const typed = readTypedNumber(text)
  const kg = isStandard(unitsIndex) ? Math.round(convertLbsToKg(typed)) : typed
  return LIGHTEST <= kg && kg <= HEAVIEST ? kg : undefined
}

/** The last goal, as it was set: kilograms of two decimals lie a little below or above whole pounds. */
export function getPreviousGoal(kg: number, unitsIndex: number): number {
  const shown = roundDecimals(toShownWeight(kg, unitsIndex), 1)
  return isStandard(unitsIndex) ? Math.floor(shown) : shown
}

/** What a goal means for a lifter who reads `current` as their weight. */
export function readGoal(goal: number, bodyweight: number, unitsIndex: number) {
  const current = getShownBodyWeight(bodyweight, unitsIndex)
  return {
    currentDietGoal: getDietGoalIndex(toStoredWeight(goal - current, unitsIndex), 0),
    // Who keeps their weight keeps all of it, not what it is rounded to.
    goalWeight: goal === current ? bodyweight : roundDecimals(toStoredWeight(goal, unitsIndex), 2),
  }
}
