import type { WeightUnit } from '#/model/exerciseTypes'
import { roundToFive, roundToTwoPointFive } from '#/model/rounding'

// Loads of the past are shown as plates make them up.

export const roundForDisplay = (load: number, units: WeightUnit): number =>
  units === 'lb' ? roundToFive(load) : roundToTwoPointFive(load)

/** "140.0", or "315" in pounds */
export const formatLoad = (load: number, units: WeightUnit): string =>
  roundForDisplay(load, units).toFixed(units === 'lb' ? 0 : 1)
