/*
 * Gives its children a rounded, padded box in the theme's colours, so that the values and the
 * pickers laid over them look alike.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'

/** The box that a set group's values and the pickers stand in. */
export function AdjustmentContainer({
  children,
  style,
}: {
  children: ReactNode
  /**
   * Applied last, so it can override the box's own padding, gap or colours.
   */
  style?: StyleProp<ViewStyle>
}) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      style={[
        {
          paddingHorizontal: spacing.m,
          paddingVertical: spacing.s,
          gap: spacing.xs,
          borderRadius: cornerRadius.XL,
          backgroundColor: colors.gray4,
        },
        style,
      ]}
    >
      {children}
    </View>
  )
}
