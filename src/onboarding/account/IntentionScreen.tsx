/*
 * Announces the account step and leads on to it. Going back resets the sign-up data, and so does a
 * welcome entry while this screen has the focus.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { onWelcomeEntry } from '#/auth/welcomeEntry'
import { resetData } from '#/state/slices/signUp'
import { useAppDispatch } from '#/state/store'
import { FootnoteText } from '#/theme/Text'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'

export function IntentionScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const isFocused = useIsFocused()
  useEffect(() => {
    // What onWelcomeEntry returns becomes the effect's cleanup, which React runs when the focus is
    // lost or the screen goes away.
    if (isFocused) return onWelcomeEntry(() => dispatch(resetData()))
  }, [dispatch, isFocused])
  return (
    <QuestionnaireForm
      sectionLabel="Initial Data"
      title="First, let’s create your account."
      onBackPress={() => dispatch(resetData())} // leads back to the welcome pages
      onSubmit={() => goOn()}
    >
      <FootnoteText semanticColor="onSurfaceVariant">
        This allows us to save your customized training details so you don’t have to re-enter them later on.
      </FootnoteText>
    </QuestionnaireForm>
  )
}
