import { View } from 'react-native'
import { useTypedSelector } from '#/state/store'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'

/** Ends the scrolling content of a tab's screen, so that nothing stays hidden behind the tab bar. */
export function BottomTabBarAvoidingFooter({ extraOffset = 'none' }: { extraOffset?: SpacingType }) {
  const barHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight) ?? 0
  return <View style={{ width: '100%', height: barHeight + spacing[extraOffset] }} />
}
