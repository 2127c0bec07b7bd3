import { isAccessoryIndex } from '#/model/orvaneMovements'

/** In a graph of a week, the main lifts are shown in full together, and so are the accessories. */
export const isChipExpanded = (movementIndex: number, selectedIndex: number): boolean =>
  isAccessoryIndex(movementIndex) === isAccessoryIndex(selectedIndex)
