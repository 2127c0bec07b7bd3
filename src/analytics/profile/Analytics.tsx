import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { spacing } from '#/theme/spacing'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'

/** One card for each thing that a lifter wants to see grow. */
export const Analytics = () => (
  <ScrollContainer contentContainerStyle={{ gap: spacing.m }}>
    <BottomTabBarAvoidingFooter extraOffset="m" />
  </ScrollContainer>
)
