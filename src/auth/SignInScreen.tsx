/*
 * Signs a returning user in with email and password, which storage may fill in. The form starts
 * empty; hooks deliver the stored values, and an effect resets the form to them as long as the
 * user has changed nothing. A submit is checked against the schema and then dispatches `signIn`
 * with the values, including the wish to be remembered.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Formik, type FormikProps } from 'formik'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { boolean, object, string } from 'yup'
import { useAppDispatch } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { Link } from '#/ui/buttons/Link'
import { SecureTextEntryToggle } from '#/ui/buttons/SecureTextEntryToggle'
import { CheckBox } from '#/ui/checks/CheckBox'
import {
  INVALID_EMAIL,
  MIN_PASSWORD_LENGTH,
  PASSWORD_IS_TOO_SHORT,
  REQUIRED,
} from '#/ui/forms/validationMessages'
import { Input } from '#/ui/inputs/Input'
import { Row } from '#/ui/layout/Row'
import type { AuthRoutes } from '#/navigation/routes'
import { AuthFormScreen } from './AuthFormScreen'
import { emailField } from './emailField'
import { signIn, type SignInValues } from './signIn'
import { useAsyncStorage, useSecureStore } from './storedValue'

/**
 * Unlike the email the password isn't trimmed, as spaces may be part of it; they also count
 * towards its length.
 */
const schema = object({
  email: string().trim().required(REQUIRED).email(INVALID_EMAIL),
  password: string().required(REQUIRED).min(MIN_PASSWORD_LENGTH, PASSWORD_IS_TOO_SHORT),
  rememberMe: boolean(),
})

export function SignInScreen({ navigation }: NativeStackScreenProps<AuthRoutes, 'SignInScreen'>) {
  const dispatch = useAppDispatch()
  // The second argument is what the form gets while nothing has been read. This screen only reads
  // the stored values and takes no setter from the hooks.
  const [email] = useSecureStore('EMAIL', '')
  const [password] = useSecureStore('PASSWORD', '')
  const [rememberMe] = useAsyncStorage('REMEMBER_ME', false)
  const [isPasswordHidden, setPasswordHidden] = useState(true)
  const passwordField = useRef<TextInput>(null)
  // Lets the effect reach the form's state, which lives inside Formik below. It is null until
  // Formik has mounted.
  const form = useRef<FormikProps<SignInValues>>(null)

  // What is remembered arrives a moment later, and never replaces what the user has typed.
  useEffect(() => {
    // The values may arrive one after another. `resetForm` makes them the new initial values, so
    // the form still counts as unchanged and the next one gets in too. If the email were merely
    // set as a value, the form would be dirty and the password would be left out.
    if (!form.current?.dirty) form.current?.resetForm({ values: { email, password, rememberMe } })
  }, [email, password, rememberMe])

  // The initial values stay empty because Formik, as set up here, doesn't take over later ones;
  // the effect does that. The email's return key moves to the password with the keyboard kept
  // open, and the password's return key submits just as the button does.
  return (
    <AuthFormScreen heading="Sign In">
      <Formik<SignInValues>
        innerRef={form}
        initialValues={{ email: '', password: '', rememberMe: false }}
        validationSchema={schema}
        onSubmit={values => dispatch(signIn(values))}
      >
        {({ values, errors, touched, handleChange, handleBlur, setFieldValue, submitForm }) => (
          <>
            <Input
              {...emailField}
              value={values.email}
              error={touched.email ? errors.email : undefined}
              onChangeText={handleChange('email')}
              onBlur={handleBlur('email')}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => passwordField.current?.focus()}
            />
            <Input
              ref={passwordField}
              title="Password"
              value={values.password}
              error={touched.password ? errors.password : undefined}
              onChangeText={handleChange('password')}
              onBlur={handleBlur('password')}
              secureTextEntry={isPasswordHidden}
              autoCorrect={false}
              autoCapitalize="none"
              autoComplete="current-password"
              textContentType="password"
              returnKeyType="go"
              onSubmitEditing={() => void submitForm()}
              rightComponent={
                <SecureTextEntryToggle
                  isSecureTextEntry={isPasswordHidden}
                  onPress={() => setPasswordHidden(!isPasswordHidden)}
                />
              }
            />
            <CheckBox
              isChecked={values.rememberMe}
              caption="Remember me"
              onChange={isChecked => void setFieldValue('rememberMe', isChecked)}
            />
            <Row justifyContent="space-between" style={styles.actions}>
              <Link
                semanticColor="onSurfaceVariant"
                onPress={() => navigation.navigate('ForgotPasswordScreen')}
              >
                Forgot password?
              </Link>
              <Button variant="primary" size="medium" onPress={() => void submitForm()}>
                Sign In
              </Button>
            </Row>
          </>
        )}
      </Formik>
    </AuthFormScreen>
  )
}

/**
 * Lets the button move to a line of its own when large text leaves no room beside the link.
 */
const styles = StyleSheet.create({ actions: { flexWrap: 'wrap' } })
