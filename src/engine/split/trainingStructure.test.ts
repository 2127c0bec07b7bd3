/*
 * Checks how a lifter's choices become a week with sets, and the helpers around it: splitting
 * containers, finding free ones, sharing sets, and listing allowed frequencies and free slots. The
 * weeks vary the powerlifter object, while the container tests vary a structure from structureOf,
 * which starts from the first three-day template. Templates are shared module data, so one test
 * makes sure that filling a week works on a copy.
 */
import { expect, test } from 'vitest'
import { trainingStructureTemplates } from '#/data/structures'
import type { TrainingStructure } from '#/model/slotTypes'
import {
  getAllAvailableExerciseCodes,
  getNextAvailableContainer,
  splitAllCombinedContainersIntoSeperateContainers,
} from './containers'
import { getFrequencies, getFrequenciesErrorMessage } from './frequencies'
import { shareSets } from './shareSets'
import { addSetsToNewStructure, processTrainingStructure } from './trainingStructure'

/**
 * The three frequencies join to 121 and, with no stored preference, the split style falls back to
 * 0.
 */
const powerlifter = {
  programOrvane: 'powerliftingOrvane',
  programIndexOrvane: 0,
  orvaneSquatFrequency: 1,
  orvaneBenchFrequency: 2,
  orvaneDeadliftFrequency: 1,
  trainingDaysPerWeek: 3,
} as const

test('a week from the lifter’s choices', () => {
  const week = processTrainingStructure({
    userProgramData: powerlifter,
    updatedVolume: { SQ: 5, BN: 12, DL: 3, UB: 4, CO: 20 },
  })!
  expect(week.frequency + week.style + week.goal + week.earlyLate).toBe('1210PL0')
  // LD and TR have no weekly volume here, so their slots keep the single set that each slot starts
  // with.
  expect([week.day1, week.day1Sets]).toEqual([
    ['BN1', 'BN11', 'UB11', 'LD11', 'TR11'],
    [3, 3, 4, 1, 1],
  ])
  // Five squat sets split into 3 and 2. The 20 CO sets stay in one slot because the weekly volume
  // also counts as the chosen one, which lifts the usual limit of 8 to 20.
  expect([week.day2, week.day2Sets]).toEqual([
    ['SQ1', 'SQ11', 'DL1', 'DL11', 'CO21'],
    [3, 2, 2, 1, 20],
  ])
  expect([week.day4, week.day4Sets]).toEqual([[], []])
})

test('volume comes from the block’s preference, then the stored table, then the defaults', () => {
  const squatSets = (data: object, blockType?: string) =>
    processTrainingStructure({ userProgramData: { ...powerlifter, ...data }, blockType })!.day2Sets!.slice(
      0,
      2,
    )
  const orvaneVolumeData = { strength: { SQ: 4 } }
  const preference = { mode: 'system', squatFrequency: 1, benchFrequency: 2, deadliftFrequency: 1 } as const
  const orvaneBlockTypePreferences = { strength: { ...preference, volume: { SQ: 10 } } }
  expect(squatSets({ orvaneVolumeData, orvaneBlockTypePreferences }, 'strength')).toEqual([5, 5])
  expect(squatSets({ orvaneVolumeData }, 'strength')).toEqual([2, 2])
  // Without a block type hypertrophy is assumed; the stored table has only strength, so the
  // defaults apply.
  expect(squatSets({ orvaneVolumeData })).toEqual([6, 6])
})

test('no week without a lift or without a layout', () => {
  expect(processTrainingStructure({ userProgramData: powerlifter, squatFrequency: 0 })).toBeNull()
  expect(processTrainingStructure({ userProgramData: powerlifter, benchFrequency: 5 })).toBeNull()
})

test('refilling leaves the given structure as it was', () => {
  const template = trainingStructureTemplates['3Day'][0]!
  const filled = addSetsToNewStructure<TrainingStructure>(template, { SQ: 8 })
  // The push would reach the template if the slot lists were shared.
  filled.SQ1!.push('SQ21')
  expect(filled.day2Sets?.slice(0, 2)).toEqual([4, 4])
  expect([template.SQ1, 'day2' in template]).toEqual([['SQ1', 'SQ11'], false])
})

/**
 * Blanks every combined container except the first day's. Containers that a case doesn't name keep
 * the template's slots, so a case has to pass an empty list to free one.
 */
function structureOf(day1: string, containers: Partial<TrainingStructure>): TrainingStructure {
  const empty = trainingStructureTemplates['3Day'][0]!
  const combinedContainer = Object.fromEntries(Object.keys(empty.combinedContainer).map(key => [key, '']))
  return {
    ...empty,
    combinedContainer: {
      ...(combinedContainer as typeof empty.combinedContainer),
      combinedContainerMainAndAccessory_1: day1,
    },
    ...containers,
  }
}

