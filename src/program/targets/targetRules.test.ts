/*
 * Pins the arithmetic that leads from activity to expenditure, from there to a calorie target and
 * its macronutrients, and back from a logged week to a corrected expenditure. The rules are pure
 * functions, so the cases need no store or database and can run in any order.
 */
import { expect, test } from 'vitest'
import {
  getActivityFactor,
  getActivityLevel,
  getCalories,
  getDailyCalorieTarget,
  getDailyMacroNutrientCalories,
  getInitialTdee,
  getLiftstyleFactor,
  getNewMacroTarget,
  getRawTdee,
  getSelectedFatsPreference,
  getUserAdjustedTdee,
  getWeeksTilFinished,
} from './targetRules'

test('expenditure grows with the days outside the gym and in it', () => {
  // Builds weeks with none to seven training days; the position in `levels` is the number of days.
  const levels = Array.from({ length: 8 }, (_, count) =>
    getActivityLevel(Array.from({ length: 7 }, (_day, index) => index < count)),
  )
  expect(levels).toEqual([0, 1, 1, 2, 2, 3, 4, 4])
  expect([0, 1, 2, 3, 4, 5].map(getActivityFactor)).toEqual([0, 0.1, 0.2, 0.3, 0.4, 0])
  // The index 5 is out of range: activity then falls back to its lowest factor, but lifestyle to
  // its second, 1.35.
  expect([0, 1, 2, 3, 4, 5].map(getLiftstyleFactor)).toEqual([1.15, 1.35, 1.45, 1.55, 1.75, 1.35])
  expect(getRawTdee(1.35, 0.2, 1799)).toBe(2788)
  expect(getInitialTdee(2788)).toBe(3067)
})

// A change of 0.4 kg a week is 440 kcal a day. At 2 kg the target would be 867, so the floor of
// 0.8 * 1799 = 1439.2 replaces it, unrounded.
test.each([
  { is: 'loss', isGain: false, change: 0.4, target: 2627 },
  { is: 'gain', isGain: true, change: 0.4, target: 3507 },
  { is: 'maintenance', isGain: false, change: 0, target: 3067 },
  { is: 'loss too fast for the body', isGain: false, change: 2, target: 1439.2 },
])('the calorie target for a $is', ({ isGain, change, target }) => {
  expect(getDailyCalorieTarget(isGain, change, 3067, 1799)).toBe(target)
})

const STANDARD = 0
const MORE_FATS = 2
const KETOGENIC = 3

// In the first case 35 % of 2627 is 919.45, which becomes 102 g or 918 kcal of fat; the 1005 left
// become 251 g or 1004 kcal of carbohydrates. The last case keeps 140, as that is above the least
// of 50 and needs no fallback to 200.
test.each([
  { diet: STANDARD, target: 2627, protein: 2.2, calories: [704, 918, 1004] },
  { diet: KETOGENIC, target: 2627, protein: 2.2, calories: [704, 1719, 204] },
  // Too few carbohydrates would be left.
  { diet: MORE_FATS, target: 1500, protein: 3, calories: [960, 340, 200] },
  // Protein takes nearly everything: fats end at nothing, not below.
  { diet: STANDARD, target: 1100, protein: 3, calories: [960, 0, 200] },
  { diet: KETOGENIC, target: 1100, protein: 3, calories: [960, 0, 140] },
])('diet $diet splits $target kcal', ({ diet, target, protein, calories }) => {
  const fatShare = getSelectedFatsPreference(diet, target, protein, 80) / 100
  const macros = getDailyMacroNutrientCalories(target, 80, protein, fatShare)
  expect([Math.round(macros.protein), Math.round(macros.fats), macros.carbs]).toEqual(calories)
})

// The first week suggests 2400 + 330 = 2730, and the mean with 2800 is 2765. The next two hit the
// 5 % margin of 140. In the fourth, the margin gives 1805, but 1.15 * 1799 rounded up is more.
test.each([
  { week: 'lost a little', tdee: 2800, change: -0.3, average: 2400, adjusted: 2765 },
  { week: 'gained on very little food', tdee: 2800, change: 0.5, average: 1500, adjusted: 2660 },
  { week: 'lost on a lot of food', tdee: 2800, change: -1, average: 4000, adjusted: 2940 },
  { week: 'below what the body needs', tdee: 1900, change: 0, average: 1500, adjusted: 2069 },
  { week: 'without logs', tdee: 2800, change: NaN, average: 0, adjusted: 2800 },
])('a week that $week corrects the expenditure', ({ tdee, change, average, adjusted }) => {
  expect(getUserAdjustedTdee(tdee, change, average, 1799)).toBeCloseTo(adjusted, 6)
})

test('how long it takes, and what a time costs', () => {
  // 12.5 weeks round up to 13; dividing by zero gives Infinity or NaN, and both become -1.
  expect([getWeeksTilFinished(-5, 0.4), getWeeksTilFinished(5, 0), getWeeksTilFinished(0, 0)]).toEqual([
    13, -1, -1,
  ])
  expect(getNewMacroTarget(3000, 80, 75, 10)).toBeCloseTo(2450, 6)
  expect(getCalories({ protein: 176, fats: 102, carbs: 251 })).toBe(2626)
})
