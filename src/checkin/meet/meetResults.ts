/*
 * Handles a meet result as the text of a field, from its first value to the number that is stored.
 * Attempts are held in kilograms, so `getBestAttempt` converts for a lifter who uses pounds; from
 * then on the text is in the lifter's own unit. `stepResult` moves it up or down, and
 * `resultInKilograms` leads back to kilograms when the review is submitted.
 */
import { convertToKG, convertToLB } from '#/engine/loadUnits'
import type { WeightUnit } from '#/model/exerciseTypes'
import { ATTEMPTS, type LiftAttempts } from '#/model/meetDay'
import { replaceLocalDecimalWithDot, roundDecimals } from '#/model/numbers'
import type { StepDirection } from '#/workout/logging/StepperValueInput'
import { HEAVIEST } from '#/workout/logging/setForm'
import { STEPS } from './attemptTexts'

/** 0 stands for a lift without a good attempt. */
export const isWeight = (text: string, units: WeightUnit): boolean =>
  text.trim() !== '' && Number(text) >= 0 && Number(text) <= HEAVIEST[units]

/** The heaviest good attempt as the review's field shows it; empty without one. */
export function getBestAttempt(attempts: LiftAttempts | undefined, units: WeightUnit): string {
  // An empty array adds nothing in `flatMap`, so missed and missing attempts drop out here.
  const good = ATTEMPTS.flatMap(type => {
    const entry = attempts?.[type]
    return entry?.status === 'pass' ? entry.attempt.weight : []
  })
  // `Math.max` of nothing is -Infinity, which would end up in the field.
  if (!good.length) return ''
  const best = Math.max(...good)
  return String(units === 'lb' ? convertToLB(best) : roundDecimals(best, 2))
}

const EMPTY_BAR = 20

export function stepResult(text: string, units: WeightUnit, direction: StepDirection): string {
  const typed = Number(replaceLocalDecimalWithDot(text))
  // `Number('')` is 0 and finite, so blank text needs its own check to start from the bar: an
  // empty field steps up to 20 plus one step, while a typed 0 steps up from 0.
  const base = text.trim() === '' || !Number.isFinite(typed) ? EMPTY_BAR : typed
  return String(Math.max(0, direction === 'increase' ? base + STEPS[units] : base - STEPS[units]))
}

export const resultInKilograms = (amount: number, units: WeightUnit): number =>
  units === 'kg' ? amount : convertToKG(amount)

/** By the number that is stored: the back end changes the next program's volume by it. */
export const VERDICTS = [
  { text: 'Today was a PR', description: 'Let’s keep going!' },
  {
    text: 'Good training, comp not so much',
    description: 'No PR in competition, but training was good overall. I just had a bad meet/day.',
  },
  {
    text: 'Building my way back',
    description: 'I didn’t PR in competition, but I’m coming back from an injury/hiatus.',
  },
  { text: 'Overtrained', description: 'I felt overtrained by the program.' },
  { text: 'Undertrained', description: 'I felt that the program didn’t have enough volume for me.' },
] as const
