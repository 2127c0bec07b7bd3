/*
 * Logs sets at a fixed distance from their own plan and checks which fraction of the max comes
 * out. The helper plans a squat and a leg extension slot, shifts the RPE and reps of their sets
 * alike, and returns one fraction for each lift, so the tests compare pairs.
 */
import { expect, test } from 'vitest'
import type { SetPerformance } from '#/model/exerciseTypes'
import type { WeekBlockCode } from '#/model/weekCode'
import { createDay, cycleStructure } from '#/engine/testing'
import { getEffortAdjustment } from './loggedEffort'
import { getOrvaneSetValues } from '#/engine/newer/orvaneLift'

/** What squats and leg extensions say about a day on which each set differs from its plan by so much. */
function train(blockType: WeekBlockCode, { rpe: harder = 0, reps: more = 0 } = {}) {
  const slots = [
    { movement: 'SQ', type: '1', exerciseShortcode: 'SQ0', sets: 4 },
    { movement: 'SQ', type: '11', exerciseShortcode: 'QD33', sets: 3 },
  ] as const
  return createDay(blockType, slots).mainLifts!.map(lift => {
    const { sets } = getOrvaneSetValues({ lift, preferences: null, readiness: 2, blockType, cycleStructure })
    const performance = sets.map(({ set, data }): [number, SetPerformance] => {
      // The first planned value lies within the planned range, so a shift of 0 gives no distance.
      const effort = { reps: String(data.reps![0]! + more), rpe: String(data.rpe![0]! + harder) }
      return [set, { weight: '100', units: 'kg', ...effort }]
    })
    return getEffortAdjustment(sets, Object.fromEntries(performance))
  })
}

test('who does as told says nothing about the day, however hard the week', () => {
  const weeks = (['S41_1', 'S42_1', 'S43_1', 'S44_1'] as const).map(week => train(week))
  expect(weeks.flat().every(value => value === 0)).toBe(true)
})

test('harder or easier sets than planned count, and so do missing reps', () => {
  // An average below one point is ignored.
  expect(train('S42_1', { rpe: 0.5 })).toEqual([0, 0])
  expect(train('S42_1', { rpe: 1.5 })).toEqual([-0.03, -0.03])
  expect(train('S42_1', { rpe: -2 })).toEqual([0.04, 0.04])
  // Two missing reps count as two points harder: -0.02 * 2 = -0.04.
  expect(train('S42_1', { reps: -2 })).toEqual([-0.04, -0.04])
})
