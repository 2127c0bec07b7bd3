/*
 * Shows progress as a knob on a gradient strip. The outer view measures its own width, and the
 * knob's position follows from that width and `progress`. The strip is thinner than the knob, so
 * the view takes the knob's height as its minimum and centres the strip in it.
 */
import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { Gradient } from '#/theme/gradients'
import type { SemanticColor } from '#/theme/schemes'
import { Circle } from '../layout/Circle'
import { LinearGradient } from '../layout/LinearGradient'

export interface GradientProgressBarProps {
  gradient?: Gradient
  height?: number
  /** From 0 to 1. */
  progress: number
  /** The ring around the knob. */
  ringColor?: SemanticColor
  style?: StyleProp<ViewStyle>
}

const RING = 3

/** A strip of colours with a knob at the current value. */
export function GradientProgressBar({
  gradient,
  height = 8,
  progress,
  ringColor = 'black',
  style,
}: GradientProgressBarProps) {
  const { colors } = useAppTheme()
  // Stays 0 until the first layout, and the knob waits at the left end meanwhile.
  const [width, setWidth] = useState(0)
  const knob = height + 2 * RING
  // The knob's own width is taken off, so it stays within the bar at 1: with width 214 and knob
  // 14, progress 0.5 gives left 100 and 1 gives 200. NaN, as from 0 / 0, counts as 0.
  const left = width > 0 && Number.isFinite(progress) ? (width - knob) * progress : 0
  return (
    <View
      style={[styles.bar, { minHeight: knob }]}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
    >
      <LinearGradient
        customGradient={gradient ?? { angle: 90, colors: [colors.blue300, colors.red300], locations: [0, 1] }}
        style={[styles.strip, { height }, style]}
      />
      <Circle size={knob} semanticColor={ringColor} style={[styles.knob, { left }]}>
        <Circle size={height} semanticColor="white" />
      </Circle>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flex: 1, justifyContent: 'center' },
  strip: { borderRadius: 100, overflow: 'hidden' },
  knob: { position: 'absolute' },
})
