/*
 * Pins the arithmetic of three slider scales with plain numbers, from value to place and from a
 * pressed or dragged point back to a value, out-of-range input included.
 */
import { expect, test } from 'vitest'
import { gradedValue, movedThumb, thumbPosition } from './gradedScale'
import { calculateGap, calculatePosition, pickedValue } from './materialScale'
import { placeBubble, pressArea } from './segmentedScale'

test('a thumb stands at its value, and a dragged one reports the nearest step', () => {
  const scale = { min: 60, max: 100, travel: 200 }
  // 80.9 lies 20.9 above the minimum on a scale of 40, so the thumb stands at 20.9 / 40 × 200 =
  // 104.5.
  expect(thumbPosition(80.9, scale)).toBeCloseTo(104.5)
  expect([thumbPosition(250, scale), thumbPosition(NaN, scale)]).toEqual([200, 0])
  expect([movedThumb(190, 50, scale), movedThumb(10, -50, scale)]).toEqual([200, 0])
  expect(gradedValue(104.5, scale, 0.5)).toBe(81)
  expect(gradedValue(104.5, scale)).toBeCloseTo(80.9)
  // Exactly 0.3 is asked for, though 3 * 0.1 gives 0.30000000000000004 in floating point.
  expect(gradedValue(3, { min: 0, max: 1, travel: 10 }, 0.1)).toBe(0.3)
  expect(gradedValue(0, { ...scale, travel: -62 })).toBe(60)
})

test('a tap picks the nearest tick mark and never leaves the scale', () => {
  const gap = calculateGap(300, 5, 1)
  expect([1, 2, 3, 4, 5].map(value => calculatePosition(value, 1, gap))).toEqual([2, 75.5, 149, 222.5, 296])
  // The marks at 75.5 and 149 meet at 112.25, so 112 still picks 2 while 113 picks 3.
  expect([0, 112, 113, 300].map(x => pickedValue(x, { min: 1, max: 5, gap }))).toEqual([1, 2, 3, 5])
  const narrow = { min: 1, max: 100, gap: calculateGap(300, 100, 1) }
  expect([-5, 300].map(x => pickedValue(x, narrow))).toEqual([1, 100])
})

test('every point of a segmented slider belongs to the bubble that is nearest', () => {
  const way = 300 - 42
  const places = [0, 1, 2, 3, 4].map(index => placeBubble(index, 4, way))
  expect(places.map(({ left }) => left)).toEqual([0, 54, 118.5, 183, 258])
  expect(placeBubble(1, 2, way).centre).toBeCloseTo(149.5) // the middle one of three
  // With ten bubbles the middle ones stand 258 / 9 ≈ 28.7 apart but are 62 wide, so their drawn
  // boxes overlap while the press areas must still join without a gap.
  for (const last of [1, 4, 9]) {
    let end = 0
    for (let index = 0; index <= last; index++) {
      const { left, width } = pressArea(index, last, way)
      const { centre } = placeBubble(index, last, way)
      expect(left).toBeCloseTo(end)
      end = left + width
      expect(centre).toBeGreaterThan(left)
      expect(centre).toBeLessThan(end)
    }
    expect(end).toBeCloseTo(300)
  }
})
