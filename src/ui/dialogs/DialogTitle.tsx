/*
 * Sets a dialog's title as a centred heading with a thin line beneath it, both in one view so that
 * the gap between them stays fixed.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeaderText4 } from '#/theme/Text'
import { HorizontalLine } from '../layout/HorizontalLine'

export const DialogTitle = ({ children }: { children?: ReactNode }) => (
  <View style={{ gap: spacing.s }}>
    <HeaderText4 role="heading" textAlign="center">
      {children}
    </HeaderText4>
    <HorizontalLine thickness={1} semanticColor="outlineVariant" />
  </View>
)
