/*
 * Welcomes a lifter whose account has just been made and leads on to the first question.
 * Submitting starts the creation of block preferences and opens the next screen; going back
 * dispatches leaveSignUp instead.
 */
import { View } from 'react-native'
import { createBlockPreferencesIfNotExists } from '#/program/slots/blockPreferences'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { FootnoteText } from '#/theme/Text'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { leaveSignUp } from './leaveSignUp'

/** The first page of a lifter who has an account. Back signs them out. */
export function CreateAccountSuccessScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()

  function start() {
    // Not awaited, so a slow or failed request doesn't hold the lifter on this page. The empty
    // catch keeps a failure from becoming an unhandled rejection, and nothing is shown for it.
    createBlockPreferencesIfNotExists().catch(() => {})
    goOn('SexScreen')
  }
  return (
    <QuestionnaireForm
      sectionLabel="Initial Data"
      title="Thanks! Now we’ll get to know you better so we can begin to build a training and nutrition plan just for you."
      onBackPress={() => void dispatch(leaveSignUp())}
      onSubmit={start}
    >
      <View style={{ gap: spacing.s }}>
        <FootnoteText semanticColor="onSurfaceVariant">
          Effective training plans can take thousands of forms depending on factors covering the entire range
          of your human experience.
        </FootnoteText>
        <FootnoteText semanticColor="onSurfaceVariant">
          Whatever your unique set of factors, we work to knit an evidence-based plan to deliver you to your
          goals.
        </FootnoteText>
      </View>
    </QuestionnaireForm>
  )
}
