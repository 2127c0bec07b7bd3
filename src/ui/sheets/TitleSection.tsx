/*
 * Stacks its children centred across the width, with padding above and below them.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'

export const TitleSection = ({ children }: { children?: ReactNode }) => (
  <View style={{ paddingTop: spacing.s, paddingBottom: spacing.m, alignItems: 'center' }}>{children}</View>
)
