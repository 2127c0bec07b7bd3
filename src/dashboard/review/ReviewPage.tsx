import { useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { spacing } from '#/theme/spacing'
import { BackButton } from '#/ui/buttons/BackButton'
import { GradientTitleHeader } from '#/ui/headers/GradientTitleHeader'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'

interface ReviewPageProps {
  title: string | ReactElement
  children: ReactNode
}

/** A page to read. It scrolls beneath its header. */
export function ReviewPage({ title, children }: ReviewPageProps) {
  const [headerHeight, setHeaderHeight] = useState(0)
  return (
    <MainContainer>
      <Header
        isBlurred
        leftComponent={<BackButton size="small" noMargin />}
        contentContainerStyle={styles.header}
        onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
      />
      <MaterialScrollContainer padding="none" contentContainerStyle={{ paddingTop: headerHeight }}>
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
}

const styles = StyleSheet.create({
  header: { minHeight: 32 }, // the button's: there is no title
  content: { padding: spacing.m, gap: spacing.m },
})
