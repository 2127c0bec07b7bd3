import { ModernizedRPEChart } from '#/data/rpeChart'
import { convertExactly } from '#/engine/loadUnits'
import { getExerciseUnit, getWeightIncrement } from '#/engine/loggedSets'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import { round } from '#/model/rounding'

// What the demo lifter can lift. The same in every run.

let seed = 7
const random = (): number => (seed = (seed * 48271) % 2147483647) / 2147483647
export const pick = <Choice>(...choices: readonly Choice[]): Choice =>
  choices[Math.floor(random() * choices.length)]!

const GAIN_A_WEEK = 0.003
/** Weeks without any gain. */
const STALL = { from: 22, length: 9 }
/** In kilograms, of exercises without a stored max, by the letters of their code. */
const OTHER_MAXES: Readonly<Record<string, number>> = {
  SQ: 140,
  BN: 80,
  DL: 170,
  QD: 70,
  HM: 80,
  LT: 75,
  CL: 100,
  SH: 25,
}
const OTHER_MAX = 45

/** In kilograms, from when they met the exercise: later maxes follow from what they lift. */
const firstMaxes = new Map<string, number>()

function getFirstMax({ exerciseShortcode = '', max, rm10 }: ExerciseSettings): number {
  const stored = max ?? (rm10 && { ...rm10, amount: 1.3 * rm10.amount })
  const first = stored?.amount
    ? convertExactly(stored.amount, stored.units, 'kg')
    : (OTHER_MAXES[exerciseShortcode.slice(0, 2)] ?? OTHER_MAX)
  if (!firstMaxes.has(exerciseShortcode)) firstMaxes.set(exerciseShortcode, first)
  return firstMaxes.get(exerciseShortcode)!
}

export interface Shape {
  /** Weeks of training behind them. */
  weeks: number
  /** The share of their strength that they have today. */
  form: number
}

/** A load in the exercise's unit for reps at an RPE. */
export function chooseLoad(
  exercise: ExerciseSettings,
  [reps, rpe]: readonly [reps: number, rpe: number],
  { weeks, form }: Shape,
): Pick<SetPerformance, 'weight' | 'units' | 'usingBodyweight'> {
  const units = getExerciseUnit(exercise)
  if (exercise.isBodyweight) return { weight: '0', units, usingBodyweight: true }
  const growing = weeks - Math.min(Math.max(weeks - STALL.from, 0), STALL.length)
  const max = convertExactly(getFirstMax(exercise), 'kg', units) * (1 + GAIN_A_WEEK * growing) * form
  const percent = ModernizedRPEChart[reps]?.[rpe] ?? 60
  return { weight: `${round((max * percent) / 100, getWeightIncrement(exercise))}`, units }
}
