/*
 * Runs the macrocycle chart's steps on small hand-made blocks: sorting them, choosing the week
 * code whose rows they borrow, finding those rows, reading a week's pair and scaling it for
 * drawing. The volume data made here differs only in periodization and squat frequency, so the row
 * that comes back reveals which landmarks were read. The expected numbers come from the real chart
 * table and change with it.
 */
import { expect, test } from 'vitest'
import {
  calculateYValues,
  getActualPeakWeeks,
  getColor,
  getCycleStructureSortedByStartingWeek,
  getFirstBlock,
  getHasBridge,
  getMacroCycleData,
  getVolumeIntensity,
} from '#/data/macrocycle'
import type {
  CycleStructureBlock,
  LiftLandmarks,
  Periodization,
  ProgramBlock,
  VolumeData,
} from '#/model/types'
import type { BlockLetter } from '#/model/weekCode'

/**
 * The cast allows a block with just the fields that the functions under test read.
 */
const block = (startingWeek: number, type: BlockLetter, ...cycle: string[]) =>
  ({ startingWeek, type, cycle }) as CycleStructureBlock

/**
 * A preparatory block, a bridge and a strength block, already in order, so that index + 1 and
 * index + 2 reach the blocks behind the first.
 */
const blocks = [block(1, 'R', 'RS1_1'), block(2, 'B', 'B81_1', 'B82_1'), block(4, 'S', 'S41_2', 'S42_2')]

/**
 * Hypertrophy and strength get different periodizations in most cases, which makes the name at the
 * end of a row's key show which entry was used.
 */
function landmarks(totalFreq: number, hypertrophy: Periodization, strength: Periodization): LiftLandmarks {
  const entry = (periodization: Periodization) => ({
    MEV: 5,
    MRV: 10,
    freq: totalFreq,
    totalFreq,
    periodization,
    blockOrDUP: 0,
  })
  return { hypertrophy: entry(hypertrophy), strength: entry(strength), peaking: entry('Linear') }
}

function volumeData(hypertrophy: Periodization, strength: Periodization, totalFreq = 2): VolumeData {
  const lift = landmarks(totalFreq, hypertrophy, strength)
  return { squat: lift, bench: lift, deadlift: lift }
}

test('blocks stand in the order of their starting weeks, whatever order the database gives', () => {
  const [preparatory, bridge, strength] = blocks
  // The keys are deliberately out of order, so insertion order alone would put the strength block
  // first.
  const stored = { S42: strength!, RS1: preparatory!, B81: bridge! }
  expect(getCycleStructureSortedByStartingWeek({ cycleStructure: { cycleStructure: stored } })).toEqual(
    blocks,
  )
  expect(getCycleStructureSortedByStartingWeek({ cycleStructure: null })).toBeUndefined()
})

test('blocks without chart rows of their own take those of the next block that has them', () => {
  expect(blocks.map((entry, index) => getFirstBlock(blocks, entry, index))).toEqual([
    'S41_2',
    'S41_2',
    'S41_2',
  ])
  // Only the preparatory block counts as having a bridge; the bridge itself does not. That is why
  // the first block skips two places to reach S41_2 and the second skips one.
  expect(blocks.map((entry, index) => getHasBridge(blocks, entry, index))).toEqual([true, false, false])
  // With nothing behind it, a preparatory block has no code to borrow.
  expect(getFirstBlock(blocks.slice(0, 1), blocks[0]!, 0)).toBeUndefined()
})

test.each([
  ['a pending block reads the current landmarks', blocks[2]!, 2, 'pending', 'S4_2_Linear'],
  ['an opened block reads its own', blocks[2]!, 2, 'active', 'S4_2_Undulating'],
  [
    'a preparatory block reads the current ones of the type it leads into',
    blocks[0]!,
    0,
    'active',
    'S4_2_Linear',
  ],
  ['a bridge reads its own for hypertrophy', blocks[1]!, 1, 'active', 'S4_2_Alternating'],
] as const)('chart rows: %s', (_, entry, index, status, row) => {
  // Stored and current data share no periodization for the same landmark, so Linear can only be
  // the current strength entry and Alternating only the stored hypertrophy one.
  const stored = { status, volumeData: volumeData('Alternating', 'Undulating') } as ProgramBlock
  const current = volumeData('Undulating', 'Linear')
  // S41_2 gives the key's start S4 and its version 2; the periodization found in the landmarks
  // completes it, as in S4_2_Linear.
  const rows = getMacroCycleData(index, current, { [`Block${index}`]: stored }, entry, 'S41_2')
  expect([rows.squatData?.block, rows.benchData?.block, rows.deadliftData?.block]).toEqual([row, row, row])
})

