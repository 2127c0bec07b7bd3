import { deepFreeze } from '#/model/table'
import type { ExerciseDataEntry, ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { biceps, chest, triceps } from './arms'
import { carries, core, jumps } from './conditioning'
import { descriptions } from './descriptions'
import type { Exercise } from './entries'
import { calves, glutes, hamstrings, posteriorChain, quads, unilateral } from './lowerBody'
import { benchPresses, deadlifts, squats } from './mainLifts'
import { mobilityDrills } from './mobility'
import { slotCodesOf } from './slotCodes'
import { back, shoulders } from './upperBody'

/** Slot codes are many and rarely read, so an entry works its own out when someone asks. */
function entry(exercise: Exercise): ExerciseDataEntry {
  const description = descriptions[exercise.exerciseShortcode]
  let codes: ReturnType<typeof slotCodesOf> | undefined
  const getCodes = () => (codes ??= deepFreeze(slotCodesOf(exercise.exerciseShortcode)))
  return Object.freeze({
    ...deepFreeze(exercise),
    ...(description && { description }),
    get optimalCategories() {
      return getCodes().optimalCategories
    },
    get swapCategories() {
      return getCodes().swapCategories
    },
    get pbOptimalCategories() {
      return getCodes().pbOptimalCategories
    },
    get pbSwapCategories() {
      return getCodes().pbSwapCategories
    },
  })
}

/** Every exercise that programs prescribe and lifters can browse. */
export const exerciseData: readonly ExerciseDataEntry[] = Object.freeze(
  [
    squats,
    benchPresses,
    deadlifts,
    back,
    shoulders,
    chest,
    triceps,
    biceps,
    quads,
    hamstrings,
    glutes,
    posteriorChain,
    calves,
    unilateral,
    core,
    carries,
    jumps,
    mobilityDrills,
  ].flatMap(exercises => exercises.map(entry)),
)

const byShortcode = new Map(exerciseData.map(exercise => [exercise.exerciseShortcode, exercise]))

/** Nothing for exercises that the lifter made: they live in their own documents only. */
export const findExercise = (shortcode: string | null | undefined): ExerciseDataEntry | undefined =>
  byShortcode.get(shortcode ?? '')

export const isPerSide = (shortcode: string | null | undefined): boolean =>
  findExercise(shortcode)?.isPerSide === 'checked'

export const isBodyweight = (shortcode: string | null | undefined): boolean =>
  findExercise(shortcode)?.isBodyweight === 'checked'

/** The document that a lifter's settings for an exercise begin with. Its texts for the screen stay here. */
export function newExerciseSettings(exercise: ExerciseDataEntry, units: WeightUnit): ExerciseSettings {
  const { videoID, description, ...settings } = exercise
  return { ...settings, units }
}

/** Exercises that a lifter has made themselves. */
export const isCustomExercise = (shortcode: string | null | undefined): boolean =>
  !!shortcode?.startsWith('_')
