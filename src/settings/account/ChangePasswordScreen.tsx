import { Formik } from 'formik'
import { useRef, useState } from 'react'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Column } from '#/ui/layout/Column'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { PasswordField } from './PasswordField'
import { passwordSchema, usePasswordChange } from './usePasswordChange'

const initialValues = { currentPassword: '', newPassword: '', confirmPassword: '' }

const fields = [
  { name: 'currentPassword', label: 'Current Password' },
  { name: 'newPassword', label: 'New Password' },
  { name: 'confirmPassword', label: 'Confirm Password' },
] as const

export default function ChangePasswordScreen() {
  const changePassword = usePasswordChange()
  const [isHidden, setHidden] = useState(true)
  const inputs = useRef<({ focus: () => void } | null)[]>([])

  return (
    <SettingsScreen>
      <Formik initialValues={initialValues} validationSchema={passwordSchema} onSubmit={changePassword}>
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
