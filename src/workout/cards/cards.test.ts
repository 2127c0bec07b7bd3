/*
 * Pins down the rules and wording behind the cards without drawing anything: which sets count as
 * done, how many reps a bridge lift has left, how planned and logged sets read, when an earlier
 * performance is ignored, and where group headers appear. Most cases are tables of input and
 * expected text. Small builders supply a plain set, so a case names only what differs from it.
 */
import { describe, expect, test } from 'vitest'
import { createSetValue } from '#/engine/testing'
import type { SetPerformance } from '#/model/exerciseTypes'
import type { OrvaneSetGroup } from '#/model/slotTypes'
import type { NewerSetRow } from '#/program/day/useOrvaneSetValues'
import { countCompleted, countRepsLeft } from './cardProgress'
import { ignorePreviousPerformance } from './logParams'
import { getSetHeader, type SetHeaderInput } from './setHeader'
import { describeComboPerformance, describeLoggedSet, describeNewerSet } from './setTexts'

/**
 * Starts from 100 kg for 5 reps at 8 and lets a case replace single fields.
 */
const logged = (fields: Partial<SetPerformance> = {}): SetPerformance => ({
  weight: '100',
  reps: '5',
  rpe: '8',
  units: 'kg',
  ...fields,
})

test('a failed set isn’t done, one without a load is', () => {
  // Set 2 counts although its weight is 0, as a string that isn't empty passes the check for a
  // weight. Set 3 has a weight but no reps, so two of the three are done.
  const performance = {
    1: logged(),
    2: logged({ weight: '0', usingBodyweight: true }),
    3: logged({ reps: '0' }),
  }
  expect(countCompleted({ performance })).toBe(2)
})

test('a bridge’s main lift has reps left until all are done', () => {
  // 30 reps less 12 and 5 leaves 13.
  const lift = { totalReps: 30, isBridge: true, performance: { 1: logged({ reps: '12' }), 2: logged() } }
  expect(countRepsLeft(lift)).toBe(13)
  // An accessory gives undefined and not 0, so that callers can tell a lift without a goal from
  // one that has reached it.
  expect(countRepsLeft({ ...lift, isAccessory: true })).toBeUndefined()
})

// The exercise's units decide how a load reads: a set logged in kg is shown in lb in the first
// case. An empty effort drops out of both texts, and an accessory's effort is labelled RIR with
// its number unchanged.
test.each([
  { set: logged(), units: 'lb', text: '225 lb x 5  @8', combo: '225 x 5 @ 8 RPE' },
  { set: logged({ usingBodyweight: true, rpe: '' }), units: 'kg', text: 'BW x 5 ', combo: 'BW x 5' },
  {
    set: logged({ bands: { mini: 1 }, rpe: '2' }),
    isAccessory: true,
    text: '100 kg x 5  Bands @2 RIR',
    combo: '100 x 5 @ 2 RIR\n+ Bands',
  },
] as const)('a logged set reads $text', ({ set, text, combo, ...exercise }) => {
  // The entries have different keys, so the missing ones are filled in before they are read.
  const { units, isAccessory = false } = { units: undefined, isAccessory: undefined, ...exercise }
  expect(describeLoggedSet(set, { units }, isAccessory)).toBe(text)
  expect(describeComboPerformance(set, { units }, isAccessory)).toBe(combo)
})

describe('a set of the newer engine', () => {
  // Builds a row that isn't active, at 76% and RPE 6, with fixed texts for effort and range.
  const row = (data: OrvaneSetGroup, fields: Partial<NewerSetRow> = {}): NewerSetRow => ({
    set: { set: 1, type: 'workSet', data: { type: 'workSet', rpe: [6], percentage: [0.76], ...data } },
    ...{ isActiveSet: false, sameProtocolAsPreviousSet: false, isUsingPercentageOverride: false },
    ...{ isAboveRpe10: false, rpe: 'RPE 6', range: '~97.5-102.5 kg' },
    expectedPerformance: { reps: [], rpe: [], weight: [], units: 'kg' },
    ...fields,
  })
  const override = { isUsingPercentageOverride: true }
  // Only the active set has its percentage in the title: 0.76 turns "8 reps" into "8 × 76%". An
  // override replaces the RPE with the percentage, unless the set is above RPE 10. Reps of -1 read
  // as AMRAP, and a range of 0 kg is left out.
  test.each([
    { of: row({ reps: [8] }), text: '8 reps | RPE 6 | ~97.5-102.5 kg' },
    { of: row({ reps: [8] }, { isActiveSet: true }), text: '8 × 76% | RPE 6 | ~97.5-102.5 kg' },
    {
      of: row({ reps: [8, 12] }, { isActiveSet: true, ...override }),
      text: '8-12 × 76% | 76% | ~97.5-102.5 kg',
    },
    {
      of: row({ reps: [5] }, { ...override, isAboveRpe10: true, range: null }),
      text: '5 reps | > RPE 10 | ',
    },
    { of: row({ reps: [-1] }, { isActiveSet: true, range: '0 kg' }), text: 'AMRAP to RPE 6 | RPE 6 | ' },
  ])('reads $text', ({ of, text }) => {
    const { title, effort, range } = describeNewerSet(of, undefined)
    // `join` writes null and undefined as nothing, so a missing range leaves the last separator
    // standing.
    expect([title, effort, range].join(' | ')).toBe(text)
  })
})

