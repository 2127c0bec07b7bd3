import { convertKgToLbs, convertLbsToKg, isStandard, weightUnitFromIndex } from './units'

// Weights are stored in kilograms and shown in the lifter's unit.

export const getShownUnit = (unitsIndex: number) => weightUnitFromIndex(unitsIndex) ?? 'kg'

export const toShownWeight = (kg: number, unitsIndex: number) =>
  isStandard(unitsIndex) ? convertKgToLbs(kg) : kg

export const toStoredWeight = (weight: number, unitsIndex: number) =>
  isStandard(unitsIndex) ? convertLbsToKg(weight) : weight
