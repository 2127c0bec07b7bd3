/*
 * Checks how a session's sets are ranked and which exercises are ranked at all. Short texts such
 * as "140x3" become stored records, dated before or on a fixed day, and go through `rankSession`
 * as the app's own would. Most cases fill the heaviest sets only; one fills all three collections
 * to compare their worth.
 */
import { expect, test } from 'vitest'
import type { HeaviestSetRecord, SessionVolumeRecord, WeightUnit } from '#/model/exerciseTypes'
import { getExercisesToRank, rankSession } from './awards'

const TODAY = '2026-03-02'

/** "140x3" of a past day, or one of today. */
const readSet = (text: string, date: string, unit: WeightUnit): HeaviestSetRecord => {
  const [weight = '', reps = ''] = text.split('x')
  // The computed key comes after the first spread, so it replaces the weight in the other unit:
  // 140 kg gets 310 lb, which is 308 rounded up to the next 5.
  return {
    ...{ RPE: '8', reps, unit, weightKG: weight, weightLB: weight },
    // Rounded, as it is stored.
    [unit === 'kg' ? 'weightLB' : 'weightKG']: 5 * Math.ceil((Number(weight) * 2.2) / 5),
    ...{ orvaneSetType: 'notOrvane', date, day: 1, week: 1, exerciseIndex: 0, timestamp: new Date(date) },
  }
}

const readSets = (before: string, today: string, unit: WeightUnit = 'kg') => {
  // Splitting an empty text gives one empty string; the filter drops it, so that '' means no sets.
  const [past, present] = [before, today].map(text => text.split(' ').filter(Boolean))
  // Past sets are dated backwards from 28 February: the first one listed is the most recent.
  return [
    ...past!.map((text, index) => readSet(text, `2026-02-${28 - index}`, unit)),
    ...present!.map(text => readSet(text, TODAY, unit)),
  ]
}

const rank = (before: string, today: string, unit?: WeightUnit) =>
  rankSession(
    { SQ0: { heaviest: readSets(before, today, unit), highestEstimatedMaxes: [], highestVolume: [] } },
    TODAY,
  )

/**
 * Ten different weights above 140 fill the whole range of places, so a set of 140 comes eleventh
 * and earns 0 points.
 */
const heavier = '150x1 151x1 152x1 153x1 154x1 155x1 156x1 157x1 158x1 159x1'

// Places count different weights, not sets: behind 170, 170, 160 and 150, a set of 140 is 4th,
// worth 1000 - 300 = 700. Matching the second of 160 and 150 costs 100 for the place and 50 for
// the tie, so 850. 140x5 after 160, 150 and 100x5 is only 3rd overall with 800, but first among
// sets of five with 1000, so the rep record wins.
test.each<[string, string, string, string | undefined, WeightUnit?]>([
  ['nothing before', '', '150x1', undefined],
  ['a heavier set', '140x1', '150x3', 'All-time PR'],
  ['one kilogram more, which is nothing in rounded pounds', '140x1', '141x1', 'All-time PR'],
  ['as heavy as before', '140x1', '140x3', 'Tie PR'],
  ['as heavy as before, twice', '140x1', '140x3 140x2', 'Tie PR'],
  ['two equal sets of today', '100x1', '140x3 140x2', 'All-time PR'],
  ['lighter than three', '150x1 160x1 170x1 170x2', '140x3', '4th heaviest weight'],
  ['as heavy as the second', '160x1 150x1', '150x3', 'tied 2nd heaviest weight'],
  ['more than ever for its reps', '160x1 150x1 100x5', '140x5', 'All-time Rep PR'],
  ['lighter than ten', heavier, '140x3', undefined],
  ['no load', '0x10', '0x12 0x10', undefined],
  ['a failed set', '140x1', '150x0', undefined],
  ['a heavier set than ever, after a heavier one failed', '140x1 160x0', '150x1', 'All-time PR'],
])('a set ranks: %s', (_, before, today, award) => {
  expect(rank(before, today).awardSet.SQ0?.rankAward).toBe(award)
})

