/*
 * Builds the sorted and grouped exercise lists and searches them by name. The lifter's own
 * exercises are picked from their records, joined with the catalogue and sorted once by name; that
 * order feeds the search, the alphabetical groups and, sorted again by category, the movements.
 * Each group's heading is stored as a row among the exercises, along with its index, so that a
 * list can jump to it.
 */
import { exerciseData } from '#/data/exercises/catalogue'
import { isUserExercise } from '#/data/exercises/swaps'
import type { ExerciseCategory, ExerciseDataEntry, ExerciseSettings } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'

// The lists in which a lifter looks for an exercise. They are sorted once; a search only filters them.

/** Headings of the lists, by category. */
export const exerciseHeadings = {
  SQ: 'Squat',
  BN: 'Bench',
  DL: 'Deadlift',
  AB: 'Abs',
  BI: 'Biceps',
  CF: 'Calves',
  CE: 'Carrying',
  CH: 'Chest',
  GL: 'Glutes',
  HM: 'Hamstrings',
  JP: 'Jumping',
  LT: 'Lats',
  PC: 'Posterior Chain',
  QD: 'Quads',
  SH: 'Shoulders',
  TR: 'Triceps',
  UL: 'Unilateral',
  MO: 'Mobility',
  UB: 'Upper Back',
} satisfies Partial<Record<ExerciseCategory, string>>

export type ListedExercise = Pick<ExerciseDataEntry, 'exerciseName' | 'exerciseShortcode' | 'primaryCategory'>

interface Heading {
  title: string
  /** Its place among the rows. */
  row: number
}

/** A sorted list with a heading over each group. */
export interface ExerciseSections {
  rows: readonly (string | ListedExercise)[]
  headings: readonly Heading[]
}

/** Numbers and signs before the first letter don't count. */
function nameKey(name: string): string {
  // "90/90 Stretch" sorts as "STRETCH". A name without a letter gives -1, which becomes 0 and
  // keeps the name whole.
  const start = name.search(/[a-z]/i)
  return name.slice(Math.max(start, 0)).toUpperCase()
}

/**
 * Must pick the letter that nameKey starts with, or groups would break apart. A name of digits
 * alone sorts before the letters and so joins the group A.
 */
const letterOf = ({ exerciseName }: ListedExercise) => /[a-z]/i.exec(exerciseName)?.[0].toUpperCase() ?? 'A'

const headingOf = ({ primaryCategory }: ListedExercise) =>
  (exerciseHeadings as Partial<Record<string, string>>)[primaryCategory] ?? 'Others'

const compare = (a: string, b: string) => (a < b ? -1 : Number(a > b))

function sortByName(exercises: readonly ListedExercise[]): ListedExercise[] {
  const keys = new Map(exercises.map(exercise => [exercise, nameKey(exercise.exerciseName)]))
  return [...exercises].sort((a, b) => compare(keys.get(a)!, keys.get(b)!))
}

/**
 * Expects exercises with the same title side by side, since it compares only with the last
 * heading. Bench Press, Box Squat and Curl by letter give the rows B, Bench Press, Box Squat, C,
 * Curl, with headings at 0 and 3.
 */
function group(
  sorted: readonly ListedExercise[],
  getTitle: (exercise: ListedExercise) => string,
): ExerciseSections {
  const rows: (string | ListedExercise)[] = []
  const headings: Heading[] = []
  for (const exercise of sorted) {
    const title = getTitle(exercise)
    if (headings.at(-1)?.title !== title) {
      headings.push({ title, row: rows.length })
      rows.push(title)
    }
    rows.push(exercise)
  }
  return { rows, headings }
}

export interface ExerciseLists {
  byName: readonly ListedExercise[]
  alphabetical: ExerciseSections
  movements: ExerciseSections
  own: ExerciseSections
}

/** `records` are the lifter's, in which their own exercises stand beside those of the catalogue. */
export function listExercises(records: ById<ExerciseSettings> | null | undefined): ExerciseLists {
  // Without the filter a catalogue exercise that has a record would be listed twice.
  const own = Object.values(records ?? {})
    .filter(isUserExercise)
    .map(({ exerciseName, exerciseShortcode, primaryCategory, categories }) => ({
      exerciseName,
      exerciseShortcode,
      primaryCategory: primaryCategory ?? categories[0]!,
    }))
  // The movements rely on this order: sorting is stable, so within a category the names stay
  // alphabetical.
  const byName = sortByName([...own, ...exerciseData])
  return {
    byName,
    alphabetical: group(byName, letterOf),
    movements: group(
      [...byName].sort((a, b) => compare(a.primaryCategory, b.primaryCategory)),
      headingOf,
    ),
    own: group(sortByName(own), letterOf),
  }
}

export function searchExercises(byName: readonly ListedExercise[], text: string): readonly ListedExercise[] {
  const wanted = text.trim().toLowerCase()
  return byName.filter(({ exerciseName }) => exerciseName.toLowerCase().includes(wanted))
}
