/*
 * Builds the table of weekly chart values from a compact list instead of storing every row in
 * full. Each line of the list covers several block types, versions and periodizations; listRows
 * expands it into one key and one row maker per combination. When a row is made, createRow joins
 * the listed intensities with a volume pattern scaled by version and with the newer engine's
 * series. The bridge row is written out by hand and also exported, because bridge weeks are scaled
 * from it directly.
 */
import { deepFreeze, lazyTable } from '#/model/table'

/**
 * Position 0 is the block's first week.
 */
type Series = readonly number[]

/** The weekly chart values of one block variant; every series holds one number per week of the block. */
export type CycleGraphRow = {
  /**
   * Not a reliable copy of the key: all peaking versions are named with version 1, so P4_3_Linear
   * holds a row called P4_1_Linear.
   */
  readonly block: string
  /** The weekly squat sessions that the row serves. */
  readonly SQFrequency: readonly number[]
  /**
   * The pattern after scaling by version, cut to the block's length; this is the one that the
   * older engine's chart reads. The plain volume next to it stays unscaled and can run one week
   * longer.
   */
  readonly exactVolume: Series
  readonly volume: Series
  readonly SQIntNew: Series
  readonly BNIntNew: Series
  readonly DLIntNew: Series
  readonly SQInt: Series
  readonly BNInt: Series
  readonly DLInt: Series
  readonly exactIntensityOrvane?: Series
  readonly SQVolNewOrvane?: Series
  readonly BNVolNewOrvane?: Series
  readonly DLVolNewOrvane?: Series
}

/**
 * Just the types whose rows are generated; preparatory blocks borrow rows, and the bridge has its
 * own.
 */
type BlockLetter = 'W' | 'H' | 'S' | 'P'

/**
 * The words become the last part of a key and must match the periodization in a lift's landmarks,
 * from which getMacroCycleData builds the same key.
 */
const PERIODIZATIONS = { L: 'Linear', A: 'Alternating', U: 'Undulating' } as const
type PeriodizationLetter = keyof typeof PERIODIZATIONS

/**
 * Every row serves all of these, and getMacroCycleData brings a frequency of 0 up to 1 and a
 * higher one down to 5 before it searches.
 */
const FREQUENCIES = [1, 2, 3, 4, 5]

/** Newer engine: one intensity and one volume series for each block type and length. */
const NEWER_ENGINE: Record<BlockLetter, Record<number, { intensity: Series; volume: Series }>> = {
  W: {
    4: { intensity: [3.5, 4, 4.5, 5], volume: [4.5, 5, 5.5, 6] },
    5: { intensity: [3.5, 4, 4.5, 5, 5.5], volume: [4.5, 5, 5.5, 6, 6.5] },
  },
  H: {
    4: { intensity: [4, 4.5, 5, 5.5], volume: [4, 4.5, 5, 5.5] },
    5: { intensity: [4, 4.5, 5, 5.5, 6], volume: [4, 4.5, 5, 5.5, 6] },
  },
  S: {
    4: { intensity: [4.5, 5, 5.5, 6], volume: [3.5, 4, 4.5, 5] },
    5: { intensity: [4.5, 5, 5.5, 6, 6.5], volume: [3.5, 4, 4.5, 5, 5.5] },
  },
  P: {
    3: { intensity: [5, 6, 4], volume: [3, 4, 5] },
    4: { intensity: [5, 5.5, 6, 4], volume: [3, 4, 5, 2.5] },
    5: { intensity: [5, 5.5, 6, 6.5, 4], volume: [3, 4, 5, 6, 2.5] },
  },
}

/** Older engine: how far a version scales the weekly volume pattern of its block. */
const VOLUME_SCALE: Record<BlockLetter, readonly number[]> = {
  W: [1.15, 1.2, 1.05, 1.1],
  H: [1.15, 1.2, 1.05, 1.1],
  S: [1, 0.95, 0.9, 0.85],
  P: [0.8, 0.8, 0.8],
}

/**
 * Older engine: block types, weeks, versions, periodizations, then the weekly intensities of squat and
 * deadlift, first on the charted scale and then on the one about twice as large.
 */
