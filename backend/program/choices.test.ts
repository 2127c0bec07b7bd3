/*
 * Generates programs for sample lifters at one fixed moment and checks that answers, stored
 * landmarks and own layouts show up in the weeks and days. `create` covers lifters whose sample
 * answers suffice; where answers must be altered first, a test builds the details, changes them
 * and calls `generateProgram` itself. What `create` returns can be spread into `openBlock` with a
 * `cycleID`, which yields the days of that block. Expected values are mostly written out, so a
 * change to the engines' rules shows up here as changed numbers.
 */
import { expect, test } from 'vitest'
import { shareSets } from '#/engine/split/shareSets'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import { createTrainingDays } from '#/model/trainingDays'
import type { Weekday } from '#/model/types'
import { generateProgram, openBlock } from './generateProgram'
import { createSampleDetails, type SampleLifter } from './sampleLifter'

// What lifters choose and change reaches their weeks.

const now = new Date('2025-01-06T12:00:00Z')
/**
 * Midday in UTC is the same calendar day in zones from UTC-12 to UTC+11, so a start or meet
 * doesn't slip to a neighbouring day.
 */
const noon = (day: string) => new Date(`${day}T12:00:00Z`)
/**
 * Passes `null` for the stored landmarks, so the volume comes from the lifter's answers alone.
 */
const create = (lifter: SampleLifter) => {
  const details = createSampleDetails(lifter)
  return { details, ...generateProgram(details, null, now) }
}

test('the lifter’s own lighter sessions and accessory layout come with the next opened block', () => {
  const program = create({ engine: 'pyrrel', days: 4, meet: noon('2025-07-05') })
  // A copy, so that the edits below can reach the days only by way of `openBlock`, as a lifter's
  // later changes would.
  const volumeData = structuredClone(program.volumeData)
  // Of a rounded-up frequency the last session is the lighter one; a rounded-down one brings an extra session.
  Object.assign(volumeData.squat.hypertrophy, { freq: 2.5, totalFreq: 3 })
  Object.assign(volumeData.deadlift.hypertrophy, { freq: 1.25, totalFreq: 1 })
  // Each call replaces the layout on the same copy and opens the first block again; the squat and
  // deadlift changes stay in force.
  const openWith = (layout: object) => {
    volumeData.customAccessoryFrequency = { '4DayHypertrophy': { days: '4Day', ...layout } }
    const { days } = openBlock({ ...program, volumeData, cycleID: 0 })
    return [1, 2, 3, 4].map(day => days[`week1_${day}`]!)
  }
  // Asking for the same accessory twice on one day has to bring two different exercises, here
  // TR230 and TR90.
  const week = openWith({ day1: ['TR 1', 'TR 1'], day2: [], day3: ['BI 1'], day4: [], day5: [] })
  const read = (lift: string) =>
    week
      .flatMap(({ mainLifts = [] }) => mainLifts.filter(({ movement }) => movement === lift))
      .map(({ exercise, sets }) => [exercise.type, sets])
      .sort()
  const { squat, deadlift } = volumeData
  // The lighter squat session is one of the three places that share MEV. The amounts are compared
  // without their order, so the test leaves open which session gets the larger share.
  const squatSets = shareSets(squat.hypertrophy.MEV, 3)
  expect(read('squat').map(([type]) => type)).toEqual(['A', 'B', 'L'])
  expect(new Set(read('squat').map(([, sets]) => sets))).toEqual(new Set(squatSets))
  // The single full session carries the whole MEV; the extra one stands outside the weekly sets
  // with 3 of its own.
  expect(read('deadlift')).toEqual([
    ['A', deadlift.hypertrophy.MEV],
    ['T', 3],
  ])

  const accessoriesOf = (days: typeof week) =>
    days.map(day => day.accLifts!.map(({ exercise }) => exercise.exerciseShortcode))
  expect(accessoriesOf(week)).toEqual([['TR230', 'TR90'], [], ['BI162'], []])
  // A layout with nothing in it is still the lifter's choice: it must not fall back to the usual
  // accessories.
  expect(accessoriesOf(openWith({ day1: [], day2: [], day3: [], day4: [] })).flat()).toEqual([])
})

test('days with many main lifts leave the accessories to the others', () => {
  const { days } = create({ engine: 'pyrrel', program: 'powerbuilding', days: 3, bio: { height: 165 } })
  const counts = [1, 2, 3].map(day => {
    const { mainLifts, accLifts } = days[`week1_${day}`]!
    return [mainLifts!.length, accLifts!.length]
  })
  // Pairs of main lifts and accessories for each day: the day with four main lifts has none, the
  // day with two has eight.
  expect(counts).toEqual([
    [3, 4],
    [2, 8],
    [4, 0],
  ])
})

