import { Dimensions } from 'react-native'
import { frameWidth, hasNotch, statusBarHeight } from './device'
import { deviceMetrics, spacingScales } from './deviceMetrics'

const { width, height } = Dimensions.get('window')

/** The device as it was at start; `useScreen` follows the window. */
export const vars = deviceMetrics({ width: frameWidth(width), height, hasNotch, statusBarHeight })

export const spacing = spacingScales[vars.deviceType]
