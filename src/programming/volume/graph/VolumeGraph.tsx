/*
 * Draws the days of a week side by side and leaves the chips themselves to the caller. The
 * selected movement comes from context and does two things: it goes to each chip, and it decides
 * whether the stacks hang from the top or stand on the bottom. Heights are calculated from the
 * exercise counts, not measured, so the graph can animate to a new height as the data changes.
 */
import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { MicrocycleContainer, MicrocycleDayData } from '#/engine/split/microcycle'
import { isAccessoryIndex } from '#/model/orvaneMovements'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { useMovementIndexContext } from '../MovementIndexProvider'
import { CHIP_GAP, getStackHeight } from './chipLayout'

export interface ChipProps {
  container: MicrocycleContainer
  selectedMovementIndex: number
}

interface VolumeGraphProps {
  data: readonly MicrocycleDayData[]
  /**
   * Must draw a chip as tall as getChipHeight says, or the stacks miss the calculated height and
   * the ground line.
   */
  renderChip: (chip: ChipProps) => ReactNode
}

/** A training week: a column for each day, a chip for each container. Those of the adjusted movement stand out. */
export function VolumeGraph({ data, renderChip }: VolumeGraphProps) {
  const { movementIndex: selectedMovementIndex } = useMovementIndexContext()
  // The tallest day counts. The 0 keeps a week without days from giving -Infinity. One chip with
  // two exercises takes 60 plus CHIP_GAP.
  const height = Math.max(0, ...data.map(({ exercises }) => getStackHeight(exercises)))
  /** Accessories stand at the end of their days, on a common ground line. */
  const getOffset = (exercises: readonly MicrocycleContainer[]) =>
    isAccessoryIndex(selectedMovementIndex) ? height - getStackHeight(exercises) : 0
  return (
    <Animated.View style={[styles.days, grow, { height: DAY_HEIGHT + spacing.s + height }]}>
      {data.map(({ day, weekDay, exercises }) => (
        <View key={day} role="group" aria-label={weekDay || day} style={styles.day}>
          <LabelMediumText
            aria-hidden
            maxFontSizeMultiplier={1.2}
            semanticColor="labelSecondary"
            textAlign="center"
            style={styles.letter}
          >
            {weekDay[0]}
          </LabelMediumText>
          <Animated.View style={[styles.stack, slide, { transform: [{ translateY: getOffset(exercises) }] }]}>
            {exercises.map(container => (
              <Fragment key={container.text}>{renderChip({ container, selectedMovementIndex })}</Fragment>
            ))}
          </Animated.View>
        </View>
      ))}
    </Animated.View>
  )
}

/**
 * Goes into both the letter's style and the graph's total height, so the two stay in step.
 */
const DAY_HEIGHT = 17

const grow = { transitionProperty: 'height', transitionDuration: 300 } as const
const slide = { transitionProperty: 'transform', transitionDuration: 300 } as const

const styles = StyleSheet.create({
  days: { flexDirection: 'row', gap: spacing.s },
  day: { flex: 1, gap: spacing.s },
  letter: { height: DAY_HEIGHT },
  stack: { gap: CHIP_GAP },
})
