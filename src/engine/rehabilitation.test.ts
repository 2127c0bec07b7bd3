import { expect, test } from 'vitest'
import { getRehabRows, rehabProgressions, rehabSlotsByDay } from './rehabilitation'

const squat = (week: number) => ({
  movementsToRehab: { squat: true, bench: false },
  rehabWeeks: { squat: week },
})
const codesOn = (day: number, daysInWeek: number, week = 0) =>
  getRehabRows(squat(week), daysInWeek, day).rows.map(row => `${row.code} week ${row.week}`)

test('days beyond the table', () => {
  expect(codesOn(1, 3, 3)).toEqual(['SQ1R week 4', 'SQ2R week 4'])
  // The third code ends after three weeks.
  expect(codesOn(2, 3, 3)).toEqual([])
  expect(codesOn(7, 7)).toEqual(codesOn(1, 6))
  // Two training days have no entry: no rows, but the injured lift stays out.
  expect(getRehabRows(squat(0), 2, 1)).toEqual({ movements: ['SQ'], rows: [] })
  expect(getRehabRows(false, 3, 1)).toEqual({ movements: [], rows: [] })
})

test('every code has its place once a week, and every row leads back to the competition lift', () => {
  expect(rehabProgressions).toHaveLength(81)
  const codes = new Set(rehabProgressions.map(row => row.code.slice(0, 3)))
  for (const days of Object.values(rehabSlotsByDay)) expect(days.flat().sort()).toEqual([...codes].sort())
  for (const { code, week, SRI, notes } of rehabProgressions) {
    const isShortened = /[14]R/.test(code)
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
