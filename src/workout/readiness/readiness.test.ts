import { expect, test } from 'vitest'
import { joinAnswers } from './answers'
import { findBodyweight, showBodyweight, stepBodyweight } from './bodyweight'
import { describeOverride, getPosition, moveSlider, toggleDeload } from './overrides'

test('an earlier check-in fills in only what the lifter has not touched', () => {
  const earlier = {
    userSleep: 0,
    userDiet: 4,
    userBodyweight: '70',
    userBodyParts: { userPec: 1, userLat: 0 },
    rehab: { bench: true },
  }
  const touched = { userSleep: 2, userBodyParts: { userLat: 4 } }
  expect(joinAnswers(earlier, touched, { userBodyweight: '80', isOffDayCheckin: false })).toMatchObject({
    ...{ userSleep: 2, userDiet: 4, userMotivation: 2, userBodyweight: '80', rehab: { bench: true } },
    userBodyParts: { userPec: 1, userLat: 4, userLB: 2 },
  })
})

test.each([
  { why: 'as typed', profile: { value: 180, units: 'lb' }, kilograms: 81.6467, shown: ['180', '81.6'] },
  { why: 'stored by its index', profile: { value: 80, units: 1 }, kilograms: 80, shown: ['176.4', '80'] },
  { why: 'changed elsewhere', profile: { value: 80, units: 'kg' }, kilograms: 90, shown: ['198.4', '90'] },
  { why: 'never typed here', profile: undefined, kilograms: 75.5, shown: ['166.4', '75.5'] },
  { why: 'unknown', profile: undefined, kilograms: null, shown: ['220.5', '100'] },
] as const)('a bodyweight $why is shown exactly', ({ profile, kilograms, shown }) => {
  const known = findBodyweight({ bodyweight: profile, units: 1 }, kilograms)
  expect([showBodyweight(known, 'lb'), showBodyweight(known, 'kg')]).toEqual(shown)
})

test('the buttons go to the next quarter, and no further down than 0', () => {
  expect(stepBodyweight('80.1', 'increase')).toBe('80.25')
  expect(stepBodyweight('80.1', 'decrease')).toBe('79.75')
  expect(stepBodyweight('', 'increase')).toBe('0.25')
  expect(stepBodyweight('0', 'decrease')).toBe('0')
})

test('a deload holds the slider, and leaves it at its end when it is switched off', () => {
  const average = { rating: 2, isDeload: false }
  const deload = moveSlider(average, 6)
  expect(deload).toEqual({ rating: 5, isDeload: true })
  expect(moveSlider(deload, 1)).toEqual(deload)
  const off = toggleDeload(deload, false)
  expect([getPosition(off), describeOverride(off)]).toEqual([6, 'Trigger Deload'])
  expect(moveSlider(off, 3)).toEqual(average)
})
