/*
 * Offers the weekly sessions a lifter may choose for a lift, and words the error when a choice
 * doesn't fit the number of training days.
 */
import { ALLOWED_FREQUENCIES } from '#/data/structures'
import type { MainMovementCode } from '#/model/slotTypes'

const CODES: Readonly<Record<string, MainMovementCode>> = { squat: 'SQ', bench: 'BN', deadlift: 'DL' }

/** The weekly sessions of a lift to choose from. */
export function getFrequencies({
  movement,
  daysPerWeek,
}: {
  movement: string
  daysPerWeek: number
}): readonly number[] {
  const code = CODES[movement]
  // Movements other than the three main lifts have no table and may be done one to four times.
  if (!code) return [1, 2, 3, 4]
  if (code === 'DL') return [1, 2]
  return ALLOWED_FREQUENCIES[Math.min(daysPerWeek, 6)]?.[code] ?? []
}

/** Fewer training days leave some chosen frequencies without a week layout. */
export function getFrequenciesErrorMessage({
  daysPerWeek,
  squatFrequency,
  benchFrequency,
}: {
  daysPerWeek: number
  squatFrequency: number
  benchFrequency: number
}): string {
  const missing = (lift: string) =>
    `The frequency you have selected for ${lift} does not exist for ${daysPerWeek} days.`
  if (daysPerWeek === 3 && squatFrequency === 3) return missing('squat')
  // Benching is limited to once per training day for 3 to 5 days; other counts have no limit here.
  const mostBenching = { 3: 3, 4: 4, 5: 5 }[daysPerWeek] ?? Infinity
  return benchFrequency > mostBenching ? missing('bench') : ''
}
