/*
 * Checks the table of lifter standards as a whole, then the two lookups that read it, and finally
 * the functions that turn block codes and names into display names. The lookup cases sit on or
 * near class limits, where a wrong comparison would pick the neighbouring row.
 */
import { expect, test } from 'vitest'
import { blockNiceName, fullBlockNiceName } from './blockNames'
import { findLifterClass, findStandard, lifterClassStandards } from './lifterClasses'

test('the standards rise with the class and with the bodyweight', () => {
  expect(lifterClassStandards.Male).toHaveLength(96)
  expect(lifterClassStandards.Female).toHaveLength(80)
  for (const rows of Object.values(lifterClassStandards)) {
    for (const [index, row] of rows.entries()) {
      expect(row.classes).toHaveLength(7)
      expect([...row.classes].sort((a, b) => a - b)).toEqual(row.classes)
      const lighter = rows[index - 1]
      // The first row has no predecessor, and a change of type starts a new run of bodyweights, so
      // neither is compared with the row before it.
      if (lighter?.type !== row.type) continue
      expect(row.weight).toBeGreaterThan(lighter.weight)
      row.classes.forEach((load, k) => expect(load).toBeGreaterThanOrEqual(lighter.classes[k]!))
    }
  }
})

// A limit belongs to its own class: 82 kg stays in the row up to 82, while 82.5 kg moves on to 90.
// The heaviest row ends at Infinity, so 200 kg still finds one.
test.each([
  [82, 'Squat', 'Raw', 82],
  [82.5, 'Squat', 'Raw', 90],
  [67.5, 'Squat', 'Classic', 68],
  [67.5, 'Squat', 'Raw', 75],
  [200, 'Deadlift', 'Classic', Infinity],
] as const)('a man of %d kg is ranked in the %s (%s) up to %d kg', (bodyweight, type, style, limit) => {
  expect(findStandard(0, bodyweight, type, style)?.weight).toBe(limit)
})

test.each([
  [{ bodyweight: 82, type: 'Squat', weight: 200 }, 2],
  [{ bodyweight: 82, type: 'Squat', weight: 142.5 }, 0],
  [{ bodyweight: 82, type: 'Squat', weight: 277.5 }, 6],
  [{ gender: 1, bodyweight: 95, weight: 485 }, 4],
  [{ bodyweight: Number.NaN, weight: 900 }, 0],
  [{}, 0],
] as const)('%o is class %d', (lifter, lifterClass) => {
  expect(findLifterClass(lifter)).toBe(lifterClass)
})

test('names of blocks', () => {
  expect(['P', 'p', 'F', 'Peaking', undefined].map(blockNiceName)).toEqual([
    'peaking',
    'peaking',
    'FinalPhase',
    'unknown',
    'unknown',
  ])
  expect(
    ['workCapacity', 'Work Capacity', 'FinalPhase', 'finalPhase', 'PEAKING'].map(fullBlockNiceName),
  ).toEqual(['Work Capacity', 'Work Capacity', 'Final Phase', 'Unknown', 'Unknown'])
})
