/*
 * Writes sets as short texts: two forms for what was logged, one for what the newer engine asks.
 * Both logged forms get their load from readLoad, which settles the unit first.
 */
import { convertLoad } from '#/engine/loadUnits'
import { getExerciseUnit, readLoggedSet } from '#/engine/loggedSets'
import { describeOrvaneReps } from '#/engine/repsText'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import { formatRange } from '#/model/numberLists'
import type { NewerSetRow } from '#/program/day/useOrvaneSetValues'
import { countBands } from '../logging/bands'

type Exercise = Pick<ExerciseSettings, 'units'> | null | undefined

/**
 * A set without bands is counted as an empty record.
 */
const hasBands = ({ bands }: SetPerformance) => countBands(bands || {}) > 0

/** The load in the exercise's unit, if that is known. */
function readLoad(set: SetPerformance, exercise: Exercise) {
  const { weight, units } = readLoggedSet(set)
  // Without a unit of the exercise, the set keeps the one it was logged in. Where the units agree,
  // the next line shows the weight as stored; only a differing unit leads to a conversion.
  const unit = exercise?.units ? getExerciseUnit(exercise) : units
  return { weight: units === unit ? set.weight : convertLoad(weight, units, unit), unit }
}

/** "100 kg x 5  @8" */
export function describeLoggedSet(set: SetPerformance, exercise: Exercise, isAccessory: boolean): string {
  const { weight, unit } = readLoad(set, exercise)
  const load = set.usingBodyweight ? 'BW' : `${weight} ${unit}`
  const reps = set.reps && ` x ${set.reps} `
  const effort = set.rpe && ` @${set.rpe}${isAccessory ? ' RIR' : ''}`
  return `${load}${reps}${hasBands(set) ? ' Bands' : ''}${effort}`
}

/** "57.5 x 10 @ 2 RIR" */
export function describeComboPerformance(
  set: SetPerformance,
  exercise: Exercise,
  isAccessory: boolean,
): string {
  const load = set.usingBodyweight ? 'BW' : readLoad(set, exercise).weight
  const reps = set.reps && ` x ${set.reps}`
  const effort = set.rpe && ` @ ${set.rpe} ${isAccessory ? 'RIR' : 'RPE'}`
  return `${load}${reps}${effort}${hasBands(set) ? '\n+ Bands' : ''}`
}

/** What a set of the newer engine asks for: "8 × 76%", "RPE 6" and "~97.5-102.5 kg". */
export function describeNewerSet(
  { set: { data }, isActiveSet, isAboveRpe10, isUsingPercentageOverride, rpe, range }: NewerSetRow,
  style: ExerciseSettings['style'],
) {
  const { reps = [], percentage = [] } = data
  // A share of 0.76 becomes "76%", and a missing one "0%".
  const percent = `${Math.round(100 * (percentage[0] ?? 0))}%`
  // Open sets, marked by -1, have no number to put before the percentage, so they take the
  // engine's wording even while active.
  const showsPercent = isActiveSet && reps[0] !== -1
  return {
    title: showsPercent ? `${formatRange(reps)} × ${percent}` : describeOrvaneReps(data, style),
    effort: isAboveRpe10 ? '> RPE 10' : isUsingPercentageOverride ? percent : rpe,
    /** Before a load is known, "0 kg" would say nothing. */
    range: range?.startsWith('0 ') ? undefined : range,
  }
}
