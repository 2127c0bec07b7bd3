import { Formik } from 'formik'
import type { ReactNode, RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { manualMacrosSchema } from '#/program/targets/manualMacrosSchema'
import { getManualCalories } from '#/program/targets/modifiedTargets'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { spacing } from '#/theme/spacing'
import { BodyText1, ErrorText, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { BottomSheetInput } from '#/ui/inputs/Input'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { SummaryCard } from './SummaryCard'

const fields = [
  { name: 'gramsFats', title: 'Fat' },
  { name: 'gramsCarbs', title: 'Carbs' },
  { name: 'gramsProtein', title: 'Protein' },
] as const

interface ManualMacrosFormProps {
  /** What the fields start with. */
  macros: ManualMacros
  /** Shows what the fields add up to. */
  total: (calories: number) => ReactNode
  saveText?: string
  onSave: (macros: ManualMacros) => void
}

interface ManualOverrideBottomSheetProps extends ManualMacrosFormProps {
  /** Opens and closes it. */
  sheet: RefObject<SheetHandle | null>
  title?: string
}

/** Lets the lifter set their grams themselves. */
export const ManualOverrideBottomSheet = ({
  sheet,
  title,
  onSave,
  ...form
}: ManualOverrideBottomSheetProps) => (
  <ModalBottomSheet ref={sheet} title={title} snapPoints={['75%']} titleSeparator={false}>
    <BodyText1>
      {`Sometimes our advanced nutritional algorithms don’t always catch the full picture.\n\nPerhaps your energy expenditure, metabolism, daily activity, or eating habits are unique to you and suggest calorie needs that are different from what we predict.\n\nOr perhaps you are already following a nutritional plan. Use the fields below to personalize your nutritional needs.`}
    </BodyText1>
    <ManualMacrosForm
      {...form}
      onSave={macros => {
        onSave(macros)
        sheet.current?.close()
      }}
    />
  </ModalBottomSheet>
)

const ManualMacrosForm = ({
  macros,
  total,
  saveText = 'Save Macronutrients',
  onSave,
}: ManualMacrosFormProps) => (
  <Formik
    initialValues={{
      gramsFats: String(macros.gramsFats),
      gramsCarbs: String(macros.gramsCarbs),
      gramsProtein: String(macros.gramsProtein),
    }}
    validationSchema={manualMacrosSchema}
    onSubmit={async values => onSave(toNumbers(values))}
  >
    {({ values, errors, handleChange, handleSubmit }) => {
      return (
        <View style={styles.form}>
          <SummaryCard>{total(getManualCalories(toNumbers(values)))}</SummaryCard>
          <ExplainerText>
            Total calories will adjust and automatically calculate as you enter values below
          </ExplainerText>
          <View style={styles.fields}>
            {fields.map(({ name, title }) => (
              <BottomSheetInput
                key={name}
                title={title}
                keyboardType="number-pad"
                value={values[name]}
                onChangeText={handleChange(name)}
                onSubmitEditing={() => handleSubmit()}
                rightComponent={<LabelMediumText semanticColor="onSurfaceVariant">grams</LabelMediumText>}
                containerStyle={styles.field}
              />
            ))}
          </View>
          {fields.map(
            ({ name }) =>
              errors[name] && (
                <ErrorText key={name} textAlign="center" accessibilityLiveRegion="polite">
                  {errors[name]}
                </ErrorText>
              ),
          )}
          <Button variant="primary" size="large" onPress={() => handleSubmit()}>
            {saveText}
          </Button>
        </View>
      )
    }}
  </Formik>
)

/** What is no number counts as nothing. */
const toNumbers = (typed: Record<keyof ManualMacros, string>): ManualMacros => ({
  gramsFats: Number(typed.gramsFats) || 0,
  gramsCarbs: Number(typed.gramsCarbs) || 0,
  gramsProtein: Number(typed.gramsProtein) || 0,
})

const styles = StyleSheet.create({
  form: { gap: spacing.m, paddingTop: spacing.m },
  fields: { flexDirection: 'row', gap: spacing.s },
  field: { flex: 1 },
})
