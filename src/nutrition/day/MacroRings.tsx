/*
 * Draws concentric progress rings around whatever the caller puts in their middle. Each ring
 * animates one shared value towards its share of the target, and two arcs derive their dash
 * offsets from that value on the UI thread. The pale arc stops at a full lap, while the solid one
 * begins again, so a share of 1.5 shows as a full pale ring under a solid half.
 */
import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { SCREEN_WIDTH } from '#/ui/screenSize'
import { getRingFill } from './ringFill'

export const activityConfig = {
  size: SCREEN_WIDTH / 2,
  /** Of the innermost ring. */
  radius: SCREEN_WIDTH / 8,
  thickness: SCREEN_WIDTH / 45,
}

/**
 * From one ring's middle line to the next: 0.35 of a thickness stays free between them. On a
 * screen 360 wide the rings are 8 thick and 10.8 apart, and the square reaches 90 from its centre.
 * A fourth ring ends at 45 + 32.4 + 4 = 81.4, but a fifth would end at 92.2, past the edge.
 */
const DISTANCE = 1.35 * activityConfig.thickness
const GROWING_MS = 700
/** Past its target a ring starts again, over a paler one: a full ring and an empty one differ. */
const FIRST_LAP_OPACITY = 0.4

const AnimatedCircle = Animated.createAnimatedComponent(Circle)

/**
 * The color is also the ring's key in the list, so no two rings may share one.
 */
interface MacroRing {
  color: SemanticColor
  /** Of the target; above 1 past it. */
  share: number
}

interface MacroRingsProps {
  /** The innermost first. */
  rings: readonly MacroRing[]
  /** What stands in their middle. */
  children: ReactNode
}

export const MacroRings = ({ rings, children }: MacroRingsProps) => (
  <View style={styles.square}>
    <Svg width={activityConfig.size} height={activityConfig.size} aria-hidden>
      {rings.map((ring, index) => (
        <Ring key={ring.color} {...ring} radius={activityConfig.radius + index * DISTANCE} />
      ))}
    </Svg>
    <View style={styles.middle}>{children}</View>
  </View>
)

/** Grows or shrinks from where it was. */
function Ring({ color, share, radius }: MacroRing & { radius: number }) {
  const { colors } = useAppTheme()
  const shown = useSharedValue(0)
  // The shared value outlives renders, so a new share animates from what is shown now; only the
  // first run starts at 0.
  useEffect(() => {
    shown.set(withTiming(share, { duration: GROWING_MS, easing: Easing.out(Easing.cubic) }))
  }, [share, shown])
  // One dash is as long as the whole circle. An offset of the full length hides it, and an offset
  // of 0 shows all of it.
  const length = 2 * Math.PI * radius
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - getRingFill(shown.get())),
  }))
  const firstLapProps = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - Math.min(1, shown.get())),
  }))
  const middle = activityConfig.size / 2
  const circle = { cx: middle, cy: middle, r: radius, fill: 'none', strokeWidth: activityConfig.thickness }
  // Circles start at three o'clock; the turn by -90 degrees around the centre makes the arcs start
  // at the top.
  const lap = {
    ...circle,
    stroke: colors[color],
    strokeDasharray: length,
    transform: `rotate(-90 ${middle} ${middle})`,
  }
  return (
    <>
      <Circle {...circle} stroke={colors.fillSecondary} />
      <AnimatedCircle {...lap} strokeOpacity={FIRST_LAP_OPACITY} animatedProps={firstLapProps} />
      <AnimatedCircle {...lap} strokeLinecap="round" animatedProps={animatedProps} />
    </>
  )
}

const styles = StyleSheet.create({
  square: { width: activityConfig.size, height: activityConfig.size },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
