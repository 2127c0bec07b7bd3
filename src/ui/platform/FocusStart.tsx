/** Phones lead a screen reader into what opens over the screen by themselves. */
export const FocusStart = () => null
