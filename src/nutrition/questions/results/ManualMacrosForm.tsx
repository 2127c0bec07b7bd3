/*
 * Holds the typed grams as text in a Formik form and leaves the layout to the caller through a
 * render function. Every change recomputes the calories from the current text, while saving
 * validates first and then hands over numbers. The starting grams are read once, on mount; later
 * changes to them do not reset what was typed.
 */
import { Formik } from 'formik'
import type { ReactNode } from 'react'
import type { TextInputProps } from 'react-native'
import { manualMacrosSchema } from '#/program/targets/manualMacrosSchema'
import { getManualCalories } from '#/program/targets/modifiedTargets'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { ErrorText } from '#/theme/Text'

/**
 * Sets the order of the error messages, which matches that of the fields.
 */
const macroNames = ['gramsFats', 'gramsCarbs', 'gramsProtein'] as const

interface MacrosForm {
  /** What the fields add up to. */
  calories: number
  /** Of a text field for fat, for carbs and for protein. */
  fields: readonly [fat: TextInputProps, carbs: TextInputProps, protein: TextInputProps]
  /** What is wrong with them, if anything. */
  errors: ReactNode
  /**
   * Safe to call with invalid input in the sense that Formik then reports the errors and does not
   * submit.
   */
  save: () => void
}

interface ManualMacrosFormProps {
  /** What the fields start with. */
  macros: ManualMacros
  /**
   * Called with numbers, after the schema has accepted the text.
   */
  onSave: (macros: ManualMacros) => void
  children: (form: MacrosForm) => ReactNode
}

/** Takes grams that the lifter sets themselves. */
export const ManualMacrosForm = ({ macros, onSave, children }: ManualMacrosFormProps) => (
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
      // The wrapper drops the arguments that a press or a text field would pass on to Formik.
      const save = () => handleSubmit()
      // Each field is tied to its value by name, and the keyboard's submit key saves the whole
      // form, not just that field.
      const field = (name: keyof ManualMacros): TextInputProps => ({
        keyboardType: 'number-pad',
        value: values[name],
        onChangeText: handleChange(name),
        onSubmitEditing: save,
      })
      // Half-typed text must still give a total: an empty field counts as 0 g until it is filled.
      return children({
        calories: getManualCalories(toNumbers(values)),
        fields: [field('gramsFats'), field('gramsCarbs'), field('gramsProtein')],
        errors: macroNames.map(
          name =>
            errors[name] && (
              <ErrorText key={name} textAlign="center" accessibilityLiveRegion="polite">
                {errors[name]}
              </ErrorText>
            ),
        ),
        save,
      })
    }}
  </Formik>
)

/** What is no number counts as nothing. */
const toNumbers = (typed: Record<keyof ManualMacros, string>): ManualMacros => ({
  gramsFats: Number(typed.gramsFats) || 0,
  gramsCarbs: Number(typed.gramsCarbs) || 0,
  gramsProtein: Number(typed.gramsProtein) || 0,
})
