/*
 * Checks that the lookups from style to position agree with the order of the option lists.
 */
import { expect, test } from 'vitest'
import { frequencyPreferencePowerliftingTypeIndexFromStyle } from '../splitStyles'
import {
  liftCompWeaknessTypeIndexFromStyle,
  liftPeriodizationTypeIndexFromStyle,
  liftPowerliftingVsPowerbuildingFocusTypeIndexFromStyle,
} from './options'

test('an option is found by its style, which is its title when it has no other', () => {
  // Matching is by style and respects case: "alternating" is found at 1, while the title
  // "Alternating" is not a style here.
  expect(liftPeriodizationTypeIndexFromStyle('alternating')).toBe(1)
  expect(liftPeriodizationTypeIndexFromStyle('Alternating')).toBe(-1)
  expect(liftPowerliftingVsPowerbuildingFocusTypeIndexFromStyle('Even Split')).toBe(2)
  expect(frequencyPreferencePowerliftingTypeIndexFromStyle('SBD Days')).toBe(2)
  expect(liftCompWeaknessTypeIndexFromStyle('Lockout', 'bench')).toBe(2)
  // A lift without a list gives undefined, unlike an unknown style in a known list, which gives
  // -1.
  expect(liftCompWeaknessTypeIndexFromStyle('Lockout', 'press')).toBeUndefined()
})
