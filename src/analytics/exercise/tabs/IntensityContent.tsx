/*
 * Builds the intensity tab from the exercise's `heaviest` records within the selected period. One
 * summary yields the points by day, by set and by RPE as well as the average, so the sections
 * describe the same selection of sets. Charts come first, then the zones and the explanatory
 * texts. In a period without sets, the relative intensity section disappears while the others
 * still render.
 */
import { useAppTheme } from '#/theme/appTheme'
import { HighlightedContent, RegularContent } from '../../kit/blocks'
import { ScatterChart } from '../../kit/charts/ScatterChart'
import type { AnalyticsInterval, ChartPoint } from '../../kit/periods'
import { useInterval } from '../../kit/useInterval'
import { DataAreaChart } from './DataAreaChart'
import { getIntensityZones, summarizeIntensity } from './intensityData'
import { AREA_CHART_Y_AXIS_DESCRIPTION_LABELS } from './intensityScale'
import { IntensityZones } from './IntensityZones'
import { findRecords, getPeriodStart } from './loggedRecords'
import { RelativeIntensityChart } from './RelativeIntensityChart'
import { RpeRatings } from './RpeRatings'
import type { TabContentProps } from './TabContentProps'
import { TextCard } from '../../kit/TextCard'
import { TitledSection } from '../../kit/TitledSection'

/**
 * Shared by the two charts below, whose axes are fixed and so not passed in.
 */
interface SectionProps {
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

/**
 * One dot for each set point. The axis runs from 50 to 100 in steps of 10 whatever the data, so
 * periods can be compared by eye.
 */
function PercentOneRmScatter({ data, ...chart }: SectionProps) {
  const { colors } = useAppTheme()
  return (
    <TitledSection title="%1RM">
      <ScatterChart
        {...chart}
        accessibilityLabel="Percent of the one-rep max, set by set"
        data={data}
        minYDomain={50}
        maxYDomain={100}
        yAxisInterval={10}
        circleFillColor={colors.tertiaryDataMiddle}
      />
    </TitledSection>
  )
}

/**
 * Its axis covers the upper half of the RPE scale, 5 to 10, in half steps, the same steps as in
 * the ratings table. The fixed props follow the spread and so win over it.
 */
const AverageRpeChart = (props: SectionProps) => (
  <TitledSection title="Average RPE">
    <DataAreaChart
      {...props}
      name="Average RPE"
      colorFamily="tertiary"
      minYDomain={5}
      maxYDomain={10}
      interval={0.5}
    />
  </TitledSection>
)

/**
 * Static text that depends on neither the period nor the exercise.
 */
const AboutIntensity = () => (
  <TitledSection title="About Intensity">
    <TextCard text="Intensity is a measure of the difficulty of a training set." />
  </TitledSection>
)

/** How hard the sets of an exercise were. */
export function IntensityContent({ intervalKey, exercise }: TabContentProps) {
  // The selection is looked up by key, so the tab follows the interval chosen under that key.
  const { intervalSelectedIndex } = useInterval(intervalKey)
  // Where the period begins; records are picked by it before anything is summarized, so averages
  // cover this period only.
  const start = getPeriodStart(intervalSelectedIndex)
  // `setPoints` is used twice, for the scatter and for the zones. The average is a string, which
  // the chart's header parses again.
  const { dayPoints, setPoints, rpePoints, averageRelativeIntensity } = summarizeIntensity(
    findRecords(exercise?.heaviest, start),
  )
  return (
    <>
      <HighlightedContent>
        <RelativeIntensityChart
          intervalSelectedIndex={intervalSelectedIndex}
          averageRelativeIntensityRounded={averageRelativeIntensity}
          data={dayPoints}
          minYDomain={50}
          maxYDomain={100}
          interval={10}
          yAxisDescriptionsLabels={AREA_CHART_Y_AXIS_DESCRIPTION_LABELS}
        />
        <PercentOneRmScatter intervalSelectedIndex={intervalSelectedIndex} data={setPoints} />
        <AverageRpeChart intervalSelectedIndex={intervalSelectedIndex} data={rpePoints} />
      </HighlightedContent>
      <RegularContent>
        <IntensityZones data={getIntensityZones(setPoints)} />
        <RpeRatings />
        <AboutIntensity />
      </RegularContent>
    </>
  )
}
