/*
 * Checks the exercise catalogue and the tables that refer to it, using the real data and no mocks.
 * The first tests read the entries directly: their codes, categories, flags and frozen arrays. The
 * slot tests then collect the codes that the entries work out for themselves and look for slots
 * with no exercise or with gaps in the ranking. After that, getSwaps and getOrvaneSwaps are called
 * with typical requests, so that a changed table shows up in the proposals. The last tests cover
 * lookups of unknown codes and the making of a settings document.
 */
import { describe, expect, test } from 'vitest'
import {
  accessoryExerciseCodesByWeakness,
  benchExerciseCodesByWeakness,
  deadliftExerciseCodesByWeakness,
  squatExerciseCodesByWeakness,
} from '#/data/weaknessExercises'
import { exerciseData, findExercise, isBodyweight, isPerSide, newExerciseSettings } from './catalogue'
import { getOrvaneSwaps, getSwaps } from './swaps'

const codes = (exercises: readonly { exerciseShortcode: string }[]) => exercises.map(e => e.exerciseShortcode)

test('every entry keeps the rules of the catalogue', () => {
  // The lookup map keeps only the last entry for a repeated shortcode, so findExercise would miss
  // the others without an error.
  expect(new Set(codes(exerciseData)).size).toBe(exerciseData.length)
  expect(new Set(exerciseData.map(e => e.exerciseName.toLowerCase())).size).toBe(exerciseData.length)

  // Filed with their muscle's neighbours, but trained for another one.
  const misfiled = ['LT308', 'SH213']
  for (const exercise of exerciseData) {
    const { exerciseShortcode: code, primaryCategory: filedUnder } = exercise
    // Two capitals, then a number without leading zeros: SQ0 passes, SQ07 does not. Ranges in the
    // slot tables are expanded from plain numbers, so a padded code could not be reached by one.
    expect(code).toMatch(/^[A-Z]{2}(0|[1-9]\d*)$/)
    // This holds in both directions: an entry listed as misfiled fails here once its own category
    // is among its categories, and then has to leave the list.
    expect(exercise.categories.includes(filedUnder), code).toBe(!misfiled.includes(code))
    // The filing decides, not the letters of the code: SQ4 is filed under QD and so counts as an
    // accessory.
    const isMainLift = ['SQ', 'BN', 'DL'].includes(filedUnder)
    expect('benchmark' in exercise, code).toBe(isMainLift)
    expect(isMainLift || exercise.isAccessory === 'checked', code).toBe(true)
    expect('cues' in exercise, code).toBe(filedUnder === 'MO')
    for (const flag of ['isAccessory', 'isPerSide', 'isBodyweight'] as const) {
      expect(['checked', undefined], code).toContain(exercise[flag])
    }
    // Settings documents are made with a shallow copy and share this array with the entry, so a
    // change through one of them would reach the whole catalogue.
    expect(Object.isFrozen(exercise.categories), code).toBe(true)
  }
})

test('the exercises that other tables name are here under the names they use', () => {
  // prettier-ignore
  const named = {
    SQ0: 'Comp Squat', BN0: 'Bench Press', DL0: 'Comp Deadlift', SQ42: 'Reverse Band Squat',
    BN95: 'Reverse Band Bench', BN96: 'Board Bench Press', DL134: 'Box Squat', DL152: 'Reverse Band Deadlift',
    MO2: 'Deadbug', MO13: 'Glute Bridge', MO101: 'Bodyweight Squat', MO102: 'Dynamic Leg Swings',
    MO104: 'Reverse Flye', MO113: 'Lying Hip Rotations', SH302: 'Lateral Raise',
  }
  for (const [code, name] of Object.entries(named)) expect(findExercise(code)?.exerciseName).toBe(name)
})

