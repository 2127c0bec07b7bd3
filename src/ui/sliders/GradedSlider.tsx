/*
 * Turns a horizontal drag into values on a continuous or stepped scale. `BaseSlider` measures the
 * row, and the width less that of the thumb becomes the thumb's travel. A value from the owner is
 * turned into a position; a drag goes the other way, from position to value, and is reported to
 * the owner. The position is a shared value, so the thumb follows the finger without waiting for a
 * render.
 */
import { useEffect, useState, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppTheme } from '#/theme/appTheme'
import { adjustable } from './adjustable'
import { BaseSlider, type SliderScale } from './BaseSlider'
import { BUBBLE_SIZE, bubblePath } from './bubbleShape'
import { gradedValue, movedThumb, thumbPosition } from './gradedScale'

interface SliderLook {
  track: ReactElement
  thumb: ReactElement
  /**
   * Must be the width at which `thumb` is drawn, since the travel is the track's width less this.
   */
  thumbWidth: number
}

interface GradedSliderProps extends SliderScale {
  look?: SliderLook
  minLabel?: string
  maxLabel?: string
  /** Reported values are rounded to its multiples. */
  step?: number
  accessibilityLabel?: string
  /** Only when the user moves the thumb. */
  onValueChange: (value: number) => void
}

const THUMB_WIDTH = 62
const THUMB = bubblePath({ width: THUMB_WIDTH, hasLeftProng: true, hasRightProng: true })
/**
 * Without a `step`, one key press moves a hundredth of the range: 0.5 on a scale from 0 to 50.
 */
const KEYBOARD_STEPS = 100

function Bar() {
  const { colors } = useAppTheme()
  return <View style={[styles.track, { backgroundColor: colors.inverseTintLight }]} />
}

function Bubble() {
  const { colors } = useAppTheme()
  return (
    <Svg width={THUMB_WIDTH} height={BUBBLE_SIZE}>
      <Path d={THUMB} fill={colors.primary} />
    </Svg>
  )
}

/**
 * One pair of elements can serve all sliders, because `Bar` and `Bubble` read the theme when they
 * render, not here.
 */
const usualLook: SliderLook = { track: <Bar />, thumb: <Bubble />, thumbWidth: THUMB_WIDTH }

/** A thumb that is dragged along a bar to any value between two ends. */
export const GradedSlider = ({
  look: { track, thumb, thumbWidth } = usualLook,
  step,
  accessibilityLabel,
  onValueChange,
  ...baseSlider
}: GradedSliderProps) => (
  <BaseSlider {...baseSlider} track={track}>
    {({ trackWidth, ...scale }) => (
      <Thumb
        {...scale}
        width={thumbWidth}
        travel={trackWidth - thumbWidth}
        step={step}
        label={accessibilityLabel}
        onValueChange={onValueChange}
      >
        {thumb}
      </Thumb>
    )}
  </BaseSlider>
)

interface ThumbProps extends SliderScale {
  width: number
  travel: number
  step?: number
  label?: string
  onValueChange: (value: number) => void
  children: ReactElement
}

function Thumb({ min, max, value, width, travel, step, label, onValueChange, children }: ThumbProps) {
  const scale = { min, max, travel }
  const place = thumbPosition(value, scale)
  const position = useSharedValue(place)
  const origin = useSharedValue(0)
  const [isDragged, setDragged] = useState(false)

  // A dragged thumb follows the finger alone. Let go, it stands where its owner's value is.
  useEffect(() => {
    // While dragging, the rounded `place` would pull the thumb back to the steps. From 0 to 1 with
    // steps of 0.25 and a travel of 300, a thumb let go at 180 was reported as 0.5 and settles at
    // 150 if the owner took that value.
    if (!isDragged) position.set(place)
  }, [isDragged, place, position])

  const drag = Gesture.Pan()
    .activeOffsetX([-2, 2])
    .onStart(() => {
      // The translation counts from the start of the gesture, so it has to be added to where the
      // thumb stood then, not to its latest position.
      origin.set(position.get())
      scheduleOnRN(setDragged, true)
    })
    .onUpdate(({ translationX }) => {
      const next = movedThumb(origin.get(), translationX, scale)
      // Beyond an end the clamped position stays the same, and the owner isn't told the same value
      // again and again.
      if (next === position.get()) return
      position.set(next)
      scheduleOnRN(onValueChange, gradedValue(next, scale, step))
    })
    .onFinalize(() => scheduleOnRN(setDragged, false))

  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() }] }))
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View
        {...adjustable({
          min,
          max,
          value,
          step: step ?? (max - min) / KEYBOARD_STEPS,
          label,
          // Going through the position rounds a key press just as a drag is rounded: 0.2 plus a
          // step of 0.1 is reported as 0.3, without the floating-point noise.
          onValueChange: next => onValueChange(gradedValue(thumbPosition(next, scale), scale, step)),
        })}
        style={[styles.thumb, { width }, moved]}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, borderRadius: 4 },
  thumb: {
    position: 'absolute',
    left: 0,
    height: BUBBLE_SIZE,
    borderRadius: BUBBLE_SIZE / 2,
  },
})