// Candidates with equal points and no milestone keep the order of rising reps. So 30x7 goes before
// 30x12, and the rep record of 95x3 before the heavier 140x5, both being worth 1000.
test.each([
  ['', '30x12 30x7', '30x7 All-time PR'],
  ['130x5 90x3', '95x3 140x5', '95x3 All-time Rep PR'],
  // A milestone, but no record.
  ['130x5 110x3', '100x3 140x5', '140x5 All-time PR'],
])('after "%s", the award of %s is %s', (before, today, expected) => {
  const award = rank(before, today).awardSet.SQ0
  expect(`${award?.weightKG}x${award?.reps} ${award?.rankAward}`).toBe(expected)
})

// A milestone needs its exact weight and a set that at least equals an earlier one: 316 lb misses
// 315, and 120 kg after 200 kg counts for nothing.
test.each<[string, string, WeightUnit, string | undefined]>([
  ['110x1', '120x1', 'kg', 'Two Reds!'],
  ['300x1', '315x1', 'lb', '3 Plate Date'],
  ['300x1', '316x1', 'lb', undefined],
  ['200x1', '120x1', 'kg', undefined],
])('after %s, %s %s is the milestone %s', (before, today, unit, name) => {
  const { awardSet, milestoneSet } = rank(before, today, unit)
  expect(milestoneSet.SQ0?.milestoneName).toBe(name)
  // The milestone is also spread into the award itself.
  expect(awardSet.SQ0?.milestoneName).toBe(name)
})

test('an estimate counts less than a weight, and a volume least', () => {
  // `kgVolume` is what marks a record as a volume when its value is read, so the weight moves
  // there.
  const toVolume = ({ weightKG, ...record }: HeaviestSetRecord) =>
    ({ ...record, kgVolume: Number(weightKG), lbVolume: 0 }) as unknown as SessionVolumeRecord
  const toEstimate = (record: HeaviestSetRecord) => ({
    ...record,
    ...{ weightKG: Number(record.weightKG), weightLB: 0, percentageBased: false, subFourRpe: false },
  })
  // Each kind gets the same past set, 100x5 unless told otherwise, and its own sets of today. An
  // empty text means that today has none of that kind.
  const rankAll = (heaviest: string, estimates: string, volume: string, before = '100x5') => {
    const [weights, maxes, volumes] = [heaviest, estimates, volume].map(today => readSets(before, today))
    return rankSession(
      {
        SQ0: {
          heaviest: weights!,
          highestEstimatedMaxes: maxes!.map(toEstimate),
          highestVolume: volumes!.map(toVolume),
        },
      },
      TODAY,
    ).awardSet.SQ0
  }
  expect(rankAll('120x5', '120x5', '120x5')).toMatchObject({
    ...{ awardType: 'Absolute Weight', rankPoints: 1000, rankAwardIcon: 'fire', milestoneName: 'Two Reds!' },
  })
  // The weight only ties, for 950, so the estimate's 990 wins. Its value of 120 names no
  // milestone, as only weights are looked up.
  const estimate = rankAll('100x5', '120x5', '120x5')
  expect(estimate).toMatchObject({ rankAward: 'New Est. Max', rankPoints: 990 })
  expect(estimate).not.toHaveProperty('milestoneName')
  expect(rankAll('', '', '120x5')).toMatchObject({ rankAward: 'Volume PR', kgVolume: 120 })
  // With no past at all, today's records have nothing to be compared with.
  expect(rankAll('120x5', '120x5', '120x5', '')).toBeUndefined()
  // The older of two equal volumes sorts first, so today's is a tie: 980 - 50 = 930.
  expect(rankAll('', '', '100x5')).toMatchObject({ rankAward: 'Tie 1st volume', rankPoints: 930 })
})

test('the exercise chosen for a slot is ranked beside the program’s own', () => {
  const exercise = { exerciseShortcode: 'SQ0', movement: 'SQ', type: '1' } as const
  // The empty code is dropped, and SQ0, which is both listed and lifted, comes out once. LA1 stays
  // without a main lift.
  const day = { exercises: ['SQ0', '', 'LA1'], mainLifts: [{ liftID: 0, exercise }] }
  const preferences = { SQ1: { exercises: { exerciseShortcode: 'SQ5' } } }
  expect(getExercisesToRank(day, preferences)).toEqual(['SQ0', 'LA1', 'SQ5'])
})
