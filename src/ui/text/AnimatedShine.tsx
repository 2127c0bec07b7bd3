/*
 * Draws its content under a bright band that moves across it, cut to the content's shape by a
 * mask. `useShine` supplies the moving offset, and while nothing is animating the content is
 * returned as it is.
 */
import MaskedView from '@react-native-masked-view/masked-view'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { LinearGradient } from '../layout/LinearGradient'
import { useShine, type ShineProps } from './useShine'

/** Sweeps a light over its content. */
export function AnimatedShine(props: ShineProps) {
  const { inverseSurface } = useAppTheme().colors
  const offset = useShine(props)
  // The band is twice as wide as the content and brightest in its middle. At an offset of -0.5 it
  // spans -50% to 150%, so the light stands at the content's centre; at 0 it has reached the right
  // edge.
  const sweep = useAnimatedStyle(() => ({ left: `${100 * offset.get()}%` }))
  if (!props.isAnimating) return props.children
  const light = {
    angle: 75,
    colors: [rgba(inverseSurface, 0.1), inverseSurface, rgba(inverseSurface, 0.1)],
    locations: [0.3, 0.5, 0.7],
  }
  // The invisible copy gives the view its size, since the masked layer is positioned absolutely
  // and adds none.
  return (
    <View>
      <View style={styles.invisible}>{props.children}</View>
      <MaskedView style={StyleSheet.absoluteFill} maskElement={<View>{props.children}</View>}>
        {props.children}
        <Animated.View style={[styles.band, sweep]}>
          <LinearGradient customGradient={light} style={styles.fill} />
        </Animated.View>
      </MaskedView>
    </View>
  )
}

const styles = StyleSheet.create({
  invisible: { opacity: 0 },
  band: { position: 'absolute', top: 0, bottom: 0, width: '200%' },
  fill: { flex: 1 },
})
