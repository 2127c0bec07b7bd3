/*
 * Lays out the analytics page as one scrolling column: favourite and recent exercises, overall
 * volume and intensity, the distribution of volume, the wellness cards and the heat map. No
 * training data is passed down, so the order of the cards can change without touching how they get
 * theirs.
 */
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { useHistoryReading } from '#/program/documents/readHistory'
import { spacing } from '#/theme/spacing'
import { Grid } from '#/ui/layout/Grid'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { FavoriteCardsSection } from '../exercise/favorites/FavoriteCardsSection'
import { Recent } from '../exercise/Recent'
import { IntensityHeatmap } from '../overall/IntensityHeatmap'
import { OverallIntensity } from '../overall/OverallIntensity'
import { OverallVolume } from '../overall/OverallVolume'
import { VolumeDistribution } from '../overall/VolumeDistribution'
import { Mood } from '../wellness/Mood'
import { Readiness } from '../wellness/Readiness'
import { SessionRPE } from '../wellness/SessionRPE'
import { Sleep } from '../wellness/Sleep'

/** One card for each thing that a lifter wants to see grow. */
export function Analytics() {
  // Called for what the hook does itself, as its result isn't used. Like any hook it must run on
  // every render, so it stays above the return and outside conditions.
  useHistoryReading()
  return (
    <ScrollContainer contentContainerStyle={{ gap: spacing.m }}>
      <FavoriteCardsSection />
      <Recent />
      <Grid columns={2} gap="m">
        <OverallVolume />
        <OverallIntensity />
      </Grid>
      <VolumeDistribution />
      <Grid columns={2} gap="m">
        <Sleep />
        <Readiness />
        <SessionRPE />
        <Mood />
      </Grid>
      <IntensityHeatmap showHeader />
      <BottomTabBarAvoidingFooter extraOffset="m" />
    </ScrollContainer>
  )
}
