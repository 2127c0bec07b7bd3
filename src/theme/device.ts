import { StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

/** The app fills the whole window. */
export const widestFrame: number | undefined = undefined

export const frameWidth = (windowWidth: number) => windowWidth

// Status bars are at most 24 high on their own; a display cutout makes the top inset larger.
export const hasNotch = (initialWindowMetrics?.insets.top ?? 0) > 24

export const statusBarHeight = StatusBar.currentHeight ?? 0
