/*
 * Draws the line through the weeks' values and keeps a child above each point. One shared value
 * holds all heights, and both the path and the children read it, so they move together without a
 * render for each frame.
 */
import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { drawCurve, ROW_HEIGHT } from './graphRules'

const AnimatedPath = Animated.createAnimatedComponent(Path)

/**
 * Critical damping would be 2 × √(346.9 × 1), about 37.3. With 30 the points overshoot slightly
 * before they rest.
 */
const SPRING = { stiffness: 346.9, mass: 1, damping: 30 }
const STROKE_WIDTH = 4

interface CurveProps {
  xs: readonly number[]
  /** As many as there are at first. */
  ys: readonly number[]
  /** What stands above a point, and moves with it. */
  children: (index: number) => ReactNode
}

/** A line through the weeks' values. Its points spring from wherever they are to their newest place. */
export function Curve({ xs, ys, children }: CurveProps) {
  const { colors } = useAppTheme()
  const heights = useSharedValue([...ys])
  // The caller may pass a new array at each render. As text, equal heights are equal dependencies,
  // so the effect starts a spring only when a height differs.
  const target = ys.join(' ')
  useEffect(() => heights.set(withSpring(target.split(' ').map(Number), SPRING)), [heights, target])
  const line = useAnimatedProps(() => ({ d: drawCurve(xs, heights.get()) }))
  return (
    <>
      <View style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          <AnimatedPath
            animatedProps={line}
            fill="none"
            stroke={colors.labelPrimary}
            strokeWidth={STROKE_WIDTH}
            strokeLinecap="round"
          />
        </Svg>
      </View>
      {ys.map((_, index) => (
        <AbovePoint key={index} heights={heights} index={index}>
          {children(index)}
        </AbovePoint>
      ))}
    </>
  )
}

interface AbovePointProps {
  heights: SharedValue<number[]>
  index: number
  children: ReactNode
}

function AbovePoint({ heights, index, children }: AbovePointProps) {
  // A child of ROW_HEIGHT ends one stroke width above its point: for a height of 124 it is moved
  // to 96 and reaches down to 120.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: (heights.get()[index] ?? 0) - ROW_HEIGHT - STROKE_WIDTH }],
  }))
  return <Animated.View style={[styles.above, moved]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  above: { position: 'absolute', top: 0, left: 0, right: 0 },
})
