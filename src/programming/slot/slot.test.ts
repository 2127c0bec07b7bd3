import { expect, test } from 'vitest'
import { getTransformedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import { getSetProgression } from '#/engine/newer/progressionPatterns'
import type { OrvaneSetGroup, SlotPreferences } from '#/model/slotTypes'
import type { CycleStructureBlock, ProgramDay, ProgramDayLift } from '#/model/types'
import { transformToListData } from './estimatedSets'
import { getBaseline, getSlotWeeks, type SlotWeek } from './slotWeeks'

const CYCLE = ['H41_1', 'H42_1', 'H43_1', 'H44_1'] as const

/**
 * Every lift gets the same movement and type, which lets getSlotWeeks match the edited lift with
 * its counterpart on the other days. The cast skips the fields that these tests don't need.
 */
const createLift = (sets: number, groups: Record<string, OrvaneSetGroup>) =>
  ({ sets, exercise: { movement: 'SQ', type: '1' }, volume: groups }) as unknown as ProgramDayLift

const createDay = (blockType: string, lift: ProgramDayLift) =>
  ({ blockType, mainLifts: [lift] }) as unknown as ProgramDay

/**
 * The progressions have six steps, and a block of four weeks uses the last four. The top set's
 * effort of 7 thus gains 0, 0.5, 1 and 1.5, and the work sets' average of 5 reps loses 0, 1, 1 and
 * 2.
 */
const GROUPS = {
  orvaneTopSets: { tsIsUsed: true, reps: [3], rpe: [7], tsRpeProgression: [-1, -0.5, 0, 0.5, 1, 1.5] },
  orvaneWorkSets: { wsIsUsed: true, reps: [4, 6], rpe: [6], wsRepProgression: [0, 0, 0, -1, -1, -2] },
  orvaneLastSets: { lsIsUsed: true, reps: [-1], rpe: [8] },
}

const format = (week: SlotWeek) =>
  [week.topSet, week.workSet, week.lastSet]
    .map(cell => (cell ? `${cell.sets}x${cell.reps}@${cell.rpe}` : '-'))
    .concat(`${week.total}`)
    .join(' ')

const linear = [...getSetProgression('+1 INT (Linear)')]

/**
 * Totals of 3, 4, 4 and 5 come from each week's own day. One top and one last set stay fixed, and
 * the work sets take up the rest.
 */
const asProgrammed = [
  '1x3@7 1x5@6 1x+@8 3',
  '1x3@7.5 2x4@6 1x+@8 4',
  '1x3@8 2x4@6 1x+@8 4',
  '1x3@8.5 3x3@6 1x+@8 5',
]

// Small totals show which kind goes first: a single set is a work set, a second adds the top set
// and a third the last set. In the case that ends without sets, 3 chosen sets with steps of 0, 0,
// -1 and -3 give 3, 3, 2 and 0.
test.each<[string, SlotPreferences | null, string[]]>([
  ["each week's own sets", null, asProgrammed],
  [
    'the same sets for all weeks, and more from week to week',
    { sets: 1, setProgression: linear },
    ['- 1x5@6 - 1', '1x3@7.5 1x4@6 - 2', '1x3@8 1x4@6 1x+@8 3', '1x3@8.5 2x3@6 1x+@8 4'],
  ],
  [
    'no sets in its last week',
    { sets: 3, setProgression: [2, 1, 0, 0, -1, -3] },
    ['1x3@7 1x5@6 1x+@8 3', '1x3@7.5 1x4@6 1x+@8 3', '1x3@8 1x4@6 - 2', '- - - 0'],
  ],
  [
    'no top set',
    { sets: 2, volume: { orvaneTopSets: { tsPreferenceIsActive: true, tsIsUsed: false } } },
    ['- 1x5@6 1x+@8 2', '- 1x4@6 1x+@8 2', '- 1x4@6 1x+@8 2', '- 1x3@6 1x+@8 2'],
  ],
])('a slot with %s', (_, preferences, expected) => {
  const blockDays = [3, 4, 4, 5].map((sets, week) => createDay(CYCLE[week]!, createLift(sets, GROUPS)))
  const cycleStructure = { H41: { cycle: CYCLE } as unknown as CycleStructureBlock }
  const lift = createLift(4, GROUPS)
  const weeks = getSlotWeeks({ lift, preferences, blockType: 'H42_1', cycleStructure, blockDays })
  expect(weeks.map(format)).toEqual(expected)
})

// A programmed count of 0 falls back to 3. The linear step for the second week is 1, so 4 becomes
// 5, but a count that the lifter chose is shown without the step.
test.each<[number, SlotPreferences | null, number]>([
  [4, null, 4],
  [0, null, 3],
  [4, { setProgression: linear }, 5],
  [4, { setProgression: linear, sets: 2 }, 2],
])('of %d programmed sets with %j, %d are shown in the second week', (sets, preferences, shown) => {
  const lift = createLift(sets, GROUPS)
  expect(getBaseline({ lift, preferences, blockType: 'H42_1', cycleStructure: {} }).sets).toBe(shown)
})

// A fixed 60% of 200 is 120; 2.5% either way gives 117 and 123, rounded to 115 and 125. With a max
// of 62 both ends round to 50, so one number is left. Without a max, or with reps of -1, there is
// no load and the effort is repeated.
test.each<[string, OrvaneSetGroup, number, string]>([
  ['a known max', { reps: [7], rpe: [8] }, 200, '7 x RPE 8: ~155 - 165 kg'],
  ['a light load', { reps: [7], rpe: [8] }, 62, '7 x RPE 8: ~50 kg'],
  ['no max', { reps: [4, 6], rpe: [8] }, 0, '4-6 x RPE 8: RPE 8'],
  ['as many reps as possible', { reps: [-1], rpe: [9] }, 200, 'AMRAP x RPE 9: RPE 9'],
  [
    'a fixed percentage',
    { reps: [5], rpe: [4], percentage: [0.6], wsIsPercentageOverride: true },
    200,
    '5 x RPE 4: ~115 - 125 kg',
  ],
])('sets with %s', (_, group, rollingAverageMax, expected) => {
  const lift = createLift(1, { orvaneWorkSets: { wsIsUsed: true, ...group } })
  const [row] = transformToListData({
    orvaneSetValues: getTransformedOrvaneSetValues(lift, 1),
    exerciseDetails: { units: 'kg' },
    rollingAverageMax,
  })
  expect(`${row?.protocol}: ${row?.estimate}`).toBe(expected)
})
