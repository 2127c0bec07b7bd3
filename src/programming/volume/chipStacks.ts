import { isAccessoryIndex } from '#/model/orvaneMovements'

// Graphs of a week that stack a chip for each container, and show those of the adjusted kind of movement in full.

/** The running totals. */
export function cumulativeSum(list: readonly number[]): number[] {
  let total = 0
  return list.map(number => (total += number))
}

/** Main lifts are shown in full together, and so are accessories. */
export const isChipExpanded = (movementIndex: number, selectedIndex: number): boolean =>
  isAccessoryIndex(movementIndex) === isAccessoryIndex(selectedIndex)
