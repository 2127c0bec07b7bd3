/*
 * Checks the conversions behind the weight and protein steps in both units: which weights are
 * accepted, where maintenance ends, and that values survive being stored and shown again.
 */
import { expect, test } from 'vitest'
import { METRIC_INDEX as KG, STANDARD_INDEX as LB } from '#/model/units'
import { getPreviousGoal, getShownBodyWeight, readBodyWeight, readGoal } from './goalWeight'
import { getProteinBand, toShownProtein, toStoredProtein } from './proteinPerWeight'

// The limits are 50 and 400 lb, about 22.68 and 181.44 kg. Pounds become whole kilograms first, so
// 176 gives 79.83 and then 80. A decimal comma is accepted; empty or malformed text gives
// undefined.
test.each([
  [LB, { '176': 80, '45': undefined, '401': undefined, '': undefined, '17.6.': undefined }],
  [KG, { '22.6': undefined, '22,7': 22.7, '181.4': 181.4, '181.5': undefined }],
])('a typed bodyweight in unit %i', (unitsIndex, weights) => {
  for (const [text, kg] of Object.entries(weights)) expect(readBodyWeight(text, unitsIndex)).toBe(kg)
})

/**
 * The positions are the diet goal indices that readGoal returns.
 */
const [lose, maintain, gain] = [0, 1, 2]

test.each([
  { unitsIndex: LB, goal: 175, currentDietGoal: maintain, goalWeight: 80 }, // not the 79.38 that it is shown as
  { unitsIndex: LB, goal: 172.9, currentDietGoal: lose, goalWeight: 78.43 },
  { unitsIndex: LB, goal: 177, currentDietGoal: maintain, goalWeight: 80.29 },
  { unitsIndex: LB, goal: 177.1, currentDietGoal: gain, goalWeight: 80.33 },
  { unitsIndex: KG, goal: 80.9, currentDietGoal: maintain, goalWeight: 80.9 },
  { unitsIndex: KG, goal: 81, currentDietGoal: gain, goalWeight: 81 },
])('$goal is a goal for 80 kg, shown in unit $unitsIndex', ({ unitsIndex, goal, ...answer }) =>
  expect(readGoal(goal, 80, unitsIndex)).toEqual(answer),
)

test('weights are shown as they were entered', () => {
  expect([getShownBodyWeight(80, LB), getShownBodyWeight(81.6466, KG)]).toEqual([175, 81.6])
  // 160 lb is stored as 72.57 kg, slightly too little, so the way back has to round before it cuts
  // off the decimals.
  const { goalWeight } = readGoal(160, 80, LB)
  expect(getPreviousGoal(goalWeight, LB)).toBe(160)
})

test('protein by the pound keeps its level however often it is stored', () => {
  // 1.8 / 2.205 is 0.816, cut to 0.81. Only this first conversion loses anything; from then on the
  // value stays the same.
  const shown = toShownProtein(1.8, LB)
  const stored = toStoredProtein(shown, LB)
  expect([shown, stored, toShownProtein(stored, LB)]).toEqual([0.81, 1.78605, 0.81])
  // Limits belong to the band they close, so 0.86 is still index 2, and 1.4, above the last limit,
  // stays in the last band.
  const bands = [0.51, 0.52, 0.86, 1.11, 1.36, 1.4].map(level => getProteinBand(level, LB).index)
  expect(bands).toEqual([0, 1, 2, 3, 4, 4])
  expect(getProteinBand(1.57, KG).text).toBe('Low')
})
