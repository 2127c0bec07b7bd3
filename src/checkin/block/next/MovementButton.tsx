/*
 * Shows a lift's weekly frequency on a pill that opens a menu of the possible ones. `ChoiceMenu`
 * works with positions, so frequencies are turned into an index on the way in and back on the way
 * out. No choice is kept here: it goes to `onFrequencyChange`, and the pill changes once the new
 * `frequency` comes in.
 */
import { StyleSheet } from 'react-native'
import { getFrequencies } from '#/engine/split/frequencies'
import type { CompetitionLift, Weekday } from '#/model/types'
import { ChoiceMenu } from '#/programming/blockPreferences/ChoiceMenu'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { ButtonTinyText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { Circle } from '#/ui/layout/Circle'

interface MovementButtonProps {
  color: SemanticColor
  /**
   * Stands on the pill, while the accessibility label uses `movement`.
   */
  movementCode: string
  movement: CompetitionLift
  frequency: number
  onFrequencyChange: (frequency: number) => void
  selectedDays: readonly Weekday[]
}

/** How often a lift is trained in a week. A press offers what fits the training days. */
export function MovementButton({
  color,
  movementCode,
  movement,
  frequency,
  onFrequencyChange,
  selectedDays,
}: MovementButtonProps) {
  const { colors } = useAppTheme()
  // Just the number of days counts, not which they are. If this gives [1, 2, 3] and `frequency` is
  // 2, the menu gets index 1, and picking index 2 reports 3. A frequency outside the list gives
  // index -1, and an empty list disables the button.
  const frequencies = getFrequencies({ movement, daysPerWeek: selectedDays.length })
  return (
    <ChoiceMenu
      options={frequencies.map(each => `${each}x`)}
      selectedIndex={frequencies.indexOf(frequency)}
      onSelectedIndexChange={index => onFrequencyChange(frequencies[index]!)}
      anchor={open => (
        <Touchable
          accessibilityLabel={`${movement}, ${frequency} times a week`}
          aria-haspopup="menu"
          disabled={frequencies.length === 0}
          onPress={open}
          style={[styles.pill, { backgroundColor: colors.bgTertiary }]}
        >
          <Circle size={8} semanticColor={color} />
          <ButtonTinyText semanticColor="labelPrimary">
            {movementCode}: {frequency}x
          </ButtonTinyText>
          <SvgIcon type="arrow-up-arrow-down" size={14} semanticColor="labelSecondary" />
        </Touchable>
      )}
    />
  )
}

/**
 * The radius is half the least height, which makes the ends fully round at 44.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 44,
    paddingHorizontal: spacing.sm,
    borderRadius: 22,
  },
})
