import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { spacing } from '#/theme/spacing'
import { Grid } from '#/ui/layout/Grid'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { IntensityHeatmap } from '../overall/IntensityHeatmap'
import { OverallIntensity } from '../overall/OverallIntensity'
import { OverallVolume } from '../overall/OverallVolume'
import { VolumeDistribution } from '../overall/VolumeDistribution'

/** One card for each thing that a lifter wants to see grow. */
export const Analytics = () => (
  <ScrollContainer contentContainerStyle={{ gap: spacing.m }}>
    <Grid columns={2} gap="m">
      <OverallVolume />
      <OverallIntensity />
    </Grid>
    <VolumeDistribution />
    <IntensityHeatmap showHeader />
    <BottomTabBarAvoidingFooter extraOffset="m" />
  </ScrollContainer>
)
