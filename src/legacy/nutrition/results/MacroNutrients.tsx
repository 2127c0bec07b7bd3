/*
 * Shows the grams of fat, carbs and protein in three tiles, under a heading with a link for
 * overriding them by hand. It only displays the macros it is given and passes a tap on the link to
 * the parent.
 */
import { StyleSheet, View } from 'react-native'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { FootnoteText, HeaderText1, HeaderText2, OverlineText } from '#/theme/Text'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { Capsule } from './Capsule'

interface MacroNutrientsProps {
  /**
   * Shown exactly as passed, without rounding, so the grams should already be fit to read.
   */
  macros: ManualMacros
  onManualOverridePress: () => void
}

export function MacroNutrients({ macros, onManualOverridePress }: MacroNutrientsProps) {
  // The palette colours are renamed after the nutrient they mark. The sheet for manual entry uses
  // the same three for its labels, so a change here should be made there too. The link for
  // overriding borrows the colour of the carbs.
  const { Blue3: fat, Purple4: carbs, Pink4: protein } = useStyledTheme().color
  return (
    <View style={{ gap: spacing.s }}>
      <View style={styles.header}>
        <Capsule>Macronutrients</Capsule>
        <TransparentButton hitSlop={12} onPress={onManualOverridePress} style={styles.link}>
          <SvgIcon type="wrench" size={20} color={carbs} />
          <FootnoteText style={{ color: carbs }}>Manual override</FootnoteText>
        </TransparentButton>
      </View>
      <View style={styles.tiles}>
        <Tile title="Fat" grams={macros.gramsFats} color={fat} />
        <Tile title="Carbs" grams={macros.gramsCarbs} color={carbs} />
        <Tile title="Protein" grams={macros.gramsProtein} color={protein} />
      </View>
    </View>
  )
}

/**
 * The title, the number and its unit share one colour, while the background comes from the app
 * theme. The smaller g is nested in the number's text so that both stay on one line.
 */
function Tile({ title, grams, color }: { title: string; grams: number; color: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.tile, { backgroundColor: colors.surfaceContainerHighest }]}>
      <OverlineText style={{ color }}>{title}</OverlineText>
      <HeaderText1 style={{ color }}>
        {grams}
        <HeaderText2 style={{ color }}>g</HeaderText2>
      </HeaderText1>
    </View>
  )
}

/**
 * The header wraps, so on a narrow screen the link moves below the capsule instead of being
 * squeezed. Each tile has flex 1, which gives the three equal widths whatever their numbers are.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  tiles: { flexDirection: 'row', gap: spacing.s },
  tile: { flex: 1, alignItems: 'center', paddingVertical: spacing.m, borderRadius: 9 },
})
