/*
 * Pins down the limits between device types and the scaling functions, with window sizes chosen at
 * or near the points where the result changes.
 */
import { expect, test } from 'vitest'
import { deviceMetrics, spacingScales } from './deviceMetrics'

const device = (width: number, height: number) =>
  deviceMetrics({ width, height, hasNotch: false, statusBarHeight: 0 })

// Both limits are exclusive: 667 high isn't yet small, and 650 wide isn't yet a tablet. The last
// window is also under 667 high, which shows that the tablet check comes first.
test.each([
  { width: 375, height: 667, type: 'DEFAULT', m: 16, ll: 28 },
  { width: 375, height: 666, type: 'SMALL', m: 8, ll: 20 },
  { width: 650, height: 900, type: 'DEFAULT', m: 16, ll: 28 },
  { width: 800, height: 600, type: 'TABLET', m: 16, ll: 30 },
])('a $width by $height window is $type', ({ width, height, type, m, ll }) => {
  const { deviceType } = device(width, height)
  expect(deviceType).toBe(type)
  expect(spacingScales[deviceType]).toMatchObject({ m, ll })
})

test('sizes scale against the reference screen', () => {
  const reference = device(375, 667)
  expect([reference.r(10), reference.t(10), reference.h(10), reference.w(10)]).toEqual([10, 10, 10, 10])
  const double = device(750, 1334)
  // Twice the reference in both directions doubles every size but text, which never grows.
  expect([double.r(10), double.t(10), double.h(10), double.w(10)]).toEqual([20, 10, 20, 20])
  // The diagonal is about half the reference, so text stops at the floor of 0.8.
  expect(device(188, 334).t(10)).toBe(8)
  // Between the limits text follows the diagonal: 689.6 / 765.2 = 0.901.
  expect(device(340, 600).t(10)).toBeCloseTo(9.01, 2)
})

test('a notch adds to the status bar', () => {
  const notched = deviceMetrics({ width: 375, height: 812, hasNotch: true, statusBarHeight: 24 })
  // 24 for the status bar and 22 for the notch.
  expect(notched.statusBarHeight).toBe(46)
})
