/*
 * Pins down the number rules and derived figures behind the questions on goal weight, weekly rate
 * and protein, in kilograms and in pounds. The rule objects go through check, which compares the
 * error text for each typed answer, while the rate functions are called directly with worked
 * numbers. Most limits are tested on both sides, so moving a bound or a rounding step shows up
 * here.
 */
import { expect, test } from 'vitest'
import { dietGoalString, getDietGoalIndex } from '#/model/dietGoals'
import { METRIC_INDEX, STANDARD_INDEX } from '#/model/units'
import { getGoalWeightAdvice, getGoalWeightRules } from './goalWeight'
import { checkNumber, getSliderEnds, type NumberRules } from './numberRules'
import { getProteinRules, toProteinLevel } from './proteinLevel'
import {
  getDailyCalories,
  getEstimatedCompletionDate,
  getMaxRecommendedTargetRateOfChange,
  getMaxTargetRateOfChange,
  getMetricTargetRateOfChange,
  getMinRecommendedTargetRateOfChange,
  getMinTargetRateOfChange,
  getStartRate,
  getWeeksToGoal,
  getWeightRate,
  inputTagUiData,
} from './rateOfChange'

/**
 * The answers map typed text to its expected error, with undefined for accepted input. All texts
 * are compared as one object, so a failure shows every wrong one at once.
 */
const check = (rules: NumberRules, answers: Record<string, string | undefined>) =>
  expect(Object.fromEntries(Object.keys(answers).map(text => [text, checkNumber(text, rules)]))).toEqual(
    answers,
  )

const goals = (weights: number[]) => weights.map(weight => dietGoalString(getDietGoalIndex(weight, 80)))

test('a goal within 2 lb of the weight keeps it', () => {
  // 2 lb are about 0.907 kg: 79.1 and 80.9 are 0.9 kg from 80 and count as maintaining, while 79
  // and 81 are 1 kg away and do not.
  expect(goals([79, 79.1, 80.9, 81])).toEqual(['lose', 'maintain', 'maintain', 'gain'])
  expect(() => dietGoalString(3)).toThrow('Invalid diet goal value')
})

test('a goal weight lies within reach of the current one', () => {
  // In kilograms the reach is 15 either way, bounds included. A decimal comma and a trailing space
  // are accepted, a second decimal is not.
  check(getGoalWeightRules(80, METRIC_INDEX), {
    '': 'Required',
    '80,5 ': undefined,
    '80.55': 'Invalid weight',
    abc: 'Invalid weight',
    '64.9': 'Minimum weight is 65 kg',
    '95': undefined,
    '95.1': 'Maximum weight is 95 kg',
  })
  const pounds = getGoalWeightRules(80 * 2.20462, STANDARD_INDEX)
  expect(pounds).toMatchObject({ min: 146.3696, max: 206.3696, tooSmall: 'Minimum weight is 146.3696 lb' })
  // The slider's ends are rounded inward to steps of 0.5, so that neither end breaks the rules:
  // 146.3696 becomes 146.5 and 206.3696 becomes 206.
  expect(getSliderEnds(pounds, 0.5)).toEqual({ min: 146.5, max: 206 })
  // 22 − 30 would be negative, so the minimum stops at 0. Likewise 220 + 15 would be 235, but the
  // maximum stops at 225.
  expect(getGoalWeightRules(22, STANDARD_INDEX).min).toBe(0)
  expect(getGoalWeightRules(220, METRIC_INDEX).max).toBe(225)
})

test('advice on a goal that is far away', () => {
  expect([66, 95.1, 96].map(goal => getGoalWeightAdvice(80.1, goal, METRIC_INDEX))).toEqual([
    '',
    'Maximum recommended weight change',
    'Not Recommended: use ±15kg from current bodyweight',
  ])
})

