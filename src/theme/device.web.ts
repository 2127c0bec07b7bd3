/** In a browser the app stands in a frame as wide as a large phone. */
export const widestFrame: number | undefined = 430

export const frameWidth = (windowWidth: number) => Math.min(windowWidth, widestFrame ?? windowWidth)

export const hasNotch = false

export const statusBarHeight = 0