describe('older engine', () => {
  const weaknesses = (count: number) => Array.from({ length: count }, (_, index) => index + 1)
  const blocks = ['H1', 'H2', 'H3', 'H4', 'S1', 'S2', 'S3', 'S4', 'P1']

  test('squat and deadlift slots have an exercise for every weakness and block', () => {
    const chosen = new Set(exerciseData.flatMap(e => e.optimalCategories))
    for (const [movement, count] of [
      ['SQ', 7],
      ['DL', 12],
    ] as const) {
      // Every combination is spelled out: 7 × 3 × 9 = 189 slots for the squat and 12 × 3 × 9 = 324
      // for the deadlift. Several exercises may hold the same code, as DL132 and DL301 do for
      // DL_7_B_S1; one is enough here.
      const slots = weaknesses(count).flatMap(weakness =>
        ['A', 'B', 'C'].flatMap(type => blocks.map(block => `${movement}_${weakness}_${type}_${block}`)),
      )
      expect(slots.filter(slot => !chosen.has(slot))).toEqual([])
    }
  })

  test('the proposals for a slot are ranked without gaps', () => {
    const ranks = new Map<string, Set<number>>()
    for (const code of exerciseData.flatMap(e => [...e.swapCategories, ...e.pbSwapCategories])) {
      // The last number is the rank and all before it the slot: SQ_2_AD_3 is rank 3 of SQ_2_AD.
      const [, slot = '', rank] = /^(.+)_(\d+)$/.exec(code) ?? []
      ranks.set(slot, (ranks.get(slot) ?? new Set()).add(Number(rank)))
    }
    // Squat, bench and deadlift have 7, 3 and 12 weaknesses with four kinds of list each, which
    // makes 88. The powerbuilding lists add 4, 5, 4 and 5 focuses for SQ, BN, DL and UP, so 106 in
    // all.
    expect(ranks.size).toBe((7 + 3 + 12) * 4 + 4 + 5 + 4 + 5)
    for (const [slot, found] of ranks) {
      const first = slot.endsWith('PB') ? 0 : 1
      // The sort compares numbers because the default order would put 10 before 2. A misspelt code
      // in the middle of a list belongs to no entry, so its rank is absent here and shows as a
      // gap.
      expect(
        [...found].sort((a, b) => a - b),
        slot,
      ).toEqual(Array.from(found, (_, index) => first + index))
      expect(found.size, slot).toBeGreaterThan(3)
    }
  })

  // Each test spreads these defaults first and then overrides what it needs.
  const request = { exercise: undefined, currentShortcode: undefined, isAccessory: false, program: undefined }
  const squatSlot = { movement: 'SQ', type: 'B', weakness: 2 } as const
  const powerbuilding = { programIndex: 1, powerbuilding: { plFocus: 1, upperFocus: 0, lowerFocus: 3 } }

  test('a main lift can be swapped for what helps the weakness, the best first', () => {
    const swaps = getSwaps({
      ...request,
      swapCategory: 'SQ_2_B_H1',
      exercise: squatSlot,
      currentShortcode: 'SQ5',
    })
    // This is the list of SQ_2_AD in its own order, less SQ5, which the lifter is doing now.
    expect(codes(swaps)).toEqual(['SQ3', 'SQ7', 'SQ8', 'SQ17', 'SQ2', 'SQ6', 'SQ0', 'SQ1'])
  })

  test('ranks of two digits are not proposed', () => {
    const exercise = { ...squatSlot, movement: 'BN' } as const
    // BN0 stands eleventh in the list for BN_2_AD, so its code ends in 11.
    expect(codes(getSwaps({ ...request, swapCategory: 'BN_2_B_H1', exercise }))).not.toContain('BN0')
  })

  test('a powerbuilder gets the exercises for their focus', () => {
    const exercise = { movement: 'DL', type: 'A', weakness: 1 } as const
    const swaps = getSwaps({ ...request, swapCategory: 'DL_A_QD_H1', exercise, program: powerbuilding })
    // The list is that of DL_QD_PB, including DL0 with rank 0. Sorting makes the check independent
    // of rank; as text, DL14 comes after DL119.
    expect(codes(swaps).sort()).toEqual(['DL0', 'DL104', 'DL118', 'DL119', 'DL14', 'DL99'])
  })

  test('a bare competition lift has a short list of its own', () => {
    const userExercises = [
      { exerciseShortcode: '_MySquat', exerciseName: 'My Squat', categories: ['SQ' as const] },
    ]
    // The lifter's own squat is handed over too, but the expected list has no place for it.
    const swaps = getSwaps({ ...request, swapCategory: 'SQ', currentShortcode: 'SQ0', userExercises })
    expect(codes(swaps)).toEqual(['SQ11', 'SQ3', 'SQ5', 'QD35'])
  })

  test.each(['QD', 'BK', 'LT', 'PC', 'SH', 'TR', 'BI', 'AB', 'CH', 'HM', 'GL', 'CF', 'CE', 'JP', 'UB', 'UL'])(
    'accessories of category %s have replacements, the lifter’s own among them',
    swapCategory => {
      // A request for BK has to find exercises whose category is LT, so the lifter's own one is
      // filed there.
      const categories = [
        swapCategory === 'BK' ? 'LT' : swapCategory,
      ] as (typeof exerciseData)[0]['categories']
      const userExercises = [{ exerciseShortcode: '_Mine', exerciseName: 'Mine', categories }]
      const swaps = getSwaps({ ...request, isAccessory: true, swapCategory, userExercises })
      expect(swaps.length).toBeGreaterThan(5)
      expect(codes(swaps)).toContain('_Mine')
    },
  )
})

