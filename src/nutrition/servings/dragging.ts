/** How long a food is held until it can be dragged. */
export const DRAG_DELAY = 300

/** For the buttons in a row that can be dragged by them, too: letting go of it is no press. */
export const pressOnlyWhenTapped = { delayLongPress: DRAG_DELAY, onLongPress: () => {} }