// prettier-ignore
const INTENSITIES: readonly (readonly [string, number, string, string, Series, Series, Series, Series])[] = [
  ['WH', 4, '12',  'L',   [3.2, 3.4, 3.6, 3],        [3.5, 3.7, 3.9, 3.3],      [6.4, 6.8, 7.2, 6],        [7, 7.4, 7.8, 6.6]],
  ['WH', 4, '12',  'A',   [3.4, 3.2, 3.6, 3],        [3.6, 3.9, 3.5, 3.3],      [6.8, 6.4, 7.2, 6],        [7.2, 7.8, 7, 6.6]],
  ['WH', 4, '12',  'U',   [2.9, 3.4, 3.6, 3],        [3.7, 3.4, 3.9, 3.3],      [5.8, 6.9, 7.2, 6],        [7.4, 6.7, 7.8, 6.6]],
  ['WH', 5, '12',  'L',   [3, 3.2, 3.4, 3.6, 3],     [3.2, 3.5, 3.7, 3.9, 3.3], [6, 6.4, 6.8, 7.2, 6],     [6.4, 7, 7.4, 7.8, 6.6]],
  ['WH', 5, '12',  'AU',  [3.3, 3.4, 3.2, 3.6, 3],   [3.6, 3.4, 3.9, 3.5, 3.3], [6.6, 6.8, 6.4, 7.2, 6],   [7.2, 6.8, 7.8, 7, 6.6]],
  ['WH', 4, '34',  'L',   [3.5, 3.7, 3.9, 3.3],      [3.8, 4, 4.2, 3.6],        [7, 7.4, 7.8, 6.6],        [7.6, 8, 8.4, 7.2]],
  ['WH', 4, '34',  'A',   [3.7, 3.5, 3.9, 3.3],      [3.9, 4.2, 3.8, 3.6],      [7.4, 7, 7.8, 6.6],        [7.8, 8.4, 7.6, 7.2]],
  ['WH', 4, '34',  'U',   [3.2, 3.8, 3.9, 3.3],      [4, 3.6, 4.2, 3.6],        [6.4, 7.5, 7.8, 6.6],      [8, 7.3, 8.4, 7.2]],
  ['WH', 5, '34',  'L',   [3.3, 3.5, 3.7, 3.9, 3.3], [3.5, 3.8, 4, 4.2, 3.6],   [6.6, 7, 7.4, 7.8, 6.6],   [7, 7.6, 8, 8.4, 7.2]],
  ['WH', 5, '34',  'AU',  [3.6, 3.7, 3.5, 3.9, 3.3], [3.9, 3.7, 4.2, 3.8, 3.6], [7.2, 7.4, 7, 7.8, 6.6],   [7.8, 7.4, 8.4, 7.6, 7.2]],
  ['S',  4, '1',   'L',   [3.7, 3.9, 4.1, 3.5],      [3.9, 4.1, 4.3, 3.7],      [7.4, 7.8, 8.2, 7],        [7.8, 8.2, 8.6, 7.4]],
  ['S',  4, '1',   'A',   [3.9, 3.7, 4.1, 3.5],      [4, 4.3, 3.9, 3.7],        [7.8, 7.4, 8.2, 7],        [8, 8.6, 7.8, 7.4]],
  ['S',  4, '1',   'U',   [3.4, 4, 4.1, 3.5],        [4.1, 3.8, 4.3, 3.7],      [6.8, 7.9, 8.2, 7],        [8.2, 7.5, 8.6, 7.4]],
  ['S',  5, '1',   'L',   [3.5, 3.7, 3.9, 4.1, 3.5], [3.6, 3.9, 4.1, 4.3, 3.7], [7, 7.4, 7.8, 8.2, 7],     [7.2, 7.8, 8.2, 8.6, 7.4]],
  ['S',  5, '1',   'AU',  [3.8, 3.9, 3.7, 4.1, 3.5], [4, 3.8, 4.3, 3.9, 3.7],   [7.6, 7.8, 7.4, 8.2, 7],   [8, 7.6, 8.6, 7.8, 7.4]],
  ['S',  4, '2',   'L',   [3.8, 4, 4.2, 3.6],        [4, 4.2, 4.4, 3.8],        [7.6, 8, 8.4, 7.2],        [8, 8.4, 8.8, 7.6]],
  ['S',  4, '2',   'A',   [4, 3.8, 4.2, 3.6],        [4.1, 4.4, 4, 3.8],        [8, 7.6, 8.4, 7.2],        [8.2, 8.8, 8, 7.6]],
  ['S',  4, '2',   'U',   [3.5, 4, 4.2, 3.6],        [4.2, 3.8, 4.4, 3.8],      [7, 8.1, 8.4, 7.2],        [8.4, 7.7, 8.8, 7.6]],
  ['S',  5, '2',   'L',   [3.6, 3.8, 4, 4.2, 3.6],   [3.7, 4, 4.2, 4.4, 3.8],   [7.2, 7.6, 8, 8.4, 7.2],   [7.4, 8, 8.4, 8.8, 7.6]],
  ['S',  5, '2',   'AU',  [3.9, 4, 3.8, 4.2, 3.6],   [4.1, 3.9, 4.4, 4, 3.8],   [7.8, 8, 7.6, 8.4, 7.2],   [8.2, 7.8, 8.8, 8, 7.6]],
  ['S',  4, '3',   'L',   [4, 4.2, 4.4, 3.8],        [4.2, 4.4, 4.6, 4],        [7.9, 8.3, 8.7, 7.5],      [8.3, 8.7, 9.1, 7.9]],
  ['S',  4, '3',   'A',   [4.2, 4, 4.4, 3.8],        [4.2, 4.6, 4.2, 4],        [8.3, 7.9, 8.7, 7.5],      [8.5, 9.1, 8.3, 7.9]],
  ['S',  4, '3',   'U',   [3.6, 4.2, 4.4, 3.8],      [4.4, 4, 4.6, 4],          [7.3, 8.4, 8.7, 7.5],      [8.7, 8, 9.1, 7.9]],
  ['S',  5, '3',   'L',   [3.8, 4, 4.2, 4.4, 3.8],   [3.8, 4.2, 4.4, 4.6, 4],   [7.5, 7.9, 8.3, 8.7, 7.5], [7.7, 8.3, 8.7, 9.1, 7.9]],
  ['S',  5, '3',   'AU',  [4, 4.2, 4, 4.4, 3.8],     [4.2, 4, 4.6, 4.2, 4],     [8.1, 8.3, 7.9, 8.7, 7.5], [8.5, 8.1, 9.1, 8.3, 7.9]],
  ['S',  4, '4',   'L',   [4.1, 4.3, 4.5, 3.9],      [4.3, 4.5, 4.7, 4.1],      [8.2, 8.6, 9, 7.8],        [8.6, 9, 9.4, 8.2]],
  ['S',  4, '4',   'A',   [4.3, 4.1, 4.5, 3.9],      [4.4, 4.7, 4.3, 4.1],      [8.6, 8.2, 9, 7.8],        [8.8, 9.4, 8.6, 8.2]],
  ['S',  4, '4',   'U',   [3.8, 4.4, 4.5, 3.9],      [4.5, 4.2, 4.7, 4.1],      [7.6, 8.7, 9, 7.8],        [9, 8.3, 9.4, 8.2]],
  ['S',  5, '4',   'L',   [3.9, 4.1, 4.3, 4.5, 3.9], [4, 4.3, 4.5, 4.7, 4.1],   [7.8, 8.2, 8.6, 9, 7.8],   [8, 8.6, 9, 9.4, 8.2]],
  ['S',  5, '4',   'AU',  [4.2, 4.3, 4.1, 4.5, 3.9], [4.4, 4.2, 4.7, 4.3, 4.1], [8.4, 8.6, 8.2, 9, 7.8],   [8.8, 8.4, 9.4, 8.6, 8.2]],
  ['P',  4, '123', 'L',   [4.5, 4.7, 4.8, 4],        [4.5, 4.8, 4.2, 4],        [9, 9.4, 9.6, 8],          [9, 9.5, 8.5, 8]],
  ['P',  4, '123', 'AU',  [4.6, 4.4, 4.8, 4],        [4.2, 4.8, 4.2, 4],        [9.2, 8.8, 9.6, 8],        [8.4, 9.5, 8.5, 8]],
  ['P',  5, '123', 'L',   [4.4, 4.5, 4.7, 4.8, 4],   [4.4, 4.5, 4.8, 4.2, 4],   [8.8, 9, 9.4, 9.6, 8],     [8.8, 9, 9.5, 8.5, 8]],
  ['P',  5, '123', 'AU',  [4.4, 4.6, 4.4, 4.8, 4],   [4.5, 4.1, 4.8, 4.2, 4],   [8.8, 9.2, 8.8, 9.6, 8],   [9, 8.2, 9.5, 8.5, 8]],
  ['P',  3, '123', 'LAU', [4.6, 4.8, 4],             [4.8, 4.6, 4],             [9.1, 9.5, 8],             [9.5, 9.1, 8]],
]