test.each([
  [0, true],
  [7, true],
  [2.5, false],
])('a squat frequency of %d finds rows: %s', (totalFreq, found) => {
  const rows = getMacroCycleData(0, volumeData('Linear', 'Linear', totalFreq), null, blocks[0]!, 'S41_2')
  expect(rows.squatData !== undefined).toBe(found)
})

test('a week has one pair of values for each lift and one for all', () => {
  const source = volumeData('Linear', 'Linear')
  const { squatData, benchData, deadliftData } = getMacroCycleData(0, source, null, blocks[0]!, 'W41_1')
  const pair = (type: 'all' | 'deadlift', week: number, isNewerEngine: boolean) =>
    getVolumeIntensity(type, week, squatData, benchData, deadliftData, isNewerEngine)
  // For all lifts the volume is read once, from the squat row, while the intensities are added:
  // 3.2 + 3.2 + 3.5 = 9.9.
  expect(pair('all', 0, false)).toEqual({ volume: 2.3, intensity: 9.9 })
  expect(pair('deadlift', 1, false)).toEqual({ volume: 3.45, intensity: 3.7 })
  // The newer engine swaps the meanings: 4 is the shared intensity, and 15 is the volume of 5
  // added for three lifts.
  expect(pair('all', 1, true)).toEqual({ volume: 4, intensity: 15 })
  // Index 4 lies past the end of a four-week block and reads as zero.
  expect(pair('all', 4, false)).toEqual({ volume: 0, intensity: 0 })
})

// Factors multiply: RH1_1 with a bridge gives 4 × 0.65 × 0.75 = 1.95. Bridge weeks ignore the
// intensity passed in: B83_1 takes 6.75 from the bridge row, times 0.6 for one lift or 2 for all.
test.each([
  ['H4T2_1', 'all', false, 2, 3, 2.3, 2.7],
  ['S4T1_1', 'all', false, 2, 3, 1.7, 2.55],
  ['RH1_1', 'squat', true, 4, 4, 1.95, 2.55],
  ['RS1_1', 'squat', false, 4, 4, 2, 3.4],
  ['B83_1', 'bench', false, 2, 9, 1.4, 4.05],
  ['B83_1', 'all', false, 2, 9, 1.4, 13.5],
  ['H42_1', 'all', false, 2, 3, 2, 3],
] as const)(
  '%s for %s is drawn scaled',
  (code, type, hasBridge, volume, intensity, drawnVolume, drawnIntensity) => {
    const drawn = calculateYValues(type, hasBridge, code, volume, intensity)
    // The scaled values are not rounded, so an exact comparison could fail on floating-point
    // remainders.
    expect(drawn.volume).toBeCloseTo(drawnVolume)
    expect(drawn.intensity).toBeCloseTo(drawnIntensity)
  },
)

test.each([
  ['H42_1', 'secondary'],
  ['RS1_1', 'tertiary'],
  ['P41_3', 'quaternary'],
  ['B81_1', 'primary'],
  ['W41_1', 'surfaceContainerHighest'],
  ['RW1_1', 'surfaceContainerHighest'],
  ['FinalPhase', 'surfaceContainerHighest'],
])('%s is drawn in %s', (code, color) => {
  expect(getColor(code)).toBe(color)
})

// Each time is midnight in New York, at 05:00Z before the clock change and 04:00Z after it. Twenty
// days round up to 3 weeks, 21 make exactly 3 and 22 begin a fourth.
test.each([
  ['2025-03-01T05:00Z', 0],
  ['2025-03-21T04:00Z', 3],
  ['2025-03-22T04:00Z', 3], // three weeks by the clock, an hour less in fact
  ['2025-03-23T04:00Z', 4],
  ['2025-02-26T05:00Z', 0],
])('from 1 March in New York to a meet on %s there are %d peak weeks', (meetDate, weeks) => {
  const peak = { peakStart: '2025-03-01T05:00Z', taperStart: '2025-03-10T05:00Z' }
  const details = { userProgramData: { timezone: 'America/New_York' } }
  // toBe tells 0 from -0, so the meet shortly before the peak start also checks that rounding up a
  // small negative number ends as plain zero.
  expect(getActualPeakWeeks({ meetDate, peak }, details)).toBe(weeks)
  expect(getActualPeakWeeks(undefined, details)).toBe(0)
})
