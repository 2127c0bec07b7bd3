/*
 * Holds the benchmark options, the rules for combining two of them, and the defaults for each
 * block. A pair takes two forms: records use null for no benchmark, while the screen uses the code
 * "NONE" so that it can be listed and selected. `readChoice` goes from the record to the screen
 * and `readCode` goes back, one code at a time.
 */
import { findExercise } from '#/data/exercises/catalogue'
import type { BenchmarkPair, BenchmarkSetting, BenchmarkSettings } from '#/model/exerciseTypes'
import type { Option } from '#/ui/menus/OptionSheet'

type BenchmarkBlock = keyof BenchmarkSettings

const NONE = 'NONE'

/**
 * The keys are the codes that get stored, so a changed key no longer matches existing records; the
 * titles can change freely.
 */
const texts = {
  AMRAP: { title: 'AMRAP', description: 'As many reps as possible' },
  '1@7': { title: 'x 1 rep @7 RPE', description: 'Light to moderate single' },
  '1@8': { title: 'x 1 rep @8 RPE', description: 'Semi-heavy single' },
  '3@8': { title: 'x 3 reps @8 RPE', description: 'An approachable triple' },
  '3@9': { title: 'x 3 reps @9 RPE', description: 'A very heavy triple' },
  '5@8': { title: 'x 5 reps @8 RPE', description: 'Semi-heavy set of five' },
  '5@9': { title: 'x 5 reps @9 RPE', description: 'A very heavy set of five' },
  [NONE]: { title: 'NONE' },
}
type Code = keyof typeof texts

export interface BenchmarkOption extends Option {
  benchmark: BenchmarkSetting
}

const options = (...codes: Code[]): readonly BenchmarkOption[] =>
  codes.map(benchmark => ({ benchmark, ...texts[benchmark] }))

/**
 * The chip shows the first four of each list before "See all", so the order decides what is seen
 * at once. Singles can only come first and AMRAP only second.
 */
export const firstBenchmarkData = options('1@7', '1@8', '3@8', '3@9', '5@8', '5@9', NONE)
export const secondBenchmarkData = options('AMRAP', '3@8', '3@9', '5@8', '5@9', NONE)

/** What can follow a first benchmark. */
const validSecondBenchmarks: Record<BenchmarkSetting, readonly Code[]> = {
  '1@7': ['AMRAP', '3@8', '3@9', '5@8', '5@9', NONE],
  '1@8': ['AMRAP', '3@8', '3@9', '5@8', '5@9', NONE],
  '3@8': ['AMRAP', '5@8', '5@9', NONE],
  '3@9': ['AMRAP', '5@8', '5@9', NONE],
  '5@8': ['AMRAP', '5@9', NONE],
  '5@9': ['AMRAP', NONE],
  [NONE]: [NONE],
}

/**
 * After a triple no other triple can follow, and after 5@8 only 5@9, AMRAP or none. Without a
 * first benchmark there can't be a second. A first code that the table doesn't know allows
 * nothing.
 */
export const canFollow = (first: BenchmarkSetting, second: BenchmarkSetting): boolean =>
  !!validSecondBenchmarks[first]?.some(code => code === second)

const defaultBenchmarks: Record<BenchmarkBlock, BenchmarkPair> = {
  hypertrophy: { first: '5@8', second: null },
  strength: { first: '1@8', second: null },
}

/** Whether the exercise has benchmark sets at all. */
export const hasBenchmarks = (benchmarks: Partial<BenchmarkSettings> | null | undefined): boolean =>
  !!(benchmarks?.hypertrophy?.first || benchmarks?.strength?.first)

/** What an exercise gets when its benchmark sets are switched on. */
export function getUsualBenchmarks(shortcode: string): BenchmarkSettings {
  // An exercise that the catalogue doesn't know, or whose entry has no first benchmark in either
  // block, gets the defaults. The result is the shared object and not a copy, so callers mustn't
  // change it.
  const usual = findExercise(shortcode)?.benchmark
  return usual && hasBenchmarks(usual) ? usual : defaultBenchmarks
}

/**
 * Both blocks below hold this same object, so a change to one would show in the other.
 */
const nothing: BenchmarkPair = { first: null, second: null }
export const noBenchmarks: BenchmarkSettings = { hypertrophy: nothing, strength: nothing }

export const isValidBenchmarkBlock = (block: string | undefined): block is BenchmarkBlock =>
  block === 'strength' || block === 'hypertrophy'

/** What is chosen on the screen, where no benchmark has a code, too. */
interface Choice {
  first: BenchmarkSetting
  second: BenchmarkSetting
}

/**
 * Null and missing count alike: the first falls back to the block's default, the second to "NONE".
 * A stored first 3@9 without a second gives 3@9 and "NONE".
 */
export const readChoice = (block: BenchmarkBlock, stored: Partial<BenchmarkPair> = {}): Choice => ({
  first: stored.first ?? defaultBenchmarks[block].first ?? NONE,
  second: stored.second ?? NONE,
})

/** The second benchmark goes when it can't follow the new first one. */
export const chooseFirst = (first: BenchmarkSetting, { second }: Choice): Choice => ({
  first,
  second: canFollow(first, second) ? second : NONE,
})

/** As the exercise's record holds it. */
export const readCode = (code: BenchmarkSetting) => (code === NONE ? null : code)
