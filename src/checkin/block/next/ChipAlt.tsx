/*
 * Draws a container of the volume graph as a chip whose look follows from two things: whether its
 * movement is selected, and whether `getWarning` returns something. A warning sets fill, border
 * and shadow colour and wins over the fill of the selection. The text inside is left to
 * `ChipContent`.
 */
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { ChipContent } from '#/programming/volume/graph/ChipContent'
import { getChipHeight, isChipExpanded } from '#/programming/volume/graph/chipLayout'
import type { ChipProps } from '#/programming/volume/graph/VolumeGraph'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { getWarning } from './setWarning'

/** A container of a training day: its name, and the sets of each exercise. */
export function ChipAlt({ container, selectedMovementIndex }: ChipProps) {
  const { colors, cornerRadius } = useAppTheme()
  const { movementIndex } = container
  const warning = getWarning(container)
  const isHighlighted = movementIndex === selectedMovementIndex
  // Selection raises a chip with or without a warning; being expanded raises it only together with
  // a warning.
  const isRaised = isHighlighted || (warning && isChipExpanded(movementIndex, selectedMovementIndex))
  const shadow = warning ? colors[warning.border] : colors.shadow
  // Shows only without a warning, since `backgroundColor` below takes the warning's fill first.
  const fill = isHighlighted ? colors.bgTertiary : 'transparent'
  return (
    <Animated.View
      style={[
        styles.chip,
        fade,
        {
          height: getChipHeight(container),
          borderRadius: cornerRadius.XXXS,
          backgroundColor: warning ? rgba(colors[warning.fill], 0.15) : fill,
          borderWidth: warning ? 1 : 0,
          borderColor: warning && colors[warning.border],
          boxShadow: isRaised ? `0 3px 8px ${rgba(shadow, 0.5)}` : undefined,
        },
      ]}
    >
      <ChipContent
        container={container}
        semanticColor={isHighlighted ? 'labelPrimary' : 'labelSecondary'}
        setsColor="labelSecondary"
      />
    </Animated.View>
  )
}

/**
 * The background fades over 200 ms, while height, border and shadow change at once.
 */
const fade = { transitionProperty: 'backgroundColor', transitionDuration: 200 } as const

const styles = StyleSheet.create({
  chip: { paddingHorizontal: spacing.xs, overflow: 'hidden' },
})
