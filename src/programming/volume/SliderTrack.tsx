/*
 * Draws a track with its filled part, a handle and ticks, and turns a sideways drag into whole
 * values. The place of the handle is a shared value that the gesture moves on the UI thread, while
 * `onValueChange` and the drag state are scheduled onto the React Native thread. Outside a drag,
 * an effect moves the handle to the place of `value`, so the parent has to pass back what was
 * reported.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import type { SliderScale } from '#/ui/sliders/BaseSlider'
import { gradedValue, movedThumb, thumbPosition } from '#/ui/sliders/gradedScale'

const HANDLE_SIZE = 20
/**
 * The area that takes the touch is wider than the visible handle. It is shifted left by half its
 * width, so that its centre lies on the position.
 */
const TOUCH_SIZE = 44
const TRACK_SIZE = 4
const SLIDER_LINE_TALL_HEIGHT = 10
const SLIDER_LINE_SHORT_HEIGHT = 5
const MOVE_MS = 200

interface SliderTrackProps extends SliderScale {
  width: number
  disabled: boolean
  onValueChange: (value: number) => void
}

/** A handle that is dragged from one whole value to the next. */
export function SliderTrack({ min, max, value, width, disabled, onValueChange }: SliderTrackProps) {
  const { colors } = useAppTheme()
  const scale = { min, max, travel: width }
  const place = thumbPosition(value, scale)
  // Starts at the left end, from where the effect below glides the handle to its first place.
  const position = useSharedValue(0)
  const origin = useSharedValue(0)
  // The value that the parent was last told, so that a move within the same value isn't reported
  // again.
  const reported = useSharedValue(value)
  const [isDragged, setDragged] = useState(false)

  // A dragged handle follows the finger alone. Let go, it glides to the value that it came to.
  useEffect(() => {
    // During a drag `place` changes with each reported value, and gliding to it would pull the
    // handle away from the finger.
    if (!isDragged) position.set(withTiming(place, { duration: MOVE_MS }))
  }, [isDragged, place, position])

  const drag = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-2, 2])
    .onStart(() => {
      // Measured from where the handle is at this moment, which may be partway through a glide, so
      // that it doesn't jump.
      origin.set(position.get())
      reported.set(value)
      scheduleOnRN(setDragged, true)
    })
    .onUpdate(({ translationX }) => {
      const next = movedThumb(origin.get(), translationX, scale)
      position.set(next)
      const nextValue = gradedValue(next, scale, 1)
      if (nextValue === reported.get()) return
      reported.set(nextValue)
      scheduleOnRN(onValueChange, nextValue)
    })
    .onFinalize(() => scheduleOnRN(setDragged, false))

  const filled = useAnimatedStyle(() => ({ width: position.get() }))
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() }] }))
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <View style={[styles.bar, styles.whole, { backgroundColor: colors.inverseTintLighter }]} />
        <Animated.View style={[styles.bar, { backgroundColor: colors.primary }, filled]} />
        <GestureDetector gesture={drag} touchAction="pan-y">
          <Animated.View style={[styles.touch, moved]}>
            <View style={[styles.handle, { backgroundColor: colors.primary }]} />
          </Animated.View>
        </GestureDetector>
      </View>
      <Svg width={width} height={SLIDER_LINE_TALL_HEIGHT} style={[styles.ticks]}>
        <Path d={drawTicks(width, max - min)} stroke={colors.inverseTintLight} strokeWidth={1} />
      </Svg>
    </View>
  )
}

/** A tall line at each whole value, a short one between two of them. */
function drawTicks(width: number, steps: number): string {
  // With no steps the position of a tick would be divided by zero.
  if (steps <= 0) return ''
  // Counts in half steps with both ends included; the even ones are whole values. A width of 100
  // with 2 steps gives ticks at 0, 25, 50, 75 and 100, of which those at 25 and 75 are short.
  return Array.from({ length: 2 * steps + 1 }, (_, half) => {
    const height = half % 2 ? SLIDER_LINE_SHORT_HEIGHT : SLIDER_LINE_TALL_HEIGHT
    return `M${(half * width) / (2 * steps)} 0v${height}`
  }).join('')
}

const styles = StyleSheet.create({
  column: { gap: spacing.sm },
  row: { height: HANDLE_SIZE, justifyContent: 'center' },
  bar: { position: 'absolute', height: TRACK_SIZE, borderRadius: TRACK_SIZE },
  whole: { width: '100%' },
  touch: {
    position: 'absolute',
    left: -TOUCH_SIZE / 2,
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  handle: { width: HANDLE_SIZE, height: HANDLE_SIZE, borderRadius: HANDLE_SIZE },
  ticks: { overflow: 'visible' },
})
