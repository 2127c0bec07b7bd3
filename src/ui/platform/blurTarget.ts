import { createRef } from 'react'
import type { View } from 'react-native'

/** The whole app's content. Android blurs only a view that it is told of. */
export const blurTarget = createRef<View>()
