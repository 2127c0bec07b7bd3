/*
 * Adds the lifter's benchmark top sets to the entries of a day in a hypertrophy or strength week.
 * The first letter of the week's code decides whether anything happens, then each entry is matched
 * by its slot and by the benchmark settings of its exercise. Entries that don't qualify come back
 * as they are, and changed ones are copies, so the input stays intact.
 */
import type { BenchmarkSettings, ExerciseSettings } from '#/model/exerciseTypes'
import type { LiftExercise } from '#/model/types'

type ExerciseDocuments = Readonly<Record<string, Pick<ExerciseSettings, 'benchmark'> | null | undefined>>

const FULL_NAMES: Readonly<Record<string, string>> = {
  H: 'hypertrophy',
  S: 'strength',
  P: 'peaking',
  F: 'peaking',
  B: 'bridge',
  R: 'preparatory',
}

/** A week's code taken apart; a preparatory week stands for itself here, not for the block behind it. */
function getBlockTypeInfo(code: string | null | undefined) {
  // "H42_1" gives block H, length 4, week 2 and version 1. When the third character is T, the week
  // is the character after it.
  return {
    blockPeriodization: code?.[0],
    blockLength: code?.[1],
    blockWeek: code?.[2] === 'T' ? code[3] : code?.[2],
    blockVersion: code?.slice(-1),
    fullName: FULL_NAMES[code?.[0] ?? ''] ?? '',
  }
}

/** Only these slots, all of the older engine, open with benchmark sets. */
const BENCHMARK_SLOTS = ['A', 'B', 'C', 'D']

type Entry = { exercise?: LiftExercise; benchmarkTopSetSettings?: string[] } | readonly unknown[]

function maybeAmendExerciseWithBenchmarks<T extends Entry>({
  slotType,
  benchmarkSetting,
  currentBlock,
  dayProgrammedExercise,
}: {
  slotType: string | undefined
  benchmarkSetting: Partial<BenchmarkSettings> | null | undefined
  currentBlock: string
  dayProgrammedExercise: T
}): T {
  const pair = benchmarkSetting?.[currentBlock as keyof BenchmarkSettings]
  if (!pair?.first || !slotType || !BENCHMARK_SLOTS.includes(slotType)) return dayProgrammedExercise
  // A pair without a second set gives a list of one, so readers can go by the length.
  const benchmarkTopSetSettings = pair.second ? [pair.first, pair.second] : [pair.first]
  return { ...dayProgrammedExercise, benchmarkTopSetSettings }
}

/** Marks the lifts of a hypertrophy or strength week that open with benchmark sets. */
export function getBenchmarks<T extends Entry>({
  dayProgramming,
  blockType,
  exercisesWithSettings,
}: {
  dayProgramming: T[]
  blockType: string | null | undefined
  exercisesWithSettings: ExerciseDocuments | null | undefined
}): T[] {
  const { fullName } = getBlockTypeInfo(blockType)
  // The full name also serves as the key into the benchmark settings below, so both names must
  // match the keys of BenchmarkSettings.
  if (fullName !== 'hypertrophy' && fullName !== 'strength') return dayProgramming
  return dayProgramming.map(entry => {
    // Accessories done together arrive as an array, which has no exercise key, and so pass through
    // unmarked.
    const exercise = 'exercise' in entry ? entry.exercise : undefined
    return maybeAmendExerciseWithBenchmarks({
      slotType: exercise?.type,
      benchmarkSetting: exercisesWithSettings?.[exercise?.exerciseShortcode ?? '']?.benchmark,
      currentBlock: fullName,
      dayProgrammedExercise: entry,
    })
  })
}
