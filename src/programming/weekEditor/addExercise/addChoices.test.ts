/*
 * Checks how the lifter's picks narrow one another and turn into a new lift, and how that lift
 * becomes an entry of a program day. The first test walks through picks with a partly filled week,
 * the second feeds a finished lift to the program.
 */
import { expect, test } from 'vitest'
import { createUserLiftingData } from '#/model/detailsDefaults'
import { slotTypes } from '#/model/slotDefaults'
import type { SlotKey, TrainingStructure } from '#/model/slotTypes'
import { findDisabledChoices, NO_CHOICES, STYLES, toNewLift, TYPES } from './addChoices'
import { createAddedLift } from './addedLift'

const slots = (movement: string, types: readonly string[]) =>
  types.map(type => `${movement}${type}` as SlotKey)

test('what the week has already can not be chosen', () => {
  // All squat slots are taken, so movement 0 is disabled. Quads have slots 1 to 6 taken, which is
  // the whole of style 0, and 21 and 23 of style 2.
  const week = {
    SQ1: slots('SQ', slotTypes),
    QU1: slots('QU', ['21', '23']),
    QU2: slots('QU', ['1', '2', '3', '4', '5', '6']),
  } as unknown as TrainingStructure
  const quads = { ...NO_CHOICES, type: TYPES.indexOf('Quads') }
  expect(findDisabledChoices(quads, week)).toMatchObject({ types: [0], styles: [0] })
  const higherReps = { ...quads, style: STYLES.indexOf('Higher Rep Accessory') }
  expect(findDisabledChoices(higherReps, week).priorities).toEqual([0, 2])
  // The sets are still at -1 here, so there is no lift yet. Position 2 then means 3 sets, and
  // style 2 with priority 1 gives 10 * 2 + 1 + 1 = 22.
  expect(toNewLift({ ...higherReps, priority: 1 })).toBeUndefined()
  expect(toNewLift({ ...higherReps, priority: 1, sets: 2 })).toEqual({ movement: 'QU', type: '22', sets: 3 })
})

test('the program has an exercise for a slot, unless the week or the weakness has none', () => {
  const lift = { style: 1, weakness: 2, max: 200, class: null }
  const answers = { ...createUserLiftingData(), squat: lift, bench: lift, deadlift: lift }
  const create = (blockType: string, userLiftingData = answers) =>
    createAddedLift({ movement: 'DL', type: '3', sets: 4 }, 3, {
      blockType,
      userLiftingData,
      cycleStructure: {},
    })
  expect(create('S42_1')).toMatchObject({
    liftID: 3,
    sets: 4,
    exercise: { exerciseShortcode: 'DL97', weakness: 5, category: 'DL_3_S42_1_3' },
    volume: { orvaneTopSets: { weekIndex: 3 }, orvaneWorkSets: { weekIndex: 3 } },
  })
  expect(create('B11_1')).toBeUndefined()
  // Only the deadlift answers differ from the call that succeeds.
  expect(create('S42_1', { ...answers, deadlift: { ...lift, weakness: -1, style: 0 } })).toBeUndefined()
})
