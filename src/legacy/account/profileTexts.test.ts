/*
 * Pins down how typed names and measures are checked, and how a height and a bodyweight turn from
 * stored to shown units and back.
 */
import { expect, test } from 'vitest'
import {
  checkName,
  readMeasure,
  showBodyweight,
  showHeight,
  toStoredBodyweight,
  toStoredHeight,
} from './profileTexts'

const STANDARD = 0
const METRIC = 1

// " ada " is trimmed before its words are counted, so it is one word. The pattern sees the
// untrimmed text, hence the refusal of "Ada Strong " for its last space.
test.each([
  ['ada', 'Please enter your first and last name'],
  [' ada ', 'Please enter your first and last name'],
  ["Mary-Ann O'Neil", undefined],
  ['J. Smith', undefined],
  ['Ada Strong ', 'Please do not use any numbers or special characters'],
  ['Ada Strong2', 'Please do not use any numbers or special characters'],
])('the name "%s" is refused with %s', (name, fault) => expect(checkName(name)).toBe(fault))

// A measure must begin with 1 to 9, which rules out "0.5". "1.2.3" passes that pattern and becomes
// 0 only in readTypedNumber.
test.each([
  ['72,5', 72.5],
  ['180', 180],
  ['0.5', 0],
  ['1.2.3', 0],
  ['80 kg', 0],
  ['', 0],
])('the text "%s" is read as %d', (text, value) => expect(readMeasure(text)).toBe(value))

test('a weight and a height keep their own units, and are shown in those of the lifter', () => {
  // The conversion rounds: 80 kg are about 176.4 lb.
  expect(showBodyweight({ value: 80, units: 'kg' }, STANDARD)).toBe('180')
  expect(showBodyweight({ value: 80.3, units: 1 }, METRIC)).toBe('80.3')
  expect(showBodyweight({ value: 200, units: 0 }, METRIC)).toBe('90')
  expect(showBodyweight({ value: 201, units: 'lb' }, STANDARD)).toBe('201')
  expect(showHeight({ value: 178, units: 'cm' }, STANDARD)).toBe('70')
  expect(showHeight({ value: 70, units: 0 }, METRIC)).toBe('178')
  expect(showHeight({}, METRIC)).toBe('')
  expect([toStoredBodyweight(200, STANDARD), toStoredBodyweight(72.5, METRIC)]).toEqual([90, 72.5])
  expect([toStoredHeight(70, STANDARD), toStoredHeight(178.5, METRIC)]).toEqual([178, 178.5])
})
