import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { useShine, type ShineProps } from './useShine'

/**
 * Sweeps a light over its content. A browser can't mask by content, so a copy of it, filtered to a plain shape, shows
 * through a moving band.
 */
export function AnimatedShine(props: ShineProps) {
  const { dark } = useAppTheme()
  const offset = useShine(props)
  const sweep = useAnimatedStyle(() => ({ maskPosition: `${-100 * offset.get()}% 0` }) as ViewStyle)
  if (!props.isAnimating) return props.children
  const shape = { filter: dark ? 'brightness(0) invert(1)' : 'brightness(0)' }
  return (
    <View>
      {props.children}
      <Animated.View aria-hidden style={[styles.band, shape, sweep]}>
        {props.children}
      </Animated.View>
    </View>
  )
}

const light = 'linear-gradient(75deg, rgba(0, 0, 0, 0.1) 30%, black 50%, rgba(0, 0, 0, 0.1) 70%)'

const styles = StyleSheet.create({
  band: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    ...({ maskImage: light, maskSize: '200% 100%' } as ViewStyle),
  },
})
