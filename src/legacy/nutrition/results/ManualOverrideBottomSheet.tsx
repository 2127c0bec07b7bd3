/*
 * A bottom sheet in which the lifter types their own grams of fat, carbs and protein.
 * ManualMacrosForm holds what is typed and hands its calories, fields, errors and save function to
 * the content drawn inside it. Once the form delivers the macros, they go to the parent and the
 * sheet closes. Opening is up to the parent, through the ref it passes in.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { ManualMacrosForm } from '#/nutrition/questions/results/ManualMacrosForm'
import { howToOverride, totalFollows, whyOverride } from '#/nutrition/questions/results/manualOverrideTexts'
import { SummaryCard } from '#/nutrition/questions/results/SummaryCard'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { BodyText1, FootnoteText, HeaderText5, LabelMediumText } from '#/theme/Text'
import { QuantityInput } from '#/ui/inputs/QuantityInput'
import { CTAButton } from '#/ui/legacy/form/SubmitSection'
import { useScreen } from '#/ui/platform/screen'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { useTopInset } from '#/ui/platform/statusBar'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { Calories } from './Calories'
import { Capsule } from './Capsule'

interface ManualOverrideBottomSheetProps {
  /** Opens and closes it. */
  sheet: RefObject<SheetHandle | null>
  /** What the fields start with. */
  macros: ManualMacros
  /** From the lifter's expenditure to their computed target; negative for a deficit. */
  difference: number
  /**
   * Gets the macros as the form delivers them, just before the sheet closes.
   */
  onSave: (macros: ManualMacros) => void
}

/**
 * The order matters: each label is paired by position with the form's field of the same index, so
 * moving an entry here would put a name on another nutrient's grams. The constant assertion keeps
 * the colour names as literal types instead of plain strings.
 */
const labels = [
  { label: 'Fat', labelColor: 'Blue3' },
  { label: 'Carbs', labelColor: 'Purple4' },
  { label: 'Protein', labelColor: 'Pink4' },
] as const

/** Lets the lifter set their grams themselves. */
export function ManualOverrideBottomSheet({
  sheet,
  macros,
  difference,
  onSave,
}: ManualOverrideBottomSheetProps) {
  const { Purple4 } = useStyledTheme().color
  // The only snap point, so the sheet opens to the full height of the screen less the inset at the
  // top.
  const height = useScreen().height - useTopInset()
  // Runs when the form calls its onSave, not directly from the button, which calls form.save. The
  // parent gets the macros before the sheet closes, so an error thrown by onSave leaves the sheet
  // open with the entries still there.
  function save(typed: ManualMacros) {
    onSave(typed)
    sheet.current?.close()
  }
  // The field's props are spread after the label's, so they win if both ever carry the same name.
  return (
    <ModalBottomSheet ref={sheet} snapPoints={[height]} titleSeparator={false} contentStyle={styles.content}>
      <HeaderText5 role="heading">Do these nutritional targets look off?</HeaderText5>
      <SummaryCard>
        <BodyText1>
          {whyOverride} <BodyText1 style={{ color: Purple4 }}>{howToOverride}</BodyText1>
        </BodyText1>
      </SummaryCard>
      <Capsule>Manual Entry Calories</Capsule>
      <ManualMacrosForm macros={macros} onSave={save}>
        {form => (
          <>
            <Calories isPlain calories={form.calories} difference={difference} />
            <FootnoteText semanticColor="onSurfaceVariant">{totalFollows}</FootnoteText>
            <View style={styles.fields}>
              {labels.map((label, index) => (
                <QuantityInput
                  key={label.label}
                  inSheet
                  {...label}
                  {...form.fields[index]}
                  rightComponent={<LabelMediumText semanticColor="onSurfaceVariant">grams</LabelMediumText>}
                />
              ))}
            </View>
            {form.errors}
            <CTAButton primary text="Save" onPress={form.save} />
          </>
        )}
      </ManualMacrosForm>
    </ModalBottomSheet>
  )
}

/**
 * The three inputs share one row, in the order of the labels.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.m },
  fields: { flexDirection: 'row', gap: spacing.s },
})
