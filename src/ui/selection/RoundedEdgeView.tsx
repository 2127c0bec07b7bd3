/*
 * Shows a label in a rounded box whose look depends on `isSelected` alone. It handles no presses;
 * the list around it does.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'

/** A pill for a `SelectableList`. */
export function RoundedEdgeView({ isSelected, children }: { isSelected: boolean; children?: ReactNode }) {
  // Fill and text colour switch on the same flag, so that the label keeps its contrast in both
  // states.
  const { colors } = useAppTheme()
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        paddingVertical: spacing.s,
        paddingHorizontal: spacing.m,
        borderRadius: spacing.l,
        backgroundColor: isSelected ? colors.onSurfaceVariant : colors.surfaceContainerHighest,
      }}
    >
      <BodyText1 semanticColor={isSelected ? 'inverseOnSurface' : 'onSurface'}>{children}</BodyText1>
    </View>
  )
}
