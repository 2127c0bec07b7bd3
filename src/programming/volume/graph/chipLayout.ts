import type { MicrocycleContainer } from '#/engine/split/microcycle'
import { isAccessoryIndex } from '#/model/orvaneMovements'
import { spacing } from '#/theme/spacing'

export const ROW_HEIGHT = 20
export const LOW_HEIGHT = 8
export const CHIP_GAP = spacing.xs

type Container = Pick<MicrocycleContainer, 'numberOfExercises' | 'movementIndex' | 'movementCode'>
type Days = readonly { exercises: readonly Container[] }[]

/** In a graph of a week, the main lifts are shown in full together, and so are the accessories. */
export const isChipExpanded = (movementIndex: number, selectedIndex: number): boolean =>
  isAccessoryIndex(movementIndex) === isAccessoryIndex(selectedIndex)

/** A chip in full has a row for its name and one for each exercise. */
export const getChipHeight = ({ numberOfExercises }: Pick<Container, 'numberOfExercises'>): number =>
  ROW_HEIGHT * (1 + numberOfExercises)

export type ChipFilter = (container: Container) => boolean

/** The chips of a day, each with a gap. Those that show only their colour are low. */
export const getStackHeight = (exercises: readonly Container[], isFull: ChipFilter): number =>
  exercises.reduce(
    (height, container) => height + CHIP_GAP + (isFull(container) ? getChipHeight(container) : LOW_HEIGHT),
    0,
  )

export const getTallestStack = (data: Days, isFull: ChipFilter): number =>
  Math.max(0, ...data.map(({ exercises }) => getStackHeight(exercises, isFull)))

interface Adjusted {
  movementIndex: number
  /** Missing while all accessories are adjusted together. */
  code: string | undefined
}

/** Which chips show their sets: all where that leaves `room`, else those of the adjusted kind, else of the movement alone. */
export function chooseFullChips(data: Days, adjusted: Adjusted, room: number): ChipFilter {
  const isAdjusted: ChipFilter = ({ movementCode }) => movementCode === adjusted.code
  const isNear: ChipFilter = ({ movementIndex }) => isChipExpanded(movementIndex, adjusted.movementIndex)
  return [() => true, isNear].find(isFull => getTallestStack(data, isFull) <= room) ?? isAdjusted
}
