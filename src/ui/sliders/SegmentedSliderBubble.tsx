/*
 * Draws one number of a segmented slider as a radio button. Its index decides the shape, the place
 * and the area that takes presses, which are worked out apart from each other. A single animated
 * value, driven by `isChosen`, both grows the bubble and fades its number in.
 */
import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { AnimatedText } from '#/theme/Text'
import { BUBBLE_SIZE, bubblePath } from './bubbleShape'
import {
  EDGE_BUBBLE_CIRCLE_WIDTH,
  EDGE_BUBBLE_PRONG_WIDTH,
  EDGE_BUBBLE_WIDTH,
  MIDDLE_BUBBLE_WIDTH,
  placeBubble,
  pressArea,
} from './segmentedScale'

/**
 * The number is centred over the round body, not over the whole width. A right edge bubble has its
 * prong first, so its text starts after that.
 */
const looks = {
  left: { width: EDGE_BUBBLE_WIDTH, textLeft: 0, textWidth: EDGE_BUBBLE_CIRCLE_WIDTH },
  middle: { width: MIDDLE_BUBBLE_WIDTH, textLeft: 0, textWidth: MIDDLE_BUBBLE_WIDTH },
  right: { width: EDGE_BUBBLE_WIDTH, textLeft: EDGE_BUBBLE_PRONG_WIDTH, textWidth: EDGE_BUBBLE_CIRCLE_WIDTH },
}

/**
 * Built once, as the paths depend on constants alone. The keys have to match those of `looks`,
 * since one `type` picks from both.
 */
const shapes = {
  left: bubblePath({ width: EDGE_BUBBLE_WIDTH, hasLeftProng: false, hasRightProng: true }),
  middle: bubblePath({ width: MIDDLE_BUBBLE_WIDTH, hasLeftProng: true, hasRightProng: true }),
  right: bubblePath({ width: EDGE_BUBBLE_WIDTH, hasLeftProng: true, hasRightProng: false }),
}

interface SegmentedSliderBubbleProps {
  index: number
  /** The index of the last bubble. */
  last: number
  /** The row's width less that of an edge bubble. */
  way: number
  number: number
  isChosen: boolean
  onPress: () => void
}

export function SegmentedSliderBubble({
  index,
  last,
  way,
  number,
  isChosen,
  onPress,
}: SegmentedSliderBubbleProps) {
  const { colors } = useAppTheme()
  const { type, left } = placeBubble(index, last, way)
  const area = pressArea(index, last, way)
  const { width, textLeft, textWidth } = looks[type]

  // Starts at 0 even for the chosen bubble, which therefore grows when it first appears.
  const growth = useSharedValue(0)
  useEffect(() => growth.set(withTiming(isChosen ? 1 : 0, { duration: 200 })), [growth, isChosen])
  // Halfway through the growth the scale is 0.75; at rest an unchosen bubble is half its full
  // size.
  const scaled = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(growth.get(), [0, 1], [0.5, 1]) }],
  }))
  const shown = useAnimatedStyle(() => ({ opacity: growth.get() }))

  // The colour changes at once, while the size takes 200 ms.
  const color = isChosen ? colors.primary : colors.onSurfaceVariant
  // `left` counts from the row but the bubble lies inside the press area, so the area's own start
  // is taken off: 100 in an area that starts at 80 becomes 20.
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={String(number)}
      hitSlop={{ top: 20, bottom: 20 }}
      onPress={onPress}
      style={[styles.area, area]}
    >
      <Animated.View style={[styles.bubble, { left: left - area.left, width }, scaled]}>
        <Svg width={width} height={BUBBLE_SIZE}>
          <Path d={shapes[type]} fill={color} />
        </Svg>
        <AnimatedText
          variant="SegmentSliderText"
          semanticColor="onPrimary"
          textAlign="center"
          style={[styles.number, { left: textLeft, width: textWidth }, shown]}
        >
          {number}
        </AnimatedText>
      </Animated.View>
    </Pressable>
  )
}

/**
 * The bubble ignores touches, so the press belongs to the area around it.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', height: '100%', justifyContent: 'center', borderRadius: BUBBLE_SIZE / 2 },
  bubble: { position: 'absolute', height: BUBBLE_SIZE, justifyContent: 'center', pointerEvents: 'none' },
  number: { position: 'absolute' },
})
