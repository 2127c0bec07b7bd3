import { Formik } from 'formik'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { fieldIcon } from '#/ui/inputs/fieldIcon'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { Column } from '#/ui/layout/Column'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { PasswordField } from './PasswordField'
import { emailSchema, useEmailChange } from './useEmailChange'

const initialValues = { newEmail: '', password: '' }

export default function UpdateEmailScreen() {
  const { email, confirmation, changeEmail } = useEmailChange()
  const [isHidden, setHidden] = useState(true)
  const passwordInput = useRef<TextInput>(null)

  return (
    <SettingsScreen>
      <Formik initialValues={initialValues} validationSchema={emailSchema} onSubmit={changeEmail}>
        {({ values, errors, touched, isSubmitting, handleChange, handleBlur, submitForm }) => (
          <Column alignItems="stretch" gap="m">
            <LabelMediumText semanticColor="onSurfaceVariant">
              {`The current email for your account is ${email ?? ''}`}
            </LabelMediumText>
            {confirmation && <LabelMediumText role="alert">{confirmation}</LabelMediumText>}
            <MaterialInput
              mode="outlined"
              label="New Email"
              left={fieldIcon('email')}
              inputMode="email"
              autoCorrect={false}
              autoCapitalize="none"
              autoComplete="email"
              value={values.newEmail}
              errorMessage={touched.newEmail ? errors.newEmail : undefined}
              onChangeText={handleChange('newEmail')}
              onBlur={handleBlur('newEmail')}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => passwordInput.current?.focus()}
            />
            <PasswordField
              ref={passwordInput}
              label="Password"
              isHidden={isHidden}
              onToggle={() => setHidden(!isHidden)}
              value={values.password}
              errorMessage={touched.password ? errors.password : undefined}
              onChangeText={handleChange('password')}
              onBlur={handleBlur('password')}
              returnKeyType="send"
              onSubmitEditing={() => void submitForm()}
            />
            <Button variant="primary" size="large" onPress={() => void submitForm()}>
              Update Email
            </Button>
            {isSubmitting && <MaterialLoadingOverlay />}
          </Column>
        )}
      </Formik>
    </SettingsScreen>
  )
}
