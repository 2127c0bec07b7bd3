import type { BenchmarkSetting, SetPerformance } from '#/model/exerciseTypes'
import type { EngineLift } from './liftKinds'
import { createEmptyPerformance } from '../loggedSets'
import { ModernizedRPEChart } from '#/data/rpeChart'
import type { SetValue } from './setValue'
import { averagePercentageOf1RM, getSetStresses, sumSetCollectionStresses } from './stress'

// Benchmark sets take the place of a lift's first sets. The sets behind them are counted anew, so that the session
// stays as hard as it was planned.

type ParsedSetting = { reps: 'AMRAP'; RPE?: undefined } | { reps: number; RPE: number }

/** "5@8" is five reps at RPE 8. */
export function parseBenchmarkSetting(
  setting: BenchmarkSetting | null | undefined,
): ParsedSetting | undefined {
  if (setting === 'AMRAP') return { reps: 'AMRAP' }
  const [, reps, RPE] = /^(\d)@(\d)$/.exec(setting ?? '') ?? []
  return reps && RPE ? { reps: Number(reps), RPE: Number(RPE) } : undefined
}

export function generateBenchmarkSetValue({
  baseSetValue,
  benchmarkSetting,
  setNumber,
}: {
  baseSetValue: SetValue
  benchmarkSetting: BenchmarkSetting
  setNumber: number
}): SetValue {
  const parsed = parseBenchmarkSetting(benchmarkSetting)
  const benchmarkSet: SetValue = { ...baseSetValue, set: setNumber, type: 'benchmarkSet' }
  if (parsed?.reps === 'AMRAP') {
    return { ...benchmarkSet, reps: [-1], rpe: [10], intensity: [0.7], percentage: [0.7] }
  }
  const percent = parsed?.RPE && ModernizedRPEChart[parsed.reps]?.[parsed.RPE]
  if (!percent) return { ...baseSetValue, set: setNumber }
  const { reps, RPE } = parsed
  return { ...benchmarkSet, reps: [reps], rpe: [RPE], intensity: [RPE], percentage: [percent / 100] }
}

/** The benchmark sets, and behind them the rest of the plan as drop sets in fractions of the max. */
export function modifySetsWithBenchmarkSettings(
  sets: readonly SetValue[],
  settings: readonly BenchmarkSetting[],
): SetValue[] {
  const [first, second] = sets
  if (!first) return []
  const benchmarkSets = settings
    .slice(0, sets.length)
    .map((benchmarkSetting, index) =>
      generateBenchmarkSetValue({ baseSetValue: first, benchmarkSetting, setNumber: index + 1 }),
    )
  if (benchmarkSets.length === 2 && second) {
    benchmarkSets[1] = { ...benchmarkSets[1]!, performance: second.performance }
  }

  const topReference = (first.type === 'topSet' && averagePercentageOf1RM(first)) || 1
  const dropSets = sets.slice(settings.length).map((set): SetValue => {
    const fraction = averagePercentageOf1RM(set) * (set.hasDrop ? topReference : 1)
    return { ...set, type: 'dropSet', percentage: [fraction], intensity: [fraction], intensityAdj: 0 }
  })
  return [...benchmarkSets, ...dropSets]
}

const withoutSecondSet = (sets: readonly SetValue[]): SetValue[] =>
  sets.filter((_, index) => index !== 1).map((set, index) => ({ ...set, set: index + 1 }))

type PerformanceLookup = (index: number) => SetValue['performance']

/** Lengthens or shortens the candidates until they are about as hard as the plan. */
export function modifySetsWithStressIndex(
  planned: readonly SetValue[],
  candidates: readonly SetValue[],
  findPerformance?: PerformanceLookup,
): SetValue[] {
  const target = sumSetCollectionStresses(planned)?.total
  const stresses = getSetStresses(candidates).map(each => each?.total ?? NaN)
  const last = candidates.at(-1)
  const lastStress = stresses.at(-1)
  let total = stresses.reduce((sum, stress) => sum + stress, 0)
  // Outside the stress tables the plan's own number of sets stands.
  if (target === undefined || Number.isNaN(total) || !last || !lastStress) return [...candidates]

  const sets = [...candidates]
  for (; total < target; total += lastStress) {
    sets.push({ ...last, set: sets.length + 1 })
    stresses.push(lastStress)
  }
  if (findPerformance)
    sets.forEach((set, index) => (sets[index] = { ...set, performance: findPerformance(index) }))

  const benchmarkCount = sets.filter(set => set.type === 'benchmarkSet').length
  let best = { length: sets.length, difference: benchmarkCount < sets.length ? total - target : 0 }
  let difference = total - target
  for (let length = sets.length - 1; length > benchmarkCount; length--) {
    difference -= stresses[length]!
    const gain = Math.abs(best.difference) - Math.abs(difference)
    // Differences fall, so on a tie the one found first is the positive one.
    if (gain > 0) best = { length, difference }
  }

  if (sets[1]?.type === 'benchmarkSet' && best.difference >= 100) {
    return modifySetsWithStressIndex(planned, withoutSecondSet(sets), findPerformance)
  }
  return sets.slice(0, best.length)
}

/** The planned sets of a benchmark lift as the lifter does them. Those that are logged stay in view. */
export function modifySetsWithBenchmarkAndStress(planned: readonly SetValue[], lift: EngineLift): SetValue[] {
  const performance: Readonly<Record<string, SetPerformance | undefined>> = lift.performance ?? {}
  const candidates = modifySetsWithBenchmarkSettings(planned, lift.benchmarkTopSetSettings ?? [])
  const sets = modifySetsWithStressIndex(
    planned,
    candidates,
    index => performance[index + 1] ?? createEmptyPerformance(),
  )
  const last = sets.at(-1)
  for (let set = sets.length + 1; last && performance[set]; set++)
    sets.push({ ...last, set, performance: performance[set]! })
  return sets
}
