import type { FormikValues } from 'formik'
import { Form, type FormProps } from '#/ui/forms/Form'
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

/** A question on a screen of its own, with "Next" at its end. What the lifter answers stays in the form until then. */
export function QuestionnaireForm<Values extends FormikValues>({
  canGoBack,
  onBackPress,
  hideProgressBar,
  ...form
}: QuestionnaireFormProps<Values>) {
  const { getProgressPercentage } = useStackNavigation()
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
      {...form}
    />
  )
}
