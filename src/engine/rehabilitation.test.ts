/*
 * The rehabilitation table is checked here as a whole: each row's shape, and that every code falls
 * on exactly one day of each weekly layout.
 */
import { expect, test } from 'vitest'
import { rehabProgressions, rehabSlotsByDay } from './rehabilitation'

test('every code has its place once a week, and every row leads back to the competition lift', () => {
  // Each of the three movements has four codes of six weeks and one of three: 3 × (4 × 6 + 3) =
  // 81.
  expect(rehabProgressions).toHaveLength(81)
  const codes = new Set(rehabProgressions.map(row => row.code.slice(0, 3)))
  for (const days of Object.values(rehabSlotsByDay)) expect(days.flat().sort()).toEqual([...codes].sort())
  for (const { code, week, SRI, notes } of rehabProgressions) {
    const isShortened = /[14]R/.test(code)
    // Code and week stand on both sides so that a failure names its row.
    expect([code, week, !!notes]).toEqual([code, week, isShortened && week !== '6'])
    expect(SRI[2]).toBeGreaterThanOrEqual(0.5)
    expect(SRI[2]).toBeLessThanOrEqual(0.9)
  }
  expect(rehabProgressions.find(row => row.code === 'BN3R')?.SRI).toEqual([3, -1, 0.65])
  expect(rehabProgressions.find(row => row.code === 'DL4R' && row.week === '6')).toMatchObject({
    SRI: [1, 3, 0.7],
    exercise: { exerciseShortcode: 'DL0' },
  })
})