/**
 * Gives the unscaled weekly volume, which climbs towards a light last week in W and H blocks and
 * falls from the start in S and P blocks.
 */
function volumePattern(type: BlockLetter, weeks: number, periodization: PeriodizationLetter): Series {
  if (type === 'W' || type === 'H') return weeks === 4 ? [2, 3, 4, 1] : [2, 3, 4, 5, 1]
  if (weeks === 3) return [3.5, 2.5, 1]
  // A four-week undulating block starts as high as a five-week one and leaves out its last week.
  return weeks === 4 && periodization !== 'U' ? [4, 3, 2, 1] : [5, 4, 3, 2, 1]
}

/**
 * Turns the pattern into charted volume. H5_4 scales [2, 3, 4, 5, 1] by 1.1 to [2.2, 3.3, 4.4,
 * 5.5, 1.1].
 */
function relativeVolume(type: BlockLetter, weeks: number, version: number, pattern: Series): Series {
  // Three-week blocks have fixed values because one factor can't produce them: 3.5 and 2.5 times
  // 0.8 give 2.8 and 2, but the last week is 1.5 rather than 0.8.
  if (weeks === 3) return [2.8, 2, 1.5]
  // Versions count from 1 and the list from 0. A version without an entry would leave the pattern
  // unscaled.
  const scale = VOLUME_SCALE[type][version - 1] ?? 1
  // The cut matters for four-week undulating S and P blocks, whose pattern has five values: S4_1
  // keeps [5, 4, 3, 2]. Rounding to hundredths removes floating-point remainders from the
  // products.
  return pattern.slice(0, weeks).map(volume => Math.round(volume * scale * 100) / 100)
}

