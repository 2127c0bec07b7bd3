import type { MicrocycleContainer } from '#/engine/split/microcycle'
import { isAccessoryIndex } from '#/model/orvaneMovements'
import { spacing } from '#/theme/spacing'

export const ROW_HEIGHT = 20
export const CHIP_GAP = spacing.xs

type Container = Pick<MicrocycleContainer, 'numberOfExercises'>

/** In a graph of a week, the main lifts stand out together, and so do the accessories. */
export const isChipExpanded = (movementIndex: number, selectedIndex: number): boolean =>
  isAccessoryIndex(movementIndex) === isAccessoryIndex(selectedIndex)

/** A chip has a row for its name and one for each exercise. */
export const getChipHeight = ({ numberOfExercises }: Container): number =>
  ROW_HEIGHT * (1 + numberOfExercises)

/** The chips of a day, each with a gap. */
export const getStackHeight = (exercises: readonly Container[]): number =>
  exercises.reduce((height, container) => height + CHIP_GAP + getChipHeight(container), 0)
