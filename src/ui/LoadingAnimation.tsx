/*
 * Draws a barbell whose every movement derives from one shared value, `round`, which runs from 0
 * to 1 and starts again. The plates slide on one after another, the whole bar rises and sinks,
 * then the plates leave together. As no part has a timer of its own, they can't drift apart. With
 * reduced motion the value stays put and shows a loaded bar at rest.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import Svg, { Rect } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'

const SIZE = 200
const MIDDLE = SIZE / 2
const ROUND_MS = 2600
const SLIDE = 22
const LIFT = 26

/** Plates from the collar outwards; `from` and `to` are moments of a round, which runs from 0 to 1. */
const plates = [
  { offset: 42, width: 14, height: 92, from: 0.02, to: 0.2 },
  { offset: 59, width: 12, height: 72, from: 0.12, to: 0.3 },
  { offset: 74, width: 9, height: 48, from: 0.22, to: 0.4 },
]

/**
 * Must not come before the last plate's `to`, 0.4, or the bar would rise half loaded. It is also
 * the moment shown when motion is reduced.
 */
const LOADED = 0.45

/** A barbell that is loaded, lifted once and unloaded, over and over. */
export function LoadingAnimation() {
  const { colors } = useAppTheme()
  const isStill = useReducedMotion()
  const round = useSharedValue(isStill ? LOADED : 0)

  useEffect(() => {
    if (isStill) return
    // Linear, so that moments are shares of the time: 0.45 comes after 1170 ms. -1 repeats without
    // end. The jump from 1 to 0 can't be seen, because at both ends the plates are invisible and
    // the bar is down.
    round.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing: Easing.linear }), -1))
  }, [isStill, round])

  const lifted = useAnimatedStyle(() => {
    // Up by 0.62, held until 0.68, down again at 0.84. Clamping keeps the height at 0 outside
    // these moments. The bar moves from 13 below the middle to 13 above it.
    const height = interpolate(round.get(), [LOADED, 0.62, 0.68, 0.84], [0, 1, 1, 0], 'clamp')
    return { transform: [{ translateY: LIFT * (0.5 - Easing.inOut(Easing.cubic)(height)) }] }
  })

  return (
    <View style={styles.frame} role="progressbar" aria-label="Loading">
      <Animated.View style={[StyleSheet.absoluteFill, lifted]}>
        <Svg width={SIZE} height={SIZE}>
          <Rect x={8} y={MIDDLE - 3} width={SIZE - 16} height={6} rx={3} fill={colors.gray1} />
          <Rect x={MIDDLE - 40} y={MIDDLE - 8} width={5} height={16} rx={2} fill={colors.gray1} />
          <Rect x={MIDDLE + 35} y={MIDDLE - 8} width={5} height={16} rx={2} fill={colors.gray1} />
        </Svg>
        {plates.map(plate => (
          <PlatePair key={plate.offset} {...plate} round={round} color={colors.primary} />
        ))}
      </Animated.View>
    </View>
  )
}

type PlatePairProps = (typeof plates)[number] & { round: SharedValue<number>; color: string }

const PlatePair = (props: PlatePairProps) => (
  <>
    <Plate {...props} side={-1} />
    <Plate {...props} side={1} />
  </>
)

function Plate({ offset, width, height, from, to, round, color, side }: PlatePairProps & { side: 1 | -1 }) {
  const sliding = useAnimatedStyle(() => {
    // Halfway in, a plate has half its opacity but is only 2.75 of the 22 units from its place, as
    // the easing slows towards the end. Leaving starts at 0.88, after the bar is down.
    const progress = interpolate(round.get(), [from, to, 0.88, 0.98], [0, 1, 1, 0], 'clamp')
    const away = 1 - Easing.out(Easing.cubic)(progress)
    return { opacity: progress, transform: [{ translateX: side * SLIDE * away }] }
  })
  // `offset` is the distance from the middle to the plate's inner edge, so on the left the width
  // is taken off too: the first plate starts at 142 on the right and at 44 on the left.
  const left = MIDDLE + (side === 1 ? offset : -offset - width)
  return (
    <Animated.View style={[styles.plate, { left, top: MIDDLE - height / 2 }, sliding]}>
      <Svg width={width} height={height}>
        <Rect width={width} height={height} rx={4} fill={color} />
      </Svg>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE },
  plate: { position: 'absolute' },
})