test('nobody does two kinds of the same movement in one week', () => {
  const { days } = create({
    program: 'powerbuilding',
    days: 3,
    weaknesses: [0, 2, 2],
    meet: noon('2025-05-10'),
  })
  // Collected over all generated days, so the second code of each pair must be missing everywhere.
  // Expecting the first one guards against a pass where neither was picked.
  const exercises = new Set(Object.values(days).flatMap(day => day.exercises!))
  expect(['HM15', 'DL14'].map(code => exercises.has(code))).toEqual([true, false])
  expect(['SH300', 'SH85'].map(code => exercises.has(code))).toEqual([true, false])
})

test('landmarks outlive a new program of the same kind and engine', () => {
  const { details, volumeData } = create({ engine: 'pyrrel' })
  const old = structuredClone(volumeData)
  // MEV fits and stays at 9, while MRV is cut to eight sets a session: with three sessions 99
  // would become 24.
  Object.assign(old.bench.strength, { MEV: 9, MRV: 99 })
  const again = generateProgram(details, old, now).volumeData.bench.strength
  expect([again.MEV, again.MRV]).toEqual([9, 8 * again.totalFreq])
  const powerbuilding = createSampleDetails({ engine: 'pyrrel', program: 'powerbuilding' })
  // Another kind of program drops the stored landmarks: the result equals that of a lifter who had
  // none, without a trace of the 9.
  expect(generateProgram(powerbuilding, old, now).volumeData).toEqual(
    generateProgram(powerbuilding, null, now).volumeData,
  )
  const newer = create({ engine: 'orvane' }).volumeData
  expect(generateProgram(details, newer, now).volumeData).toEqual(volumeData)
})

test('the lifter’s own training split falls on its own weekdays, from the partial first week on', () => {
  const plan = (start: string) => {
    const details = createSampleDetails({ days: 4, start: noon(start), meet: noon('2025-03-15') })
    const { userProgramData } = details
    const newStructure = processTrainingStructure({ userProgramData, daysPerWeek: 3, benchFrequency: 3 })
    // The name begins with a space and the split is stored under `Mine`, so the lookup has to cope
    // with the difference.
    Object.assign(userProgramData.orvaneBlockTypePreferences!.strength!, {
      mode: 'manual',
      programName: ' Mine',
    })
    const split = { newStructure, trainingDays: createTrainingDays('tuesday', 'thursday', 'sunday') }
    userProgramData.customTrainingSplits = { manuallyCreated: { Mine: split as never } }
    return generateProgram(details, null, now)
  }
  // Flags from Monday on: Tuesday, Thursday and Sunday. On a Wednesday start Tuesday is already
  // gone, which leaves two days to prepare and disables the first.
  const trainingDays = [false, true, false, true, false, false, true]
  const { weeks, cycleStructure } = plan('2025-01-08')
  expect(weeks.week1).toMatchObject({
    blockType: 'RS1_1',
    trainingDays,
    trainingDayStatus: ['disabled', 'pending', 'pending'],
  })
  expect(cycleStructure.prepWeek).toEqual({ hasPrep: true, prepDays: 2 })
  // The lifter answered four days a week; the count of 3 comes from the split.
  expect(weeks.week2).toMatchObject({ blockType: 'S41_1', trainingDays, trainingDaysCount: 3 })
  // The program's own Monday is over, but the split's first day isn't.
  expect(plan('2025-01-07').weeks.week1).toMatchObject({ blockType: 'S41_1', trainingDays })
})

test('accessories that the lifter wants more of have their sets on full days, too', () => {
  const countSets = (UB: number) => {
    const details = createSampleDetails({ program: 'powerbuilding', meet: noon('2025-03-15') })
    // Written into the preferences of each block type, so it doesn't matter to which block week 3
    // belongs.
    for (const { volume } of Object.values(details.userProgramData.orvaneBlockTypePreferences!))
      Object.assign(volume!, { UB })
    const { days } = generateProgram(details, null, now)
    const lifts = [1, 2, 3, 4].flatMap(day => days[`week3_${day}`]!.mainLifts!)
    const setsOf = (movement: string) =>
      lifts.reduce((sum, { exercise, sets }) => sum + (exercise.movement === movement ? Number(sets) : 0), 0)
    return [setsOf('UB'), setsOf('LA')]
  }
  // Only the raised movement may grow; the other one stays at 3 sets in both runs.
  expect([countSets(4), countSets(12)]).toEqual([
    [3, 3],
    [12, 3],
  ])
})

test('a bridge of easy weeks comes before the first block', () => {
  const { weeks, days } = create({
    engine: 'pyrrel',
    meet: noon('2025-07-05'),
    data: { bridgeBlocksYN: 1, bridgeBlocks: 1 },
  })
  // Answer 1 means 1 + 2 = 3 bridge weeks, and the first hypertrophy block starts right behind
  // them.
  expect(['week1', 'week2', 'week3', 'week4'].map(id => weeks[id]!.blockType)).toEqual([
    'B81_1',
    'B82_1',
    'B83_1',
    'H41_1',
  ])
  const { volume, ...lift } = days.week3_1!.mainLifts![0]!
  expect(volume).toBeUndefined()
  expect(lift).toMatchObject({
    isBridge: true,
    totalReps: 22,
    repsPerSet: [3, 6],
    percentage: 0.625,
    rpe: [6.5],
    restTime: 90,
    sets: 4,
  })
})

