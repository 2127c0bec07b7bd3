/*
 * Lays out a scrolling page under a header that holds only a back button. The title is drawn
 * inside the scroll container, so it moves away with the content while the header stays outside
 * it. The container's own padding is turned off, and the children get theirs from the content
 * style, which leaves the title free of it.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import namedColors from '#/theme/formTheme'
import { spacing } from '#/theme/spacing'
import { BackButton } from '#/ui/buttons/BackButton'
import { GradientTitleHeader } from '#/ui/headers/GradientTitleHeader'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'

interface ReviewPageProps {
  /**
   * Text and elements reach GradientTitleHeader through different props. The check is on the type,
   * so an empty string still counts as text.
   */
  title: string | ReactElement
  children: ReactNode
}

/** A page to read. */
export const ReviewPage = ({ title, children }: ReviewPageProps) => (
  <MainContainer>
    <BlurHeader />
    <MaterialScrollContainer padding="none">
      {typeof title === 'string' ? (
        <GradientTitleHeader title={title} />
      ) : (
        <GradientTitleHeader HeaderComponentObject={title} />
      )}
      <View style={styles.content}>{children}</View>
      <BottomTabBarAvoidingFooter />
    </MaterialScrollContainer>
  </MainContainer>
)

/** Of the ground on which the page's title stands, in either appearance. */
const BlurHeader = () => (
  <Header
    leftComponent={<BackButton variant="text" size="small" noMargin iconColor={namedColors.white} />}
    contentContainerStyle={styles.headerRow}
    style={styles.header}
  />
)

const styles = StyleSheet.create({
  header: { backgroundColor: namedColors.primary },
  headerRow: { minHeight: 32 }, // the button's: there is no title
  content: { padding: spacing.m, gap: spacing.m },
})
