/*
 * Draws a gauge as a stack of centred layers: a dashed track, a shadow, a cover for the gap, a
 * needle and the number. The width measured by `onLayout` sizes the drawn layers, which have size
 * 0 until then. The clamped progress drives one shared value, from which shadow and needle both
 * take their rotation, so they move together. The order matters: the cover has to lie above the
 * shadow but below the needle.
 */
import { useEffect, useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { Circle, LinearGradient, Mask, Path, Rect, Stop, Svg } from 'react-native-svg'
import { toRadian } from '#/model/numbers'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelLargeText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { ValueText } from '../CardValueText'
import { f_svg_ellipse_arc } from './ellipseArc'

// Degrees, clockwise from the right. The dial runs from the lower left over the top to the lower right.
const START = 135
/**
 * Also the turn of the needle at full progress: 135 + 270 is 405, which is 45 degrees, the lower
 * right.
 */
const TRAVEL = 270
/**
 * What the track leaves of the full circle.
 */
const GAP = 90
const SHADOW = 45
const SHADOW_COLOR = '#1A1A19'

interface Layer {
  size: number
  strokeWidth: number
}

/**
 * A stroke is centred on its path, so half its width has to fit inside the layer on each side: a
 * size of 200 with a stroke of 8 gives 96. Before the first layout the size is 0, and the lower
 * bound avoids a negative radius.
 */
const radiusOf = ({ size, strokeWidth }: Layer) => Math.max(0, (size - strokeWidth) / 2)

function arcOf(layer: Layer, start: number, sweep: number): string {
  const [centre, radius] = [layer.size / 2, radiusOf(layer)]
  // The arc itself begins at angle 0 and the start is passed as the rotation. On a circle this
  // comes to the same as beginning at that angle.
  return f_svg_ellipse_arc([centre, centre], [radius, radius], [0, toRadian(sweep)], toRadian(start))
}

/** The track, in short dashes. */
function DashedArc(layer: Layer) {
  const { colors } = useAppTheme()
  const mask = useId()
  const { size, strokeWidth } = layer
  return (
    <Svg width={size} height={size}>
      <Mask id={mask}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radiusOf(layer)}
          fill="transparent"
          stroke="white"
          strokeOpacity={0.5}
          strokeWidth={strokeWidth}
          strokeDasharray="1, 2.5"
        />
      </Mask>
      <Path
        d={arcOf(layer, START, TRAVEL)}
        fill="none"
        stroke={colors.onSurface}
        strokeWidth={strokeWidth}
        mask={`url(#${mask})`}
      />
    </Svg>
  )
}

/** The shadow behind the needle. */
function ProgressArc(layer: Layer) {
  const gradient = useId()
  const { size, strokeWidth } = layer
  // The arc runs from the bottom to the needle's resting place at its left end. There the gradient
  // is opaque, and it has faded out at 70% of the way to the right. The gradient lies inside the
  // turning layer, so the dark end stays at the needle.
  return (
    <Svg width={size} height={size}>
      <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="0">
        <Stop offset={0} stopColor={SHADOW_COLOR} stopOpacity={1} />
        <Stop offset={0.7} stopColor={SHADOW_COLOR} stopOpacity={0} />
      </LinearGradient>
      <Path
        d={arcOf(layer, START - SHADOW, SHADOW)}
        fill="none"
        stroke={`url(#${gradient})`}
        strokeOpacity={0.65}
        strokeWidth={strokeWidth}
      />
    </Svg>
  )
}

/** Covers the part of the shadow that lies in the dial's gap. */
function HiddenArc(layer: Layer) {
  const { colors } = useAppTheme()
  const { size, strokeWidth } = layer
  // The extra unit of stroke reaches half a unit past the shadow on either side. The colour has to
  // match the surface behind the gauge, or the cover shows as a band.
  return (
    <Svg width={size} height={size}>
      <Path
        d={arcOf(layer, START - GAP, GAP)}
        fill="none"
        stroke={colors.surfaceContainerHighest}
        strokeWidth={strokeWidth + 1}
      />
    </Svg>
  )
}

const NEEDLE = { width: 3, height: 15 }

/** The needle at the start of the track. */
function DialIndicator(layer: Layer) {
  const { colors } = useAppTheme()
  const centre = layer.size / 2
  // The needle is placed upright at the top of the circle, which is 270 degrees. Turning it by
  // another 225 gives 495, which is 135, the start of the track.
  return (
    <Svg width={layer.size} height={layer.size}>
      <Rect
        x={centre - NEEDLE.width / 2}
        y={centre - NEEDLE.height / 2 - radiusOf(layer)}
        width={NEEDLE.width}
        height={NEEDLE.height}
        rx={3}
        fill={colors.onSurface}
        rotation={START + 90}
        originX={centre}
        originY={centre}
      />
    </Svg>
  )
}

const useTurning = (progress: SharedValue<number>) =>
  useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * TRAVEL}deg` }] }))

interface CircularProgressProps {
  /** 0 to 1; beyond that it stops at the ends. */
  progress?: number
  strokeWidth?: number
}

/** A gauge from "Low" to "High" that shows its value out of 100. */
export function CircularProgress({ progress = 0, strokeWidth = 8 }: CircularProgressProps) {
  // `|| 0` catches NaN, which `Math.min` and `Math.max` would pass on to the rotation and the
  // text.
  const shown = Math.min(1, Math.max(0, progress || 0))
  const [width, setWidth] = useState(0)
  const position = useSharedValue(shown)
  // The shared value begins at `shown`, so the needle does not sweep up from 0 on mount. Later
  // changes take half a second, while the number changes at once.
  useEffect(() => position.set(withTiming(shown, { duration: 500 })), [position, shown])
  const turning = useTurning(position)
  const layer = { size: 0.8 * width, strokeWidth }
  // The arrow is turned round only above 0.5; at exactly 0.5 it stays as it is.
  return (
    <View
      accessible
      accessibilityLabel={`${Math.round(100 * shown)} out of 100`}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.dial}
    >
      <DashedArc {...layer} />
      <Animated.View style={[styles.layer, turning]}>
        <ProgressArc {...layer} />
      </Animated.View>
      <View style={styles.layer}>
        <HiddenArc {...layer} />
      </View>
      <Animated.View style={[styles.layer, turning]}>
        <DialIndicator {...layer} />
      </Animated.View>
      <View style={styles.layer}>
        <View style={shown > 0.5 && styles.upward}>
          <SvgIcon type="arrow-bottom" strokeWidth={2} />
        </View>
        <ValueText style={styles.value}>
          {Math.round(100 * shown)}
          <ValueText semanticColor="onSurfaceVariant" style={styles.suffix}>
            /100
          </ValueText>
        </ValueText>
      </View>
      <Row gap="none" justifyContent="center" style={styles.ends}>
        <LabelLargeText>Low</LabelLargeText>
        <View style={{ width: 0.25 * width }} />
        <LabelLargeText>High</LabelLargeText>
      </Row>
    </View>
  )
}

const styles = StyleSheet.create({
  dial: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  upward: { transform: [{ rotate: '180deg' }] },
  value: { fontSize: 24, lineHeight: 30 },
  suffix: { fontSize: 16 },
  ends: { position: 'absolute', bottom: 0, left: 0, right: 0 },
})
