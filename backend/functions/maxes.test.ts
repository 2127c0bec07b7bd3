/*
 * Gathers exercise codes from the weakness tables and the catalogue, and expects each to be an
 * accessory, a competition lift or a key in the variations, from which maxes are estimated.
 */
import { expect, test } from 'vitest'
import { exerciseData, findExercise } from '#/data/exercises/catalogue'
import { VARIATIONS } from '#/data/exercises/variations'
import {
  benchExerciseCodesByWeakness,
  deadliftExerciseCodesByWeakness,
  squatExerciseCodesByWeakness,
} from '#/data/weaknessExercises'

test('every barbell lift that a program may have for squat, bench or deadlift gets a max', () => {
  const tables = [squatExerciseCodesByWeakness, benchExerciseCodesByWeakness, deadliftExerciseCodesByWeakness]
  const ofNewerEngine = tables
    .flatMap(table => Object.values(table).flat())
    .filter(({ movement }) => Number(movement) < 10 || Number(movement) > 30)
    .flatMap(({ blocks }) => Object.values(blocks))
  // The pattern takes slots such as SQ_A_ or SQ_1_B_, but not SQ_F_.
  const ofOlderEngine = exerciseData
    .filter(({ optimalCategories, pbOptimalCategories }) =>
      [...optimalCategories, ...pbOptimalCategories].some(slot => /^(SQ|BN|DL)(_\d+)?_[A-E]_/.test(slot)),
    )
    .map(({ exerciseShortcode }) => exerciseShortcode)
  const known = ['SQ0', 'BN0', 'DL0', ...Object.values(VARIATIONS).flatMap(shares => Object.keys(shares))]
  // A code that the catalogue doesn't find throws here instead of being listed.
  const missing = [...ofNewerEngine, ...ofOlderEngine].filter(
    code => !findExercise(code)!.isAccessory && !known.includes(code),
  )
  // Comparing with an empty list makes a failure name the codes, each once.
  expect([...new Set(missing)]).toEqual([])
})
