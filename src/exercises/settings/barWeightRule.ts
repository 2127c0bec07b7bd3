import type { WeightUnit } from '#/model/exerciseTypes'
import { numberRule } from './numericValue'

/** Bars and collars have any weight that the smallest plates can balance. */
export function validationSchema(units: WeightUnit) {
  const step = units === 'kg' ? 0.25 : 0.5
  return numberRule(value => (value % step ? `Must be in ${step}${units} increments` : undefined))
}
