/*
 * Builds a zero count for each band name and adds counts up.
 */
import type { BandCounts } from '#/model/exerciseTypes'

/** From light to strong. */
const BAND_NAMES = ['micro', 'mini', 'monsterMini', 'light', 'average', 'strong'] as const

export const noBands: BandCounts = Object.fromEntries(BAND_NAMES.map(name => [name, 0]))

/**
 * An empty record gives 0.
 */
export const countBands = (bands: BandCounts): number =>
  Object.values(bands).reduce((sum, count) => sum + count, 0)
