/*
 * Checks which row of the stress table a lift's weekly sets lead to, how several blocks are
 * averaged, and what comes out when there is no volume.
 */
import { expect, test } from 'vitest'
import { stressIndexByWeeklySets } from './older/stressTable'
import type { VolumeData } from '#/model/types'
import { calculateStressIndex, getStressIndex } from './stressIndex'

const squats = (MEV: number, MRV: number) => ({ squat: { strength: { MEV, MRV } } }) as unknown as VolumeData

// The row is the midpoint of the two landmarks, to the nearest quarter and kept between 1 and 35:
// 8 and 12.25 give 10.125, which becomes 10.25, and 35 and 45 give 40, which becomes 35.
test.each([
  [10, 20, '15'],
  [9, 12, '10.5'],
  [9, 12.2, '10.5'],
  [8, 12.25, '10.25'],
  [0, 0, '1'],
  [35, 45, '35'],
])('a lift of %d to %d weekly sets has the stress of %s', (MEV, MRV, row) => {
  expect(calculateStressIndex(squats(MEV, MRV)).squat).toBe(stressIndexByWeeklySets[row]!.SQ_S)
})

test('a lift has the mean of its blocks, and none without volume', () => {
  const landmarks = { MEV: 10, MRV: 10 }
  const index = calculateStressIndex({
    bench: { hypertrophy: landmarks, strength: landmarks, peaking: landmarks },
  } as unknown as VolumeData)
  const { BN_H, BN_S, BN_P } = stressIndexByWeeklySets['10']!
  expect(index.bench).toBeCloseTo((BN_H + BN_S + BN_P) / 3, 1)
  expect(index.upperPull).toBeNaN()
  expect(calculateStressIndex(undefined).squat).toBeNaN()
})

test('an end point that is in the table has a stress of its own', () => {
  expect(getStressIndex('deadlift', 'peaking', 7.25)).toBe(stressIndexByWeeklySets['7.25']!.DL_P)
  // The direct lookup neither rounds nor limits: 7.3 isn't moved to 7.25, nor 36 to 35.
  for (const sets of [undefined, 0, 7.3, 36])
    expect(getStressIndex('squat', 'strength', sets)).toBeUndefined()
})
