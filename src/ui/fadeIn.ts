/** A style for an animated view. `entering` would hide the view at first, when nothing in it could take the focus. */
export const fadeIn = { animationName: { from: { opacity: 0 } }, animationDuration: 300 }
