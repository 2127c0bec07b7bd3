/*
 * These tests call the list builder, the search, the form's schema, the shortcode maker and the
 * two form converters directly, without rendering a screen. The list tests hand in a few records
 * by shortcode and expect built-in exercises such as Pin Press to turn up beside them, so renaming
 * one of those breaks a test. The form tests go from typed values to a record and back again.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { exerciseFormSchema, makeShortcode, readForm, startForm } from './customExercise'
import { listExercises, searchExercises, type ExerciseSections } from './exerciseSections'

/**
 * The extra fields are spread last, so a test can override the defaults, for example the category
 * GL.
 */
const own = (exerciseShortcode: string, exerciseName: string, fields: ExerciseSettings = {}) => ({
  [exerciseShortcode]: {
    ...{ exerciseShortcode, exerciseName, categories: ['GL'], primaryCategory: 'GL', isUserExercise: true },
    ...fields,
  } as ExerciseSettings,
})

const nameOf = (row: ExerciseSections['rows'][number]) => (typeof row === 'string' ? row : row.exerciseName)
/**
 * Takes the row before the named one, the row itself and the one after. In a long list an unknown
 * name gives an empty slice, so the expectation then fails instead of passing by chance.
 */
const around = ({ rows }: ExerciseSections, name: string) => {
  const names = rows.map(nameOf)
  return names.slice(names.indexOf(name) - 1, names.indexOf(name) + 2)
}

test('exercises stand below their first letter and below what they train, the lifter’s own among them', () => {
  // The lifter's name starts with digits and a degree sign, yet its heading is expected to be G,
  // the first letter in it. The bare SQ0 record lacks the mark of a user exercise and must stay
  // out of the own list.
  const lists = listExercises({ ...own('_90Glutes', '90° Glute Lift'), SQ0: { exerciseShortcode: 'SQ0' } })
  expect(around(lists.alphabetical, '1 Board Bench Press')).toContain('2 Board Bench Press')
  expect(lists.own.rows.map(nameOf)).toEqual(['G', '90° Glute Lift'])
  expect(lists.movements.rows).toContainEqual(expect.objectContaining({ exerciseShortcode: '_90Glutes' }))
  expect(lists.movements.headings.map(({ title }) => title)).toEqual([
    ...[
      'Abs',
      'Biceps',
      'Bench',
      'Carrying',
      'Calves',
      'Chest',
      'Deadlift',
      'Glutes',
      'Hamstrings',
      'Jumping',
    ],
    ...['Lats', 'Mobility', 'Posterior Chain', 'Quads', 'Shoulders', 'Squat', 'Triceps', 'Upper Back'],
    'Unilateral',
  ])
  // A heading's row is an index into rows, and the string found there must be the heading's title.
  // A list that is sorted or filtered after its headings were counted would fail here.
  for (const { rows, headings } of [lists.alphabetical, lists.movements])
    for (const { title, row } of headings) expect(rows[row]).toBe(title)
})

test('a search finds a part of a name, in any case', () => {
  const { byName } = listExercises(own('_Zercher', 'Zercher Pin PRESS'))
  // The query has a leading space and small letters, and still has to find a name that begins with
  // "Pin" and one that ends in "PRESS".
  const found = searchExercises(byName, ' pin press').map(({ exerciseName }) => exerciseName)
  expect(found).toEqual(['Pin Press', 'Zercher Pin PRESS'])
  expect(searchExercises(byName, '')).toHaveLength(byName.length)
})

test.each([
  ['Ab', 'Must be at least 3 characters long'],
  ['123', 'Must contain at least one letter from the alphabet'],
  ['', 'Must contain at least one letter from the alphabet'],
])('an exercise can’t be called "%s"', async (exerciseName, message) => {
  // With abortEarly off, yup gathers the failures of all fields, so the name's message and the
  // category's come together. "123" is long enough and fails for want of a letter. The empty name
  // must report the missing letter alone, not its length as well.
  const check = exerciseFormSchema.validate({ exerciseName, categories: [] }, { abortEarly: false })
  await expect(check).rejects.toMatchObject({ errors: [message, 'Please pick at least one category'] })
})

test('a name that leads to a taken code gets a number behind it', () => {
  // Both the plain code and the one with _2 are taken, so the next free number is 3.
  const taken = ['_BandPullApart', '_BandPullApart_2']
  const make = (name: string) => makeShortcode(name, code => taken.includes(code))
  expect(make('Front Squat (Paused)')).toBe('_FrontSquatPaused')
  expect(make('Band Pull-Apart')).toBe('_BandPullApart_3')
})

test('the form of a new exercise gives its record, and that of an old one starts from it', () => {
  const form = startForm(null, 'kg')
  // The categories go in as LT, BI and come out as BI, LT, with BI as the primary one. Style is an
  // index here, and 1 becomes TUT.
  const record = readForm({ ...form, exerciseName: 'Rope Row', categories: ['LT', 'BI'], style: 1 })
  expect(record).toEqual({
    exerciseName: 'Rope Row',
    categories: ['BI', 'LT'],
    primaryCategory: 'BI',
    repType: 'LR',
    style: 'TUT',
    isUserExercise: true,
    weightIncrement: 2.5,
    units: 'kg',
  })
  // The record's own kg must win over the lb that is passed as the unit for a form without one.
  expect(readForm(startForm(record, 'lb'))).toEqual(record)
})
