import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'

/** No screen uses it. */
export const ContentContainer = ({ p = 'l', children }: { p?: SpacingType; children?: ReactNode }) => (
  <View style={{ flex: 1, padding: spacing[p] }}>{children}</View>
)
