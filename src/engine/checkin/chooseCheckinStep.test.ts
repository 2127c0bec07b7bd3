/*
 * Runs chooseCheckinStep over a table of week codes, each with the block of the following week and
 * the traits that differ from a plain week. The cases cover preparatory weeks, bridge weeks and
 * weeks inside or at the end of a block.
 */
import { expect, test } from 'vitest'
import type { WeekBlockCode } from '#/model/weekCode'
import { chooseCheckinStep, type CheckinStep } from './chooseCheckinStep'

type Traits = Partial<Parameters<typeof chooseCheckinStep>[0]>

const changes: Traits = { withProgramModifications: true }
const older: Traits = { isOrvaneProgram: false }
/**
 * Matters only together with `older`: that pair ends the block of H43_1 a week early, as 3 is one
 * less than 4, while the T of H4T1_1 is no number and never matches.
 */
const reactive: Traits = { wantsDeload: true }
const adjustWeek: CheckinStep = { kind: 'adjustWeek' }
const openBlock: CheckinStep = { kind: 'openBlock' }
const endBlock: CheckinStep = { kind: 'endBlock' }

// Each week is one of block 2.
const CASES: [
  blockType: WeekBlockCode,
  nextCycleID: number | undefined,
  traits: Traits,
  step: CheckinStep,
][] = [
  ['RH1_1', 3, {}, { kind: 'goOn' }],
  ['RH1_1', 3, changes, openBlock],
  ['RH1_1', 3, { hasNewPreferences: true }, openBlock],
  ['B21_1', 2, { hasNewPreferences: true }, { kind: 'goOn' }],
  ['B21_1', 2, changes, { kind: 'changeBridge', otherwise: adjustWeek }],
  ['B22_1', 2, changes, { kind: 'changeBridge', otherwise: endBlock }],
  ['B22_1', 3, {}, openBlock],
  ['B22_1', 3, changes, openBlock],
  ['H42_1', 2, {}, adjustWeek],
  ['H42_1', 2, changes, adjustWeek],
  ['H42_1', 3, {}, openBlock],
  ['H42_1', undefined, {}, openBlock],
  ['H44_1', 3, changes, endBlock],
  ['H44_1', 3, older, endBlock],
  ['H43_1', 2, { ...older, ...reactive }, endBlock],
  ['H43_1', 2, older, adjustWeek],
  ['H43_1', 2, reactive, adjustWeek],
  ['H4T1_1', 2, { ...older, ...reactive }, adjustWeek],
]

test.each(CASES)('%s before a week of block %s, %o', (blockType, nextCycleID, traits, step) => {
  const none = { withProgramModifications: false, hasNewPreferences: false, wantsDeload: false }
  // With the week in block 2, a next block of 2 stays inside it and 3 leaves it.
  const week = { blockType, cycleID: 2, nextCycleID, ...none }
  expect(chooseCheckinStep({ ...week, isOrvaneProgram: true, ...traits })).toEqual(step)
})
