/*
 * Checks the load that a row proposes for set 2 when set 1 has been logged in different ways. The
 * logged set gives a max if it is of the same kind; otherwise the rolling max counts, and the
 * stored 200 kg when that is 0.
 */
import { expect, test } from 'vitest'
import type { OrvaneSetType } from '#/model/slotTypes'
import { getOrvaneSetRow } from './orvaneRow'

const exerciseDetails = {
  units: 'kg' as const,
  max: { amount: 200, units: 'kg' as const, isEstimate: false, date: new Date(0) },
}

// Then 5 reps at RPE 8 are asked for: 83.2 % of the max.
test.each<[string, OrvaneSetType, number, string, number, number]>([
  ['follows a set of its kind', 'workSet', 5, '160 5 9', 190, 157.5],
  ['is lighter behind one that fell short', 'workSet', 5, '167.5 4 10', 200, 157.5],
  ['is much lighter behind a load that didn’t move', 'workSet', 5, '167.5 0 10', 200, 140],
  ['keeps to its own kind behind a top set', 'topSet', 3, '165 2 10', 190, 157.5],
  ['goes by the stored max when it is the first of its kind', 'topSet', 3, '165 3 10', 0, 167.5],
])('a set %s', (_, type, asked, text, rollingMax, expected) => {
  // Weight, reps and RPE in one text. After "167.5 0 10" the failed load itself is the max: 0.832
  // × 167.5 = 139.4, so 140; with the stored max it is 166.4, so 167.5.
  const [weight = '', reps = '', rpe = ''] = text.split(' ')
  const sets = [
    { set: 1, type, data: { type, reps: [asked], rpe: [8] } },
    {
      set: 2,
      type: 'workSet' as const,
      data: { type: 'workSet' as const, reps: [5], rpe: [8], percentage: [0.832] },
    },
  ]
  const lift = { performance: { 1: { weight, reps, rpe, units: 'kg' as const, orvaneSetType: type } } }
  const row = getOrvaneSetRow({ sets, setIndex: 2, lift, exerciseDetails, rollingMax })
  expect(row.expectedPerformance.weight).toEqual([expected])
})