// The planned range is 4 to 6 reps. An earlier set of 5 lies inside and is used, one of 9 lies
// outside and is ignored. A missing earlier set is ignored too, except for set 1, which has none
// before it. Benchmarks cause it to be ignored even when the reps fit.
test.each([
  { number: 1, previous: undefined, ignored: false },
  { number: 2, previous: '5', ignored: false },
  { number: 3, previous: '9', ignored: true },
  { number: 2, previous: undefined, ignored: true },
  { number: 2, previous: '5', benchmarks: ['5@8', '3@8'], ignored: true },
])('set $number after $previous reps: $ignored', ({ number, previous, benchmarks, ignored }) => {
  const set = previous === undefined ? undefined : { reps: previous }
  expect(ignorePreviousPerformance(number, { reps: [4, 6] }, set, benchmarks)).toBe(ignored)
})

describe('headers of the older engine', () => {
  const straight = [1, 2, 3, 4].map(set => createSetValue({ set }))
  // One top set followed by three drop sets, all marked as having a drop.
  const withDrops = straight.map((set, index) => ({
    ...set,
    type: index ? ('dropSet' as const) : ('topSet' as const),
    hasDrop: true,
  }))
  // `texts` holds one entry per set, with undefined where a set continues the group above. With
  // the AMRAP on the last of four sets, sets 2 and 3 have no header and set 4 opens a new group.
  const cases: (Partial<SetHeaderInput> & { texts: (string | undefined)[] })[] = [
    { texts: ['4 sets x 5 reps'] },
    { lift: { amrap: 'lastSet' }, texts: ['3 sets x 5 reps', undefined, undefined, 'Top Set: 1 set x 5 +'] },
    { lift: { amrap: 'firstSet' }, texts: ['1 set x 5 +', '3 sets x 5 reps'] },
    { sets: withDrops, texts: ['Top Set: 1 set x 5 reps', 'Drop Sets: 3 sets x 5 reps'] },
    {
      exerciseType: 'bridgeMainLift',
      lift: { totalReps: 30, restTime: 90 },
      texts: ['Main Lift: 30 total reps, 5 reps per set, 90 seconds rest'],
    },
    {
      exerciseType: 'specialBridgeMovement',
      exerciseDetails: { primaryCategory: 'JP' },
      lift: { intensity: 0.3 },
      texts: ['Jumping Exercise: 4 x 5 (30% of max)'],
    },
    {
      exerciseType: 'regularAccessory',
      exerciseDetails: { style: 'TUT' },
      sets: [createSetValue({ reps: [30, 45], isPerSide: true })],
      texts: ['1 set x 30-45 seconds per side'],
    },
    { sets: [createSetValue({ reps: [-1], type: 'topSet' })], texts: ['Top Set: 1 set x AMRAP'] },
  ]
  test.each(cases)('$texts', ({ texts, ...input }) => {
    // A case overrides whole fields, so its `lift` or `sets` replaces the default and isn't merged
    // with it.
    const all: SetHeaderInput = {
      ...{ sets: straight, index: 0, lift: {}, exerciseType: 'regularMainLift', exerciseDetails: {} },
      ...input,
    }
    // Asks for the header of each index in turn, as the list does for its rows.
    const headers = all.sets.map((_, index) => {
      const header = getSetHeader({ ...all, index })
      // Filtering first keeps a header without a title from starting with a colon.
      return header && [header.title, header.lines.join(', ')].filter(Boolean).join(': ')
    })
    // Reading past the end of `texts` gives undefined, so a case may stop at its last header.
    expect(headers).toEqual(all.sets.map((_, index) => texts[index]))
  })
})
