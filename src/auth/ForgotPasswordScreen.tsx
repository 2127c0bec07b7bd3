/*
 * Asks for an email address and requests a message with a link for a new password. Formik holds
 * the input and checks it against the schema, and only a valid one reaches `send`. That dispatches
 * the request and reports its outcome as a notification; success also leads back to the screen
 * before, while a failure leaves the form as it is for another try.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Formik } from 'formik'
import { object, string } from 'yup'
import { showErrorNotification, showSuccessNotification } from '#/state/slices/notifications'
import { useAppDispatch } from '#/state/store'
import { BodyText1 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { INVALID_EMAIL, REQUIRED } from '#/ui/forms/validationMessages'
import { Input } from '#/ui/inputs/Input'
import { AlignRight } from '#/ui/layout/AlignRight'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import type { AuthRoutes } from '#/navigation/routes'
import { sendPasswordResetEmail } from '#/program/account/accounts'
import { AuthFormScreen } from './AuthFormScreen'
import { emailField } from './emailField'

/**
 * The checks see the trimmed text, so spaces around an address are no error, and an input of
 * nothing but spaces counts as missing.
 */
const schema = object({ email: string().trim().required(REQUIRED).email(INVALID_EMAIL) })

export function ForgotPasswordScreen({
  navigation,
}: NativeStackScreenProps<AuthRoutes, 'ForgotPasswordScreen'>) {
  const dispatch = useAppDispatch()

  // Formik keeps `isSubmitting` true until this promise settles, which is how long the loading
  // overlay shows.
  async function send({ email }: { email: string }) {
    // Trimmed once more, since Formik hands over the values as typed and uses the schema only to
    // check them. A failure comes back as the result, so it is tested for and not caught.
    const failure = await dispatch(sendPasswordResetEmail({ email: email.trim() }))
    if (failure) {
      dispatch(showErrorNotification({ description: failure.message }))
      return
    }
    const description = 'An email has been sent. Please check your email to reset your password.'
    dispatch(showSuccessNotification({ description }))
    navigation.goBack()
  }

  return (
    <AuthFormScreen heading="Forgot Password">
      <BodyText1 semanticColor="onSurfaceVariant">
        Enter email address below and we'll send you a link to reset your password.
      </BodyText1>
      <Formik initialValues={{ email: '' }} validationSchema={schema} onSubmit={send}>
        {({ values, errors, touched, isSubmitting, handleChange, handleBlur, submitForm }) => (
          <>
            <Input
              {...emailField}
              value={values.email}
              error={touched.email ? errors.email : undefined}
              onChangeText={handleChange('email')}
              onBlur={handleBlur('email')}
              returnKeyType="send"
              onSubmitEditing={() => void submitForm()}
            />
            <AlignRight>
              <Button variant="primary" size="medium" onPress={() => void submitForm()}>
                Send Email
              </Button>
            </AlignRight>
            {isSubmitting && <MaterialLoadingOverlay />}
          </>
        )}
      </Formik>
    </AuthFormScreen>
  )
}
