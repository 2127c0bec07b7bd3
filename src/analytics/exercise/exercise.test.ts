/*
 * Tests how trained sets become exercise groups, how the last trained exercises are picked and
 * summed up, and how a list is filtered by text, kind and date. Sets are built by a helper and
 * grouped by exercise code before they reach the code under test, much as the selectors would feed
 * it.
 */
import { describe, expect, test } from 'vitest'
import type { TrainedSet } from '../history/trainedSets'
import { findRecentExercises, groupExercises } from './exerciseGroups'
import { createFilters, EXERCISE_TYPE_MENU_ITEMS, INTERVAL_MENU_ITEMS } from './useSearchAndFilter'

/**
 * Kilograms in one pound.
 */
const POUND = 0.45359237

/**
 * The day doubles as the session code, so sets of one day count as one session unless a test
 * overrides it.
 */
const createSet = (
  day: string,
  exerciseShortcode: string,
  load: string,
  fields: Partial<TrainedSet> = {},
): TrainedSet => {
  const [amount, units] = load.split(' ') as [string, 'kg' | 'lb']
  const kg = Number(amount) * (units === 'kg' ? 1 : POUND)
  // The computed key comes last and puts back the exact logged number, so 300 lb stays 300 and not
  // the result of a round trip through kilograms.
  const weight = { kg, lb: kg / POUND, [units]: Number(amount) }
  return {
    ...{ day, place: 0, sessionCode: day, week: 1, weekDay: 1, exerciseIndex: 0, setIndex: 1 },
    ...{ exerciseShortcode, slotType: '1', movement: 'SQ', category: undefined },
    ...{ units, weight, reps: 5, rpe: 8, estimatedMax: weight },
    ...fields,
  }
}

/**
 * Keeps the sets in the given order. Tests must list them oldest first, because a group takes its
 * day from the last set.
 */
function groupSets(sets: readonly TrainedSet[]) {
  const codes = new Set(sets.map(({ exerciseShortcode }) => exerciseShortcode))
  const setsOf = (code: string) => sets.filter(({ exerciseShortcode }) => exerciseShortcode === code)
  const own = { _Own: { exerciseName: 'A Lift of My Own' } }
  return groupExercises(new Map([...codes].map(code => [code, setsOf(code)])), own)
}

// BN0 leads with two sessions. SQ0 has two sets but one session, so it ties with the own lift and
// the name decides. The own lift's code starts with none of the known prefixes, which makes it an
// accessory, and its empty movement gives way to the category.
test('exercises stand by their sessions, then by their names', () => {
  const groups = groupSets([
    createSet('2024-03-01', 'SQ0', '100 kg'),
    createSet('2024-03-01', 'SQ0', '110 kg'),
    createSet('2024-03-01', '_Own', '10 kg', { movement: '', category: 'GL' }),
    createSet('2024-03-01', 'BN0', '80 kg'),
    createSet('2024-03-04', 'BN0', '80 kg'),
  ])
  expect(groups).toMatchObject([
    { exerciseShortcode: 'BN0', type: 'Bench', sessionCount: 2, date: new Date(2024, 2, 4) },
    { exerciseName: 'A Lift of My Own', type: 'Accessory', exerciseMovement: 'GL', sessionCount: 1 },
    { exerciseShortcode: 'SQ0', type: 'Squat', sessionCount: 1 },
  ])
})

describe('the recent exercises', () => {
  test('are the last eight, each day in its order', () => {
    // Builds ten exercises whose codes tell day and place: LT23 is the fourth of March 2. The
    // later day gives all its five, then the day before fills the remaining three of eight.
    const sets = ['2024-03-01', '2024-03-02'].flatMap(day =>
      [0, 1, 2, 3, 4].map(place => createSet(day, `LT${day.at(-1)}${place}`, '50 kg', { place })),
    )
    const codes = findRecentExercises(groupSets(sets)).map(({ exercise }) => exercise.exerciseShortcode)
    expect(codes).toEqual(['LT20', 'LT21', 'LT22', 'LT23', 'LT24', 'LT10', 'LT11', 'LT12'])
  })

  test('tell the heaviest of all sets, whatever its unit, and the best max against the mean', () => {
    // 300 lb is about 136.1 kg, so 140 kg is the heaviest. The third set has no estimate and is
    // left out of the mean: 140 and 136.1 average about 138, which rounds to 140, the same as the
    // best.
    const [recent] = findRecentExercises(
      groupSets([
        createSet('2024-03-01', 'SQ0', '140 kg'),
        createSet('2024-03-01', 'SQ0', '300 lb'),
        createSet('2024-03-02', 'SQ0', '110 kg', { estimatedMax: undefined }),
      ]),
    )
    expect(recent).toMatchObject({ heaviestWeight: 140, unit: 'kg', difference: 0 })
    // The mean of 100 and 120 is 110, ten below the best.
    const [rising] = findRecentExercises(
      groupSets([createSet('2024-03-01', 'SQ0', '100 kg'), createSet('2024-03-01', 'SQ0', '120 kg')]),
    )
    expect(rising?.difference).toBe(10)
    // Without any estimate there is no mean to compare with, so the difference is 0 instead of
    // NaN.
    const [unloaded] = findRecentExercises(
      groupSets([createSet('2024-03-01', 'AB1', '0 kg', { estimatedMax: undefined })]),
    )
    expect(unloaded).toMatchObject({ heaviestWeight: 0, difference: 0 })
  })
})

describe('the filters of a list', () => {
  // Fixes the current time at noon of June 20, 2024, so the date limits don't depend on when the
  // tests run. Labels are turned into indexes, because that is what the filters take.
  const filter = (type: string, interval = 'All Time', searchQuery = '') =>
    createFilters(
      {
        searchQuery,
        exerciseTypeSelectedIndex: EXERCISE_TYPE_MENU_ITEMS.indexOf(type),
        intervalSelectedIndex: INTERVAL_MENU_ITEMS.indexOf(interval as never),
      },
      new Date(2024, 5, 20, 12),
    )

  test('by text and kind', () => {
    // Neither the capitals nor the trailing space of the query may prevent a match.
    expect(filter('All', 'All Time', 'PRESS ').searchTextFilter('Bench Press')).toBe(true)
    // The menu says "Accessories" where the kind is "Accessory", so the two texts can't simply be
    // compared.
    expect(filter('Accessories').itemTypeFilter('Accessory')).toBe(true)
    expect(filter('Accessories').itemTypeFilter('Overhead')).toBe(false)
    expect(filter('All').itemTypeFilter('Overhead')).toBe(true)
  })

  // Each row gives a day that must pass and an earlier one that must not. Months count from zero,
  // so 3 is April.
  test.each([
    ['Past Month', new Date(2024, 3, 27), new Date(2024, 3, 19)],
    ['Past 6 Months', new Date(2023, 10, 21), new Date(2023, 10, 20)],
    ['Past Year', new Date(2022, 5, 21), new Date(2022, 5, 20)],
  ])('%s', (interval, first, tooEarly) => {
    const { dateFilter } = filter('All', interval)
    expect([dateFilter(first), dateFilter(tooEarly)]).toEqual([true, false])
  })
})
