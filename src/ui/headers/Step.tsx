import { createContext, use, useRef, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type ScrollView } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText2, HeaderText1 } from '#/theme/Text'
import { MaterialScrollContainer } from '../layout/MaterialScrollContainer'

interface StepProps {
  title?: string
  subtitle?: string
  /** Stays below the scrolling part. */
  footer?: ReactElement
  children?: ReactNode
}

const ScrollTo = createContext((_part: View) => {})

/** Scrolls the page to a part of it, such as one that has opened below what is seen. */
export const useScrollInStep = () => use(ScrollTo)

/** One page of a flow. */
export function Step({ title, subtitle, footer, children }: StepProps) {
  const scrollView = useRef<ScrollView>(null)
  const scrolled = useRef<View>(null)
  const scrollTo = (part: View) => {
    if (scrolled.current)
      part.measureLayout(scrolled.current, (_left, top) => scrollView.current?.scrollTo({ y: top }))
  }
  return (
    <View style={styles.page}>
      <MaterialScrollContainer
        ref={scrollView}
        padding="none"
        suppressSpacerAtBottom
        showsVerticalScrollIndicator
      >
        <View ref={scrolled} style={styles.scrolled}>
          {title && (
            <HeaderText1 role="heading" semanticColor="labelPrimary">
              {title}
            </HeaderText1>
          )}
          {subtitle && <BodyText2 semanticColor="onSurfaceVariant">{subtitle}</BodyText2>}
          <View style={styles.content}>
            <ScrollTo value={scrollTo}>{children}</ScrollTo>
          </View>
        </View>
      </MaterialScrollContainer>
      <View style={styles.footer}>{footer}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: spacing.m },
  scrolled: { flexGrow: 1, padding: spacing.m, gap: spacing.m },
  content: { flexGrow: 1, gap: spacing.m },
  footer: { paddingHorizontal: spacing.m },
})
