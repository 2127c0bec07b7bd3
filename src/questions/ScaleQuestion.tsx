/*
 * Asks for a number on a short scale and shows it as a segmented slider inside a
 * QuestionnaireForm. The form holds a single field, value, which the slider reads and replaces,
 * and the schema built from the same scale decides whether "Next" gets through to onSubmit.
 */
import { View } from 'react-native'
import { number, object } from 'yup'
import { FootnoteText } from '#/theme/Text'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'
import { FieldError } from '#/ui/inputs/FieldError'
import { SegmentedSlider } from '#/ui/sliders/SegmentedSlider'
import { QuestionnaireForm, type QuestionnaireFormProps } from './QuestionnaireForm'

interface ScaleQuestionProps extends Pick<QuestionnaireFormProps<object>, 'sectionLabel' | 'onBackPress'> {
  title: string
  /** Above the scale. */
  hint?: string
  /** Below the scale, one paragraph each. */
  explainer: readonly string[]
  /**
   * Both ends are valid answers. With 1 to 5, a value of 0 shows up as unanswered and fails the
   * min check with the "must select" message.
   */
  scale: { min: number; minLabel: string; max: number; maxLabel: string }
  /** The chosen mark. Outside the scale: none. */
  value: number
  /**
   * Runs only with a value that passed the schema, so between min and max.
   */
  onSubmit: (value: number) => void
}

/** A question whose answer lies on a short scale. */
export const ScaleQuestion = ({ hint, explainer, scale, value, onSubmit, ...form }: ScaleQuestionProps) => (
  <QuestionnaireForm
    {...form}
    initialValues={{ value }}
    validationSchema={object({
      value: number().min(scale.min, MUST_SELECT_AN_OPTION).max(scale.max, MUST_SELECT_AN_OPTION),
    })}
    onSubmit={values => onSubmit(values.value)}
  >
    {({ values, setValues, errors, touched }) => (
      <>
        {hint && <FootnoteText semanticColor="onSurfaceVariant">{hint}</FootnoteText>}
        <View>
          <SegmentedSlider
            {...scale}
            value={values.value}
            accessibilityLabel={form.title}
            onValueChange={chosen => void setValues({ value: chosen }, true)}
          />
          <FieldError>{touched.value ? errors.value : undefined}</FieldError>
        </View>
        <ExplainerText>{explainer.join('\n\n')}</ExplainerText>
      </>
    )}
  </QuestionnaireForm>
)
