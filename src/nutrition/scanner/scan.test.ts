/*
 * Plays short lists of events through the reducer, starting from a new scan, and compares what is
 * left: the names of the foods, the code being looked up and the message. No camera, timer or
 * look-up takes part, so the events stand for all that happens outside.
 */
import { expect, test } from 'vitest'
import { measureFood } from '#/program/food/servings'
import { newScan, scanReducer, type ScanEvent } from './scan'

const createFood = (name: string) =>
  measureFood({
    ...{ name, tagId: name, tagName: name, servingWeightGrams: 30, servingUnit: 'bar' },
    ...{ calories: 120, fats: 4, carbs: 10, proteins: 11 },
  })
const bar = createFood('bar')
const shake = createFood('shake')
const see = (code: string): ScanEvent => ({ type: 'seen', code })
/**
 * The food is a bar unless given, so a test can pass the shake to make a replaced food visible by
 * its name.
 */
const find = (code: string, food = bar): ScanEvent => ({ type: 'found', code, food })
const read: ScanEvent = { type: 'read' }
/**
 * In the second row, 'found' clears the code and sets the message; the message then keeps '2' out,
 * which leaves 'bar', no code and 'found'.
 */
const run = (...events: ScanEvent[]) => {
  const { foods, code, message } = events.reduce(scanReducer, newScan)
  return [foods.map(({ food }) => food.name).join(), code, message]
}

test.each<[string, ScanEvent[], (string | undefined)[]]>([
  ['another code during a look-up waits', [see('1'), see('2')], ['', '1', undefined]],
  ['another code while a message shows waits', [see('1'), find('1'), see('2')], ['bar', undefined, 'found']],
  [
    'a product that was added stays one',
    [see('1'), find('1'), read, see('1')],
    ['bar', undefined, undefined],
  ],
  [
    'a code that nobody knew is looked up again',
    [see('1'), { type: 'failed', message: 'unknown' }, read, see('1')],
    ['', '1', undefined],
  ],
  [
    'measures that come late join their own food',
    [see('1'), find('1'), read, see('2'), { ...find('1', shake), type: 'measured' } as ScanEvent],
    ['shake', '2', undefined],
  ],
])('%s', (_, events, expected) => expect(run(...events)).toEqual(expected))