/**
 * Bench has no intensities of its own in the list. It repeats the squat's, with the first two
 * weeks exchanged on request: [3.2, 3.8, 3.9, 3.3] becomes [3.8, 3.2, 3.9, 3.3]. Without the
 * exchange both lifts share the same array, so neither may be changed in place.
 */
function benchSeries(squat: Series, exchanged: boolean): Series {
  const [first = 0, second = 0, ...rest] = squat
  return exchanged ? [second, first, ...rest] : squat
}

/**
 * Takes one combination and the list line it came from. The line's types, versions and
 * periodizations are skipped in the destructuring because the caller has already picked one of
 * each.
 */
function createRow(
  type: BlockLetter,
  version: string,
  periodization: PeriodizationLetter,
  [, weeks, , , squat, deadlift, squatLarge, deadliftLarge]: (typeof INTENSITIES)[number],
): CycleGraphRow {
  const pattern = volumePattern(type, weeks, periodization)
  // One volume series serves all three lifts, so the chart's total for the newer engine is three
  // times a single lift's value.
  const newer = NEWER_ENGINE[type][weeks]
  // Applies to four-week undulating W, H and S blocks; five-week ones and peaking keep the squat's
  // order for bench.
  const exchanged = type !== 'P' && weeks === 4 && periodization === 'U'
  return {
    block: `${type}${weeks}_${type === 'P' ? 1 : version}_${PERIODIZATIONS[periodization]}`,
    SQFrequency: FREQUENCIES,
    exactVolume: relativeVolume(type, weeks, Number(version), pattern),
    volume: pattern,
    SQIntNew: squat,
    BNIntNew: benchSeries(squat, exchanged),
    DLIntNew: deadlift,
    SQInt: squatLarge,
    BNInt: benchSeries(squatLarge, exchanged),
    DLInt: deadliftLarge,
    exactIntensityOrvane: newer?.intensity,
    SQVolNewOrvane: newer?.volume,
    BNVolNewOrvane: newer?.volume,
    DLVolNewOrvane: newer?.volume,
  }
}

