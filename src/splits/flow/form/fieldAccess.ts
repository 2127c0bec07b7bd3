/*
 * Turns Formik's state into the value, error and handler that a form row takes, holding each error
 * back until its field is touched.
 */
import type { FormikProps } from 'formik'
import type { SplitValues } from './formValues'

export function createFieldAccess({
  values,
  errors,
  touched,
  setFieldValue,
  setFieldTouched,
}: FormikProps<SplitValues>) {
  const getError = (name: keyof SplitValues) =>
    touched[name] ? (errors[name] as string | undefined) : undefined
  return {
    getError,
    choice: <Name extends keyof SplitValues>(name: Name) => ({
      value: values[name],
      error: getError(name),
      onChange: (value: SplitValues[Name]) => {
        // The value set next brings its own validation.
        void setFieldTouched(name, true, false)
        void setFieldValue(name, value)
      },
    }),
  }
}
