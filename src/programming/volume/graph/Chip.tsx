import { memo } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { isSame } from '#/state/isSame'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { useExerciseCodeContext } from '../ExerciseCodeProvider'
import { ChipContent } from './ChipContent'
import { getChipHeight, isChipExpanded } from './chipLayout'
import type { ChipProps } from './VolumeGraph'

/**
 * A container of a training day, in colour while its movement is adjusted. Each step of the slider makes the whole week
 * anew with few other numbers: the chips without one aren't drawn again.
 */
export const Chip = memo(function Chip({ container, selectedMovementIndex }: ChipProps) {
  const { colors, cornerRadius } = useAppTheme()
  const { code } = useExerciseCodeContext()
  const isAdjusted = container.movementCode === code
  const isNear = isChipExpanded(container.movementIndex, selectedMovementIndex)
  return (
    <Animated.View
      style={[
        styles.chip,
        glide,
        {
          height: getChipHeight(container),
          borderRadius: cornerRadius.XXXS,
          backgroundColor: colors[isAdjusted ? 'primary' : isNear ? 'gray2' : 'gray5'],
        },
      ]}
    >
      <ChipContent container={container} semanticColor={isNear ? 'white' : 'labelTertiary'} />
    </Animated.View>
  )
}, isSame)

const glide = {
  transitionProperty: ['height' as const, 'backgroundColor' as const],
  transitionDuration: 300,
}

const styles = StyleSheet.create({
  chip: { paddingHorizontal: spacing.xs, overflow: 'hidden' },
})
