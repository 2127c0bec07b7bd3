import { object } from 'yup'
import type { ExerciseCategory, ExerciseMax, ExerciseSettings, WeightUnit } from '#/model/exerciseTypes'
import { checkedBy } from '#/ui/forms/checkedBy'
import { exerciseTypes, repTypesData, weightIncrements } from '../settings/optionRows'
import { unitOfIndex, unitTypeCodes } from '../settings/Units'
import { exerciseHeadings } from './exerciseSections'

const CATEGORY_CODES = [
  ...(['SQ', 'BN', 'DL', 'AB', 'BI', 'CF', 'CE', 'CH', 'GL'] as const),
  ...(['HM', 'JP', 'LT', 'PC', 'QD', 'SH', 'TR', 'UL', 'MO'] as const),
]

/** What an exercise can train. */
export const customExerciseCategories = CATEGORY_CODES.map(shortCode => ({
  shortCode,
  name: exerciseHeadings[shortCode],
}))

/** An exercise as its form holds it: choices by their place in the tables of options. */
export interface ExerciseForm {
  exerciseName: string
  categories: ExerciseCategory[]
  repType: number
  style: number
  units: number
  weightIncrement: number
}

const indexOf = <Value>(values: readonly Value[], value: Value | undefined, otherwise: number) =>
  value !== undefined && values.includes(value) ? values.indexOf(value) : otherwise

/** The lifter's unit is that of a new exercise. */
export const startForm = (
  exercise: ExerciseSettings | null | undefined,
  units: WeightUnit,
): ExerciseForm => ({
  exerciseName: exercise?.exerciseName ?? '',
  categories: exercise?.categories ?? [],
  repType: indexOf(
    repTypesData.map(({ repType }) => repType),
    exercise?.repType,
    0,
  ),
  style: indexOf(
    exerciseTypes.map(({ style }) => style),
    exercise?.style,
    0,
  ),
  units: unitTypeCodes.findIndex(code => code.toLowerCase() === (exercise?.units ?? units)),
  weightIncrement: indexOf<number>(weightIncrements, exercise?.weightIncrement, 2),
})

export const exerciseFormSchema = object({
  exerciseName: checkedBy<string | undefined>((name = '') => {
    if (!/[a-z]/i.test(name)) return 'Must contain at least one letter from the alphabet'
    return name.length < 3 ? 'Must be at least 3 characters long' : undefined
  }),
  categories: checkedBy<ExerciseCategory[] | undefined>(categories =>
    categories?.length ? undefined : 'Please pick at least one category',
  ),
})

/** "_FrontSquatPaused" for "Front Squat (Paused)"; with a number behind it when another exercise is called so. */
export function makeShortcode(name: string, isTaken: (shortcode: string) => boolean): string {
  const shortcode = `_${name.replace(/[^a-z0-9]/gi, '')}`
  let free = shortcode
  for (let number = 2; isTaken(free); number++) free = `${shortcode}_${number}`
  return free
}

/** Of a new exercise. Whoever reads a max takes one without an amount for none. */
export const emptyMax = (units: WeightUnit) =>
  ({ amount: null, units, date: new Date() }) as Partial<Record<keyof ExerciseMax, unknown>> as ExerciseMax

export function readForm(form: ExerciseForm) {
  const categories = CATEGORY_CODES.filter(code => form.categories.includes(code))
  return {
    exerciseName: form.exerciseName,
    categories,
    primaryCategory: categories[0],
    repType: repTypesData[form.repType]!.repType,
    style: exerciseTypes[form.style]!.style,
    isUserExercise: true,
    weightIncrement: weightIncrements[form.weightIncrement],
    units: unitOfIndex(form.units),
  }
}
