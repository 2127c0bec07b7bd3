/*
 * Guards a destructive action with a small Formik form inside a dialog. Enter in the field and the
 * main button both go through handleSubmit, so the shared schema must accept the typed word before
 * onConfirm runs. Cancel skips the form and calls the owner directly.
 */
import { Formik } from 'formik'
import type { ReactNode } from 'react'
import { initialValues, validationSchema } from '../forms/overwriteConfirmation'
import { MaterialInput } from '../inputs/MaterialInput'
import { Dialog } from './Dialog'

interface OverwriteCheckProps {
  /** On the button that goes ahead. */
  action: string
  onCancel: () => void
  onConfirm: () => void
  /** Asks for the word. */
  children: ReactNode
}

/** The last step of a dialog that replaces a program: it goes ahead only after "Overwrite" has been typed. */
export function OverwriteCheck({ action, onCancel, onConfirm, children }: OverwriteCheckProps) {
  // Submitting marks the field as touched, so a press with nothing typed shows "Required". The
  // match is exact: "overwrite" is refused, and "Overwrite" goes ahead. The async wrapper gives
  // Formik a promise, which ends its submitting state once onConfirm has returned.
  return (
    <Formik
      initialValues={initialValues}
      validationSchema={validationSchema}
      onSubmit={async () => onConfirm()}
    >
      {({ values, errors, touched, handleChange, handleBlur, handleSubmit }) => (
        <>
          <Dialog.Content>{children}</Dialog.Content>
          <MaterialInput
            mode="outlined"
            label="Confirmation"
            autoFocus
            autoComplete="off"
            autoCapitalize="none"
            autoCorrect={false}
            value={values.confirmation}
            errorMessage={touched.confirmation ? errors.confirmation : undefined}
            onChangeText={handleChange('confirmation')}
            onBlur={handleBlur('confirmation')}
            onSubmitEditing={() => handleSubmit()}
          />
          <Dialog.Actions>
            <Dialog.TextAction onPress={onCancel}>Cancel</Dialog.TextAction>
            <Dialog.PrimaryAction onPress={() => handleSubmit()}>{action}</Dialog.PrimaryAction>
          </Dialog.Actions>
        </>
      )}
    </Formik>
  )
}
