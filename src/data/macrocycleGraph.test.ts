/*
 * Guards the generated chart table in two ways: its shape for every key, and sample series that
 * each exercise one rule of the generator, such as scaling, cutting or the bench exchange.
 */
import { expect, test } from 'vitest'
import { cycleGraphDataUpdate } from '#/data/macrocycleGraph'

test('every block variant has one row with a value for each of its weeks', () => {
  const keys = Object.keys(cycleGraphDataUpdate)
  expect(keys).toHaveLength(100)
  for (const key of keys) {
    const [row, ...others] = cycleGraphDataUpdate[key]!
    const weeks = Number(key[1])
    // volume is set apart because its length may differ from the block's: S4_1_Undulating has five
    // values and the bridge none.
    const { block, SQFrequency, volume, ...series } = row!
    expect(others, key).toEqual([])
    // Only type and length are compared, since peaking rows carry version 1 in their name whatever
    // their key says.
    expect(block.slice(0, 2)).toBe(key.slice(0, 2))
    expect(SQFrequency).toEqual([1, 2, 3, 4, 5])
    for (const [name, values] of Object.entries(series)) {
      expect(values, `${key} ${name}`).toHaveLength(weeks)
      expect(Math.min(...values), `${key} ${name}`).toBeGreaterThan(0)
    }
    // The bridge lacks the four series of the newer engine.
    expect(Object.keys(series)).toHaveLength(key === 'B8_1_Bridge' ? 7 : 11)
  }
})

test.each([
  ['W4_1_Linear', 'exactVolume', [2.3, 3.45, 4.6, 1.15]],
  ['H5_4_Linear', 'exactVolume', [2.2, 3.3, 4.4, 5.5, 1.1]],
  ['S4_1_Undulating', 'exactVolume', [5, 4, 3, 2]],
  ['S4_1_Undulating', 'volume', [5, 4, 3, 2, 1]],
  ['P3_2_Alternating', 'exactVolume', [2.8, 2, 1.5]],
  ['H4_3_Undulating', 'BNIntNew', [3.8, 3.2, 3.9, 3.3]],
  ['P4_3_Undulating', 'BNIntNew', [4.6, 4.4, 4.8, 4]],
  ['S5_3_Undulating', 'DLInt', [8.5, 8.1, 9.1, 8.3, 7.9]],
  ['P3_1_Linear', 'SQVolNewOrvane', [3, 4, 5]],
] as const)('%s has its %s', (key, field, values) => {
  expect(cycleGraphDataUpdate[key]![0]![field]).toEqual(values)
})
