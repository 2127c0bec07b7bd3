/*
 * Shows the grams of fat, carbs and protein side by side, with a button below for changing them.
 * It holds no state: the grams come in through the props, and a press is handed back to the
 * caller, who decides what opens.
 */
import { StyleSheet, View } from 'react-native'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2, FootnoteText, LabelLargeText, Text } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { LinearGradientCapsule } from '#/ui/cards/LinearGradientCapsule'

interface MacroNutrientsProps {
  /**
   * The grams are printed as they come, without rounding, so they should already be fit for
   * display.
   */
  macros: ManualMacros
  /**
   * Runs on a press of the adjust button; nothing is changed here.
   */
  onManualOverridePress: () => void
}

export const MacroNutrients = ({ macros, onManualOverridePress }: MacroNutrientsProps) => (
  <View style={styles.block}>
    <LinearGradientCapsule gradient="Purple2">
      <BodyText2 semanticColor="white">Macronutrients</BodyText2>
    </LinearGradientCapsule>
    <View style={styles.tiles}>
      <Tile title="Fat" grams={macros.gramsFats} />
      <Tile title="Carbs" grams={macros.gramsCarbs} />
      <Tile title="Protein" grams={macros.gramsProtein} />
    </View>
    <Button variant="secondary" size="medium" leftIcon="wrench" onPress={onManualOverridePress}>
      Adjust Macro Targets
    </Button>
    <FootnoteText semanticColor="onSurfaceVariant" textAlign="center">
      {'If needed, manually adjust your macro targets.\nYou get total control.'}
    </FootnoteText>
  </View>
)

/**
 * Each tile takes an equal share of the row through flex: 1, whatever the length of its number.
 */
function Tile({ title, grams }: { title: string; grams: number }) {
  // The background and corner radius come from the theme at render time, so they are added inline
  // and not kept in the static styles below.
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      style={[styles.tile, { backgroundColor: colors.surfaceContainerHighest, borderRadius: cornerRadius.L }]}
    >
      <LabelLargeText semanticColor="onSurfaceVariant">{title}</LabelLargeText>
      <Text variant="MacroNutrientValue">
        {grams}
        <Text variant="MacroNutrientUnit">g</Text>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.s },
  tiles: { flexDirection: 'row', gap: spacing.s },
  tile: { flex: 1, alignItems: 'center', paddingVertical: spacing.m, gap: spacing.xs },
})
