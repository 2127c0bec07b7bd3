/** A browser would stretch all that is on the card, and a tap would miss it. */
export const cardTransition = undefined
