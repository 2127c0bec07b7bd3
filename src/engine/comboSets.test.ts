/*
 * Checks the sets of accessories that are done in turn. The helpers build lifts and exercise
 * settings, and describeSets takes them through buildComboLiftSets, interleave, getRM10 and
 * getWeightDisplay to get one line of text per set. The cases cover a ten-rep max that is unknown,
 * known, still being tested, missing after a swap or stored with a finished day.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { buildComboLiftSets, getRM10, getWeightDisplay, interleave } from './comboSets'

const lift = (exerciseShortcode: string, fields: Partial<ProgramDayLift> = {}): ProgramDayLift => ({
  liftID: 0,
  exercise: { exerciseShortcode },
  intensity: [2, 3],
  ...fields,
})
const withRM10 = (amount: number, units: 'kg' | 'lb', own = units): ExerciseSettings => ({
  exerciseShortcode: 'x',
  units: own,
  rm10: { amount, units, isEstimate: false, date: new Date() },
})

const describeSets = (
  lifts: ProgramDayLift[],
  exercises: Record<string, ExerciseSettings>,
  blockType = 'H42_1',
) =>
  interleave(
    lifts.map((each, position) =>
      buildComboLiftSets({
        ...{ lift: each, position, setCount: 4, blockType },
        exerciseDetails: exercises[each.exercise.exerciseShortcode!],
      }),
    ),
  ).map(round =>
    round.map(
      set =>
        `${set.liftLetter} ${getWeightDisplay({ ...getRM10(set, false), set })} x ${set.intensity.join('-')}`,
    ),
  )

test('an exercise without a ten-rep max is tested while the others go on', () => {
  const exercises = { one: withRM10(100, 'kg'), two: { exerciseShortcode: 'two', units: 'kg' as const } }
  // Week H42_1 loads 70% of the ten-rep max, hence 70kg. The test of B has three sets against four
  // for A, so the last round holds A alone.
  expect(describeSets([lift('one'), lift('two')], exercises)).toEqual([
    ['A 70kg x 2-3', 'B 10 Reps x 4'],
    ['A 70kg x 2-3', 'B 10 Reps x 3'],
    ['A 70kg x 2-3', 'B 10 Reps x 0-1'],
    ['A 70kg x 2-3'],
  ])
})

// Weeks whose code starts with H take 70%, others 80%: 225 lb gives 157.5, shown as 160. Bands
// with an amount of 0 start no test.
test.each([
  { exercise: withRM10(100, 'kg'), blockType: 'S42_1', text: '80kg' },
  { exercise: withRM10(225, 'lb'), blockType: 'H42_1', text: '160lb' },
  { exercise: withRM10(220, 'lb', 'kg'), blockType: 'S42_1', text: '80kg' },
  { exercise: withRM10(100, 'kg', 'lb'), blockType: 'H42_1', text: '160lb' },
  { exercise: { rm10: { ...withRM10(0, 'kg').rm10!, bands: { mini: 1 } } }, blockType: '', text: 'Banded' },
])('a ten-rep max gives $text', ({ exercise, blockType, text }) => {
  expect(describeSets([lift('one')], { one: exercise }, blockType)[0]).toEqual([`A ${text} x 2-3`])
})

test('a test that has begun stays one', () => {
  const performance = { 0: { weight: '40', reps: '10', rpe: '4', units: 'kg' as const, is10RMTest: true } }
  // The flag on the first logged set outweighs the known 60 kg, so three test sets come back, not
  // four.
  expect(describeSets([lift('one', { performance })], { one: withRM10(60, 'kg') })).toHaveLength(3)
})

test('after a swap an exercise without a ten-rep max has the sets that are left', () => {
  const set = { weight: '40', reps: '10', rpe: '2', units: 'kg' as const, exerciseShortcode: 'one' }
  const exercises = { two: { exerciseShortcode: 'two' } }
  const describe = (performance: ProgramDayLift['performance']) =>
    describeSets([lift('two', { performance })], exercises).flat()
  // The last two sets of a test still lead to it.
  expect(describe({ 0: set })).toEqual(['A 10 Reps x 4', 'A 10 Reps x 3', 'A 10 Reps x 0-1'])
  // The third logged set belongs to the old exercise, so four normal sets return, and without a
  // ten-rep max the load stays blank.
  expect(describe({ 0: set, 1: set, 2: set })[3]).toBe('A  x 2-3')
})

test('the loads of a finished day stay those of its own ten-rep max', () => {
  const results = { usedWeights: { rm10: { amount: 110, units: 'lb' } } } as ProgramDayLift['results']
  const set = { lift: lift('one', { results }), exerciseDetails: withRM10(100, 'kg') }
  // Only a complete day reads the stored 110 lb; until then the exercise's current 100 kg counts.
  expect(getRM10(set, false)).toEqual({ weightToUse: 100, unitsToUse: 'kg' })
  expect(getRM10(set, true)).toEqual({ weightToUse: 110, unitsToUse: 'lb' })
})
