import { StyleSheet, View } from 'react-native'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2, LabelLargeText, Text } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { LinearGradientCapsule } from '#/ui/cards/LinearGradientCapsule'

interface MacroNutrientsProps {
  macros: ManualMacros
  onManualOverridePress: () => void
}

export const MacroNutrients = ({ macros, onManualOverridePress }: MacroNutrientsProps) => (
  <View style={styles.block}>
    <LinearGradientCapsule gradient="Purple2">
      <BodyText2 semanticColor="white">Macronutrients</BodyText2>
    </LinearGradientCapsule>
    <MacroTiles macros={macros} />
    <Button variant="secondary" size="medium" leftIcon="wrench" onPress={onManualOverridePress}>
      Adjust Macro Targets
    </Button>
    <View style={{ alignItems: 'center' }}>
      <ExplainerText>If needed, manually adjust your macro targets.</ExplainerText>
      <ExplainerText>You get total control.</ExplainerText>
    </View>
  </View>
)

interface MacroTilesProps {
  macros: ManualMacros
  /** Of the texts, in place of the usual ones. */
  colors?: { fat: string; carbs: string; protein: string }
}

export const MacroTiles = ({ macros, colors }: MacroTilesProps) => (
  <View style={styles.tiles}>
    <Tile title="Fat" grams={macros.gramsFats} color={colors?.fat} />
    <Tile title="Carbs" grams={macros.gramsCarbs} color={colors?.carbs} />
    <Tile title="Protein" grams={macros.gramsProtein} color={colors?.protein} />
  </View>
)

function Tile({ title, grams, color }: { title: string; grams: number; color?: string }) {
  const { colors, cornerRadius } = useAppTheme()
  const own = color ? { color } : undefined
  return (
    <View
      style={[styles.tile, { backgroundColor: colors.surfaceContainerHighest, borderRadius: cornerRadius.L }]}
    >
      <LabelLargeText semanticColor="onSurfaceVariant" style={own}>
        {title}
      </LabelLargeText>
      <Text variant="MacroNutrientValue" style={own}>
        {grams}
        <Text variant="MacroNutrientUnit" style={own}>
          g
        </Text>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.s },
  tiles: { flexDirection: 'row', gap: spacing.s },
  tile: { flex: 1, alignItems: 'center', paddingVertical: spacing.m, gap: spacing.xs },
})
