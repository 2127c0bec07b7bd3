import { useEffect, useState } from 'react'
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

interface GradedSliderProps extends SliderScale {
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
const KEYBOARD_STEPS = 100

/** A thumb that is dragged along a bar to any value between two ends. */
export function GradedSlider({ step, accessibilityLabel, onValueChange, ...baseSlider }: GradedSliderProps) {
  const { colors } = useAppTheme()
  return (
    <BaseSlider
      {...baseSlider}
      track={<View style={[styles.track, { backgroundColor: colors.inverseTintLight }]} />}
    >
      {({ trackWidth, ...scale }) => (
        <Thumb
          {...scale}
          travel={trackWidth - THUMB_WIDTH}
          step={step}
          label={accessibilityLabel}
          onValueChange={onValueChange}
        />
      )}
    </BaseSlider>
  )
}

interface ThumbProps extends SliderScale {
  travel: number
  step?: number
  label?: string
  onValueChange: (value: number) => void
}

function Thumb({ min, max, value, travel, step, label, onValueChange }: ThumbProps) {
  const { colors } = useAppTheme()
  const scale = { min, max, travel }
  const place = thumbPosition(value, scale)
  const position = useSharedValue(place)
  const origin = useSharedValue(0)
  const [isDragged, setDragged] = useState(false)

  // A dragged thumb follows the finger alone. Let go, it stands where its owner's value is.
  useEffect(() => {
    if (!isDragged) position.set(place)
  }, [isDragged, place, position])

  const drag = Gesture.Pan()
    .activeOffsetX([-2, 2])
    .onStart(() => {
      origin.set(position.get())
      scheduleOnRN(setDragged, true)
    })
    .onUpdate(({ translationX }) => {
      const next = movedThumb(origin.get(), translationX, scale)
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
          onValueChange: next => onValueChange(gradedValue(thumbPosition(next, scale), scale, step)),
        })}
        style={[styles.thumb, moved]}
      >
        <Svg width={THUMB_WIDTH} height={BUBBLE_SIZE}>
          <Path d={THUMB} fill={colors.primary} />
        </Svg>
      </Animated.View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, borderRadius: 4 },
  thumb: {
    position: 'absolute',
    left: 0,
    width: THUMB_WIDTH,
    height: BUBBLE_SIZE,
    borderRadius: BUBBLE_SIZE / 2,
  },
})
