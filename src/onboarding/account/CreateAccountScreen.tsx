/*
 * Shows the account form: five text fields built from a table, then three check boxes. The form
 * component holds the values and checks them against the schema, and on submit everything but the
 * repeated password is dispatched to createAccount. The table's order drives the layout, the refs
 * and the step from one field to the next, so these can't drift apart. One state hides or shows
 * both passwords together.
 */
import { useRef, useState } from 'react'
import { View, type TextInput } from 'react-native'
import { boolean, object, ref, string } from 'yup'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { ErrorText } from '#/theme/Text'
import { SecureTextEntryToggle } from '#/ui/buttons/SecureTextEntryToggle'
import { CheckBox } from '#/ui/checks/CheckBox'
import {
  INVALID_EMAIL,
  MIN_PASSWORD_LENGTH,
  MUST_AGREE_TO_PRIVACY_POLICY_AND_TERMS,
  PASSWORD_IS_TOO_SHORT,
  PASSWORDS_MUST_MATCH,
  REQUIRED,
} from '#/ui/forms/validationMessages'
import { Input, type InputProps } from '#/ui/inputs/Input'
import { Spacer } from '#/ui/layout/Spacer'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { createAccount } from './createAccount'
import { TermsCaption } from './TermsCaption'

/**
 * The keys must match the schema and the field table, and apart from confirmPassword they are what
 * createAccount receives. All consents start unticked.
 */
const initialValues = {
  firstName: '',
  lastName: '',
  email: '',
  password: '',
  confirmPassword: '',
  terms: false,
  marketing: false,
  shareData: false,
}

/**
 * Names and email are trimmed for the check, so a name of spaces fails as missing, while spaces in
 * a password count. The terms pass only when ticked; marketing and shareData have no rule, since
 * either answer will do.
 */
const schema = object({
  firstName: string().trim().required(REQUIRED),
  lastName: string().trim().required(REQUIRED),
  email: string().trim().required(REQUIRED).email(INVALID_EMAIL),
  password: string().required(REQUIRED).min(MIN_PASSWORD_LENGTH, PASSWORD_IS_TOO_SHORT),
  confirmPassword: string()
    .required(REQUIRED)
    .oneOf([ref('password')], PASSWORDS_MUST_MATCH),
  terms: boolean().oneOf([true], MUST_AGREE_TO_PRIVACY_POLICY_AND_TERMS),
})

/**
 * Just the keys with text values, so that values[field] is a string and the check boxes can't end
 * up in the table.
 */
type TextField = 'firstName' | 'lastName' | 'email' | 'password' | 'confirmPassword'

/**
 * The address is marked as the username so that iOS can save it together with the new password.
 */
const address: InputProps = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoComplete: 'email',
  textContentType: 'username',
}
/**
 * Also serves as a marker: the form compares by identity with this object to hide the text and add
 * the toggle. A copy with equal contents would leave a password readable.
 */
const secret: InputProps = {
  autoCapitalize: 'none',
  autoComplete: 'new-password',
  textContentType: 'newPassword',
}
const name: InputProps = { autoComplete: 'off', textContentType: 'none' }

/**
 * The index in this table is also the index in the refs, so moving a row moves its place in the
 * focus order as well.
 */
const textFields: [field: TextField, title: string, input: InputProps][] = [
  ['firstName', 'First name', name],
  ['lastName', 'Last name', name],
  ['email', 'Email', address],
  ['password', 'Password', secret],
  ['confirmPassword', 'Confirm password', secret],
]

export function CreateAccountScreen() {
  const dispatch = useAppDispatch()
  // Shared by both password fields: a press on either toggle changes the two at once.
  const [isPasswordHidden, setPasswordHidden] = useState(true)
  // Holds the inputs in table order. Submitting field 0 focuses field 1; after the last, index 5
  // is empty and the optional call does nothing.
  const inputs = useRef<(TextInput | null)[]>([])
  const visibilityToggle = (
    <SecureTextEntryToggle
      isSecureTextEntry={isPasswordHidden}
      onPress={() => setPasswordHidden(!isPasswordHidden)}
    />
  )
  return (
    <QuestionnaireForm
      sectionLabel="Initial Data"
      title="Account details"
      initialValues={initialValues}
      validationSchema={schema}
      onSubmit={({ confirmPassword, ...account }) => dispatch(createAccount(account))}
    >
      {({ values, errors, touched, handleChange, handleBlur, setFieldValue }) => (
        <>
          <View style={{ gap: spacing.xs }}>
            {textFields.map(([field, title, input], index) => {
              // An untouched field shows no error. While there is none, ErrorRoom fills its space
              // below the input.
              const error = touched[field] ? errors[field] : undefined
              return (
                <View key={field}>
                  <Input
                    ref={element => void (inputs.current[index] = element)}
                    title={title}
                    value={values[field]}
                    error={error}
                    onChangeText={handleChange(field)}
                    onBlur={handleBlur(field)}
                    autoCorrect={false}
                    returnKeyType={index < textFields.length - 1 ? 'next' : 'done'}
                    submitBehavior={index < textFields.length - 1 ? 'submit' : 'blurAndSubmit'}
                    onSubmitEditing={() => inputs.current[index + 1]?.focus()}
                    {...input}
                    {...(input === secret && {
                      secureTextEntry: isPasswordHidden,
                      rightComponent: visibilityToggle,
                    })}
                  />
                  {!error && <ErrorRoom />}
                </View>
              )
            })}
          </View>
          <CheckBox
            isChecked={values.terms}
            caption={<TermsCaption />}
            error={touched.terms ? errors.terms : undefined}
            onChange={isChecked => void setFieldValue('terms', isChecked, true)}
          />
          <CheckBox
            isChecked={values.marketing}
            caption="I opt into marketing emails by Tovrin"
            onChange={isChecked => void setFieldValue('marketing', isChecked, false)}
          />
          <CheckBox
            isChecked={values.shareData}
            caption="I agree to allow Tovrin to use my anonymized data for scientific research"
            onChange={isChecked => void setFieldValue('shareData', isChecked, false)}
          />
        </>
      )}
    </QuestionnaireForm>
  )
}

/** A tap outside a field brings its error: what is tapped must not move away under the finger. */
const ErrorRoom = () => (
  <>
    <Spacer height="xs" />
    <ErrorText aria-hidden> </ErrorText>
  </>
)
