import { convertToKG, convertToLB } from '#/engine/loadUnits'
import { readTypedNumber } from '#/model/numbers'
import { round } from '#/model/rounding'
import { convertCmToInches, convertInchesToCm, isStandard } from '#/model/units'
import type { UserProfile } from '#/state/profileTypes'

// What the legacy profile page shows of the body, and what it makes of the typed texts.

const HALF = 0.5

const show = (value: number | undefined) => (value ? String(value) : '')

export function showBodyweight({ value, units }: NonNullable<UserProfile['bodyweight']>, unitsIndex: number) {
  const isKilograms = units === 1 || units === 'kg'
  if (!value || isKilograms !== isStandard(unitsIndex)) return show(value)
  return show(isKilograms ? convertToLB(value) : convertToKG(value))
}

export function showHeight({ value, units }: NonNullable<UserProfile['height']>, unitsIndex: number) {
  const isCentimetres = units === 1 || units === 'cm'
  if (!value || isCentimetres !== isStandard(unitsIndex)) return show(value)
  return show(round(isCentimetres ? convertCmToInches(value) : convertInchesToCm(value), HALF))
}

/** 0 for a text that is no measure. */
export const readMeasure = (text: string): number =>
  /^[1-9][\d.]*(,\d+)?$/.test(text.trim()) ? readTypedNumber(text) : 0

/** In kilograms, as programs are made with it. */
export const toStoredBodyweight = (typed: number, unitsIndex: number): number =>
  isStandard(unitsIndex) ? convertToKG(typed) : typed

/** In centimetres. */
export const toStoredHeight = (typed: number, unitsIndex: number): number =>
  isStandard(unitsIndex) ? Math.round(convertInchesToCm(typed)) : typed

const NAME = /^[a-z](?:[a-z]|[',. -](?=[a-z ]))*$/i

/** What is wrong with a typed name, if anything. */
export function checkName(name: string): string | undefined {
  if (name.trim().split(/\s+/).length < 2) return 'Please enter your first and last name'
  return NAME.test(name) ? undefined : 'Please do not use any numbers or special characters'
}
