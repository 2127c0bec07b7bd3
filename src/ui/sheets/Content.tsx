/*
 * Pads a sheet's content by `spacing.m`; `style` comes second and can override that.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'

interface ContentProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const Content = ({ style, children }: ContentProps) => (
  <View style={[{ padding: spacing.m }, style]}>{children}</View>
)
