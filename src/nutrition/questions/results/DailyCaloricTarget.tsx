/*
 * Shows the daily calorie target with an icon for its direction and, below it, the expenditure and
 * goal weight. The calories are worked out from the macros, and the expenditure is then derived
 * from them, so the caller passes no total of its own.
 */
import { StyleSheet, View } from 'react-native'
import { getManualCalories } from '#/program/targets/modifiedTargets'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import { LinearGradientCapsule } from '#/ui/cards/LinearGradientCapsule'
import { CalorieText } from './CalorieText'
import { ExpenditureAndGoalWeight } from './ExpenditureAndGoalWeight'

interface DailyCaloricTargetProps {
  macros: ManualMacros
  /** From the lifter's expenditure to their target; negative for a deficit. */
  difference: number
}

export function DailyCaloricTarget({ macros, difference }: DailyCaloricTargetProps) {
  // The expenditure below is this figure minus the difference: 2627 kcal with a difference of −440
  // gives 3067. The sign of the difference also picks the icon, and exactly 0 means maintaining.
  const calories = getManualCalories(macros)
  return (
    <View style={styles.block}>
      <LinearGradientCapsule gradient="Purple2">
        <BodyText2 semanticColor="white">Daily Caloric Target</BodyText2>
      </LinearGradientCapsule>
      <View style={styles.line}>
        <CalorieText>{calories}</CalorieText>
        <SvgIcon
          type={difference < 0 ? 'decreasing' : difference > 0 ? 'increasing' : 'maintain'}
          variant={difference === 0 ? 'filled' : 'line'}
          size={32}
          semanticColor="onSurface"
        />
      </View>
      <ExpenditureAndGoalWeight expenditure={calories - difference} />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
})
