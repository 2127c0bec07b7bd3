/*
 * Shows a whole-number scale as a group of radio buttons. `BaseSlider` measures the row and hands
 * its width back, from which each bubble finds its own place. A press reports the bubble's number,
 * and the choice changes only when the owner passes a new `value`. The line is drawn first and so
 * lies behind the bubbles.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { HeadlineText, LabelMediumText } from '#/theme/Text'
import { Spacer } from '../layout/Spacer'
import { BaseSlider, type SliderScale } from './BaseSlider'
import { EDGE_BUBBLE_WIDTH } from './segmentedScale'
import { SegmentedSliderBubble } from './SegmentedSliderBubble'

/**
 * `min` and `max` should be whole numbers. From 3 to 7 there are five bubbles, with indexes 0 to
 * 4. A `value` between two numbers, such as 4.5, leaves no bubble chosen.
 */
interface SegmentedSliderProps extends SliderScale {
  minLabel?: string
  maxLabel?: string
  title?: string
  titleColor?: SemanticColor
  helperText?: string
  helperTextColor?: SemanticColor
  /** Only dims the slider: its owner decides what a press then means. */
  disabled?: boolean
  /**
   * Names the whole group and falls back to the title; each bubble is named by its number.
   */
  accessibilityLabel?: string
  onValueChange: (value: number) => void
}

/** Whole numbers as bubbles on a line, of which the chosen one is grown and shows its number. */
export function SegmentedSlider({
  title,
  titleColor = 'onSurface',
  helperText,
  helperTextColor = 'onSurfaceVariant',
  disabled = false,
  accessibilityLabel = title,
  onValueChange,
  ...baseSlider
}: SegmentedSliderProps) {
  const { colors } = useAppTheme()
  return (
    <View role="radiogroup" aria-label={accessibilityLabel}>
      {title && <HeadlineText semanticColor={titleColor}>{title}</HeadlineText>}
      <Spacer height="s" />
      <BaseSlider {...baseSlider} style={{ opacity: disabled ? 0.38 : 1 }}>
        {({ trackWidth, min, max, value }) => (
          <>
            <View style={[styles.line, { backgroundColor: colors.outlineVariant }]} />
            {Array.from({ length: max - min + 1 }, (_, index) => (
              <SegmentedSliderBubble
                key={index}
                index={index}
                last={max - min}
                way={trackWidth - EDGE_BUBBLE_WIDTH}
                number={min + index}
                isChosen={min + index === value}
                onPress={() => onValueChange(min + index)}
              />
            ))}
          </>
        )}
      </BaseSlider>
      {helperText && (
        <>
          <Spacer height="s" />
          <LabelMediumText semanticColor={helperTextColor}>{helperText}</LabelMediumText>
        </>
      )}
    </View>
  )
}

/**
 * The line runs from the middle of the first edge bubble's width to the middle of the last one's,
 * so its ends don't stick out.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: EDGE_BUBBLE_WIDTH / 2,
    right: EDGE_BUBBLE_WIDTH / 2,
    height: 0.35,
    borderRadius: 1,
  },
})
