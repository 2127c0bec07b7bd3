/*
 * Turns the days of a week into the numbers that the volume screens need: exercises for each
 * movement, sets of the selected one, and the sets that fall on each exercise. Everything is
 * summed from the containers of all days, found by movement code, or by index where the
 * accessories count together. The ratio from these sums is what the rounding and the difficulty
 * below take as input.
 */
import type { MicrocycleContainer, MicrocycleDayData } from '#/engine/split/microcycle'
import {
  getExerciseShortcode,
  isAccessoryIndex,
  orvaneAccessoryLiftShortcodes,
  orvaneFullNames,
  orvaneMainLiftShortcodes,
} from '#/model/orvaneMovements'
import { forEachMovement, type ExerciseCounts } from './limits'

// What a week holds of each movement.

type Days = readonly MicrocycleDayData[]

/**
 * Stands in one list with the full names of accessories and is told apart by its text alone, so no
 * movement may bear this name.
 */
export const ALL_ACCESSORIES = 'All Accessories'

const getContainers = (dayData: Days, code: string): MicrocycleContainer[] =>
  dayData.flatMap(({ exercises }) => exercises.filter(({ movementCode }) => movementCode === code))

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0)

/**
 * Movements that the week lacks get 0, not a missing entry.
 */
export const getExerciseCounts = (dayData: Days): ExerciseCounts =>
  forEachMovement(code => getSetsToTotalExercisesRatio(code, dayData).totalExercises)

/** The accessories that can be adjusted: all together, and each that the week holds. */
export function getAccessoryChoices(exerciseCounts: ExerciseCounts): string[] {
  const trained = orvaneAccessoryLiftShortcodes.filter(code => exerciseCounts[code] > 0)
  return [ALL_ACCESSORIES, ...trained.map(code => orvaneFullNames[code])]
}

const getTotalSets = (dayData: Days): number =>
  sum(dayData.flatMap(({ exercises }) => exercises.map(({ setCount }) => setCount)))

function getSetsToTotalExercisesRatio(code: string, dayData: Days) {
  const containers = getContainers(dayData, code)
  const totalSetCount = sum(containers.map(({ setCount }) => setCount))
  const totalExercises = sum(containers.map(({ numberOfExercises }) => numberOfExercises))
  // 9 sets in 4 exercises give 2.25. Without exercises the ratio is 0, as a division would give
  // NaN.
  return { totalSetCount, totalExercises, ratio: totalExercises ? totalSetCount / totalExercises : 0 }
}

/** The sets of the adjusted movement. All accessories together have no ratio. */
export function getSetsOfSelection(
  dayData: Days,
  movementIndex: number,
  selectedAccessory: string,
): { total: number; ratio?: number } {
  if (isAccessoryIndex(movementIndex) && selectedAccessory === ALL_ACCESSORIES)
    return { total: getTotalSets(getAccessories(dayData)) }
  // Main lifts are found by index, and the selected accessory is then ignored. An index past their
  // end gives undefined, so the accessory's full name is turned into its code.
  const code = orvaneMainLiftShortcodes[movementIndex] ?? getExerciseShortcode(selectedAccessory)
  const { totalSetCount, ratio } = getSetsToTotalExercisesRatio(code, dayData)
  return { total: totalSetCount, ratio }
}

const getAccessories = (dayData: Days) =>
  dayData.map(day => ({
    ...day,
    exercises: day.exercises.filter(({ movementIndex }) => isAccessoryIndex(movementIndex)),
  }))

/**
 * 2.25 gives 2 to 3; a whole ratio gives the same number twice.
 */
export const getSetsPerExercise = (ratio: number) => ({ min: Math.floor(ratio), max: Math.ceil(ratio) })

/** How hard so many weekly sets for each exercise are. */
export function getDifficulty(ratio: number): string {
  if (ratio < 1) return 'Very Low'
  if (ratio < 2) return 'Low'
  if (ratio < 4) return 'Medium'
  if (ratio < 5) return 'High'
  // The limits above belong to the harder level, so 4 is High and 5 is Very High, but 6 itself
  // still counts as Very High.
  return ratio <= 6 ? 'Very High' : 'Extreme'
}
