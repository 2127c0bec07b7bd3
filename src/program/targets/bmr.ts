/*
 * Estimates a resting burn from body measurements. reCalculateBMR turns a birthday into whole
 * years and hands over to getAvgBMR, which averages the rounded results of the formulas. Two of
 * them work from weight, height and age, the other two from lean mass. A missing figure passes
 * through the arithmetic as NaN, and only a NaN age has a branch of its own.
 */
import {
  ARAGON_BMR_MULTIPLIER,
  KATCH_MCARDLE_BMR_BASE,
  KATCH_MCARDLE_BMR_MULTIPLIER,
  MIFFLIN_ST_JEOR_BMR_AGE_BMR_MULTIPLIER,
  MIFFLIN_ST_JEOR_BMR_BODYWEIGHT_BMR_MULTIPLIER,
  MIFFLIN_ST_JEOR_BMR_FEMALE_BMR_BASE,
  MIFFLIN_ST_JEOR_BMR_HEIGHT_BMR_MULTIPLIER,
  MIFFLIN_ST_JEOR_BMR_MALE_BMR_BASE,
  REVISED_HARRIS_BENEDICT_FEMALE_AGE_BMR_MULTIPLIER,
  REVISED_HARRIS_BENEDICT_FEMALE_BMR_BASE,
  REVISED_HARRIS_BENEDICT_FEMALE_BODYWEIGHT_BMR_MULTIPLIER,
  REVISED_HARRIS_BENEDICT_FEMALE_HEIGHT_BMR_MULTIPLIER,
  REVISED_HARRIS_BENEDICT_MALE_AGE_BMR_MULTIPLIER,
  REVISED_HARRIS_BENEDICT_MALE_BMR_BASE,
  REVISED_HARRIS_BENEDICT_MALE_BODYWEIGHT_BMR_MULTIPLIER,
  REVISED_HARRIS_BENEDICT_MALE_HEIGHT_BMR_MULTIPLIER,
} from './constants'

// What a body burns at rest in a day (basal metabolic rate), by four formulas of which the mean counts. Weight is in
// kilograms, height in centimetres, body fat a fraction; exactly 0 means that it isn't known.

interface BmrEstimate {
  bmrAvg: number
}

/**
 * Body fat is left out because the two formulas by age don't use it; the lean mass ones take it as
 * a fifth element.
 */
type Body = [genderIndex: number | null, weight: number, height: number, age: number]

/**
 * Any other index, null included, gets the male figures.
 */
const FEMALE = 1

export const getRevisedHarrisBenedictBMR = (...[genderIndex, weight, height, age]: Body): number =>
  Math.round(
    genderIndex === FEMALE
      ? REVISED_HARRIS_BENEDICT_FEMALE_BMR_BASE +
          REVISED_HARRIS_BENEDICT_FEMALE_BODYWEIGHT_BMR_MULTIPLIER * weight +
          REVISED_HARRIS_BENEDICT_FEMALE_HEIGHT_BMR_MULTIPLIER * height -
          REVISED_HARRIS_BENEDICT_FEMALE_AGE_BMR_MULTIPLIER * age
      : REVISED_HARRIS_BENEDICT_MALE_BMR_BASE +
          REVISED_HARRIS_BENEDICT_MALE_BODYWEIGHT_BMR_MULTIPLIER * weight +
          REVISED_HARRIS_BENEDICT_MALE_HEIGHT_BMR_MULTIPLIER * height -
          REVISED_HARRIS_BENEDICT_MALE_AGE_BMR_MULTIPLIER * age,
  )

/**
 * The female base is subtracted, so its constant has to be a positive amount.
 */
export const getMifflinStJeorBMR = (...[genderIndex, weight, height, age]: Body): number =>
  Math.round(
    MIFFLIN_ST_JEOR_BMR_BODYWEIGHT_BMR_MULTIPLIER * weight +
      MIFFLIN_ST_JEOR_BMR_HEIGHT_BMR_MULTIPLIER * height -
      MIFFLIN_ST_JEOR_BMR_AGE_BMR_MULTIPLIER * age +
      (genderIndex === FEMALE ? -MIFFLIN_ST_JEOR_BMR_FEMALE_BMR_BASE : MIFFLIN_ST_JEOR_BMR_MALE_BMR_BASE),
  )

function getLeanBodyMass(genderIndex: number | null, weight: number, height: number, bodyFat: number) {
  // At 80 kg a fraction of 0.15 leaves 68 kg. A percentage has to be divided by 100 before it gets
  // here.
  if (bodyFat !== 0) return weight * (1 - bodyFat)
  // Two estimates replace the unknown body fat: a man of 80 kg and 180 cm gets 61.42 and 57.79, so
  // about 59.6 kg.
  const [boer, hume] =
    genderIndex === FEMALE
      ? [0.252 * weight + 0.473 * height - 48.3, 0.29569 * weight + 0.41813 * height - 43.2933]
      : [0.407 * weight + 0.267 * height - 19.2, 0.3281 * weight + 0.33929 * height - 29.5336]
  return (boer + hume) / 2
}

/**
 * The unused age keeps its place so that getAvgBMR can spread one tuple into both lean mass
 * formulas.
 */
export const getKatchMcArdleBMR = (
  ...[genderIndex, weight, height, _age, bodyFat]: [...Body, bodyFat: number]
): number =>
  Math.round(
    KATCH_MCARDLE_BMR_BASE +
      KATCH_MCARDLE_BMR_MULTIPLIER * getLeanBodyMass(genderIndex, weight, height, bodyFat),
  )

export const getAragonBMR = (
  ...[genderIndex, weight, height, _age, bodyFat]: [...Body, bodyFat: number]
): number => Math.round(ARAGON_BMR_MULTIPLIER * getLeanBodyMass(genderIndex, weight, height, bodyFat))

/** An unknown age, NaN, leaves the two formulas that don't ask for it. */
export function getAvgBMR(...body: [...Body, bodyFat: number]): BmrEstimate {
  const [genderIndex, weight, height, age] = body
  const byLeanMass = getKatchMcArdleBMR(...body) + getAragonBMR(...body)
  // This has to return before the formulas by age run, as their NaN would spoil the whole mean.
  if (Number.isNaN(age)) return { bmrAvg: Math.round(byLeanMass / 2) }
  const byAge =
    getRevisedHarrisBenedictBMR(genderIndex, weight, height, age) +
    getMifflinStJeorBMR(genderIndex, weight, height, age)
  // For example, 1854 + 1782 + 1839 + 1720 is 7195, a quarter of which is 1798.75, so 1799.
  return { bmrAvg: Math.round((byAge + byLeanMass) / 4) }
}

const YEAR = 365.24 * 24 * 3600 * 1000

/** Takes the age from the birthday. */
export function reCalculateBMR(
  genderIndex: number | null,
  weight: number,
  height: number,
  birthday: Date | string | number | null | undefined,
  bodyFat: number,
): BmrEstimate {
  // A null passed straight to Date would mean the start of 1970 and give a real age, so a missing
  // birthday becomes NaN instead.
  const age = Math.floor((Date.now() - new Date(birthday ?? NaN).getTime()) / YEAR)
  return getAvgBMR(genderIndex, weight, height, age, bodyFat)
}