test.each([
  [
    'the next free containers take the rest',
    'C-SQ1, C-BN1',
    { SQ1: ['SQ1', 'SQ11', 'SQ21'], SQ2: [], SQ3: [], BN1: ['BN1'] },
    'C-SQ1,C-SQ2,C-SQ3,C-BN1',
    { SQ1: ['SQ1'], SQ2: ['SQ11'], SQ3: ['SQ21'] },
  ],
  [
    'a free container in front is split as well',
    'C-SQ2',
    { SQ1: [], SQ2: ['SQ1', 'SQ11', 'SQ21'] },
    'C-SQ2,C-SQ1,C-SQ3',
    { SQ2: ['SQ1'], SQ1: ['SQ11'], SQ3: ['SQ21'] },
  ],
  [
    'new containers when none is free',
    'C-SQ1',
    {
      SQ1: ['SQ1', 'SQ11', 'SQ21'],
      SQ2: ['SQ2'],
      SQ3: ['SQ3'],
      SQ4: ['SQ4'],
      SQ5: ['SQ5'],
      SQ6: ['SQ6'],
      SQ7: ['SQ12'],
    },
    'C-SQ1,C-SQ8,C-SQ9',
    { SQ1: ['SQ1'], SQ8: ['SQ11'], SQ9: ['SQ21'] },
  ],
] as [string, string, Partial<TrainingStructure>, string, Partial<TrainingStructure>][])(
  'one slot in each container: %s',
  (_case, day, containers, expectedDay, expected) => {
    const split = splitAllCombinedContainersIntoSeperateContainers(structureOf(day, containers))
    // The added containers stand right after the one they were split from, in front of C-BN1 in
    // the first case.
    expect(split.combinedContainer.combinedContainerMainAndAccessory_1).toBe(expectedDay)
    expect(split).toMatchObject(expected)
  },
)

test('the next container that no day uses', () => {
  expect(getNextAvailableContainer('UB', structureOf('C-UB1,C-UB2', {}))).toBe('C-UB3')
  const all = Array.from({ length: 18 }, (_, index) => `C-UB${index + 1}`).join(',')
  expect(getNextAvailableContainer('UB', structureOf(all, {}))).toBeNull()
})

test.each([
  [12, 3, undefined, [4, 4, 4]],
  [11, 3, undefined, [4, 4, 3]],
  [2, 3, undefined, [1, 1, 1]],
  [20, 2, undefined, [8, 8]],
  [20, 2, 16, [8, 8]],
  [22, 2, 20, [10, 10]],
])('%d sets over %d places, where %s are chosen', (total, places, chosen, expected) => {
  // 2 sets over 3 places become 3 in all, as no place gets less than one. 22 over 2 would be 11
  // each, but 20 chosen sets allow at most 20 / 2 = 10.
  expect(shareSets(total, places, chosen)).toEqual(expected)
})

test('allowed frequencies', () => {
  expect(getFrequencies({ movement: 'squat', daysPerWeek: 3 })).toEqual([1, 2])
  expect(getFrequencies({ movement: 'bench', daysPerWeek: 7 })).toEqual([2, 3, 4, 5])
  expect(getFrequencies({ movement: 'bench', daysPerWeek: 2 })).toEqual([])
  const choice = { squatFrequency: 3, benchFrequency: 5 }
  expect(getFrequenciesErrorMessage({ ...choice, daysPerWeek: 3 })).toContain('squat')
  expect(getFrequenciesErrorMessage({ ...choice, daysPerWeek: 4 })).toContain(
    'bench does not exist for 4 days',
  )
  // An empty message means that the choice is allowed.
  expect(getFrequenciesErrorMessage({ ...choice, daysPerWeek: 5 })).toBe('')
})

test('the free slots of a movement, best first', () => {
  const structure = structureOf('C-SQ1', { SQ1: ['SQ1', 'SQ11'], QU1: ['QU11'], QU2: [], CO1: [] })
  const squats = getAllAvailableExerciseCodes('SQ', structure)!
  expect([squats.length, ...squats.slice(0, 6)]).toEqual([22, 'SQ2', 'SQ3', 'SQ4', 'SQ5', 'SQ6', 'SQ12'])
  const quads = getAllAvailableExerciseCodes('QU', structure)!
  // QU ranks its slots differently from SQ: the numbers from 11 come first, then those from 21,
  // from 1 and from 31. With QU11 taken the groups hold 5, 6, 6 and 6 codes, 23 in all.
  expect([quads.length, quads[0], quads[5], quads[11], quads[17]]).toEqual([
    23,
    'QU12',
    'QU21',
    'QU1',
    'QU31',
  ])
  // Putting all the free codes into SQ2 uses them up, and the answer is then null, not an empty
  // list.
  expect(getAllAvailableExerciseCodes('SQ', { ...structure, SQ2: squats })).toBeNull()
  expect(getAllAvailableExerciseCodes('SQ', null)).toBeNull()
})
