/*
 * Checks the named step patterns, the renaming of preference fields, and the view of a set group
 * that editors get. Patterns are looked up both by their steps and by their name, and fields are
 * renamed to their stored form and back. The last test puts a programmed and an overridden top set
 * in a three-week block and follows reps, RPE and load through to the graph values.
 */
import { expect, test } from 'vitest'
import type { OrvaneSetGroup } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import {
  findProgressionType,
  getLoadProgression,
  getRepProgression,
  getSetProgression,
  hasRepProgression,
} from './progressionPatterns'
import {
  addOrvaneSetPrefix,
  getProtocolSetData,
  sanitizeRepArrayToNumber,
  stripOrvaneSetPrefix,
} from './protocolSetData'

const NO_STEPS = [0, 0, 0, 0, 0, 0]

test.each([
  [[-2, -1, 0, 1, 2, 2], false, '+1 INT (Plateau)'],
  [[2, 1, 0, 0, -1, -1], false, '-1 INT (Inverted Plateau)'],
  [[-1, -0.5, 0, 0.5, 1, 1.5], true, '+0.5 INT (Linear)'],
  // That pattern has no rep steps.
  [[-1, -0.5, 0, 0.5, 1, 1.5], false, 'Static'],
  [[-2, -1], false, 'Static'],
  [null, true, 'Static'],
])('a progression is known by its steps: %j, RPE %s', (steps, isRpe, name) => {
  expect(findProgressionType(steps, isRpe)).toBe(name)
})

test('steps by name', () => {
  expect(getSetProgression('-1 INT (Inverted Plateau)')).toEqual([2, 1, 0, 0, -1, -1])
  expect(getRepProgression('Alternating A')).toEqual(NO_STEPS)
  // An unknown name counts as having rep steps; a known pattern without any does not.
  expect([hasRepProgression('Alternating A'), hasRepProgression('unknown')]).toEqual([false, true])
  // A name that plain objects inherit must not pass for a pattern, so it gives six zeros.
  expect(getLoadProgression('constructor')).toEqual(NO_STEPS)
})

test('preference fields carry the prefix of their set group', () => {
  const plain = { isUsed: true, repPreferenceIndex: 3, reps: [5] }
  const stored = { wsIsUsed: true, wsRepPreferenceIndex: 3, reps: [5] }
  expect(addOrvaneSetPrefix('workSet', plain)).toEqual(stored)
  expect(stripOrvaneSetPrefix('workSet', stored)).toEqual(plain)
  // 8 and 9 average 8.5, which rounds up to 9; -1, an empty list and null all end at 1.
  expect([[8, 10], [8, 9], [-1], [], null].map(sanitizeRepArrayToNumber)).toEqual([9, 9, 1, 1, 1])
})

test('an editor’s view of a top set over its block', () => {
  const createLift = (orvaneTopSets: OrvaneSetGroup): ProgramDayLift => ({
    liftID: 0,
    exercise: {},
    volume: { orvaneTopSets },
  })
  // The block opens with S41_1, which stands at step 2, so its three weeks take steps 2 to 4 of
  // both lists: 0, 1, 2.
  const steps = { tsRepProgression: [-2, -1, 0, 1, 2, 3], tsRpeProgression: [-1, -0.5, 0, 1, 2, 3] }
  const programmed = { reps: [3], rpe: [6, 7], tsIsUsed: false, ...steps }
  const getData = (overridden: OrvaneSetGroup) =>
    getProtocolSetData({
      orvaneSet: 'topSet',
      unalteredLift: createLift(programmed),
      overriddenLift: createLift({ ...programmed, ...overridden }),
      blockTypeShortCode: 'S42_1',
      cycleStructure: { S41: { startingWeek: 5, type: 'S', cycle: ['S41_1', 'S42_1', 'S43_1'] } },
    })

  expect(getData({ reps: [5], rpe: [8], tsIsUsed: true })).toMatchObject({
    usedByDefault: false,
    totalBlockLength: 3,
    currentWeek: 2,
    setsData: {
      isUsed: true,
      repProgression: [0, 1, 2],
      graphRepProgressionData: [5, 6, 7],
      graphRpeProgressionData: [8, 9, 10],
      defaultRep: 3,
      defaultRpe: 6.5,
      defaultRepProgression: '+1 INT (Linear)',
    },
  })
  const override = {
    percentage: [0.8],
    tsIsPercentageOverride: true,
    tsLoadProgression: [0, 0, 0, 0.025, 0.3],
  }
  // Steps 2 to 4 on a base of 0.8 make 80, 82.5 and 110 percent, and the last is cut to 100.
  expect(getData(override).setsData.graphRpeProgressionData).toEqual([80, 82.5, 100])
})
