import type { ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'

/** No screen uses it. */
export const FullScreenBottomSheetContent = ({ children }: { children?: ReactNode }) => (
  <View style={{ padding: spacing.m, gap: spacing.m }}>{children}</View>
)
