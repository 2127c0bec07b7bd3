/*
 * Checks the editor's list on two days of the fixture program, without store or database. Lists
 * are compared as a string of ids, which shows order and day at once, since a lift belongs to the
 * header before it. The cases follow an edit through: an order is moved, reconciled with newer
 * content, and turned into the data that a save takes.
 */
import { expect, test } from 'vitest'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay } from '#/model/types'
import { createFixtureProgram } from '#/program/fixtureProgram'
import { generateWeekExercises, type WeekExerciseItem } from '#/program/week/weekExercises'
import {
  buildUpdatedDayData,
  identifyItems,
  moveItem,
  overrideLiftValues,
  reconcileWithIncoming,
} from './weekList'

const { documents } = createFixtureProgram()
const stored = (id: string) => documents[`programDays/${id}`] as unknown as ProgramDay
const week = documents['programWeeks/week1'] as never

/**
 * Only the first day can be changed; the second stays as stored.
 */
const listOf = (change: (day: ProgramDay) => Partial<ProgramDay> = () => ({})) => {
  const first = stored('week1_1')
  const days = { week1_1: { ...first, ...change(first) }, week1_2: stored('week1_2') }
  return identifyItems(generateWeekExercises(week, days).transformedData)
}
const idsOf = (list: { id: string }[]) => list.map(({ id }) => id).join(' ')

const incoming = listOf()
/**
 * Against the stored week, TR11 has gone ahead of SQ1, and BN1 has gone to day 2.
 */
const moved = ['day-1', 'TR11', 'SQ1', 'day-2', 'DL1', 'BN1', 'BN3']

test.each([
  ['the week as it is', [], incoming, 'day-1 SQ1 BN1 TR11 day-2 DL1 BN3'],
  ['an unsaved order', moved, incoming, 'day-1 TR11 SQ1 day-2 DL1 BN1 BN3'],
  [
    'a deleted lift, behind which all others have moved up',
    moved,
    listOf(day => ({ mainLifts: day.mainLifts!.slice(1) })),
    'day-1 TR11 day-2 DL1 BN1 BN3',
  ],
  [
    'an added lift, at the end of its day',
    moved.filter(id => id !== 'SQ1'),
    incoming,
    'day-1 TR11 SQ1 day-2 DL1 BN1 BN3',
  ],
  ['a day that came later', moved.slice(0, 3), incoming, 'day-1 TR11 SQ1 BN1 day-2 DL1 BN3'],
])('%s', (_, unsaved, list, expected) => {
  expect(idsOf(reconcileWithIncoming(unsaved, list))).toBe(expected)
})

// A header takes up a place like a lift. TR11 at index 3 goes to 4, trading places with day-2, and
// so becomes the first lift of day 2. SQ1 would land on index 0, above the first header, and BN3
// on 7, past the end.
test.each([
  ['TR11', 1, 'day-1 SQ1 BN1 day-2 TR11 DL1 BN3'],
  ['DL1', -1, 'day-1 SQ1 BN1 TR11 DL1 day-2 BN3'],
  ['SQ1', -1, undefined],
  ['BN3', 1, undefined],
])('%s goes %i places on, also into another day, but not out of the week', (id, step, expected) => {
  const list = moveItem(incoming, id, step)
  expect(list && idsOf(list)).toBe(expected)
})

test('the order is the only thing that is kept: the content is the newest', () => {
  // The sets change after the order was made, so the 7 can only come from the newer list.
  const notes = listOf(day => ({ mainLifts: day.mainLifts!.map(lift => ({ ...lift, sets: 7 })) }))
  const [, triceps] = reconcileWithIncoming(moved, notes)
  expect(triceps).toMatchObject({ id: 'TR11', sets: 7 })
})

test('what the list says about the days, also where a slot stands twice', () => {
  const twice = listOf(day => ({
    mainLifts: [...day.mainLifts!, { ...stored('week1_2').mainLifts![1]!, liftID: 3 }],
  }))
  // BN3 stands on both days, so its ids add day and liftID; the other slots keep the plain id.
  expect(idsOf(twice)).toBe('day-1 SQ1 BN1 TR11 BN3-1-3 day-2 DL1 BN3-2-1')
  const lift = (slotKey: string, day: number, liftID: number) => ({ slotKey, day, liftID })
  // BN1 is listed under day 2 but keeps day 1 and liftID 1, the place where it is still stored.
  expect([...buildUpdatedDayData(reconcileWithIncoming(moved, incoming))]).toEqual([
    [1, [lift('TR11', 1, 2), lift('SQ1', 1, 0)]],
    [2, [lift('DL1', 2, 0), lift('BN1', 1, 1), lift('BN3', 2, 1)]],
  ])
})

test('a lift shows what the lifter has chosen for its slot, unless it is done or was swapped on its day', () => {
  const item = incoming.find(({ id }) => id === 'SQ1') as WeekExerciseItem
  const preferences: SlotPreferences = {
    exercises: { exerciseShortcode: 'SQ5' },
    sets: 3,
    setProgression: [0, 0, 2, 2, 2, 2],
  }
  const show = (status: ProgramDay['status'], shown = item) =>
    overrideLiftValues(shown, {
      preferences,
      day: { blockType: 'H41_1', status },
      cycleStructure: { H41: { startingWeek: 1, type: 'H', cycle: ['H41_1'] } },
    })
  // The 5 sets are the chosen 3 plus the 2 that setProgression holds from its third entry on.
  expect(show('pending')).toMatchObject({ exerciseShortcode: 'SQ5', sets: 5 })
  // On a completed day the choice of SQ5 is passed over, and the lift shows its own exercise.
  expect(show('complete')).toMatchObject({ exerciseShortcode: 'SQ0' })
})
