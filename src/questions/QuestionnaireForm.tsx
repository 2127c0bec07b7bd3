import type { FormikValues } from 'formik'
import { Form, type FormProps } from '#/ui/forms/Form'
import { useKeptAnswer } from './keptAnswers'
import { QuestionnaireHeader, type QuestionnaireHeaderProps } from './QuestionnaireHeader'
import { useStackNavigation } from './useStackNavigation'

type SectionLabel =
  | 'Initial Data'
  | 'Non-training Variables'
  | 'Training Data'
  | 'Training Structure'
  | 'Periodization'
  | 'Nutrition'

export type QuestionnaireFormProps<Values extends FormikValues> = Omit<
  FormProps<Values>,
  'header' | 'sectionLabel'
> &
  Pick<QuestionnaireHeaderProps, 'canGoBack' | 'onBackPress' | 'hideProgressBar'> & {
    sectionLabel?: SectionLabel
  }

/** What was typed or is a date may be outdated by now: a lifter's maxes, the day to begin. */
const getChoices = (answer: object) =>
  Object.fromEntries(
    Object.entries(answer).filter(([, value]) => typeof value !== 'string' && !(value instanceof Date)),
  )

/** A question on a screen of its own, with "Next" at its end. What the lifter answers stays in the form until then. */
export function QuestionnaireForm<Values extends FormikValues>({
  canGoBack,
  onBackPress,
  hideProgressBar,
  initialValues,
  onSubmit,
  ...form
}: QuestionnaireFormProps<Values>) {
  const { getProgressPercentage } = useStackNavigation()
  const { kept, keep } = useKeptAnswer<Values>()

  function submit(values: Values) {
    if (initialValues) keep(values)
    return onSubmit(values)
  }
  return (
    <Form<Values>
      header={
        <QuestionnaireHeader
          canGoBack={canGoBack}
          onBackPress={onBackPress}
          progress={`${getProgressPercentage()}%`}
          hideProgressBar={hideProgressBar}
        />
      }
      initialValues={initialValues && { ...initialValues, ...getChoices(kept ?? {}) }}
      onSubmit={submit}
      {...form}
    />
  )
}
