/*
 * Asks for the body weight as text in the chosen unit and stores it in kilograms. The stored
 * weight is written into the field, each keystroke validates the new text, and submitting converts
 * the text back only if it differs from what the field started with. The unit index has to be the
 * same for writing, checking and reading, so all three take it from the one selector.
 */
import { object } from 'yup'
import { getShownUnit } from '#/model/shownWeight'
import { updateBioData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { checkedBy } from '#/ui/forms/checkedBy'
import { TwoFieldsInput } from '#/ui/inputs/TwoFieldsInput'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { checkBodyWeight, readBodyWeight, writeBodyWeight } from './bodyWeight'

export function WeightScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const { unitsIndex, bodyweight: stored } = useTypedSelector(({ signUp }) => signUp.userBioData)
  // Serves both as the field's initial value and as the mark of an untouched field. With no stored
  // weight it is "0", which checkBodyWeight turns down as below the minimum.
  const storedText = writeBodyWeight(stored, unitsIndex)

  // Example in pounds: 80 kg is shown as 176.4, and reading that back would give about 80.014 kg.
  // Since the text equals storedText, nothing is dispatched and 80 stays.
  function submit(text: string) {
    // The text is rounded: a weight that nobody touched stays exactly as it was.
    if (text !== storedText) dispatch(updateBioData({ bodyweight: readBodyWeight(text, unitsIndex) }))
    goOn()
  }
  return (
    <QuestionnaireForm
      sectionLabel="Initial Data"
      title="What is your current weight?"
      initialValues={{ text: storedText }}
      validationSchema={object({
        text: checkedBy<string | undefined>((text = '') => checkBodyWeight(text, unitsIndex)),
      })}
      onSubmit={({ text }) => submit(text)}
    >
      {({ values, setValues, errors, handleBlur, handleSubmit }) => (
        <>
          <TwoFieldsInput
            title="Body weight"
            keyboardType="decimal-pad"
            value={values.text}
            rightComponent={<SvgIcon type="weighter" strokeWidth={1.5} />}
            secondField={getShownUnit(unitsIndex)}
            error={errors.text}
            onChangeText={text => void setValues({ text }, true)}
            onBlur={handleBlur('text')}
            onSubmitEditing={() => handleSubmit()}
          />
          <ExplainerText>
            Occasionally bodyweight can affect exercise selection and training plans, and it also affects our
            nutritional goals for you. Thanks for opening up! It can be difficult to share.
          </ExplainerText>
        </>
      )}
    </QuestionnaireForm>
  )
}
