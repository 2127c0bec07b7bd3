import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OrvaneSetGroup, OrvaneSetType } from '#/model/slotTypes'
import { getWeightIncrement } from '../loggedSets'
import { roundToIncrement } from '#/model/rounding'
import { readGroupField, SET_GROUPS } from './setGroups'

type ExerciseDetails = Pick<ExerciseSettings, 'weightIncrement' | 'units'> | null | undefined
/** As typed, or as a number. */
type LoggedWeight = number | string | null | undefined

const isAsManyAsPossible = (data: OrvaneSetGroup) => data.reps?.[0] === -1

/** The prescribed load before rounding; null when the set has none or the max is unknown. */
function getLoad(data: OrvaneSetGroup, maxAmount: number | null | undefined): number | null {
  const percentage = data.percentage?.[0]
  return maxAmount && percentage !== undefined && percentage > 0 ? percentage * maxAmount : null
}

function getRange(load: number, exerciseDetails: ExerciseDetails): string {
  const increment = getWeightIncrement(exerciseDetails)
  return `~${[0.975, 1.025].map(share => roundToIncrement(load * share, increment)).join('-')}`
}

const getRpeText = (data: OrvaneSetGroup) => `RPE ${(data.rpe ?? []).join(',')}`

/** The set's working weight: what the lifter logged for a set of as many reps as possible, nothing without a max. */
export function getOrvaneWeightToLift(
  data: OrvaneSetGroup,
  exerciseDetails: ExerciseDetails,
  maxAmount: number | null | undefined,
  loggedWeight: LoggedWeight,
): LoggedWeight | [] {
  if (isAsManyAsPossible(data)) return loggedWeight
  const load = getLoad(data, maxAmount)
  return load === null ? [] : roundToIncrement(load, getWeightIncrement(exerciseDetails))
}

/** Effort and loads in one text: "RPE 8 (~97.5-102.5 kg)". */
export function getOrvaneIntensity({
  data,
  exerciseDetails,
  maxAmount,
  units,
  weight,
  showOnlyRPE,
}: {
  data: OrvaneSetGroup
  exerciseDetails?: ExerciseDetails
  maxAmount?: number | null
  units?: string
  weight?: LoggedWeight
  showOnlyRPE?: boolean
}): string {
  const rpe = getRpeText(data)
  if (showOnlyRPE || !maxAmount) return rpe
  if (isAsManyAsPossible(data)) return Number(weight) ? `(${weight} ${units})` : ''
  const load = getLoad(data, maxAmount)
  return load === null ? rpe : `${rpe} (${getRange(load, exerciseDetails)} ${units})`
}

/** Effort and loads apart; an overridden percentage gives one exact load. */
export function getOrvaneIntensityRpeOrRange(
  data: OrvaneSetGroup,
  exerciseDetails: ExerciseDetails,
  maxAmount: number | null | undefined,
  units: string,
  loggedWeight: LoggedWeight,
  setType?: OrvaneSetType | null,
): { rpe: string; range: string | null } {
  const rpe = getRpeText(data)
  const load = getLoad(data, maxAmount)
  const group = setType && SET_GROUPS[setType]
  if (load !== null && group && readGroupField(data, group.prefix, 'IsPercentageOverride')) {
    return { rpe, range: `${roundToIncrement(load, getWeightIncrement(exerciseDetails))} ${units}` }
  }
  if (isAsManyAsPossible(data)) {
    return { rpe, range: typeof maxAmount === 'number' ? `${loggedWeight || 0} ${units}` : null }
  }
  return { rpe, range: load === null ? null : `${getRange(load, exerciseDetails)} ${units}` }
}
