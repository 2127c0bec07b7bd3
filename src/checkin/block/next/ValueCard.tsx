/*
 * Provides a small card with a value above its label, and the two text styles for the value.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText2, HeaderText5, LabelMediumText, type TextProps } from '#/theme/Text'

/**
 * The props come last, so a caller can override alignment and colour.
 */
export const ValueText = (props: TextProps) => (
  <HeaderText2 textAlign="center" semanticColor="labelPrimary" {...props} />
)

/** Stands beside the value itself, inside its text. */
export const ValueSecondaryText = (props: TextProps) => (
  <HeaderText5 semanticColor="labelSecondary" {...props} />
)

/** A number in large type and what it counts. */
export function ValueCard({ label, children }: { label: string; children: ReactNode }) {
  const { colors, cornerRadius } = useAppTheme()
  // `accessible` joins value and label into one element for screen readers.
  return (
    <View
      accessible
      style={[styles.card, { borderRadius: cornerRadius.L, backgroundColor: colors.bgTertiary }]}
    >
      {children}
      <LabelMediumText semanticColor="labelSecondary">{label}</LabelMediumText>
    </View>
  )
}

/**
 * Three cards take 84% and leave room for gaps; in a wrapping row a fourth moves down, and growing
 * fills the rest.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: '28%', alignItems: 'center', paddingVertical: spacing.s },
})
