/*
 * Stacks its children in a padded column that fills the space; a passed style comes last and so
 * wins over the column's own values.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'

interface DashboardContentProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const DashboardContent = ({ style, children }: DashboardContentProps) => (
  <View style={[styles.column, style]}>{children}</View>
)

const styles = StyleSheet.create({
  column: { flex: 1, gap: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
})
