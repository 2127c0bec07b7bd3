/*
 * Accepts bar weights that are whole multiples of the unit's smallest step: with 0.25 for kg,
 * 20.25 passes and 20.1 leaves a remainder.
 */
import { smallestStep } from '#/engine/warmups/warmupDefaults'
import type { WeightUnit } from '#/model/exerciseTypes'
import { numberRule } from './numericValue'

export function validationSchema(units: WeightUnit) {
  const step = smallestStep(units)
  return numberRule(value => (value % step ? `Must be in ${step}${units} increments` : undefined))
}
