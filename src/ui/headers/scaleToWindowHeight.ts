import { Dimensions, PixelRatio } from 'react-native'

const REFERENCE_HEIGHT = 680

/** A size of the oldest screens, which grow with the window as it is now. */
export const scaleToWindowHeight = (size: number) =>
  Math.round(PixelRatio.roundToNearestPixel((Dimensions.get('window').height / REFERENCE_HEIGHT) * size))
