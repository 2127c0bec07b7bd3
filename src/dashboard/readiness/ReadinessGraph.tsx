/*
 * Draws the scores as a curve with a fading fill under it. Dates and scores are first scaled into
 * a square of 100, then joined by monotoneCurve, and the svg is stretched to whatever size it
 * gets. The path also serves as the key of the animated view, so a changed curve mounts a new view
 * and the hill rises again.
 */
import { useId, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg'
import { useBlockColors } from '#/program/week/useBlockType'
import { monotoneCurve } from './monotoneCurve'
import type { ReadinessScorePoint } from './readinessScores'

/** The drawing is stretched to the size of its place. */
const SIZE = 100
/** Scores above and below those that are shown. */
const EXTRA_ROOM = 10

/**
 * Needs at least one score, and the oldest first, because the first and last dates are taken as
 * the ends of the x axis. Sessions on days 0, 1 and 4 land at x 0, 25 and 100.
 */
function toPlace(scores: readonly ReadinessScorePoint[]) {
  const times = scores.map(({ date }) => date.getTime())
  const values = scores.map(({ score }) => score)
  const [start, end] = [times[0]!, times.at(-1)!]
  // The room keeps the range above zero when all scores are equal. Scores of 14.5 and 26.5 give
  // 4.5 to 36.5, and so the places 68.75 and 31.25, counted from the top.
  const [lowest, highest] = [Math.min(...values) - EXTRA_ROOM, Math.max(...values) + EXTRA_ROOM]
  const places = scores.map(({ score }, index) => ({
    x: (SIZE * (times[index]! - start)) / (end - start || 1),
    y: (SIZE * (highest - score)) / (highest - lowest),
  }))
  // A single session makes a plain.
  return places.length === 1 ? [...places, { ...places[0]!, x: SIZE }] : places
}

/** How the readiness went, as a hill that rises when it appears. */
export function ReadinessGraph({ scores }: { scores: readonly ReadinessScorePoint[] }) {
  const { readinessOn } = useBlockColors()
  const gradient = useId()
  // Keeps the array of the first render. Scores are compared with it by identity, so that array
  // rises in one second and a later one in two.
  const [first] = useState(scores)
  const curve = monotoneCurve(toPlace(scores))
  return (
    <Animated.View key={curve} style={[styles.hill, rise(scores === first ? 1000 : 2000)]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${SIZE} ${SIZE}`} preserveAspectRatio="none">
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={readinessOn} stopOpacity={0.9} />
          <Stop offset="0.5" stopColor={readinessOn} stopOpacity={0.5} />
          <Stop offset="0.8" stopColor={readinessOn} stopOpacity={0} />
        </LinearGradient>
        <Path d={`${curve}V${SIZE}H0Z`} fill={`url(#${gradient})`} />
        <Path d={curve} fill="none" stroke={readinessOn} strokeWidth={2} vectorEffect="non-scaling-stroke" />
      </Svg>
    </Animated.View>
  )
}

/**
 * Names only the start. The end is the view's own unscaled state, and the origin at the bottom
 * makes it grow upwards.
 */
const rise = (milliseconds: number) => ({
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationDuration: milliseconds,
  animationTimingFunction: 'ease-out' as const,
})

const styles = StyleSheet.create({ hill: { flex: 1, transformOrigin: 'bottom' } })