test.each([
  { unit: 'kg', weight: 80, bounds: [0.08, 0.56], recommended: [0.16, 0.32] },
  { unit: 'lb', weight: 176.3696, bounds: [0.18, 1.23], recommended: [0.36, 0.7] },
])('how fast $weight $unit may change', ({ weight, bounds, recommended }) => {
  const band = [
    getMinRecommendedTargetRateOfChange(weight),
    getMaxRecommendedTargetRateOfChange(weight),
  ] as const
  expect([getMinTargetRateOfChange(weight), getMaxTargetRateOfChange(weight)]).toEqual(bounds)
  expect(band).toEqual(recommended)
  // Both ends of the band still count as recommended; one step of 0.01 beyond them changes the
  // tag.
  expect(
    [band[0] - 0.01, band[0], band[1], band[1] + 0.01].map(rate => inputTagUiData(rate, ...band)),
  ).toEqual(['Conservative', 'Recommended', 'Recommended', 'Aggressive'])
})

// The cap is 0.7 percent of the weight: 56 kg allows 0.392, rounded to 0.39, which undercuts both
// the usual 0.45 and a stored 0.5.
test.each([
  { stored: 0, weight: 80, unitsIndex: METRIC_INDEX, start: 0.45 },
  { stored: 0, weight: 56, unitsIndex: METRIC_INDEX, start: 0.39 },
  { stored: 0, weight: 176.4, unitsIndex: STANDARD_INDEX, start: 1 },
  { stored: 0, weight: 123.5, unitsIndex: STANDARD_INDEX, start: 0.86 },
  { stored: 0.5, weight: 80, unitsIndex: METRIC_INDEX, start: 0.5 },
  { stored: 0.5, weight: 56, unitsIndex: METRIC_INDEX, start: 0.39 }, // chosen when they were heavier
])('at $weight (unit $unitsIndex) and a stored $stored kg the question starts at $start', rate =>
  expect(getStartRate(rate.stored, rate.weight, rate.unitsIndex)).toBe(rate.start),
)

test('what a rate means', () => {
  expect([
    getMetricTargetRateOfChange(STANDARD_INDEX, 1),
    getWeightRate(0.45, 80),
    getWeightRate(1, 176.3696),
  ]).toEqual([0.45, 0.56, 0.57])
  // Math.round takes halves upward, so −122.5 becomes −122 and 122.5 becomes 123 before the sign
  // is dropped. That is why losing and gaining 4.9 kg differ by 0.1 week.
  expect([getWeeksToGoal(-5, 0.45), getWeeksToGoal(-4.9, 0.4), getWeeksToGoal(4.9, 0.4)]).toEqual([
    11.1, 12.2, 12.3,
  ])
  // Months count from 0, so 11 is December. 5 kg at 0.5 a week take 10 weeks, and starting at noon
  // keeps the date stable if the clocks shift by an hour.
  const christmas = new Date(2025, 11, 25, 12).getTime()
  expect(getEstimatedCompletionDate(-5, 0.5, christmas)).toEqual({ value: 'Mar 5', suffix: '2026' })
  expect(getDailyCalories(80, 75, 0.5, -5, 3067, 1799)).toBe(2627)
  // A goal 0.9 kg away counts as maintaining, so the rate is ignored and the target equals the
  // expenditure.
  expect(getDailyCalories(80, 80.9, 0.5, 0.9, 3067, 1799)).toBe(3067)
})

test('protein by the kilogram and by the pound', () => {
  const levels = [1, 1.2, 1.6, 2.2, 2.45, 2.46].map(value => toProteinLevel(value, METRIC_INDEX))
  expect(levels).toEqual(['Very Low', 'Low', 'Moderate', 'High', 'High', 'Very High'])
  expect(toProteinLevel(1, STANDARD_INDEX)).toBe('High')
  check(getProteinRules(METRIC_INDEX), {
    '3': undefined,
    '3.01': 'Maximum weight is 3.00 kg',
    '2.255': 'Invalid weight',
  })
  const perPound = getProteinRules(STANDARD_INDEX)
  check(perPound, {
    '0.36': 'Minimum weight is 0.36 lb',
    '0.37': undefined,
    '1.37': 'Maximum weight is 1.36 lb',
  })
  // 3 g per kilogram are about 1.3608 g per pound, rounded inward to 1.36. At the lower end 0.36
  // is still under the limit, so the slider starts at 0.37.
  expect(getSliderEnds(perPound, 0.01)).toEqual({ min: 0.37, max: 1.36 })
})
