/*
 * Checks the path of a training split's week: from its texts to bars and positions, through a
 * drag, and back into texts that an edit applies to a split. An edit is built first and then
 * called with a split, so the tests can hand it a newer one than the lifter saw. All tests share
 * one split, which no edit may change.
 */
import { expect, test } from 'vitest'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { TrainingStructure } from '#/model/slotTypes'
import { createTrainingDays } from '#/model/trainingDays'
import {
  addContainer,
  addSlot,
  arrangeContainers,
  arrangeSlots,
  changeSlotKind,
  deleteContainer,
  deleteSlot,
} from './edits'
import { getOrder, inverseScaleLinear, moveBar, scaleLinear } from './grid'
import { createSlotList, groupSlots } from './slotList'
import {
  createPositions,
  getContainerHeight,
  getStackedBarData,
  positionsToCombinedContainer,
  transformData,
} from './week'

/**
 * Texts by day number, from the first on; a day that is left out or null gets an empty text.
 */
const daysOf = (...texts: (string | null)[]) =>
  Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7].map(day => [`combinedContainerMainAndAccessory_${day}`, texts[day - 1] ?? '']),
  ) as TrainingStructure['combinedContainer']

/**
 * Four training days but five texts: the last one, C-SQ3, has no bar, and edits must keep it. C-SQ
 * has no number and is read as SQ1. Monday's sets belong to the slots of day1 by their index.
 */
const split = {
  programName: 'Mine',
  trainingDays: createTrainingDays('monday', 'tuesday', 'thursday', 'friday'),
  squatFrequency: 1,
  newStructure: {
    combinedContainer: daysOf('C-SQ,C-QU1', '', 'C-BN1', null, 'C-SQ3'),
    SQ1: ['SQ1', 'SQ11'],
    QU1: ['QU11'],
    BN1: ['BN1'],
    SQ3: ['SQ2'],
    day1: ['SQ1', 'SQ11', 'QU11'],
    day1Sets: [5, 3, 4],
  },
} as unknown as CustomTrainingSplit

const itemsOf = (of: CustomTrainingSplit) => transformData(getStackedBarData(of))
const textsOf = ({ newStructure }: CustomTrainingSplit) => Object.values(newStructure!.combinedContainer)
const positions = createPositions(itemsOf(split))

test('a week as bars, and back', () => {
  const [monday, tuesday] = getStackedBarData(split)
  expect(tuesday).toEqual({ day: 'Tuesday', items: [] })
  // SQ1 holds two slots, with 5 and 3 sets: 8 in all.
  expect(monday!.items[0]).toEqual({
    movement: 'squat',
    exercise: 'SQ',
    priorityContainer: 1,
    exerciseCount: 2,
    setCount: 8,
  })
  // Each day ends with a marker one row below its last bar, so the empty Tuesday has one in row 0.
  expect(itemsOf(split).map(({ id, row, column }) => [id, row, column])).toEqual([
    ['bar-SQ-1', 0, 0],
    ['bar-QU-1', 1, 0],
    ['end-marker-0', 2, 0],
    ['end-marker-1', 0, 1],
    ['bar-BN-1', 0, 2],
    ['end-marker-2', 1, 2],
    ['end-marker-3', 0, 3],
  ])
  // The way back writes the number out, C-SQ1, and knows nothing of the fifth text, as no bar
  // stands for it.
  expect(positionsToCombinedContainer(positions)).toEqual(daysOf('C-SQ1,C-QU1', '', 'C-BN1'))
  // Monday's marker makes three rows: (48 + 8) * (3 - 1) = 112.
  expect(getContainerHeight({ positions, barHeight: 48, rowGap: 8 })).toBe(112)
  // Without a structure the four end markers are left.
  expect(itemsOf({ ...split, newStructure: null })).toHaveLength(4)
})

test('a bar belongs to the cell that it covers most of: a finger that moves it down may shake', () => {
  // Four columns, 277.5 / 3 = 92.5 apart, and rows 48 + 8 = 56 apart. So 28 down is exactly half a
  // row and counts as row 1, while 27 is still row 0.
  const span = [[0, 3] as const, [0, 277.5] as const] as const
  const cellAt = (tx: number, ty: number) =>
    getOrder({ xInverse: inverseScaleLinear(...span), tx, ty, height: 48, rowGap: 8 })
  expect(scaleLinear(...span)(2)).toBe(185)
  expect(cellAt(97.5, 28)).toEqual({ row: 1, column: 1 })
  expect(cellAt(45, 27)).toEqual({ row: 0, column: 0 })
  // A single day fills the width.
  expect(inverseScaleLinear([0, 0], [0, 0])(150)).toBe(0)
})

const bars = (...texts: string[]) =>
  createPositions(
    itemsOf({ ...split, newStructure: { combinedContainer: daysOf(...texts) } as TrainingStructure }),
  )
// Each row has the bar, the cell it is dragged to and the days' texts after that. Undefined means
// that nothing moves: the bar is there already, is the last of its day, or the cell lies below the
// end marker of an empty day.
test.each([
  ['the bar below', 'bar-SQ-1', { row: 1, column: 0 }, ['C-QU1,C-SQ1,C-CO1', 'C-BN1,C-BN2']],
  ['one further down', 'bar-SQ-1', { row: 2, column: 0 }, ['C-CO1,C-QU1,C-SQ1', 'C-BN1,C-BN2']],
  ['a bar of another day', 'bar-QU-1', { row: 1, column: 1 }, ['C-SQ1,C-CO1', 'C-BN1,C-QU1,C-BN2']],
  ['the end of another day', 'bar-SQ-1', { row: 2, column: 1 }, ['C-QU1,C-CO1', 'C-BN1,C-BN2,C-SQ1']],
  ['an empty day', 'bar-BN-1', { row: 0, column: 2 }, ['C-SQ1,C-QU1,C-CO1', 'C-BN2', 'C-BN1']],
  ['the end of its own day', 'bar-CO-1', { row: 3, column: 0 }, undefined],
  ['its own place', 'bar-SQ-1', { row: 0, column: 0 }, undefined],
  ['no place', 'bar-SQ-1', { row: 1, column: 2 }, undefined],
])('a bar is dragged to %s', (_, id, target, texts) => {
  const moved = moveBar(bars('C-SQ1,C-QU1,C-CO1', 'C-BN1,C-BN2'), id, target)
  expect(moved && positionsToCombinedContainer(moved)).toEqual(texts && daysOf(...texts))
})

