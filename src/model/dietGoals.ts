import { convertLbsToKg } from './units'

/** By the index that is stored. */
export const dietGoals = ['lose', 'maintain', 'gain'] as const
type DietGoal = (typeof dietGoals)[number]

export function dietGoalString(index: number): DietGoal {
  const goal = dietGoals[index]
  if (!goal) throw new Error('Invalid diet goal value')
  return goal
}

/** Kilograms. Whoever wants to get no further than this from their weight keeps it. */
const MAINTENANCE_BAND = convertLbsToKg(2)

/** The index of the goal that a goal weight stands for. Both weights are kilograms. */
export function getDietGoalIndex(goalWeight: number, bodyWeight: number): number {
  const difference = goalWeight - bodyWeight
  if (Math.abs(difference) <= MAINTENANCE_BAND) return dietGoals.indexOf('maintain')
  return dietGoals.indexOf(difference > 0 ? 'gain' : 'lose')
}
