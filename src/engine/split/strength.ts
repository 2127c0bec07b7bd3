import { findStandard, type ClassifiedLift, type LiftingStyle } from '#/data/lifterClasses'

// Points and classes that compare lifters of different bodyweight. All weights are in kilograms.

/** Coefficients of the bodyweight's powers, from the constant up. */
type Polynomial = readonly number[]

const DOTS: Record<'male' | 'female', Polynomial> = {
  male: [-307.7507597, 24.09007559, -0.1918759221, 7.391292696e-4, -1.092994339e-6],
  female: [-57.96288, 13.61750324, -0.1126655495, 5.158568201e-4, -1.070561608e-6],
}

const WILKS: Record<'male' | 'female', Polynomial> = {
  male: [-216.0475144, 16.2606339, -0.002388645, -0.00113732, 7.01863e-6, -1.291e-8],
  female: [594.31747775582, -27.23842536447, 0.82112226871, -0.00930733913, 4.731582e-5, -9.054e-8],
}

function points(formula: typeof DOTS, gender: string, total: number, bodyweight: number): number {
  if (gender !== 'male' && gender !== 'female') throw new Error('Invalid gender code')
  // Without a bodyweight the formulas still give a number, a meaningless one.
  if (!(bodyweight > 0)) return 0
  const divisor = formula[gender].reduceRight((sum, coefficient) => sum * bodyweight + coefficient, 0)
  return Math.round((total * 500 * 10) / divisor) / 10
}

export const calculateDOTSScore = (gender: string, total: number, bodyweight: number): number =>
  points(DOTS, gender, total, bodyweight)

export const calculateWilksScore = (gender: string, total: number, bodyweight: number): number =>
  points(WILKS, gender, total, bodyweight)

const CLASS_NAMES = ['Class 4', 'Class 3', 'Class 2', 'Class 1', 'Master', 'Elite', "Int'l Elite"] as const

type StrengthClass = (typeof CLASS_NAMES)[number] | 'Weight class not found'

/** The class that the lifter is on their way to: between two classes' loads, the name of the higher one. */
export function getClassification(
  genderIndex: number,
  bodyweight: number,
  maximum: number,
  type: ClassifiedLift,
  style: LiftingStyle,
): StrengthClass {
  const standard = findStandard(genderIndex, bodyweight, type, style)
  if (!standard) return 'Weight class not found'
  return CLASS_NAMES[standard.classes.findIndex(load => load >= maximum)] ?? "Int'l Elite"
}
