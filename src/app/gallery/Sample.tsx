import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'
import { LabelSmallText } from '#/theme/Text'

interface SampleProps {
  /** What is shown, in a word or two. */
  of: string
  /** Side by side, on as many lines as it takes. */
  inRow?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const Sample = ({ of, inRow = false, style, children }: SampleProps) => (
  <View style={styles.sample}>
    <LabelSmallText semanticColor="onSurfaceVariant">{of}</LabelSmallText>
    <View style={[inRow && styles.row, style]}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  sample: { gap: spacing.xs, marginBottom: spacing.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s },
})
