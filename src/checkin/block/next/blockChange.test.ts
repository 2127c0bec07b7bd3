/*
 * Checks the block arithmetic: where a block ends, how readiness is averaged, and when the next
 * block is over.
 */
import { expect, test } from 'vitest'
import type { ProgramWeek } from '#/model/types'
import { countWeeks, endsBlock, getAverageReadiness, getEndDate } from './blockChange'

type Code = ProgramWeek['blockType'] | undefined

// The first and last characters decide: H44_1 and H41_2 differ in the last, H42_1 and H43_1 in
// neither. RH1_1 is a preparatory week and ends no block.
test.each<[ends: boolean, week: Code, next: Code]>([
  [true, 'H44_1', 'S41_1'],
  [true, 'H44_1', 'H41_2'],
  [true, 'P43_3', 'FinalPhase'],
  [false, 'H42_1', 'H43_1'],
  [false, 'RH1_1', 'H41_1'],
  [false, 'H44_1', undefined],
])('%s: a block ends between %s and %s', (ends, week, next) => {
  const coded = (blockType: Code) => blockType && { blockType }
  expect(endsBlock(coded(week), coded(next))).toBe(ends)
})

test('readiness is averaged over all answers of the block', () => {
  const score = (squat: number, bench: number) => ({ squat, bench, deadlift: 3, date: new Date(0) })
  // Block 1 has three answers in two weeks: squat gives (4 + 3 + 3) / 3 = 3.33, where averaging by
  // week would give 3.25.
  const weeks = [
    { cycleID: 0, readinessScores: [score(1, 1)] },
    { cycleID: 1, readinessScores: [score(4, 2), score(3, 3)] },
    { cycleID: 1, readinessScores: [score(3, 2.015)] },
    { cycleID: 1 },
  ]
  expect(getAverageReadiness(weeks, 1)).toEqual({ squat: 3.33, bench: 2.34, deadlift: 3 })
  // No answers give 0, not the NaN of a division by zero.
  expect(getAverageReadiness(weeks, 2)).toEqual({ squat: 0, bench: 0, deadlift: 0 })
})

test('the end of the next block, across a change of the clocks', () => {
  const blocks = [4, 5, 4, 3, 1].map((length, cycleID) => ({ cycleID, length }))
  expect(countWeeks(blocks, 2)).toBe(13)
  const program = {
    startDate: new Date('2027-01-03T23:30:00Z'), // 4 January in Berlin
    meetDate: new Date('2027-05-01T10:00:00Z'),
  }
  expect(getEndDate(program, 13, 'Europe/Berlin')).toEqual({ month: 'Apr', day: '05' })
  // 17 weeks would lead to 3 May, so the meet on 1 May limits it.
  expect(getEndDate(program, 17, 'Europe/Berlin')).toEqual({ month: 'May', day: '01' })
})
