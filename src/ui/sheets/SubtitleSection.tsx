/*
 * Sets its children in from the left and right by `spacing.m`.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'

export const SubtitleSection = ({ children }: { children?: ReactNode }) => (
  <View style={{ paddingHorizontal: spacing.m }}>{children}</View>
)