// Numbers count the days left until the meet. For a Saturday meet the phase has 13 days from a
// Monday on, so 12 is its first Monday, 10 the Wednesday and 5 the second Monday. A Monday meet
// leaves 8 days, and 7 is the only Monday before it.
test.each<[string, Weekday[], string, string[], SampleLifter?]>([
  [
    'a meet on Saturday',
    ['monday', 'wednesday', 'friday'],
    '2025-03-15',
    ['12: Last heavy deadlift', '10: Last heavy squat', '5: Last heavy bench'],
  ],
  [
    'a meet for someone whose heaviest deadlift of the peak was on the Friday before',
    ['monday', 'wednesday', 'friday'],
    '2025-03-15',
    ['12: Last heavy squat', '10: Last heavy deadlift', '5: Last heavy bench'],
    { engine: 'pyrrel' },
  ],
  [
    'a meet for someone whose heaviest deadlift of the peak was on the Saturday before',
    ['monday', 'tuesday', 'wednesday', 'friday', 'saturday'],
    '2025-03-15',
    ['12: Last heavy squat', '8: Last heavy deadlift', '5: Last heavy bench'],
    { engine: 'pyrrel', program: 'powerbuilding' },
  ],
  [
    'a meet for someone who squatted and pulled in gear on the Friday before',
    ['monday', 'wednesday', 'friday'],
    '2025-03-15',
    ['10: Last heavy squat and deadlift', '5: Last heavy bench'],
    { program: 'equipped' },
  ],
  [
    'a meet on Monday, with eight days for all',
    ['monday', 'wednesday', 'friday'],
    '2025-03-17',
    ['7: Last heavy squat, bench and deadlift'],
  ],
  [
    'a meet on Monday, with no day that is far enough from the heaviest deadlift of the peak',
    ['monday', 'tuesday', 'thursday', 'friday'],
    '2025-03-17',
    ['7: Last heavy squat and bench'],
    { engine: 'pyrrel', program: 'powerbuilding', level: 'advanced' },
  ],
  [
    'only days so late that nothing heavy helps any more',
    ['thursday', 'friday', 'saturday'],
    '2025-03-17',
    [],
  ],
])('the last heavy day of each lift before %s', (_, days, meet, expected, lifter) => {
  const program = create({ ...lifter, days, meet: noon(meet) })
  // The meet phase is the last week entry, though it can span two calendar weeks; its day ids run
  // on past 7 under the one starting week.
  const { cycleID, trainingDayStatus, startingWeek } = Object.values(program.weeks).at(-1)!
  const opened = openBlock({ ...program, cycleID })
  const heavy = trainingDayStatus.flatMap((_status, index) => {
    const { taperDayDescription } = opened.days[`week${startingWeek}_${index + 1}`]!
    return taperDayDescription ? [`${trainingDayStatus.length - 1 - index}: ${taperDayDescription}`] : []
  })
  expect(heavy).toEqual(expected)
})

test('the deadlift rests on the days around its last heavy single', () => {
  const program = create({ engine: 'pyrrel', days: 3, meet: noon('2025-03-15') })
  const { cycleID } = Object.values(program.weeks).at(-1)!
  const days = Object.values(openBlock({ ...program, cycleID }).days)
  const deadlifts = days.flatMap(({ day, mainLifts = [] }) =>
    mainLifts.some(({ movement }) => movement === 'deadlift') ? [days.length - day!] : [],
  )
  // Days count from 1, so of 13 days the third reads 10 and the eighth 5. The full list is
  // compared: a deadlift on any other day fails.
  expect(deadlifts).toEqual([10, 5])
})

test('the last days before a meet are those on which the lifter trains while peaking', () => {
  const details = createSampleDetails({ days: 4, meet: noon('2025-03-15') })
  const preferences = details.userProgramData.orvaneBlockTypePreferences!
  Object.assign(preferences.peaking!, {
    trainingDays: createTrainingDays('monday', 'wednesday', 'saturday'),
    trainingDaysPerWeek: 3,
  })
  const { trainingDayStatus } = Object.values(generateProgram(details, null, now).weeks).at(-1)!
  // The phase starts on a Monday, so the remainder by 7 folds both weeks onto weekdays: 0, 2 and 5
  // are Monday, Wednesday and Saturday.
  const tapers = trainingDayStatus.flatMap((status, index) => (status === 'taper' ? [index % 7] : []))
  expect(new Set(tapers)).toEqual(new Set([0, 2, 5]))
})
