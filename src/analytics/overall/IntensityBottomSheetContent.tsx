/*
 * Builds the intensity page of the totals sheet for one chosen period. The period's index is
 * looked up by key and used twice: timeFrames turns it into a number of days that limits the sets,
 * and HEATMAP_WEEKS into a number of weeks for the heatmap, which reads the history by itself. The
 * limited sets are summarized once, and the resulting day points feed both the relative intensity
 * chart and the zone bars.
 */
import { useAppTheme } from '#/theme/appTheme'
import { HeaderText4 } from '#/theme/Text'
import { getIntensityZones, summarizeIntensity } from '../exercise/tabs/intensityData'
import { AREA_CHART_Y_AXIS_DESCRIPTION_LABELS } from '../exercise/tabs/intensityScale'
import { RelativeIntensityChart } from '../exercise/tabs/RelativeIntensityChart'
import { TextCard } from '../kit/TextCard'
import { TitledSection } from '../kit/TitledSection'
import { toRecord } from '../history/exerciseRecords'
import { HighlightedContent, RegularContent, Section } from '../kit/blocks'
import { HorizontalBarChart } from '../kit/charts/HorizontalBarChart'
import { timeFrames, type ChartPoint } from '../kit/periods'
import { useInterval } from '../kit/useInterval'
import type { IntervalKey } from '../slice'
import { selectTrainedSets } from '../state/profileAnalytics'
import { useAnalytics } from '../state/useAnalytics'
import { IntensityHeatmap } from './IntensityHeatmap'
import { getFirstOfLastDays } from './lastDays'

/** By period. */
const HEATMAP_WEEKS = [1, 2, 4, 12, 24, 52]

/**
 * Expects at least one day point, which the caller checks. The sentence names the range of the
 * zone flagged as largest, and without such a zone it would have no range to name. The bars keep
 * the exact share as their length, while their labels round it to whole percents.
 */
function IntensityZones({ days }: { days: readonly ChartPoint[] }) {
  const { colors } = useAppTheme()
  const zones = getIntensityZones(days)
  const largest = zones.find(({ isLargest }) => isLargest)
  return (
    <TitledSection title="Intensity Zones">
      <TextCard text={`You spend the largest amount of time in the ${largest?.range} range.`}>
        <HorizontalBarChart
          data={zones.map(({ range, share }) => ({
            value: share,
            label: `${share.toFixed(0)}%`,
            innerLabel: `${range} 1RM`,
            barColor: colors.onSurface,
            innerLabelColor: 'inverseOnSurface',
          }))}
        />
      </TextCard>
    </TitledSection>
  )
}

/** How hard all training of the chosen period was. */
export function IntensityBottomSheetContent({ intervalKey }: { intervalKey: IntervalKey }) {
  const { intervalSelectedIndex } = useInterval(intervalKey)
  // Before there is a result the list is empty, so the code below needs no case of its own for
  // loading.
  const sets = useAnalytics(selectTrainedSets) ?? []
  // The index must lie between 0 and 5, because the lookup is asserted and not checked. Index 2
  // gives 30 days here but 4 weeks, which is 28 days, in the heatmap, so the two can differ by a
  // few days at the far end.
  const first = getFirstOfLastDays(timeFrames[intervalSelectedIndex]!)
  const { dayPoints, averageRelativeIntensity } = summarizeIntensity(
    sets.filter(({ day }) => day >= first).map(set => toRecord(set, set.weight)),
  )
  return (
    <>
      <HighlightedContent>
        <Section>
          <HeaderText4 role="heading" semanticColor="onSurfaceVariant">
            Intensity Heatmap
          </HeaderText4>
          <IntensityHeatmap intervalSelectedIndex={HEATMAP_WEEKS[intervalSelectedIndex]} />
        </Section>
        <RelativeIntensityChart
          intervalSelectedIndex={intervalSelectedIndex}
          averageRelativeIntensityRounded={averageRelativeIntensity}
          data={dayPoints}
          minYDomain={50}
          maxYDomain={100}
          interval={10}
          yAxisDescriptionsLabels={AREA_CHART_Y_AXIS_DESCRIPTION_LABELS}
        />
      </HighlightedContent>
      <RegularContent>
        {dayPoints.length > 0 && <IntensityZones days={dayPoints} />}
        <TitledSection title="About Intensity">
          <TextCard text="Intensity is a measure of the difficulty of a training set." />
        </TitledSection>
      </RegularContent>
    </>
  )
}
