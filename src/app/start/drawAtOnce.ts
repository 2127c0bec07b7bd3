/** A phone draws on another thread: there is nothing to gain. */
export const drawAtOnce = (register: () => void) => register()
