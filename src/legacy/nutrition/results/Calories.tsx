/*
 * Shows a day's calories with an icon for the direction of change, and below them the expenditure
 * and the goal weight. The calories and the difference come from the parent, while the goal weight
 * and the unit are read from the sign-up answers.
 */
import { StyleSheet, View } from 'react-native'
import { roundDecimals } from '#/model/numbers'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { GradientText } from '#/ui/text/GradientText'

interface CaloriesProps {
  /** To eat in a day. */
  calories: number
  /** From the lifter's expenditure to their computed target; negative for a deficit. */
  difference: number
  /** Without the colours. */
  isPlain?: boolean
}

/**
 * The expenditure isn't passed in but worked back from the other two: 2000 calories with a
 * difference of -500 give 2500. The sign of the difference also picks the icon, and exactly zero
 * means maintaining.
 */
export function Calories({ calories, difference, isPlain = false }: CaloriesProps) {
  const { unitsIndex, goalWeight } = useTypedSelector(({ signUp }) => signUp.userBioData)
  // One decimal hides the loss from storing two decimals of a kilogram: a goal of 160 lb is kept
  // as 72.57 kg, which converts to about 159.99 and shows as 160 again.
  const goal = roundDecimals(toShownWeight(goalWeight ?? NaN, unitsIndex), 1)
  return (
    <View>
      <View style={styles.line}>
        <GradientText variant="Display" gradient={isPlain ? undefined : 'PurpleToPink1'}>
          {String(calories)}
        </GradientText>
        <Text variant="Header1">cal</Text>
        <SvgIcon
          type={difference < 0 ? 'decreasing' : difference > 0 ? 'increasing' : 'maintain'}
          variant={difference === 0 ? 'filled' : 'line'}
          size={32}
          semanticColor="onSurface"
          style={[styles.trend]}
        />
      </View>
      <Text variant="Footnote" semanticColor="onSurfaceVariant">
        Expenditure: {Math.round(calories - difference)} kcal • Goal Weight: {goal} {getShownUnit(unitsIndex)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.s },
  trend: { alignSelf: 'center' },
})
