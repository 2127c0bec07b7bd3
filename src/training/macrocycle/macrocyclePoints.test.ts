/*
 * Checks how a program turns into bars, which bars light up for a viewed week and how values fit
 * the chart. A small made-up program feeds the first two, and only the time between the start of
 * peaking and the meet varies. That time sets the number of bars.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import type { CycleStructureBlock } from '#/model/types'
import type { BlockLetter } from '#/model/weekCode'
import type { ProgramDocuments } from '#/state/mirror/documents'
import { createMacrocyclePoints, fillOf, isViewed } from './macrocyclePoints'

const block = (startingWeek: number, type: BlockLetter, cycle: string) =>
  ({ startingWeek, type, cycle: cycle.split(' ') }) as CycleStructureBlock

/** A week of preparation, two of strength and three of peaking, with the meet some weeks after peaking begins. */
function programWith(weeksToMeet: number) {
  // The meet is counted from this day: 5 weeks put it 35 days later. The blocks below are listed
  // out of order on purpose of the check, so the right order can only come from sorting by
  // starting week.
  const peakStart = new Date('2027-03-01')
  const landmarks = { totalFreq: 2, periodization: 'Linear' }
  const lift = { hypertrophy: landmarks, strength: landmarks, peaking: landmarks }
  return {
    programDetails: { userProgramData: { zandrelEngine: 'orvane', timezone: 'UTC' } },
    volumeData: { squat: lift, bench: lift, deadlift: lift },
    cycleStructure: {
      meetDate: new Date(peakStart.getTime() + weeksToMeet * 7 * DAY),
      peak: { peakStart },
      cycleStructure: {
        P33: block(4, 'P', 'P31_3 P32_3 P33_3'),
        RS1: block(1, 'R', 'RS1_1'),
        S41: block(2, 'S', 'S41_1 S42_1'),
      },
    },
  } as unknown as ProgramDocuments
}

/**
 * One entry for each of the three blocks; without this record no points are made.
 */
const programBlocks = Object.fromEntries(
  [0, 1, 2].map(cycleID => [`Block${cycleID}`, { cycleID, type: 'S', status: 'pending' } as const]),
)

// Each row holds the weeks to the meet and the bars expected. Three bars come before peaking and
// two from its first weeks; the last week then takes weeks - 3 + 1 bars. So 3 weeks give 1 and 6
// in all, 5 give 3 and 8 in all, and 2 give none and 5 in all.
test.each([
  ['lasts as long as planned', 3, 6],
  ['begins earlier and holds its last week until the meet', 5, 8],
  ['has no time for its last week', 2, 5],
])('one bar a week, in order, when peaking %s', (_, weeksToMeet, bars) => {
  const { volumeDataList, intensityDataList } = createMacrocyclePoints(
    programWith(weeksToMeet),
    programBlocks,
    'all',
  )
  // The preparatory week counts as strength, which makes three of them before peaking starts.
  const blocks = ['strength', 'strength', 'strength', ...Array.from({ length: bars - 3 }, () => 'peaking')]
  // Entries pair each type with its index, so this one comparison checks both the order of the
  // blocks and that the places run from 0 without a gap.
  expect(volumeDataList.map(({ x, blockType }) => [x, blockType])).toEqual([...blocks.entries()])
  expect(intensityDataList.map(({ x }) => x)).toEqual(volumeDataList.map(({ x }) => x))
  expect([...volumeDataList, ...intensityDataList].every(({ y }) => y > 0)).toBe(true)
})

test('a program that has not arrived has no bars', () => {
  expect(createMacrocyclePoints({}, {}, 'all').volumeDataList).toEqual([])
  // A complete program still gives nothing while its blocks are undefined.
  expect(createMacrocyclePoints(programWith(3), undefined, 'all').volumeDataList).toEqual([])
})

// Five weeks to the meet make eight bars, at places 0 to 7. Week 3 lights place 2 alone, week 7 is
// the last but one and lights 6 and 7, and week 8 lights only 7.
test.each([
  [3, [2]],
  [7, [6, 7]],
  [8, [7]],
])('viewing week %i of eight bars lights up %j', (activeWeek, lit) => {
  const { volumeDataList } = createMacrocyclePoints(programWith(5), programBlocks, 'all')
  expect(volumeDataList.filter(point => isViewed(point, activeWeek, 8)).map(({ x }) => x)).toEqual(lit)
})

test('values beyond the range fill the chart and no more', () => {
  // The middle value gives (11 - 5) / 12 = 0.5. Unclamped, 18 would give more than 1 and 0 would
  // fall below 0.
  expect([18, 17, 11, 5, 0].map(value => fillOf(value, [5, 17]))).toEqual([1, 1, 0.5, 0, 0])
})
