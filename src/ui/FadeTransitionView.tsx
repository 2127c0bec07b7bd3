import type { ComponentProps, ReactNode } from 'react'
import Animated, { FadeOut } from 'react-native-reanimated'
import { fadeIn } from './fadeIn'

interface FadeTransitionViewProps {
  style?: ComponentProps<typeof Animated.View>['style']
  children?: ReactNode
}

/** Fades its content in when it is added and out when it is removed. */
export const FadeTransitionView = ({ style, children }: FadeTransitionViewProps) => (
  <Animated.View exiting={FadeOut} style={[fadeIn, style]}>
    {children}
  </Animated.View>
)
