import type { MicrocycleContainer } from '#/engine/split/microcycle'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'

export const ROW_HEIGHT = 20
export const CHIP_GAP = spacing.xs

type Container = Pick<MicrocycleContainer, 'exerciseIndices' | 'numberOfExercises'>

/** A row for its name and one for each exercise. */
export const getChipHeight = ({ numberOfExercises }: Pick<Container, 'numberOfExercises'>): number =>
  ROW_HEIGHT * (1 + numberOfExercises)

/** All chips of a day, each with a gap. */
export const getStackHeight = (exercises: readonly Pick<Container, 'numberOfExercises'>[]): number =>
  exercises.reduce((height, container) => height + CHIP_GAP + getChipHeight(container), 0)

interface Warning {
  fill: SemanticColor
  border: SemanticColor
}

const TOO_MUCH: Warning = { fill: 'errorContainer', border: 'red500' }
const UNUSUAL: Warning = { fill: 'warningContainer', border: 'yellow600' }

/** Marks a container whose exercises have very few sets each, or very many. */
export function getWarning({ exerciseIndices }: Pick<Container, 'exerciseIndices'>): Warning | undefined {
  const sum = exerciseIndices.reduce((total, sets) => total + sets, 0)
  const setsPerExercise = sum / (exerciseIndices.length || 1)
  if (setsPerExercise <= 1 || setsPerExercise > 7) return TOO_MUCH
  return setsPerExercise <= 1.5 || setsPerExercise >= 6.5 ? UNUSUAL : undefined
}
