import { Formik } from 'formik'
import { object, string } from 'yup'
import { useProfile } from '#/state/profile'
import { dismissNotification } from '#/state/slices/notifications'
import { useAppDispatch } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { INVALID_EMAIL, REQUIRED } from '#/ui/forms/validationMessages'
import { fieldIcon } from '#/ui/inputs/fieldIcon'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { Column } from '#/ui/layout/Column'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { copyProgram, importToEmulator } from './takeOverProgram'

const actions = { 'Copy User Program': copyProgram, 'Copy to Emulator': importToEmulator }

const initialValues = { email: '', action: 'Copy User Program' as keyof typeof actions }
const schema = object({ email: string().trim().required(REQUIRED).email(INVALID_EMAIL) })

/** Lets an administrator replace their own program by a copy of another user's. */
export default function CopyProgramScreen() {
  const dispatch = useAppDispatch()
  const { role } = useProfile()
  if (role !== 'admin') return <SettingsScreen />
  return (
    <SettingsScreen>
      <Formik
        initialValues={initialValues}
        validationSchema={schema}
        onSubmit={async ({ email, action }) => {
          dispatch(dismissNotification()) // what went wrong the last time no longer counts
          await dispatch(actions[action]({ userToCopy: email.trim() }))
        }}
      >
        {({ values, errors, touched, handleChange, handleBlur, setFieldValue, submitForm }) => {
          const submit = async (action: keyof typeof actions) => {
            await setFieldValue('action', action)
            await submitForm()
          }
          return (
            <Column alignItems="stretch" gap="m">
              <MaterialInput
                mode="outlined"
                label="User's Email"
                left={fieldIcon('email')}
                inputMode="email"
                autoCorrect={false}
                autoCapitalize="none"
                autoComplete="email"
                value={values.email}
                errorMessage={touched.email ? errors.email : undefined}
                onChangeText={handleChange('email')}
                onBlur={handleBlur('email')}
                returnKeyType="send"
                onSubmitEditing={() => void submit('Copy User Program')}
              />
              <Button variant="primary" size="large" onPress={() => void submit('Copy User Program')}>
                Copy User Program
              </Button>
              <Button variant="outlined" size="large" onPress={() => void submit('Copy to Emulator')}>
                Copy to Emulator
              </Button>
            </Column>
          )
        }}
      </Formik>
    </SettingsScreen>
  )
}
