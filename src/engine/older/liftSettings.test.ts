/*
 * Checks how the day's readiness and the lifter's intensity preference are looked up, including
 * the fallbacks for codes and settings that are absent.
 */
import { expect, test } from 'vitest'
import { findReadiness, getVolumeKey } from './liftSettings'

test('the readiness of a movement', () => {
  expect(['SQ', 'BN', 'DL', 'UP', 'TR', undefined].map(code => findReadiness(code, [0, 1, 3, 4]))).toEqual([
    0, 1, 3, 4, 2, 2,
  ])
  expect(findReadiness('SQ', undefined)).toBe(2)
})

test("a main lift's own intensity goes before the program's", () => {
  const key = (category: string | undefined, intensityDeadlift?: number) =>
    getVolumeKey({ exercise: { category } }, { repType: 'MR' }, { intensity: 1, intensityDeadlift })
  // An own intensity of 0 still wins over the program's 1, because the lookup falls back with ??
  // and not with ||.
  expect(key('DL_1_B_H1', 0)).toBe('MR')
  expect(key('DL_1_B_H1')).toBe('MR_MEDIUM_INTENSITY')
  expect(key('TR', 0)).toBe('MR_MEDIUM_INTENSITY')
  expect(key(undefined, 0)).toBe('MR_MEDIUM_INTENSITY')
})
