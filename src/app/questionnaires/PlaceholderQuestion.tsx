/*
 * Fills a step of a questionnaire with a form that shows the screen's name and a notice, and whose
 * submission moves on without passing an answer.
 */
import { BodyText1 } from '#/theme/Text'
import { QuestionnaireForm } from '#/ui/questions/QuestionnaireForm'
import { useStackNavigation } from '#/ui/questions/useStackNavigation'

/** Stands for a question that has not been built. */
export function PlaceholderQuestion() {
  const { getCurrentScreenName, goOn } = useStackNavigation()
  return (
    <QuestionnaireForm title={getCurrentScreenName()} onSubmit={() => goOn()}>
      <BodyText1 semanticColor="onSurfaceVariant">This question is not ready yet.</BodyText1>
    </QuestionnaireForm>
  )
}
