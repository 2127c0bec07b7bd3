/** A browser makes room for a keyboard by itself. */
export const useIsKeyboardShown = () => false
