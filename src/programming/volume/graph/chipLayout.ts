import type { MicrocycleContainer } from '#/engine/split/microcycle'
import { isAccessoryIndex } from '#/model/orvaneMovements'
import { spacing } from '#/theme/spacing'

export const ROW_HEIGHT = 20
export const LOW_HEIGHT = 8
export const CHIP_GAP = spacing.xs

type Container = Pick<MicrocycleContainer, 'numberOfExercises' | 'movementIndex'>

/** In a graph of a week, the main lifts are shown in full together, and so are the accessories. */
export const isChipExpanded = (movementIndex: number, selectedIndex: number): boolean =>
  isAccessoryIndex(movementIndex) === isAccessoryIndex(selectedIndex)

/** A chip in full has a row for its name and one for each exercise. */
export const getChipHeight = ({ numberOfExercises }: Pick<Container, 'numberOfExercises'>): number =>
  ROW_HEIGHT * (1 + numberOfExercises)

/** The chips of a day, each with a gap. Those that `isFull` doesn't name are low. */
export const getStackHeight = <Each extends Container>(
  exercises: readonly Each[],
  isFull: (container: Each) => boolean = () => true,
): number =>
  exercises.reduce(
    (height, container) => height + CHIP_GAP + (isFull(container) ? getChipHeight(container) : LOW_HEIGHT),
    0,
  )
