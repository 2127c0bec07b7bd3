import type { WarmupStyle } from '#/model/exerciseTypes'
import { STANDARD_INDEX } from '#/model/units'
import { roundToFive } from '#/model/rounding'

// The warm-ups of a lift: from the empty bar in a few jumps to its first working set.

/** The ladder is made for the usual bars and collars; others count as nothing here, and in full on the plates. */
const BARS: Readonly<Record<string, number>> = { '45lb': 45, '55lb': 55, '20kg': 20, '25kg': 25 }
const PAIRS_OF_COLLARS: Readonly<Record<string, number>> = {
  '1.25lb each': 2.5,
  '2.5lb each': 5,
  '5lb each': 10,
  '0.75kg each': 1.5,
  '1.25kg each': 2.5,
  '2.5kg each': 5,
}

const THIRDS = [0.3333333333333333, 0.6666666666666666]
const QUARTERS = [0.25, 0.5, 0.75]

interface Load {
  weight: number
  bar: number
  /** The bar with its collars. */
  base: number
}

const share = ({ weight }: Load, ...fractions: number[]) =>
  fractions.map(fraction => roundToFive(fraction * weight))

const atLeastBar = ({ bar }: Load, weights: readonly number[]) => weights.map(weight => Math.max(bar, weight))

const between = (from: number, to: number, steps: readonly number[]) =>
  steps.map(step => roundToFive(from + step * (to - from)))

/** The bar with one pair of the largest plates, then with two, and so on. */
const fullPlates = ({ base }: Load, pair: number, count: number) =>
  Array.from({ length: count }, (_, index) => pair * (index + 1) + base)

const evenSteps = ({ weight, bar, base }: Load) => {
  const top = roundToFive(0.92 * weight)
  return [bar, ...QUARTERS.map(step => roundToFive(bar + step * (top - base))), top]
}

/** How many full pairs come first, for loads of 400 lb and more: one more for each further hundred. */
const countPairs = (weight: number, first: number, step: number, most: number) =>
  Math.min(most, Math.max(0, Math.floor((weight - first) / step) + 1))

function getPoundLadder(load: Load): number[] {
  const { weight, bar, base } = load
  if (weight < 90 + base) return atLeastBar(load, share(load, 0.6, 0.78, 0.92))
  if (weight < 140 + base) return atLeastBar(load, share(load, 0.39, 0.6, 0.78, 0.9))
  if (weight < 205 + base) return evenSteps(load)
  if (weight < 300 + base) return [bar, ...share(load, 0.39, 0.57, 0.69, 0.81, 0.92)]
  const more = countPairs(weight - base, 400, 100, 4)
  const plates = fullPlates(load, 90, 2 + more)
  const top = roundToFive((more ? 0.95 : 0.94) * weight)
  return [...(more ? [] : [bar]), ...plates, ...between(plates.at(-1)!, top, THIRDS), top]
}

/** From 95 kg on the steps are told by the bar alone, without its collars. */
function getKilogramLadder(load: Load): number[] {
  const { weight, bar, base } = load
  if (weight < 50 + base) return atLeastBar(load, share(load, 0.6, 0.78, 0.92))
  if (weight < 70 + base) {
    const [first, ...others] = share(load, 0.39, 0.6, 0.78, 0.9)
    return [Math.max(bar, first!), ...others]
  }
  if (weight < 95 + bar) return evenSteps(load)
  if (weight < 140 + bar) return [bar, ...share(load, 0.39, 0.57, 0.69, 0.81, 0.92)]
  if (weight < 185 + bar) {
    const [start, top] = [50 + base, roundToFive(0.94 * weight)]
    return [bar, start, ...between(start, top, QUARTERS), top]
  }
  const more = countPairs(weight - bar, 230, 45, 3)
  const plates = fullPlates(load, 50, 2 + more)
  const steps = between(plates.at(-1)!, weight, THIRDS)
  return [...(more ? [] : [bar]), ...plates, ...steps, ...share(load, more > 1 ? 0.96 : 0.95)]
}

/** An exercise that comes again in a workout needs only the last two. */
const cutRepeated = (values: number[], repeatedCount: number) =>
  repeatedCount >= 1 ? values.slice(-2) : values

/** `barText` is like "20kg", `collarText` like "2.5kg each". Lightest first. */
export function calculateWarmupWeights(
  unitIndex: number,
  barText: string,
  collarText: string,
  weight: number,
  repeatedCount: number,
): number[] {
  const bar = BARS[barText] ?? 0
  const load = { weight, bar, base: bar + (PAIRS_OF_COLLARS[collarText] ?? 0) }
  const ladder = unitIndex === STANDARD_INDEX ? getPoundLadder(load) : getKilogramLadder(load)
  return cutRepeated(ladder, repeatedCount)
}

/** By warm-up style: how fast the reps fall, and what is left of the working set's from the fourth warm-up on. */
const STYLES: Readonly<Record<string, { divisor: number; getLaterReps: (working: number) => number }>> = {
  'Use Higher Reps': { divisor: 2, getLaterReps: working => working },
  Standard: { divisor: 2, getLaterReps: working => Math.ceil(working / 2) },
  'Use Lower Reps': { divisor: 2.5, getLaterReps: () => 1 },
}

/** The reps of each weight that `calculateWarmupWeights` gives. */
export function calculateWarmupReps(
  maxWarmupReps: number,
  firstWorkingSetReps: number,
  unitIndex: number,
  barText: string,
  collarText: string,
  weight: number,
  repeatedCount: number,
  warmupStyle: WarmupStyle | 'Higher' | 'Lower',
): number[] {
  const style = STYLES[warmupStyle] ?? STYLES[`Use ${warmupStyle} Reps`]
  if (!style) return []
  const { divisor, getLaterReps } = style
  const second = Math.round((maxWarmupReps + firstWorkingSetReps) / divisor)
  const third = Math.round((second + firstWorkingSetReps) / divisor)
  const reps = calculateWarmupWeights(unitIndex, barText, collarText, weight, 0).map(
    (_, index) => [maxWarmupReps, second, third][index] ?? getLaterReps(firstWorkingSetReps),
  )
  // A working set of as many reps as possible has none to halve.
  return cutRepeated(reps, repeatedCount).map(count => Math.max(1, count))
}
