/*
 * Times the prescription of one training day and the loading of the tables, and prints a line for
 * each. Both halves go through the same stopwatch and report medians, so a stray pause counts for
 * little, with the first use given apart. The day is computed from made-up data in this process,
 * while the tables are bundled once and then compiled and run anew for every measurement.
 */
import { createRequire } from 'node:module'
import { Script } from 'node:vm'
import { DAY } from '#/model/dates'
import type { SetPerformance } from '#/model/exerciseTypes'
import { createDay, createExercise, prescribeDay, type LifterData } from '#/engine/testing'

// How long the engine takes for a training day, and what its tables cost the start of the app.

const getMedian = (times: readonly number[]): number => times.toSorted((a, b) => a - b)[times.length >> 1]!
const inMilliseconds = (time: number): string => `${time.toPrecision(2)} ms`

/**
 * Fits synchronous work only: a promise would be timed up to its return, not to its end.
 */
function measure(work: () => unknown): number {
  const start = performance.now()
  work()
  return performance.now() - start
}

const topSet: SetPerformance = { orvaneSetType: 'topSet', weight: '170', reps: '3', rpe: '8', units: 'kg' }
const SLOTS = [
  { movement: 'SQ', type: '1', exerciseShortcode: 'SQ0', sets: 5, performance: { '1': topSet } },
  { movement: 'BN', type: '1', exerciseShortcode: 'BN0', sets: 5 },
  { movement: 'BN', type: '2', exerciseShortcode: 'BN47', sets: 4 },
  { movement: 'DL', type: '2', exerciseShortcode: 'DL14', sets: 4 },
  { movement: 'UB', type: '11', exerciseShortcode: 'LT18', sets: 3 },
  { movement: 'TR', type: '11', exerciseShortcode: 'TR300', sets: 3 },
  { movement: 'BI', type: '21', exerciseShortcode: 'BI162', sets: 3 },
  { movement: 'CO', type: '21', exerciseShortcode: 'AB154', sets: 3 },
] as const

/** A lifter who has trained for a year: about four hundred logged sets of each exercise. */
function createLifter(): LifterData {
  // Newest first and 0.9 days apart: index 399 lies about 359 days back at 160.05 kg. Indexes 0,
  // 4, 8 and so on are top sets.
  const yearOfSets = Array.from({ length: 400 }, (_, index) => ({
    date: new Date(Date.now() - index * 0.9 * DAY).toISOString().slice(0, 10),
    weightKG: 180 - index / 20,
    weightLB: 395 - index / 10,
    orvaneSetType: index % 4 ? ('workSet' as const) : ('topSet' as const),
  }))
  const forEachExercise = <T>(create: (shortcode: string) => T) =>
    Object.fromEntries(SLOTS.map(({ exerciseShortcode: code }) => [code, create(code)]))
  // Every exercise shares the one array of sets, so a change made through one would show in all.
  return {
    exercises: forEachExercise(code => createExercise(code, { amount: 180, units: 'kg' })),
    maxRecords: forEachExercise(() => yearOfSets),
    slotPreferences: {
      SQ1: { sets: 4, volume: { orvaneWorkSets: { wsRepPreference: true, wsRepPreferenceIndex: 1 } } },
      BN1: { volume: { orvaneTopSets: { tsPreferenceIsActive: true, tsIsUsed: false } } },
    },
  }
}

function measureDay(): string {
  const day = createDay('S42_1', SLOTS)
  const lifter = createLifter()
  const prescribe = () => prescribeDay(day, lifter)
  // Has to come before the repeats: work done only once falls into this time and stays out of the
  // median.
  const firstUse = measure(prescribe)
  const median = getMedian(Array.from({ length: 2000 }, () => measure(prescribe)))
  return `a whole day's prescription: ${inMilliseconds(median)} (first use ${inMilliseconds(firstUse)})`
}

/** The tables as one script, the way an app's bundle holds them. The bundler comes with tsx. */
function bundleTables(): string {
  const { resolve } = createRequire(import.meta.url)
  // Looks for esbuild from where tsx lies, so it need not be resolvable from here.
  const { buildSync } = createRequire(resolve('tsx'))('esbuild') as typeof import('esbuild')
  // The iife format puts the exports in a global named tables, which the timed script then names
  // as its last expression to hand them back.
  const options = { bundle: true, write: false, minify: true, format: 'iife', globalName: 'tables' } as const
  return buildSync({ ...options, entryPoints: [resolve('./tables.ts')] }).outputFiles[0]!.text
}

function measureTables(): string {
  const code = bundleTables()
  const runs = Array.from({ length: 31 }, (_, run) => {
    let tables: typeof import('./tables') | undefined
    // A new text each time, or the compiled script would be reused.
    const loading = measure(() => (tables = new Script(`${code};tables//${run}`).runInThisContext()))
    const found: unknown[] = []
    // The script has just been evaluated anew, so tables built on demand are built again in each
    // run.
    const firstUse = measure(() => found.push(...(tables?.lookUpEach() ?? [])))
    if (found.length === 0 || found.includes(undefined)) throw new Error('A table lacks what was looked up.')
    return { loading, firstUse }
  })
  const loading = getMedian(runs.map(run => run.loading))
  const firstUse = getMedian(runs.map(run => run.firstUse))
  return `loading the tables: ${inMilliseconds(loading)} (first look-up in each, together ${inMilliseconds(firstUse)})`
}

console.log(measureDay())
console.log(measureTables())
