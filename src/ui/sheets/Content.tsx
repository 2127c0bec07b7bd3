import type { ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'

export const Content = ({ children }: { children?: ReactNode }) => (
  <View style={{ padding: spacing.m }}>{children}</View>
)
