/*
 * Checks the layout's geometry: full width, a shared ground line, a free row on top, and one or no
 * columns.
 */
import { expect, test } from 'vitest'
import { blockGraphLayout } from './blockGraphLayout'

/**
 * The entries are undefined, which suffices because the layout reads only lengths.
 */
const column = (chips: number) => ({ exercises: Array.from({ length: chips }) })

test('columns fill the width and stand on a common ground line', () => {
  const { barWidth, height, x, y } = blockGraphLayout([column(3), column(1)], 200)
  expect([x(0), x(1) + barWidth]).toEqual([0, 200])
  expect(y(1, 0)).toBe(y(0, 2))
  expect(y(0, 2) + 20).toBe(height)
  expect(y(0, 0)).toBeGreaterThan(20)
  expect(blockGraphLayout([column(1)], 200).barWidth).toBe(200)
  expect(blockGraphLayout([], 200).height).toBe(24)
})
