/*
 * Checks the plain functions behind the check-in, without a store or a screen: how answers are
 * merged, how a bodyweight is shown and stepped, and how the slider and the deload switch share
 * one rating.
 */
import { expect, test } from 'vitest'
import { joinAnswers } from './answers'
import { showBodyweight, stepBodyweight } from './bodyweight'
import { describeOverride, getPosition, moveSlider, toggleDeload } from './overrides'

test('an earlier check-in fills in only what the lifter has not touched', () => {
  const earlier = {
    userSleep: 0,
    userDiet: 4,
    userBodyParts: { userPec: 1, userLat: 0 },
    rehab: { bench: true },
  }
  // The 2 for sleep equals the default and still has to win over the earlier 0. Body parts are
  // merged one by one, so userPec keeps its earlier 1.
  const touched = { userSleep: 2, userBodyParts: { userLat: 4 } }
  expect(joinAnswers(earlier, touched, { userBodyweight: '80', isOffDayCheckin: false })).toMatchObject({
    ...{ userSleep: 2, userDiet: 4, userMotivation: 2, userBodyweight: '80', rehab: { bench: true } },
    userBodyParts: { userPec: 1, userLat: 4, userLB: 2 },
  })
})

// The last column counts only where the profile has no bodyweight. Without either, 100 is shown.
test.each([
  ['180.25', { value: 180.25, units: 'lb' }, 'lb', 90],
  ['176.4', { value: 80, units: 'kg' }, 'lb', 90],
  ['176.4', { value: 80, units: 1 }, 'lb', 90],
  ['82.3', { value: 181.5, units: 'lb' }, 'kg', 90],
  ['71.3', undefined, 'kg', 71.3],
  ['100', undefined, 'kg', null],
] as const)(
  'a bodyweight is filled in as %s: %o in %s, where the program has %s kg',
  (shown, bodyweight, units, kilograms) => {
    expect(showBodyweight({ bodyweight }, kilograms, units)).toBe(shown)
  },
)

test('the buttons go to the next quarter, and no further down than 0', () => {
  // 80.1 and a step make 80.35, and the nearest quarter is 80.25.
  expect(stepBodyweight('80.1', 'increase')).toBe('80.25')
  expect(stepBodyweight('80.1', 'decrease')).toBe('79.75')
  expect(stepBodyweight('', 'increase')).toBe('0.25')
  expect(stepBodyweight('0', 'decrease')).toBe('0')
})

test('a deload holds the slider, and leaves it at its end when it is switched off', () => {
  const average = { rating: 2, isDeload: false }
  const deload = moveSlider(average, 6)
  expect(deload).toEqual({ rating: 5, isDeload: true })
  // While the deload is on, a move of the slider changes nothing.
  expect(moveSlider(deload, 1)).toEqual(deload)
  // The rating stays 5, which is position 6. Only the move to position 3 brings it back to 2.
  const off = toggleDeload(deload, false)
  expect([getPosition(off), describeOverride(off)]).toEqual([6, 'Trigger Deload'])
  expect(moveSlider(off, 3)).toEqual(average)
})
