/*
 * Checks which landmarks win: a snapshot dated on the day the program was made yields to the first
 * block's 5 sets, while a later one brings its own 9.
 */
import { expect, test } from 'vitest'
import type { PlannedBlock } from '#/model/blockSources'
import { getLandmarksInForce } from './landmarks'

const volumeOf = (MEV: number) => ({ volumeData: { squat: { strength: { MEV } } } }) as PlannedBlock

test.each([
  ['2027-01-04', 5], // taken as the program took the place of another one
  ['2027-01-31', 9],
])('the snapshot of %s makes it %i sets', (date, sets) => {
  const program = { firstBlock: volumeOf(5), programNumber: new Date(2027, 0, 4, 12).getTime() }
  const lift = { movement: 'squat', blockType: 'strength' } as const
  expect(getLandmarksInForce({ date, ...volumeOf(9) }, program, lift).MEV).toBe(sets)
})
