/*
 * Draws a progress ring from two shared values. The caller's `progress` uncovers a gradient
 * through a mask and sets the percentage; once it reaches 1, `completion` runs from 0 to 1 and
 * lays a second arc in `color2` over the first. Both arcs and the text follow these values without
 * a render. Only the swap of percentage and check mark goes through React state, and `onComplete`
 * is called when the second arc is full.
 */
import { useId, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import Animated, {
  BounceIn,
  FadeOut,
  useAnimatedProps,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import Svg, { Circle, G, Mask } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactRounded } from '#/theme/fonts'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { SweepGradient } from './SweepGradient'

interface CircularGradientProgressProps {
  /** The ring's centre in a square of twice the radius. */
  cx: number
  cy: number
  r: number
  strokeWidth: number
  color1: string
  color2: string
  /** From 0 to 1. Set back to 0, the ring can run again. */
  progress: SharedValue<number>
  /** Once the ring has filled and its check mark stands. */
  onComplete?: () => void
}

const COMPLETION_MS = 3000
/**
 * Counted from the moment `progress` reaches 1: "100%" stays for 2000 ms, fades for 250, and the
 * check mark enters at 2250, while the closing arc still runs until 3000.
 */
const HUNDRED_PERCENT_MS = 2000
const FADE_MS = 250

const AnimatedCircle = Animated.createAnimatedComponent(Circle)
const AnimatedTextInput = Animated.createAnimatedComponent(TextInput)

/** A ring that fills with a turning colour up to 100%, then closes in one colour around a check mark. */
export function CircularGradientProgress({
  cx,
  cy,
  r,
  strokeWidth,
  color1,
  color2,
  progress,
  onComplete,
}: CircularGradientProgressProps) {
  const { colors } = useAppTheme()
  // Its own for each ring, or two rings on one page would share a mask.
  const maskId = useId()
  const [isChecked, setChecked] = useState(false)
  const completion = useSharedValue(0)
  const complete = () => onComplete?.()

  // This runs on the UI thread, so React state and the caller's callback are reached through
  // `scheduleOnRN`. Only a `progress` of 0 or less resets the ring: falling from 1 to 0.5 doesn't
  // stop a completion that has begun.
  useAnimatedReaction(
    () => ({ progress: progress.get(), completion: completion.get() }),
    (now, before) => {
      if (now.progress <= 0) {
        scheduleOnRN(setChecked, false)
        completion.set(0)
      } else if (now.completion >= 1) {
        // Only the step across 1 counts, so a later change of `progress` doesn't call `onComplete`
        // again.
        if ((before?.completion ?? 0) < 1) scheduleOnRN(complete)
      } else if (now.progress >= 1 && now.completion <= 0) {
        // Needs `completion` still at 0, or each further change of `progress` would start the
        // animation over.
        scheduleOnRN(setChecked, true)
        completion.set(withTiming(1, { duration: COMPLETION_MS }))
      }
    },
  )

  const size = 2 * r + 0.5
  // A stroke lies half on either side of its circle. With `r` 50 and a stroke of 10 the circle
  // gets 45, so its outer edge ends at 50.
  const ring = { cx, cy, r: r - strokeWidth / 2, fill: 'none' }
  return (
    <View role="progressbar" aria-label="Progress" style={{ width: size, height: size }}>
      <Svg width={size} height={size}>
        <Circle {...ring} stroke={colors.onSurfaceVariant} strokeWidth={strokeWidth - 2} />
        <Mask id={maskId} maskUnits="userSpaceOnUse" x={0} y={0} width={size} height={size}>
          <Arc {...ring} stroke="white" strokeWidth={strokeWidth} filled={progress} />
        </Mask>
        <G mask={`url(#${maskId})`}>
          <SweepGradient cx={cx} cy={cy} radius={2 * r} startColor={color1} endColor={color2} />
        </G>
        <Arc {...ring} stroke={color2} strokeWidth={strokeWidth} filled={completion} />
      </Svg>
      {isChecked ? (
        <Animated.View
          key="check"
          entering={BounceIn.delay(HUNDRED_PERCENT_MS + FADE_MS)}
          style={styles.middle}
        >
          <SvgIcon type="check" size={size / 1.75} semanticColor="primary" />
        </Animated.View>
      ) : (
        <Animated.View
          key="percentage"
          exiting={FadeOut.duration(FADE_MS).delay(HUNDRED_PERCENT_MS)}
          style={styles.middle}
        >
          <Percentage progress={progress} color={colors.onSurface} />
        </Animated.View>
      )}
    </View>
  )
}

interface ArcProps {
  cx: number
  cy: number
  r: number
  fill: string
  stroke: string
  strokeWidth: number
  filled: SharedValue<number>
}

/** The part of a circle from the top clockwise that is `filled`, a share from 0 to 1. */
function Arc({ filled, ...circle }: ArcProps) {
  // One dash as long as the whole circle, pushed back by the part that isn't filled. With a radius
  // of 45 the length is about 283; at 0.25 the offset is 212, which leaves a quarter visible.
  // Values outside 0 to 1 are clamped, since a larger offset would make the dash show up again.
  const length = 2 * Math.PI * circle.r
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - Math.min(1, Math.max(0, filled.get()))),
  }))
  // A circle's stroke starts at three o'clock; the turn by -90 degrees brings that to the top.
  return (
    <AnimatedCircle
      {...circle}
      transform={`rotate(-90 ${circle.cx} ${circle.cy})`}
      strokeDasharray={length}
      animatedProps={animatedProps}
    />
  )
}

/** A text field, since only its text can change without waiting for the screen's logic. */
function Percentage({ progress, color }: { progress: SharedValue<number>; color: string }) {
  // Rounded down, so 0.999 still reads 99% and 100% appears only once `progress` is 1. The cast is
  // there because `text` isn't among the typed props of a `TextInput`.
  const animatedProps = useAnimatedProps(() => ({ text: `${Math.floor(progress.get() * 100)}%` }) as object)
  return (
    <AnimatedTextInput
      editable={false}
      aria-hidden
      tabIndex={-1}
      defaultValue="0%"
      animatedProps={animatedProps}
      style={[styles.percentage, { color }]}
    />
  )
}

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  percentage: {
    width: '100%',
    padding: 0,
    textAlign: 'center',
    fontFamily: SFCompactRounded.Medium500,
    fontSize: 49,
  },
})
