/** Browsers can't. */
export const successHaptic = () => {}
