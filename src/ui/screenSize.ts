import { Dimensions, Platform } from 'react-native'
import { frameWidth } from '#/theme/device'

const window = Dimensions.get('window')
// A browser reports the whole monitor as its screen.
const screen = Platform.OS === 'web' ? window : Dimensions.get('screen')

/** Sizes at the start of the app. Widgets that must follow a browser's window take `useScreen` instead. */
export const SCREEN_WIDTH = frameWidth(screen.width)
export const SCREEN_HEIGHT = screen.height // no screen uses it
export const WINDOW_WIDTH = frameWidth(window.width) // no screen uses it
export const WINDOW_HEIGHT = window.height // no screen uses it
