/*
 * Lays out a bar with a tick mark for each whole number, and turns a tap into the nearest one. The
 * picked value goes to the owner, and only the value that comes back moves the thumb and the
 * active bar, which share one animated position. The callout is raised by the tap itself, so a
 * change from the keyboard moves the thumb without it.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import type { SliderScale } from './BaseSlider'
import { Marker } from './Marker'
import { calculateGap, calculatePosition, pickedValue, THUMB_OUTER_CIRCLE_SIZE } from './materialScale'
import { MaterialSliderThumb } from './MaterialSliderThumb'

const MOVE_MS = 150
const CALLOUT_MS = 900

interface MaterialSliderTrackProps extends SliderScale {
  trackWidth: number
  /** Absent while the slider is disabled. */
  onPick?: (value: number) => void
  inactiveColor: SemanticColor
  activeColor: SemanticColor
  calloutTextColor: SemanticColor
}

export function MaterialSliderTrack({
  trackWidth,
  min,
  max,
  value,
  onPick,
  inactiveColor,
  activeColor,
  calloutTextColor,
}: MaterialSliderTrackProps) {
  const { colors } = useAppTheme()
  // On a width of 214 with values 1 to 5, the gap is (214 - 4 - 10) / 4 = 50, and the marks start
  // at 2, 54, 106, 158 and 210.
  const gap = calculateGap(trackWidth, max, min)
  const target = calculatePosition(value, min, gap)
  const position = useSharedValue(target)
  const callout = useSharedValue(0)
  // The position starts at `target`, so nothing slides on the first render.
  useEffect(() => position.set(withTiming(target, { duration: MOVE_MS })), [position, target])

  const pick = (x: number) => {
    // With the marks above, a tap at 90 gives 1 + 88 / 52, about 2.7, and picks 3.
    onPick?.(pickedValue(x, { min, max, gap }))
    // A new tap replaces the running sequence, so the callout stays for its full time after the
    // last one.
    callout.set(withSequence(withTiming(1), withDelay(CALLOUT_MS, withTiming(0))))
  }
  // `pick` is an ordinary function that calls the owner, so the gesture has to run on the JS
  // thread. Disabled, it doesn't even show the callout.
  const tap = Gesture.Tap()
    .enabled(onPick !== undefined)
    .runOnJS(true)
    .onEnd(({ x }) => pick(x))

  const active = useAnimatedStyle(() => ({ width: position.get() }))
  return (
    <GestureDetector gesture={tap} touchAction="pan-y">
      <View style={styles.row}>
        <View style={[styles.bar, styles.inactive, { backgroundColor: colors[inactiveColor] }]} />
        <Animated.View style={[styles.bar, { backgroundColor: colors[activeColor] }, active]} />
        {Array.from({ length: max - min + 1 }, (_, index) => min + index).map(mark => (
          <Marker
            key={mark}
            position={calculatePosition(mark, min, gap)}
            style={{ backgroundColor: value >= mark ? colors.onSurface : colors.onSurfaceVariant }}
          />
        ))}
        <MaterialSliderThumb
          value={value}
          position={position}
          callout={callout}
          color={activeColor}
          calloutTextColor={calloutTextColor}
        />
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  // As high as the whole row, so that a tap beside the thin bar counts.
  row: { height: THUMB_OUTER_CIRCLE_SIZE, justifyContent: 'center' },
  bar: { position: 'absolute', height: 4, borderRadius: 4 },
  inactive: { width: '100%' },
})
