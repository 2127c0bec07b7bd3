import { convertLoad } from '#/engine/loadUnits'
import { describeExercise, type ExerciseMap } from '#/engine/exerciseNames'
import { getExerciseUnit, isOfOtherExercise, readLoggedSet } from '#/engine/loggedSets'
import { getRepsWord } from '#/engine/repsText'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import { formatRange } from '#/model/numberLists'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { countBands, describeBands } from '../logging/bands'
import { prefillSet } from '../logging/setForm'

const join = (...pieces: (string | false | undefined)[]) => pieces.filter(Boolean).join(' ')

/** A logged set in the exercise's unit: "100 kg x 5 @8". One from before a swap names its exercise, of `exercises`. */
export function describeLoggedSet(
  set: SetPerformance,
  exerciseDetails: ExerciseSettings | null | undefined,
  isAccessory: boolean,
  exercises?: ExerciseMap,
): string {
  const { weight, units } = readLoggedSet(set)
  const unit = exerciseDetails?.units ? getExerciseUnit(exerciseDetails) : units
  const text = join(
    set.usingBodyweight ? 'BW' : `${units === unit ? set.weight : convertLoad(weight, units, unit)} ${unit}`,
    !!set.reps && `x ${set.reps}`,
    countBands(set.bands || {}) > 0 && 'Bands',
    !!set.rpe && `@${set.rpe}${isAccessory ? ' RIR' : ''}`,
  )
  if (!isOfOtherExercise(set, exerciseDetails?.exerciseShortcode)) return text
  return `${text}\n${describeExercise(set.exerciseShortcode, exercises)}`
}

/** "5", "8-12" or "AMRAP"; nothing where the set has no reps. */
function describeReps(reps: readonly number[]): string {
  if (reps[0] === -1) return 'AMRAP'
  return reps[0] ? formatRange(reps) : ''
}

function describeEffort({ expectedPerformance: { rpe }, isAccessory }: PerformanceRouteParams): string {
  const effort = formatRange(rpe, ' - ') // as the rows below have it
  if (isAccessory) return effort && `${effort} RIR`
  return Number(rpe[0]) > 0 ? `RPE ${effort}` : ''
}

/** What the next set asks for, as the logging screen will be filled in: "100 kg", "BW + Mini", or a band alone. */
export function describeNextSet(params: PerformanceRouteParams) {
  const { weight, units, usingBodyweight, usesBands, bands } = prefillSet(params)
  const isKnown = !usingBodyweight && Number(weight) > 0
  const load = usingBodyweight ? 'BW' : isKnown && weight
  const ofBands = usesBands && describeBands(bands)
  const reps = describeReps(params.expectedPerformance.reps)
  const isTimed = params.exerciseStyle === 'TUT'
  const isCounted = !!reps && reps !== 'AMRAP' && !isTimed
  return {
    load: load || ofBands || '',
    unit: join(isKnown && units, load && ofBands && `+ ${ofBands}`),
    reps: reps && isTimed ? `${reps} s` : reps,
    /** What the reps are called where no load stands before them. */
    repsName: isCounted ? getRepsWord(params.expectedPerformance.reps, undefined) : '',
    effort: describeEffort(params),
  }
}
