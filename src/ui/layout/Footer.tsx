import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { spacing } from '#/theme/spacing'

/** Holds a screen's main buttons, clear of the device's gesture area. */
export function Footer({ children }: { children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={{ paddingHorizontal: spacing.m }}>
      {children}
      <View style={{ height: bottom || spacing.m }} />
    </View>
  )
}
