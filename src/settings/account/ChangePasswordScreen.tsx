import { Formik } from 'formik'
import { useRef, useState } from 'react'
import { object, ref, string } from 'yup'
import { updatePassword } from '#/program/account/changeAccount'
import { showErrorNotification, showSuccessNotification } from '#/state/slices/notifications'
import { useAppDispatch } from '#/state/store'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { PASSWORDS_MUST_MATCH, REQUIRED } from '#/ui/forms/validationMessages'
import { Column } from '#/ui/layout/Column'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { PasswordField } from './PasswordField'
import { passwordRule } from './passwordRule'

const initialValues = { currentPassword: '', newPassword: '', confirmPassword: '' }

const schema = object({
  currentPassword: passwordRule,
  newPassword: passwordRule,
  confirmPassword: string()
    .required(REQUIRED)
    .oneOf([ref('newPassword')], PASSWORDS_MUST_MATCH),
})

const fields = [
  { name: 'currentPassword', label: 'Current Password' },
  { name: 'newPassword', label: 'New Password' },
  { name: 'confirmPassword', label: 'Confirm Password' },
] as const

export default function ChangePasswordScreen() {
  const dispatch = useAppDispatch()
  const [isHidden, setHidden] = useState(true)
  const inputs = useRef<({ focus: () => void } | null)[]>([])

  async function change({ currentPassword, newPassword }: typeof initialValues) {
    const failure = await dispatch(updatePassword({ currentPassword, newPassword }))
    dispatch(
      failure
        ? showErrorNotification({ description: failure.message })
        : showSuccessNotification({ description: 'Your password has been updated' }),
    )
  }
  return (
    <SettingsScreen>
      <Formik initialValues={initialValues} validationSchema={schema} onSubmit={change}>
        {({ values, errors, touched, isSubmitting, handleChange, handleBlur, submitForm }) => (
          <Column alignItems="stretch" gap="m">
            <LabelMediumText semanticColor="onSurfaceVariant">
              Please enter your existing password and your new password.
            </LabelMediumText>
            {fields.map(({ name, label }, index) => {
              const isLast = index === fields.length - 1
              return (
                <PasswordField
                  key={name}
                  ref={input => void (inputs.current[index] = input)}
                  label={label}
                  isHidden={isHidden}
                  onToggle={() => setHidden(!isHidden)}
                  value={values[name]}
                  errorMessage={touched[name] ? errors[name] : undefined}
                  onChangeText={handleChange(name)}
                  onBlur={handleBlur(name)}
                  returnKeyType={isLast ? 'send' : 'next'}
                  submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
                  onSubmitEditing={() => (isLast ? void submitForm() : inputs.current[index + 1]?.focus())}
                />
              )
            })}
            <Button variant="primary" size="large" onPress={() => void submitForm()}>
              Change Password
            </Button>
            {isSubmitting && <MaterialLoadingOverlay />}
          </Column>
        )}
      </Formik>
    </SettingsScreen>
  )
}
