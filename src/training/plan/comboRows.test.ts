/*
 * Checks how lifts done together turn into rounds, both planned and logged, and how their planned
 * sets are counted. The helpers build small lifts and flatten the rounds to text, so that expected
 * rows read much like the card.
 */
import { expect, test } from 'vitest'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { buildComboPlannedRows, getLoggedRows, getPlannedSetCount, type ComboLine } from './comboRows'

const rm10 = { amount: 100, units: 'kg', isEstimate: false, date: new Date(0) } as const
const exercises: Partial<Record<string, ExerciseSettings>> = {
  curl: { units: 'kg', rm10 },
  row: { units: 'lb', rm10 },
  untested: { units: 'kg' },
}

/**
 * `done` lists the keys of the logged sets, which all get the same values. Every member has lift
 * ID 0, which is fine here because lines are told apart by position.
 */
const member = (exerciseShortcode: string, sets: number, done: readonly number[] = []): ProgramDayLift => ({
  liftID: 0,
  exercise: { exerciseShortcode },
  sets,
  intensity: [2, 3],
  isAccessory: true,
  performance: Object.fromEntries(
    done.map(key => [key, { weight: '20', reps: '12', rpe: '2', units: 'kg' } satisfies SetPerformance]),
  ),
})

/**
 * The letter comes from the position, as on the card, so a lift without a set in a round shows up
 * as a missing letter.
 */
const read = (rows: readonly ComboLine[][]) =>
  rows.map((lines, round) =>
    lines.map(({ position, text }) => `${round + 1}${'abc'[position]} ${text}`).join(', '),
  )

test.each<[string, ProgramDayLift[], string, string[]]>([
  [
    'of three and of four sets',
    [member('curl', 3), member('row', 4)],
    'H42_1',
    // 70 % of 100 kg, and of 225 lb.
    [1, 2, 3, 4].map(round => `${round}a 70kg x 2-3 RIR, ${round}b 160lb x 2-3 RIR`),
  ],
  [
    'whose ten-rep max is still to be found',
    [member('untested', 4), member('curl', 4)],
    'S42_1',
    [
      '1a 10 Reps x 4 RIR, 1b 80kg x 2-3 RIR',
      '2a 10 Reps x 3 RIR, 2b 80kg x 2-3 RIR',
      '3a 10 Reps x 0-1 RIR, 3b 80kg x 2-3 RIR',
      '4b 80kg x 2-3 RIR',
    ],
  ],
  [
    'without an exercise',
    [member('', 2), member('curl', 2)],
    'H42_1',
    ['1a x 2-3 RIR, 1b 70kg x 2-3 RIR', '2a x 2-3 RIR, 2b 70kg x 2-3 RIR'],
  ],
])('planned together: lifts %s', (_, lifts, week, rows) => {
  // A shortcode outside the table finds no exercise, and its lines then start at the "x" because
  // they have no load.
  expect(read(buildComboPlannedRows(lifts, week, shortcode => exercises[shortcode ?? '']))).toEqual(rows)
})

const set = '20 kg x 12 @ 2 RIR'

// In the second case the first lift logged nothing, yet the other one keeps its "b".
test.each<[readonly number[], readonly number[], string[]]>([
  [
    [0, 1, 2],
    [0, 1],
    [`1a ${set}, 1b ${set}`, `2a ${set}, 2b ${set}`, `3a ${set}`],
  ],
  [[], [0, 1], [`1b ${set}`, `2b ${set}`]],
])('sets done together: %j of the first lift, %j of the second', (first, second, rows) => {
  expect(read(getLoggedRows([member('curl', 3, first), member('row', 3, second)]))).toEqual(rows)
})

test('every lift of a group counts with the most sets', () => {
  // The longest lift has 4 sets and there are three lifts, so 4 x 3 = 12 and not the sum of 10.
  // The lift without an exercise counts as well.
  expect(getPlannedSetCount([member('curl', 3), member('row', 4), member('', 3)])).toBe(12)
})
