/*
 * Rates a container by its average number of sets per exercise, as red, yellow or unmarked.
 */
import type { MicrocycleContainer } from '#/engine/split/microcycle'
import type { SemanticColor } from '#/theme/schemes'

interface Warning {
  fill: SemanticColor
  border: SemanticColor
}

const TOO_MUCH: Warning = { fill: 'errorContainer', border: 'red500' }
const UNUSUAL: Warning = { fill: 'warningContainer', border: 'yellow600' }

/** Marks a container whose exercises have very few sets each, or very many. */
export function getWarning({
  exerciseIndices,
}: Pick<MicrocycleContainer, 'exerciseIndices'>): Warning | undefined {
  const sum = exerciseIndices.reduce((total, sets) => total + sets, 0)
  // Dividing by at least 1 makes an empty list average 0, and so red; 0 / 0 would be NaN, which
  // passes no comparison.
  const setsPerExercise = sum / (exerciseIndices.length || 1)
  // Must come first, as the wider limits below also cover these values. [7, 8] averages 7.5 and is
  // red, while exactly 7 is still yellow.
  if (setsPerExercise <= 1 || setsPerExercise > 7) return TOO_MUCH
  return setsPerExercise <= 1.5 || setsPerExercise >= 6.5 ? UNUSUAL : undefined
}
