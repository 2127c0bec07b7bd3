/*
 * Fills its parent with a scrolling column of title, subtitle and content, and keeps a footer
 * outside that column so that it doesn't scroll away.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText2, HeaderText1 } from '#/theme/Text'
import { MaterialScrollContainer } from '../layout/MaterialScrollContainer'

interface StepProps {
  /**
   * Missing or empty, it draws nothing, and the same goes for the subtitle.
   */
  title?: string
  subtitle?: string
  /** Stays below the scrolling part. */
  footer?: ReactElement
  children?: ReactNode
}

/** One page of a flow. */
export const Step = ({ title, subtitle, footer, children }: StepProps) => (
  <View style={styles.page}>
    <MaterialScrollContainer gap="m" suppressSpacerAtBottom showsVerticalScrollIndicator>
      {title && (
        <HeaderText1 role="heading" semanticColor="labelPrimary">
          {title}
        </HeaderText1>
      )}
      {subtitle && <BodyText2 semanticColor="onSurfaceVariant">{subtitle}</BodyText2>}
      <View style={styles.content}>{children}</View>
    </MaterialScrollContainer>
    <View style={styles.footer}>{footer}</View>
  </View>
)

/**
 * The footer's box is drawn even without a footer, so the page's gap above it remains.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: spacing.m },
  content: { flexGrow: 1, gap: spacing.m },
  footer: { paddingHorizontal: spacing.m },
})