test('newer engine: whatever it prescribes can be swapped for the same kind of exercise', () => {
  const tables = {
    SQ: squatExerciseCodesByWeakness,
    BN: benchExerciseCodesByWeakness,
    DL: deadliftExerciseCodesByWeakness,
    accessory: accessoryExerciseCodesByWeakness,
  }
  for (const [lift, table] of Object.entries(tables)) {
    for (const row of Object.values(table).flat()) {
      // A row that names its own lift is asked under that one; otherwise the key of the table
      // applies.
      const movement = row.lift ?? lift
      for (const code of new Set(Object.values(row.blocks))) {
        expect(findExercise(code), code).toBeDefined()
        // No slot asks for these two groups.
        if (movement === 'SH' || movement === 'BA') continue
        const swaps = codes(getOrvaneSwaps(movement, code))
        expect(swaps.length, `${movement} ${code}`).toBeGreaterThan(2)
        expect(swaps).not.toContain(code)
      }
    }
  }
  expect(codes(getOrvaneSwaps('CO', 'AB154'))).toContain('AB300')
  // Of what kind these are isn't known: the lifter chooses among all exercises.
  expect([...getOrvaneSwaps('SQ', '_MySquat'), ...getOrvaneSwaps('BN', 'BN44')]).toEqual([])
})

test('an exercise of the lifter’s own has no entry and no flags', () => {
  expect(findExercise('_MySquat')).toBeUndefined()
  // An unknown code has to give a real false, not undefined.
  expect([isPerSide('_MySquat'), isBodyweight('_MySquat')]).toEqual([false, false])
  expect([isPerSide('LT204'), isBodyweight('LT193')]).toEqual([true, true])
  // Both hands on one bar.
  expect(isPerSide('LT315')).toBe(false)
})

test('a new exercise document holds the entry without its screen texts', () => {
  // Taking the entry apart also reads its getters, so the document holds the slot codes as
  // ordinary arrays.
  const { benchmark, ...document } = newExerciseSettings(findExercise('SQ0')!, 'kg')
  expect(document).toMatchObject({
    exerciseName: 'Comp Squat',
    units: 'kg',
    repType: 'HR',
    categories: ['SQ'],
  })
  expect(benchmark?.strength?.first).toBe('1@8')
  expect(document).not.toHaveProperty('videoID')
  expect(document).not.toHaveProperty('description')
})
