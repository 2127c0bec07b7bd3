/*
 * Frames the pages that stand between questions. A screen hands Checkpoint its picture, headings
 * and children; CheckpointContainer puts them into a card that scrolls below the questionnaire's
 * header. The button and the footer are siblings of the ScrollContainer, not children, and so do
 * not scroll with the card.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText2 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Footer } from '#/ui/layout/Footer'
import { MainContainerWithBgImage } from '#/ui/layout/MainContainerWithBgImage'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { Spacer } from '#/ui/layout/Spacer'
import { QuestionnaireHeader } from '#/questions/QuestionnaireHeader'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { CheckpointCard, CheckpointCardContent } from './CheckpointCard'

/** A page between two groups of questions that asks nothing. "Next" stays in sight, however long the page is. */
function CheckpointContainer({ children }: { children: ReactNode }) {
  // The arrow function at the button calls goOn without arguments, so nothing that the button
  // passes to onPress can reach it.
  const { goOn } = useStackNavigation()
  return (
    <MainContainerWithBgImage backgroundImage="Checkpoint">
      <QuestionnaireHeader />
      <ScrollContainer paddingTop="none">
        <CheckpointCard>{children}</CheckpointCard>
      </ScrollContainer>
      <View style={styles.next}>
        <Button variant="primary" size="large" onPress={() => goOn()}>
          Next
        </Button>
      </View>
      <Footer />
    </MainContainerWithBgImage>
  )
}

interface CheckpointProps {
  /**
   * Placed outside CheckpointCardContent, so it spans the card's full width without the content's
   * padding. It is one element: a screen that wants more here wraps them in a fragment.
   */
  picture: ReactElement
  heading: string
  subheading: string
  /** The paragraphs, or whatever else the page shows. */
  children: ReactNode
}

export const Checkpoint = ({ picture, heading, subheading, children }: CheckpointProps) => (
  <CheckpointContainer>
    {picture}
    <CheckpointCardContent>
      <View>
        <HeaderText2 role="heading">{heading}</HeaderText2>
        <BodyText1 semanticColor="onSurfaceVariant">{subheading}</BodyText1>
      </View>
      {children}
    </CheckpointCardContent>
    <Spacer height="s" />
  </CheckpointContainer>
)

// Where the questions have their button.
const styles = StyleSheet.create({
  next: { paddingHorizontal: spacing.m, paddingTop: spacing.m, paddingBottom: 2 * spacing.m },
})