/**
 * The values come in pairs, so each step lasts two of the eight weeks.
 */
const BRIDGE_INTENSITY: Series = [3.1, 3.1, 3.4, 3.4, 3.6, 3.6, 3.9, 3.9]
/**
 * calculateYValues reads this larger scale for bridge weeks, not the one above, and multiplies it
 * by 0.6 for a single lift or 2 for all. Week 3 therefore draws 6.75 as 4.05 or 13.5.
 */
const BRIDGE_INTENSITY_LARGE: Series = [6.25, 6.25, 6.75, 6.75, 7.25, 7.25, 7.75, 7.75]

/**
 * Here exactVolume holds factors rather than volumes: calculateYValues multiplies a borrowed
 * week's volume by them, so 2 in week 3 is drawn as 2 × 0.7 = 1.4.
 */
export const BRIDGE_ROW: CycleGraphRow = deepFreeze({
  block: 'B8_1_Bridge',
  SQFrequency: FREQUENCIES,
  exactVolume: [0.75, 0.75, 0.7, 0.7, 0.65, 0.65, 0.6, 0.6],
  volume: [],
  SQIntNew: BRIDGE_INTENSITY,
  BNIntNew: BRIDGE_INTENSITY,
  DLIntNew: BRIDGE_INTENSITY,
  SQInt: BRIDGE_INTENSITY_LARGE,
  BNInt: BRIDGE_INTENSITY_LARGE,
  DLInt: BRIDGE_INTENSITY_LARGE,
})

/** How each block variant's row is made, once someone asks for it. */
function listRows() {
  const rows = new Map<string, () => CycleGraphRow>()
  for (const intensities of INTENSITIES) {
    const [types, weeks, versions, periodizations] = intensities
    // Strings are walked letter by letter, as are the versions and periodizations below: the types
    // WH with versions 12 and periodizations AU give 2 × 2 × 2 = 8 keys. The casts only narrow the
    // letters for the compiler, so a wrong letter in the list would not be caught here.
    for (const type of types as Iterable<BlockLetter>) {
      for (const version of versions) {
        for (const letter of periodizations as Iterable<PeriodizationLetter>) {
          // The format must stay in step with getMacroCycleData, which puts the same key together
          // from a week code: S41_2 with Linear looks up S4_2_Linear.
          const key = `${type}${weeks}_${version}_${PERIODIZATIONS[letter]}`
          // Each closure keeps its own combination, since the loop constants are new in every
          // pass. A combination listed twice would silently replace the earlier maker.
          rows.set(key, () => createRow(type, version, letter, intensities))
        }
      }
    }
  }
  // set returns the map itself, so the bridge is added and the whole map returned in one step.
  return rows.set('B8_1_Bridge', () => BRIDGE_ROW)
}

/**
 * The table below takes both its keys and its rows from this map, so the lookup there finds a
 * maker for every key it offers.
 */
const ROWS = listRows()

/**
 * The weekly values of the macrocycle chart by block variant: block type letter, length in weeks, version and
 * periodization, such as "H4_2_Linear".
 */
export const cycleGraphDataUpdate: Readonly<Record<string, readonly CycleGraphRow[]>> = lazyTable(
  [...ROWS.keys()],
  key => [ROWS.get(key)!()],
)
