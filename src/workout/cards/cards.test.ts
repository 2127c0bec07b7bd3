import { describe, expect, test } from 'vitest'
import type { SetValue } from '#/engine/older/setValue'
import { createSetValue } from '#/engine/testing'
import type { SetPerformance } from '#/model/exerciseTypes'
import { findNextSet } from './cardProgress'
import { getOlderLogParams, ignorePreviousPerformance } from './logParams'
import { getSetHeader, type SetHeaderInput } from './setHeader'
import { describeLoggedSet, describeNextSet } from './setTexts'

const logged = (fields: Partial<SetPerformance> = {}): SetPerformance => ({
  weight: '100',
  reps: '5',
  rpe: '8',
  units: 'kg',
  ...fields,
})

test.each([
  { keys: [1, 2, 3], done: [], next: 1 },
  { keys: [1, 2, 3], done: [1], next: 2 },
  { keys: [1, 2, 3, 4], done: [1, 3], next: 4 },
  { keys: [1, 2, 3], done: [1, 3], next: 2 },
  { keys: [1, 2], done: [1, 2, 3], next: undefined },
])('after sets $done of $keys comes $next', ({ keys, done, next }) => {
  expect(findNextSet(keys, Object.fromEntries(done.map(key => [key, logged()])))).toBe(next)
})

test.each([
  { set: logged(), units: 'lb', text: '225 lb x 5 @8' },
  { set: logged({ usingBodyweight: true }), units: 'kg', text: 'BW x 5 @8' },
  { set: logged({ bands: { mini: 1 }, rpe: '2' }), isAccessory: true, text: '100 kg x 5 Bands @2 RIR' },
  { set: logged({ exerciseShortcode: '_Pin' }), text: '100 kg x 5 @8\nPin Press' },
  { set: logged({ exerciseShortcode: '_Gone' }), text: '100 kg x 5 @8\nAnother exercise' },
] as const)('a logged set reads $text', ({ set, text, ...exercise }) => {
  const { units = 'kg', isAccessory = false } = { units: undefined, isAccessory: undefined, ...exercise }
  const exercises = { _Pin: { exerciseName: 'Pin Press' } }
  expect(describeLoggedSet(set, { exerciseShortcode: 'SQ0', units }, isAccessory, exercises)).toBe(text)
})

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

describe('the older engine’s next set', () => {
  const open = (next: Partial<SetValue>, before: Partial<SetPerformance> = {}) => {
    const set = createSetValue({ set: 2, ...next })
    const { reps, rpe } = set
    return getOlderLogParams(
      {
        lift: { liftID: 0, exercise: { exerciseShortcode: 'SQ0' }, performance: { 1: logged(before) } },
        ...{ exerciseIndex: 0, currentWeek: 1, currentDay: 1, exerciseType: 'regularMainLift' },
        exerciseDetails: { exerciseShortcode: 'SQ0', units: 'kg' },
      },
      { set, text: '', expectedPerformance: { reps, rpe, weight: [100], units: 'kg' } },
    )
  }

  test.each([
    { reps: [1], name: 'rep' },
    { reps: [8, 12], name: 'reps' },
    { reps: [-1], name: '' },
    { reps: [30], name: '', exerciseStyle: 'TUT' as const },
  ])('counts $reps as "$name"', ({ reps, name, exerciseStyle }) => {
    expect(describeNextSet({ ...open({ reps }), exerciseStyle }).repsName).toBe(name)
  })

  test('names the bands', () => {
    const before = { usingBodyweight: true, weight: '0', bands: { mini: 1, monsterMini: 2 } }
    expect(describeNextSet(open({}, before))).toMatchObject({
      load: 'BW',
      unit: '+ Mini + 2 Monster Mini',
    })
  })
})

describe('headers of the older engine', () => {
  const straight = [1, 2, 3, 4].map(set => createSetValue({ set }))
  const withDrops = straight.map((set, index) => ({
    ...set,
    type: index ? ('dropSet' as const) : ('topSet' as const),
    hasDrop: true,
  }))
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
    const all: SetHeaderInput = {
      ...{ sets: straight, index: 0, lift: {}, exerciseType: 'regularMainLift', exerciseDetails: {} },
      ...input,
    }
    const headers = all.sets.map((_, index) => {
      const header = getSetHeader({ ...all, index })
      return header && [header.title, header.lines.join(', ')].filter(Boolean).join(': ')
    })
    expect(headers).toEqual(all.sets.map((_, index) => texts[index]))
  })
})
