/*
 * Checks the pure functions behind the calendar: which places the strip has and where they snap,
 * how weeks, blocks and days are worded, how progress is counted, and which weeks may be
 * completed. One small program of six weeks and its cycle structure feed the strip and title
 * tests. The remaining tests build their own weeks or days, and no test changes the shared data.
 */
import { expect, test } from 'vitest'
import type { CycleStructure, ProgramWeek, TrainingDayStatus } from '#/model/types'
import { getDayText } from './dayTexts'
import { getWeekCompletion, isWeekToComplete } from './weekCompletion'
import { findNearest, findPlace, getSelectorWeeks, getSnapOffsets } from './weekStrip'
import { getBlockName, getWeekName } from './weekTexts'

/**
 * The day count sets both the status list and trainingDaysCount, which have to agree: progress
 * subtracts from the count, while the final phase gets its places from the list's length.
 */
const week = (startingWeek: number, cycleID: number, blockType: string, days = 4): ProgramWeek => ({
  startingWeek,
  cycleID,
  blockType: blockType as ProgramWeek['blockType'],
  status: 'pending',
  trainingDays: [],
  trainingDayStatus: Array.from({ length: days }, () => 'pending'),
  trainingDaysCount: days,
  expectedDate: '12/28/26',
})

/**
 * The last week is 5, from the P block: it starts at 4 and has two entries, 4 + 2 - 1.
 */
const structure = {
  cycleStructure: {
    RH1: { startingWeek: 1, type: 'R', cycle: ['RH1_1'] },
    H41: { startingWeek: 2, type: 'H', cycle: ['H41_1', 'H42_1'] },
    P41: { startingWeek: 4, type: 'P', cycle: ['P41_1', 'P42_1'] },
  },
  prepWeek: { hasPrep: true, prepDays: 2 },
} as unknown as CycleStructure

/**
 * Two weeks are here to be left out: week 5 gives way to the final phase that starts before it,
 * and week 9 lies past the structure's last week.
 */
const program = [
  week(1, 0, 'RH1_1'),
  week(2, 1, 'H41_1'),
  week(3, 1, 'H42_1'),
  week(4, 2, 'FinalPhase', 14),
  week(5, 2, 'P42_1'),
  week(9, 3, 'H41_1'),
]
/**
 * Reversed, so that the strip's order has to come from sorting and not from the order of the keys.
 */
const byId = Object.fromEntries(program.toReversed().map(item => [`week${item.startingWeek}`, item]))

test('the strip holds the weeks up to the meet, and a place for each calendar week of the final phase', () => {
  const weeks = getSelectorWeeks(byId, structure.cycleStructure)
  expect(weeks.map(({ startingWeek }) => startingWeek)).toEqual([1, 2, 3, 4, 5])
  expect(weeks.at(-1)).toMatchObject({ blockType: 'FinalPhase', originalFinalPhaseWeek: 4 })
  // A step is 52 within a block and 64 where the next week has another cycleID: 0 + 64, + 52, +
  // 64, + 52.
  expect(getSnapOffsets(weeks)).toEqual([0, 64, 116, 180, 232])
  // Both final phase places select week 4, so 4 finds the first of them. 5 is selected by none and
  // falls back to the nearest starting week, as does 99.
  expect([4, 5, 99].map(number => findPlace(weeks, number))).toEqual([3, 4, 4])
  // 32 is equally far from 0 and 64, and the earlier index wins a tie.
  expect(findNearest([0, 64, 116], 32)).toBe(0)
  expect(getSelectorWeeks(undefined, structure.cycleStructure)).toEqual([])
})

// Each begun seven days take a place, so 8 days need two. 40 days would need six, but at most
// three are added to the first.
test.each([
  [7, 1],
  [8, 2],
  [15, 3],
  [22, 4],
  [40, 4],
])('a final phase of %i days has %i places', (days, places) => {
  const weeks = { week4: week(4, 2, 'FinalPhase', days) }
  expect(getSelectorWeeks(weeks, structure.cycleStructure)).toHaveLength(places)
})

test('the title names the week as the lifter likes it', () => {
  expect(getWeekName(program[2], 'weekCount', structure)).toBe('Week 3')
  // The last week counts as 1, so week 3 of 5 gives 5 - 3 + 1 = 3.
  expect(getWeekName(program[2], 'weeksOut', structure)).toBe('3 Weeks Out')
  expect(getWeekName(program[4], 'weeksOut', structure)).toBe('1 Week Out')
  expect(getWeekName(program[2], 'dateRange', structure)).toBe('Dec 28 - Jan 3')
  expect(getBlockName(program[0]!, structure)).toBe('Prep Week')
  expect(getBlockName(program[1]!, structure)).toBe('Block 1 · Hypertrophy')
  // Without a preparatory week cycleID 0 is the first block, so one is added.
  expect(getBlockName(week(1, 0, 'W41_1'), { ...structure, prepWeek: null })).toBe('Block 1 · Work Capacity')
})

test.each<[TrainingDayStatus, string | undefined, string]>([
  ['pending', 'Day 2', 'Tuesday'],
  ['taper', undefined, 'Tuesday'],
  ['disabled', 'Day 2 - Skipped', 'Day 2 - Skipped'],
  ['RAS', 'Tuesday - Recovery', 'Tuesday - Recovery'],
  ['off', 'Tuesday - Off', 'Tuesday'],
  ['comp', 'Tuesday - Meet Day', 'Tuesday - Meet Day'],
])('a day that is "%s" is titled "%s", in the final phase "%s"', (day, title, inFinalPhase) => {
  // Index 1 reads as "Day 2". Skipped and recovery days keep their wording in the final phase,
  // where the other days but the meet show the bare weekday.
  const common = { index: 1, day, dayName: 'Tuesday', isMeetDay: day === 'comp' }
  expect(getDayText({ ...common, isFinalPhase: false })).toBe(title)
  expect(getDayText({ ...common, isFinalPhase: true })).toBe(inFinalPhase)
})

test('progress counts skipped days as done and leaves disabled ones out', () => {
  const statuses: TrainingDayStatus[] = ['complete', 'skipped', 'disabled', 'pending', 'pending']
  const started = { ...week(1, 0, 'H41_1', 5), trainingDayStatus: statuses }
  // Of five days the disabled one drops out, which leaves 4. One complete and one skipped make 2
  // done, so 50 percent.
  expect(getWeekCompletion(started)).toEqual({ done: 2, total: 4, skipped: 1, percent: 50 })
  // One day less one disabled leaves a total of 0, where percent has to be 0 and not the result of
  // a division by zero.
  const empty = { ...started, trainingDaysCount: 1 }
  expect(getWeekCompletion(empty)).toMatchObject({ total: 0, percent: 0 })
})

test('the lifter completes weeks of their block, and open ones of the block before', () => {
  const block = (cycleID: number, status: ProgramWeek['status'] = 'pending') => ({
    ...week(1, cycleID, 'H41_1'),
    status,
  })
  expect(isWeekToComplete(block(2), 2, false)).toBe(true)
  expect(isWeekToComplete(block(1), 2, false)).toBe(true)
  // A holding week of the block before isn't open, unlike the pending one above.
  expect(isWeekToComplete(block(1, 'holding'), 2, false)).toBe(false)
  expect(isWeekToComplete(block(3), 2, false)).toBe(false)
  // During preparation, block 0, the first real block can be completed too, but only if the
  // program has a preparatory week.
  expect(isWeekToComplete(block(1), 0, true)).toBe(true)
  expect(isWeekToComplete(block(1), 0, false)).toBe(false)
})
