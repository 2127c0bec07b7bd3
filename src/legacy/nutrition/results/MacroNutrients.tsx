import { StyleSheet, View } from 'react-native'
import { MacroTiles } from '#/nutrition/questions/results/MacroNutrients'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { Text } from '#/theme/Text'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { Capsule } from './Capsule'

interface MacroNutrientsProps {
  macros: ManualMacros
  onManualOverridePress: () => void
}

export function MacroNutrients({ macros, onManualOverridePress }: MacroNutrientsProps) {
  const { Blue3: fat, Purple4: carbs, Pink4: protein } = useStyledTheme().color
  return (
    <View style={{ gap: spacing.s }}>
      <View style={styles.header}>
        <Capsule>Macronutrients</Capsule>
        <TransparentButton hitSlop={12} onPress={onManualOverridePress} style={styles.link}>
          <SvgIcon type="wrench" size={20} color={carbs} />
          <Text variant="Footnote" style={{ color: carbs }}>
            Manual override
          </Text>
        </TransparentButton>
      </View>
      <MacroTiles macros={macros} colors={{ fat, carbs, protein }} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
})
