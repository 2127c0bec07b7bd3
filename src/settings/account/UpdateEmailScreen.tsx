import { Formik } from 'formik'
import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { TextInput as Field } from 'react-native-paper'
import { object, string } from 'yup'
import { refreshSession } from '#/auth/refreshSession'
import { updateEmail } from '#/program/account/changeAccount'
import { isErrorMessage } from '#/state/errors'
import { showErrorNotification, showSuccessNotification } from '#/state/slices/notifications'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { INVALID_EMAIL, REQUIRED } from '#/ui/forms/validationMessages'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { Column } from '#/ui/layout/Column'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { PasswordField } from './PasswordField'
import { passwordRule } from './passwordRule'

const initialValues = { newEmail: '', password: '' }

const schema = object({
  newEmail: string().trim().required(REQUIRED).email(INVALID_EMAIL),
  password: passwordRule,
})

export default function UpdateEmailScreen() {
  const dispatch = useAppDispatch()
  const email = useTypedSelector(state => state.firebase.auth.email)
  /** The address that a mail has gone to. */
  const [unconfirmed, setUnconfirmed] = useState<string>()
  const [isHidden, setHidden] = useState(true)
  const passwordInput = useRef<TextInput>(null)
  useEffect(() => void dispatch(refreshSession()), [dispatch])

  async function change({ newEmail, password }: typeof initialValues) {
    const address = newEmail.trim()
    const result = await dispatch(updateEmail({ newEmail: address, currentPassword: password }))
    if (isErrorMessage(result)) {
      dispatch(showErrorNotification({ description: result.message }))
      return
    }
    setUnconfirmed(result === 'verify' ? address : undefined)
    if (!result)
      dispatch(showSuccessNotification({ description: `Your email has been updated to ${address}` }))
  }
  return (
    <SettingsScreen>
      <Formik initialValues={initialValues} validationSchema={schema} onSubmit={change}>
        {({ values, errors, touched, isSubmitting, handleChange, handleBlur, submitForm }) => (
          <Column alignItems="stretch" gap="m">
            <LabelMediumText semanticColor="onSurfaceVariant">
              {`The current email for your account is ${email ?? ''}`}
            </LabelMediumText>
            {unconfirmed && unconfirmed !== email && (
              <LabelMediumText role="alert">
                {`We have sent a link to ${unconfirmed}. Until you open it, you sign in with ${email}.`}
              </LabelMediumText>
            )}
            <MaterialInput
              mode="outlined"
              label="New Email"
              left={<Field.Icon tabIndex={-1} icon={({ size }) => <SvgIcon type="email" size={size} />} />}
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
