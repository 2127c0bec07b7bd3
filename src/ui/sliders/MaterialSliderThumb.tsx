/*
 * Draws the round thumb with its halo and the drop that shows the number. It decides nothing
 * itself: the track owns both shared values and animates them, and the styles here follow. One of
 * them places the thumb, the other fades halo and drop together.
 */
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { SemanticColor } from '#/theme/schemes'
import { LabelMediumText } from '#/theme/Text'
import {
  MARKER_SIZE,
  round,
  THUMB_CALLOUT_CIRCLE_GAP,
  THUMB_CALLOUT_HEIGHT,
  THUMB_INNER_CIRCLE_SIZE,
  THUMB_OUTER_CIRCLE_SIZE,
} from './materialScale'

/**
 * The path below is drawn for this width and for a height of 34; it isn't scaled, so they have to
 * change together.
 */
const CALLOUT_WIDTH = 28

/** A drop that points down at the thumb. */
const CALLOUT = 'M14 34C12.5 30 0 23 0 14A14 14 0 0 1 28 14C28 23 15.5 30 14 34Z'

interface MaterialSliderThumbProps {
  /**
   * Only the text in the drop, rounded to a whole number. The place comes from `position`, which
   * may still be sliding.
   */
  value: number
  /** The left edge of the tick mark on which it stands. */
  position: SharedValue<number>
  /** How much of the halo and the callout is to be seen. */
  callout: SharedValue<number>
  color: SemanticColor
  calloutTextColor: SemanticColor
}

export function MaterialSliderThumb({
  value,
  position,
  callout,
  color,
  calloutTextColor,
}: MaterialSliderThumbProps) {
  const { colors } = useAppTheme()
  // Centres the thumb on its tick mark: a mark at 2 has its centre at 3, and the thumb's left edge
  // goes to 2 - (20 - 2) / 2 = -7, ten points before that. A scale with a single value makes the
  // position NaN, which counts as 0.
  const placed = useAnimatedStyle(() => ({
    left: (position.get() || 0) - (THUMB_INNER_CIRCLE_SIZE - MARKER_SIZE) / 2,
  }))
  const faded = useAnimatedStyle(() => ({ opacity: callout.get() }))
  return (
    <Animated.View style={[styles.thumb, { backgroundColor: colors[color] }, placed]}>
      <Animated.View style={[styles.halo, { backgroundColor: rgba(colors[color], 0.08) }, faded]} />
      <Animated.View aria-hidden style={[styles.callout, faded]}>
        <Svg width={CALLOUT_WIDTH} height={THUMB_CALLOUT_HEIGHT} style={[styles.drop]}>
          <Path d={CALLOUT} fill={colors[color]} />
        </Svg>
        <LabelMediumText semanticColor={calloutTextColor}>{round(value)}</LabelMediumText>
      </Animated.View>
    </Animated.View>
  )
}

/**
 * The thumb takes no touches, so that a tap on it reaches the row. Halo and drop are wider than
 * the thumb and get negative offsets to stay centred: -10 and -4. The padding lifts the number
 * into the round part of the drop.
 */
const styles = StyleSheet.create({
  thumb: {
    position: 'absolute',
    width: THUMB_INNER_CIRCLE_SIZE,
    height: THUMB_INNER_CIRCLE_SIZE,
    borderRadius: THUMB_INNER_CIRCLE_SIZE,
    pointerEvents: 'none',
  },
  halo: {
    position: 'absolute',
    top: (THUMB_INNER_CIRCLE_SIZE - THUMB_OUTER_CIRCLE_SIZE) / 2,
    left: (THUMB_INNER_CIRCLE_SIZE - THUMB_OUTER_CIRCLE_SIZE) / 2,
    width: THUMB_OUTER_CIRCLE_SIZE,
    height: THUMB_OUTER_CIRCLE_SIZE,
    borderRadius: THUMB_OUTER_CIRCLE_SIZE,
  },
  drop: { position: 'absolute' },
  callout: {
    position: 'absolute',
    bottom: THUMB_INNER_CIRCLE_SIZE / 2 + THUMB_CALLOUT_CIRCLE_GAP,
    left: (THUMB_INNER_CIRCLE_SIZE - CALLOUT_WIDTH) / 2,
    width: CALLOUT_WIDTH,
    height: THUMB_CALLOUT_HEIGHT,
    paddingBottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