test('a changed week counts its sessions, and keeps what the lifter could not see', () => {
  // Bench goes from Thursday to the top of Monday, which leaves Thursday empty.
  const moved = moveBar(positions, 'bar-BN-1', { row: 0, column: 0 })!
  const arrange = arrangeContainers(positionsToCombinedContainer(moved))
  expect(textsOf(arrange(split))).toEqual(['C-BN1,C-SQ1,C-QU1', '', '', '', 'C-SQ3', '', ''])
  // The first two digits match the squat and bench days. C-SQ3 in the fifth text isn't counted, or
  // squats would have 2.
  expect(arrange(split)).toMatchObject({ combinedFrequency: '110', squatFrequency: 1, benchFrequency: 1 })

  // Added a moment before on another screen.
  const added = addContainer(1, 'SQ')(split)
  // SQ1 and SQ3 are taken, so the container becomes SQ2. Its slot is SQ3, since the container SQ3
  // already holds the slot SQ2.
  expect(added.newStructure).toMatchObject({ SQ2: ['SQ3'] })
  expect(textsOf(arrange(added))[1]).toBe('C-SQ2')
  expect(arrange(added).combinedFrequency).toBe('210')
  // A slot that the week already has is not added again, and no container is made for it.
  expect(addContainer(1, 'SQ', 'SQ11')(split).newStructure).toEqual(split.newStructure)
  expect(split.newStructure).not.toHaveProperty('SQ2')
})

test('a deleted container leaves its slots free, unless another day has it, too', () => {
  const { 'bar-BN-1': _bench, ...others } = positions
  const deleted = deleteContainer('BN1', positionsToCombinedContainer(others))(split)
  expect(textsOf(deleted)).toEqual(['C-SQ1,C-QU1', null, null, null, 'C-SQ3', null, null])
  expect(deleted).toMatchObject({ benchFrequency: 0, newStructure: { BN1: [] } })

  const twice = {
    ...split,
    newStructure: { ...split.newStructure!, combinedContainer: daysOf('C-BN1', 'C-BN1') },
  }
  // The second bar of the same container has the mark #2. Without it, the first still names BN1,
  // so the slots must stay.
  const { 'bar-BN-1#2': _second, ...first } = createPositions(itemsOf(twice))
  const once = deleteContainer('BN1', positionsToCombinedContainer(first))(twice)
  expect(textsOf(once).slice(0, 2)).toEqual(['C-BN1', ''])
  expect(once.newStructure).toMatchObject({ BN1: ['BN1'] })
})

test('the slots of a movement, day by day', () => {
  // Quads come second because the hidden squat container before them is counted, too.
  expect(createSlotList('AC', split)).toEqual([
    { type: 'header', id: 'monday-QU1', day: 'monday', tag: 'QU1', description: 'Second movement' },
    {
      type: 'exercise',
      id: 'QU11',
      exercise: 'QU11',
      exerciseName: 'Quads',
      exerciseType: 'Acc. Lower Reps',
    },
  ])
  // Texts belong to training days by order, not by weekday: the third one now falls on Friday.
  const friday = { ...split, trainingDays: createTrainingDays('wednesday', 'thursday', 'friday') }
  expect(createSlotList('BN', friday).map(({ id }) => id)).toEqual(['friday-BN1', 'BN1'])
  expect(createSlotList('DL', split)).toEqual([])
})

test('slots are moved, added, changed and deleted', () => {
  const { newStructure } = split
  const [monday, first, second] = createSlotList('SQ', split)
  expect(arrangeSlots(groupSlots([monday!, second!, first!]))(split).newStructure!.SQ1).toEqual([
    'SQ11',
    'SQ1',
  ])
  // One was deleted and one added since the lifter saw the list.
  const newest = { ...split, newStructure: { ...newStructure!, SQ1: ['SQ1', 'SQ4'] } } as CustomTrainingSplit
  // SQ11 is gone and must not come back; SQ4 is not in the lifter's list and must not be lost.
  expect(arrangeSlots({ SQ1: ['SQ11', 'SQ1'] })(newest).newStructure!.SQ1).toEqual(['SQ1', 'SQ4'])

  // The new kind needs a new number: SQ1 and SQ2 are in use, so it is SQ3.
  expect(changeSlotKind('SQ11', 'strength')(split).newStructure!.SQ1).toEqual(['SQ1', 'SQ3'])
  expect(deleteSlot('QU11')(split).newStructure!.QU1).toEqual([])
  const add = addSlot('SQ1', false)
  // The same edit twice gives two slots, as the number is chosen from the split it is called with.
  expect(add(add(split)).newStructure!.SQ1).toEqual(['SQ1', 'SQ11', 'SQ3', 'SQ4'])
  expect(addSlot('SQ1', true)(split).newStructure!.SQ1!.at(-1)).toBe('SQ31')
  expect(addSlot('QU1', true)(split).newStructure!.QU1).toEqual(['QU11', 'QU12'])
})
