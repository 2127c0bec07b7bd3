import { Formik } from 'formik'
import { useState } from 'react'
import { object } from 'yup'
import { deleteAccount } from '#/program/account/deleteAccount'
import { useAppDispatch } from '#/state/store'
import { BodyText3 } from '#/theme/Text'
import { Dialog } from '#/ui/dialogs/Dialog'
import { PasswordField } from './PasswordField'
import { passwordRule } from './passwordRule'

interface DeleteAccountDialogProps {
  isVisible: boolean
  onClose: () => void
}

/** Says what will be lost, then asks for the password. */
export function DeleteAccountDialog({ isVisible, onClose }: DeleteAccountDialogProps) {
  const dispatch = useAppDispatch()
  const [isWarned, setWarned] = useState(false)
  const [isDeleting, setDeleting] = useState(false)

  function close() {
    if (isDeleting) return // it would go on behind their back
    setWarned(false)
    onClose()
  }
  async function leave(password: string) {
    setDeleting(true)
    const failure = await dispatch(deleteAccount({ password }))
    setDeleting(false)
    return failure?.message
  }
  return (
    <Dialog isVisible={isVisible} onClose={close}>
      <Dialog.Icon icon="battery-2" />
      <Dialog.Title>Delete Account</Dialog.Title>
      {isWarned ? (
        <DeleteAccountSecurityCheck onBackPress={() => setWarned(false)} onDeleteMyAccountPress={leave} />
      ) : (
        <DeleteAccountConfirmation onCancelPress={close} onDeleteAccountPress={() => setWarned(true)} />
      )}
    </Dialog>
  )
}

interface ConfirmationProps {
  onCancelPress: () => void
  onDeleteAccountPress: () => void
}

const DeleteAccountConfirmation = ({ onCancelPress, onDeleteAccountPress }: ConfirmationProps) => (
  <>
    <Dialog.Content>
      {'Are you sure you want to delete your Tovrin account permanently?\n\n'}
      <BodyText3 semanticColor="error">This action cannot be undone.</BodyText3>
      {'\n\nOnce complete, your exercise and training history cannot be recovered.'}
    </Dialog.Content>
    <Dialog.Actions>
      <Dialog.TextAction onPress={onCancelPress}>Cancel</Dialog.TextAction>
      <Dialog.PrimaryAction onPress={onDeleteAccountPress}>Delete Account</Dialog.PrimaryAction>
    </Dialog.Actions>
  </>
)

interface SecurityCheckProps {
  onBackPress: () => void
  /** Resolves with why it failed. */
  onDeleteMyAccountPress: (password: string) => Promise<string | undefined>
}

function DeleteAccountSecurityCheck({ onBackPress, onDeleteMyAccountPress }: SecurityCheckProps) {
  const [isHidden, setHidden] = useState(true)
  return (
    <Formik
      initialValues={{ password: '' }}
      validationSchema={object({ password: passwordRule })}
      onSubmit={async ({ password }, { setFieldError }) => {
        const failure = await onDeleteMyAccountPress(password)
        // Not as a notice: those lie under a dialog, but for iOS.
        if (failure) setFieldError('password', failure)
      }}
    >
      {({ values, errors, touched, isSubmitting, handleChange, handleBlur, submitForm }) => (
        <>
          <Dialog.Content>
            This is a security check to keep your account safe. Please enter your password to continue.
          </Dialog.Content>
          <PasswordField
            label="Password"
            isHidden={isHidden}
            onToggle={() => setHidden(!isHidden)}
            value={values.password}
            errorMessage={touched.password ? errors.password : undefined}
            onChangeText={handleChange('password')}
            onBlur={handleBlur('password')}
            returnKeyType="go"
            onSubmitEditing={() => void submitForm()}
          />
          <Dialog.Actions>
            <Dialog.TextAction disabled={isSubmitting} onPress={onBackPress}>
              Back
            </Dialog.TextAction>
            <Dialog.PrimaryAction disabled={isSubmitting} onPress={() => void submitForm()}>
              Yes, Delete My Account
            </Dialog.PrimaryAction>
          </Dialog.Actions>
        </>
      )}
    </Formik>
  )
}
