import type { ComponentProps, ReactNode } from 'react'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

interface FadeTransitionViewProps {
  style?: ComponentProps<typeof Animated.View>['style']
  children?: ReactNode
}

/** Fades its content in when it is added and out when it is removed. */
export const FadeTransitionView = ({ style, children }: FadeTransitionViewProps) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} style={style}>
    {children}
  </Animated.View>
)
