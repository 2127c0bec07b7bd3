/*
 * Shows one text field with a save and a reset button, and hands the resulting number to the
 * `onSave` callback from the route params. The form part holds the text while it is typed, and the
 * screen part stores and closes. Typed text has to pass the schema before `readValue` turns it
 * into a number. The reset button skips both steps, since its value already is a number, but it
 * ends in the same `save`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Formik } from 'formik'
import { TextInput } from 'react-native-paper'
import type { MainRoutes, NumericValueRouteParams } from '#/navigation/routes'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { keepFocus } from '#/ui/keepFocus'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Spacer } from '#/ui/layout/Spacer'
import { readValue, validationSchema } from './numericValue'

/** Lets the lifter type one number, which it hands to whoever has opened it. */
export default function UpdateNumericValueScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<MainRoutes, 'UpdateNumericValueScreen'>) {
  const { header, saveButton } = params
  function save(value: number) {
    // Without this check a second press would call `onSave` again and go back one screen too many.
    if (!navigation.isFocused()) return // pressed again while it closes
    // Nothing waits for the callback's result, so the screen goes back straight away.
    void saveButton.onSave(value)
    navigation.goBack()
  }
  return (
    <MainContainer backgroundColor="surfaceContainerHigh">
      <ModalScreenHeader {...header} />
      <MaterialScrollContainer backgroundColor="surfaceContainerHigh">
        <ValueForm {...params} save={save} />
      </MaterialScrollContainer>
    </MainContainer>
  )
}

/**
 * The form gets the screen's own `save` beside the route params, so it needs to know nothing of
 * navigation.
 */
interface ValueFormProps extends Pick<NumericValueRouteParams, 'textInput' | 'saveButton'> {
  save: (value: number) => void
}

/**
 * Formik keeps the value as text, so 12 starts as "12" and a wrong entry can stay in the field. A
 * `customValidation` replaces the usual rule altogether, and `decimalDigits` and
 * `validationMessage` then have no effect. The message appears only once the field counts as
 * touched, which leaving it or submitting brings about.
 */
const ValueForm = ({ textInput, saveButton, save }: ValueFormProps) => (
  <Formik
    initialValues={{ value: String(textInput.value) }}
    validationSchema={
      textInput.customValidation ?? validationSchema(textInput.decimalDigits, textInput.validationMessage)
    }
    onSubmit={async ({ value }) => save(readValue(value))}
  >
    {({ values, errors, touched, isSubmitting, handleChange, handleBlur, handleSubmit }) => (
      <>
        <MaterialInput
          mode="outlined"
          label={textInput.label}
          value={values.value}
          selectTextOnFocus={!!values.value}
          returnKeyType="done"
          right={textInput.affix && <TextInput.Affix text={textInput.affix} />}
          errorMessage={touched.value ? errors.value : undefined}
          onChangeText={handleChange('value')}
          onBlur={handleBlur('value')}
          onSubmitEditing={() => handleSubmit()}
          style={{ textAlign: 'right' }}
        />
        <Spacer height="s" />
        {/* A message that came when the field is left would move the buttons away from under the finger. */}
        <Button
          {...keepFocus}
          variant="primary"
          size="large"
          disabled={isSubmitting}
          onPress={() => handleSubmit()}
        >
          {saveButton.text}
        </Button>
        <Spacer height="s" />
        <Button
          {...keepFocus}
          variant="secondary"
          size="large"
          disabled={isSubmitting}
          onPress={() => save(textInput.defaultValue)}
        >
          Reset to default
        </Button>
      </>
    )}
  </Formik>
)
