import type { ExerciseResult, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import { average } from '#/model/numberLists'
import { averages, round } from '#/model/rounding'
import type { ProgramDayLift, ProgramWeek } from '#/model/types'
import { isBridgeWeek, isPreparatoryWeek } from '#/model/weekCode'
import { getEstimatedMaxRange } from './estimatedMax'
import { convertExactly } from './loadUnits'
import { readLoggedSet, readUnit } from './loggedSets'

// What a finished session leaves of each lift: its best set, or what the sets were on average.

type Performance = Readonly<Record<string, SetPerformance>>

/** As the lifter logged it. */
interface BestSet {
  weight: string | 0
  reps: string | 1
  rpe: string | 5
  units?: WeightUnit
}

/** The one-rep max that a set points to, which the estimator can't tell for many reps or little effort. */
function estimateSet(set: SetPerformance): number {
  const logged = readLoggedSet(set)
  const { weight, units } = logged
  const reps = logged.reps || 1
  const rpe = logged.rpe || 5
  if (reps <= 12 && rpe >= 6) return getEstimatedMaxRange({ weight, reps, rpe, units })[0]
  const lighter = weight * (1 + (2 * (rpe - 10)) / 100)
  return lighter * (reps + rpe - 10) * 0.0333 + lighter
}

/** The first of equal sets. */
export function findBestSet(performance: Performance): BestSet {
  let best: BestSet = { weight: 0, reps: 1, rpe: 5 }
  let highest = -1
  for (const set of Object.values(performance)) {
    const estimate = convertExactly(estimateSet(set), readUnit(set.units), 'kg')
    if (estimate <= highest) continue
    highest = estimate
    best = { weight: set.weight || 0, reps: set.reps, rpe: set.rpe, units: set.units }
  }
  return best
}

function getAverages(performance: Performance, units: WeightUnit) {
  const sets = Object.values(performance).map(readLoggedSet)
  const weights = sets.map(set => convertExactly(set.weight, set.units, units))
  const hasEffort = Object.values(performance).some(({ rpe }) => !!rpe)
  return {
    amount: round(averages(weights), units === 'kg' ? 0.25 : 1),
    reps: Math.round(average(sets.map(set => set.reps))),
    intensity: hasEffort ? Math.round(average(sets.map(set => set.rpe))) : undefined,
  }
}

/** Ten reps with at most one in reserve are the ten-rep max itself. */
const isTenRepMax = ({ reps, rpe }: SetPerformance) => reps === '10' && (rpe === '0' || rpe === '1')

function getTenRepMaxResult(test: SetPerformance) {
  const { weight, reps, rpe, units } = readLoggedSet(test)
  const [, high] = getEstimatedMaxRange({ weight, reps, rpe: 10 - rpe, units, isAccessory: true })
  const ERM = 5 * Math.floor(Math.floor(high * 0.739) / 5)
  return { amount: test.weight, reps: test.reps, ERM, E10RM: isTenRepMax(test) ? weight : ERM }
}

/** Nothing for a lift without logged sets. */
export function buildExerciseResult({
  lift,
  date,
  week: { blockType },
  isAccessory,
  isTechnique,
  isTimeBased,
}: {
  lift: ProgramDayLift
  date: Date
  week: Partial<Pick<ProgramWeek, 'blockType'>>
  isAccessory: boolean
  isTechnique: boolean
  isTimeBased: boolean
}): ExerciseResult | undefined {
  const { performance = {}, dropset, isCarrying, distance } = lift
  // Cards of several exercises count their sets from 0, all others from 1.
  const first = performance[1] ?? Object.values(performance)[0]
  if (!first) return undefined
  const units = first.units ?? null
  const common = { date, blockType, repType: isTimeBased ? 'seconds' : 'reps' } as const

  if (performance[0]?.is10RMTest) {
    // The last of the three sets is the test.
    const test = performance[2]
    if (!test) return undefined
    const { rpe: intensity, units = null } = test
    return {
      ...common,
      ...getTenRepMaxResult(test),
      type: 'RM10Test',
      units,
      intensityType: 'rir',
      intensity,
    }
  }

  const isLight = isBridgeWeek(blockType) || isPreparatoryWeek(blockType)
  // Whoever lacks the top set has done straight sets.
  const topSet = dropset ? performance[1] : undefined
  if (!isAccessory && (topSet || !isLight)) {
    const { weight, reps, rpe, units = null } = topSet ?? findBestSet(performance)
    const straight = isTechnique ? 'technique' : 'straight'
    return {
      ...common,
      type: topSet ? 'top' : straight,
      amount: weight,
      units,
      reps,
      intensityType: 'rpe',
      intensity: rpe,
      ERM: getEstimatedMaxRange({ weight, reps, rpe, units }),
    }
  }

  const { amount, reps, intensity } = getAverages(performance, readUnit(units))
  if (isCarrying) {
    return { ...common, type: 'carrying', amount, units, intensityType: 'yards', intensity: distance }
  }
  const light = isBridgeWeek(blockType) ? 'bridge' : 'preparatory'
  return {
    ...common,
    type: isLight ? light : 'accessory',
    amount,
    units,
    reps,
    intensityType: isAccessory ? 'rir' : 'rpe',
    intensity,
  }
}

const getMax = ({ ERM, units }: ExerciseResult): number =>
  convertExactly((Array.isArray(ERM) ? ERM[0] : ERM) ?? 0, readUnit(units), 'kg')
const getLoad = ({ amount, units }: ExerciseResult): number =>
  convertExactly(Number(amount) || 0, readUnit(units), 'kg')

/** The result that stays when an exercise was done twice in a session: the higher max, else the heavier load. */
export const findBetterResult = (one: ExerciseResult, other: ExerciseResult): ExerciseResult =>
  (getMax(other) - getMax(one) || getLoad(other) - getLoad(one)) > 0 ? other : one
