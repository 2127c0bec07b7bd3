/*
 * Puts one-rep and ten-rep maxes into words, with a prompt where there is none.
 */
import type { ExerciseMax } from '#/model/exerciseTypes'

/**
 * An amount of 0 counts as missing here, unlike in `describeLoad`.
 */
export const describeOneRepMax = (max: ExerciseMax | null | undefined): string =>
  max?.amount ? `${max.amount} ${max.units}` : 'Enter 1RM'

/** "100kg + Bands (light x2)" */
export function describeTenRepMax(max: ExerciseMax | null | undefined): string {
  // Bands with a count of 0 are left out.
  const bands = Object.entries(max?.bands ?? {}).flatMap(([band, count]) =>
    count > 0 ? [`${band} x${count}`] : [],
  )
  return describeLoad(max) + (bands.length ? ` + Bands (${bands.join(', ')})` : '')
}

/**
 * Bodyweight wins over any stored amount, and an amount of 0 is shown as a load.
 */
function describeLoad(max: ExerciseMax | null | undefined): string {
  if (max?.usingBodyweight) return 'Bodyweight'
  return typeof max?.amount === 'number' ? `${max.amount}${max.units}` : 'Enter 10RM'
}
