/*
 * Wraps the graded slider in a fixed width and gives it a gradient track and an icon as thumb. The
 * other props pass straight through.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Icon } from '#/ui/legacy/Icon'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { GradedSlider } from '#/ui/sliders/GradedSlider'

/**
 * Both the icon's size and the width reported to the slider, so the two can't drift apart.
 */
const THUMB_WIDTH = 34

/**
 * Colours and locations pair up by position, so both lists need the same length.
 */
const gradient = { angle: 90, colors: ['#1f6cff', '#6a36ff', '#fd06b0'], locations: [0, 0.3777, 0.704] }

const styles = StyleSheet.create({
  slider: { width: 290, alignSelf: 'center', marginTop: spacing.s },
  track: { height: 14, borderRadius: 7 },
})

const look = {
  track: <LinearGradient customGradient={gradient} style={styles.track} />,
  thumb: <Icon name="scrub" size={THUMB_WIDTH} />,
  thumbWidth: THUMB_WIDTH,
}

/** Picks a number along a bar of many colours. */
export const GradientSlider = (slider: Omit<ComponentProps<typeof GradedSlider>, 'look'>) => (
  <View style={styles.slider}>
    <GradedSlider {...slider} look={look} />
  </View>
)
