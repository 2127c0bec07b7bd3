/*
 * Offers a sheet in which the lifter types their own grams and sees the calories follow. The form
 * component owns the typed values and lends them to the layout here through its render function. A
 * valid save passes the grams to the caller and then closes the sheet through the ref that the
 * caller also uses to open it.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { BottomSheetInput } from '#/ui/inputs/Input'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { CalorieText } from './CalorieText'
import { ExpenditureAndGoalWeight } from './ExpenditureAndGoalWeight'
import { ManualMacrosForm } from './ManualMacrosForm'
import { howToOverride, totalFollows, whyOverride } from './manualOverrideTexts'
import { SummaryCard } from './SummaryCard'

interface ManualOverrideBottomSheetProps {
  /** Opens and closes it. */
  sheet: RefObject<SheetHandle | null>
  /** What the fields start with. */
  macros: ManualMacros
  /** From the lifter's expenditure to their target; negative for a deficit. */
  difference: number
  /**
   * Receives the accepted grams before the sheet closes; storing them is up to the caller.
   */
  onSave: (macros: ManualMacros) => void
}

/** Lets the lifter set their grams themselves. */
export function ManualOverrideBottomSheet({
  sheet,
  macros,
  difference,
  onSave,
}: ManualOverrideBottomSheetProps) {
  // Reached through the form's own submit, so invalid grams never get here and the sheet stays
  // open with its errors.
  function save(typed: ManualMacros) {
    onSave(typed)
    // The ref is null while no sheet is mounted, in which case there is nothing to close.
    sheet.current?.close()
  }
  // The titles are matched to the form's fields by index, so both must stay in the order fat,
  // carbs, protein. The difference stays fixed while typing, so the expenditure shown moves with
  // the total: 2700 kcal typed with a difference of −440 shows 3140.
  return (
    <ModalBottomSheet ref={sheet} snapPoints={['75%']} titleSeparator={false} contentStyle={styles.content}>
      <BodyText1>{`${whyOverride} ${howToOverride}`}</BodyText1>
      <ManualMacrosForm macros={macros} onSave={save}>
        {form => (
          <>
            <SummaryCard>
              <CalorieText>{form.calories}</CalorieText>
              <ExpenditureAndGoalWeight expenditure={form.calories - difference} />
            </SummaryCard>
            <View style={styles.fields}>
              {['Fat', 'Carbs', 'Protein'].map((title, index) => (
                <BottomSheetInput
                  key={title}
                  title={title}
                  {...form.fields[index]}
                  rightComponent={<LabelMediumText semanticColor="onSurfaceVariant">grams</LabelMediumText>}
                  containerStyle={styles.field}
                />
              ))}
            </View>
            {form.errors}
            <ExplainerText>{totalFollows}</ExplainerText>
            <Button variant="primary" size="large" onPress={form.save}>
              Save Macronutrients
            </Button>
          </>
        )}
      </ManualMacrosForm>
    </ModalBottomSheet>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.m },
  fields: { flexDirection: 'row', gap: spacing.s },
  field: { flex: 1 },
})
