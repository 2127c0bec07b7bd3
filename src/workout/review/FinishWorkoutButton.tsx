/*
 * Turns a slide, or a press by keyboard or screen reader, into a call of onComplete. Both only
 * move a shared position. A reaction on the UI thread sees it reach the end and calls the handler
 * on the React Native side, which lets one call through at a time and holds the gesture while it
 * waits. After a success the knob stays at the end and the button stays busy.
 */
import { useRef, useState } from 'react'
import { Platform, StyleSheet, View, type ViewProps } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { ButtonLargeText } from '#/theme/Text'

const KNOB = 52
const LABEL = 'Finish Workout'

interface FinishWorkoutButtonProps {
  /** Once a slide. Resolves with whether it was done; if not, the knob goes back. */
  onComplete: () => Promise<boolean>
}

/** A knob to slide to the end, so that no stray touch ends a workout. */
export function FinishWorkoutButton({ onComplete }: FinishWorkoutButtonProps) {
  const { colors } = useAppTheme()
  const [width, setWidth] = useState(0)
  const [isBusy, setBusy] = useState(false)
  // Changes at once, while isBusy shows only after the next render. A second call in between is
  // stopped by this.
  const hasBegun = useRef(false)
  const position = useSharedValue(0)
  // The knob has a gap on both sides. With a gap of 8, a track of 300 leaves 300 - 52 - 16 = 232
  // to travel. Before the first layout it is 0, which also disables the gesture.
  const maxTravel = Math.max(0, width - KNOB - 2 * spacing.s)

  const complete = async () => {
    if (hasBegun.current) return
    hasBegun.current = true
    setBusy(true)
    if (await onComplete()) return
    hasBegun.current = false
    setBusy(false)
    position.set(withTiming(0))
  }
  // Without the test of maxTravel, the knob would count as arrived before the layout, as 0 >= 0.
  // Only the change from not arrived to arrived calls the handler, not each frame spent at the
  // end.
  useAnimatedReaction(
    () => maxTravel > 0 && position.get() >= maxTravel,
    (isAtEnd, wasAtEnd) => {
      if (isAtEnd && !wasAtEnd) scheduleOnRN(complete)
    },
  )

  const slide = Gesture.Pan()
    .enabled(maxTravel > 0 && !isBusy)
    // A thumb that scrolls the page moves no knob.
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onUpdate(({ translationX }) => position.set(Math.min(maxTravel, Math.max(0, translationX))))
    .onFinalize(() => position.set(withTiming(position.get() > width / 2 ? maxTravel : 0)))

  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() }] }))
  // The fill reaches one gap beyond the knob, so at full travel it is as wide as the track.
  const fill = useAnimatedStyle(() => ({ width: position.get() + KNOB + 2 * spacing.s }))

  return (
    <View
      {...pressable(() => !isBusy && position.set(withTiming(maxTravel)))}
      aria-busy={isBusy}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={[styles.track, { backgroundColor: colors.surfaceContainerHighest }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: rgba(colors.primary, 0.35) }, fill]} />
      <ButtonLargeText textAlign="center" style={styles.label}>
        {LABEL}
      </ButtonLargeText>
      <GestureDetector gesture={slide}>
        <Animated.View style={[styles.knob, { backgroundColor: colors.primary }, knob]}>
          <SvgIcon type="arrow-right" semanticColor="onPrimary" />
        </Animated.View>
      </GestureDetector>
    </View>
  )
}

/** For the keyboard and screen readers, which can't slide. A finger or a mouse has to. */
const pressable = (press: () => void): ViewProps => ({
  accessible: true,
  role: 'button',
  'aria-label': LABEL,
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: press,
  ...(Platform.OS === 'web' && {
    tabIndex: 0,
    // A click made without a pointer has a detail of 0. One by mouse or finger counts from 1 and
    // is ignored, so it can't replace the slide.
    onClick: ({ detail }: { detail: number }) => detail === 0 && press(),
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return
      event.preventDefault() // the page would scroll
      press()
    },
  }),
})

/**
 * The label starts to the right of the resting knob, which would otherwise cover it.
 */
const styles = StyleSheet.create({
  track: {
    minHeight: KNOB + 2 * spacing.s,
    borderRadius: KNOB,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0, borderRadius: KNOB },
  label: { marginLeft: KNOB + 2 * spacing.s, marginRight: spacing.m },
  knob: {
    position: 'absolute',
    left: spacing.s,
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
