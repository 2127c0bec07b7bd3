import type { ExerciseSettings } from '#/model/exerciseTypes'
import { formatRange } from '#/model/numberLists'
import type { OrvaneSetGroup } from '#/model/slotTypes'

/** What a set's reps are counted in. */
function getRepsWord(reps: readonly number[], style: ExerciseSettings['style']): string {
  if (style === 'TUT') return 'seconds'
  return formatRange(reps) === '1' ? 'rep' : 'reps'
}

/** A set of the newer engine: "8-12 reps", "1 rep", "30 seconds", "AMRAP to RPE 9" */
export const describeOrvaneReps = (
  { reps = [], rpe = [] }: Pick<OrvaneSetGroup, 'reps' | 'rpe'>,
  style: ExerciseSettings['style'],
): string =>
  reps[0] === -1 ? `AMRAP to RPE ${rpe.join(',')}` : `${formatRange(reps)} ${getRepsWord(reps, style)}`
