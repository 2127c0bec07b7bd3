import type { BenchmarkSettings, ExerciseCategory, ExerciseDataEntry } from '#/model/exerciseTypes'
import type { MovementCode } from '#/model/slotTypes'

// The small constructors that keep the families' lists to one line an exercise.

type SlotCodes = 'optimalCategories' | 'swapCategories' | 'pbOptimalCategories' | 'pbSwapCategories'

/** An exercise before the catalogue adds its slot codes and its description. */
export type Exercise = Omit<ExerciseDataEntry, SlotCodes>

type Traits = Partial<Exercise>

type ExerciseType = NonNullable<ExerciseDataEntry['orvaneExerciseType']>[number]

const fills =
  (...orvaneExerciseType: ExerciseType[]) =>
  (...categoriesOrvane: (MovementCode | ExerciseCategory)[]): Traits =>
    categoriesOrvane.length ? { orvaneExerciseType, categoriesOrvane } : { orvaneExerciseType }

// The movements whose slots the exercise can fill in the newer engine, by the kind of exercise that it is there.
export const skill = fills('skill')
export const compound = fills('compound')
export const isolation = fills('isolation')
export const skillOrCompound = fills('skill', 'compound')
export const compoundOrIsolation = fills('compound', 'isolation')

export const perSide: Traits = { isPerSide: 'checked' }
export const bodyweight: Traits = { isBodyweight: 'checked' }
export const timed: Traits = { style: 'TUT' }
/** A variation of a main lift that may fill an accessory's slot too; other exercises always may. */
export const alsoAccessory: Traits = { isAccessory: 'checked' }

const noBenchmark: BenchmarkSettings = {
  hypertrophy: { first: null, second: null },
  strength: { first: null, second: null },
}
export const competitionLift: Traits = {
  benchmark: { hypertrophy: { first: '5@8', second: null }, strength: { first: '1@8', second: null } },
}

type FiledExercise = (primaryCategory: ExerciseCategory) => Exercise

/** An exercise for the list of the category that it is filed under; `categories` are all those it counts for. */
export const exercise =
  (
    exerciseShortcode: string,
    exerciseName: string,
    categories: ExerciseCategory[],
    ...traits: Traits[]
  ): FiledExercise =>
  primaryCategory => ({
    exerciseShortcode,
    exerciseName,
    repType: 'HR',
    style: 'Periodization',
    primaryCategory,
    categories,
    videoID: '',
    ...(['SQ', 'BN', 'DL'].includes(primaryCategory) ? { benchmark: noBenchmark } : alsoAccessory),
    ...Object.assign({}, ...traits),
  })

export const filedUnder = (category: ExerciseCategory, exercises: FiledExercise[]): Exercise[] =>
  exercises.map(file => file(category))
