/*
 * Details session RPE over a selected period: the average, a scatter chart, and how the efforts
 * spread over ranges. The content reads the interval, picks the matching series and hands the same
 * points to all three, so they change together. Header and chart are left out for an empty period,
 * while the summary is still drawn and has to manage without a largest share.
 */
import type { Ref } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { HorizontalStackedBarChart } from '../kit/charts/HorizontalStackedBarChart'
import { ScatterChart } from '../kit/charts/ScatterChart'
import { getChartData, intervalIndexToString, type AnalyticsInterval, type ChartPoint } from '../kit/periods'
import { SheetValue } from '../kit/SheetValue'
import { useInterval } from '../kit/useInterval'
import type { IntervalKey } from '../slice'
import { averageOf, writeTenths } from './series'
import { getEffortShares } from './sessionEffort'
import { TextSection, WellnessSheet, WellnessSheetContent } from './WellnessSheet'

interface SessionRPEProps {
  allSessionRPEByDate: readonly ChartPoint[]
  allSessionRPEByDateGroupedByWeek: readonly ChartPoint[]
  allSessionRPEByDateGroupedByMonth: readonly ChartPoint[]
}

export const SessionRPEBottomSheet = ({
  ref,
  ...efforts
}: SessionRPEProps & { ref?: Ref<FullScreenSheetHandle> }) => (
  <WellnessSheet ref={ref} icon="dashboard" title="Session RPE" intervalKey="SessionRPE">
    <SessionRPEBottomSheetContent intervalKey="SessionRPE" {...efforts} />
  </WellnessSheet>
)

function SessionRPEBottomSheetContent({
  intervalKey,
  allSessionRPEByDate,
  allSessionRPEByDateGroupedByWeek,
  allSessionRPEByDateGroupedByMonth,
}: SessionRPEProps & { intervalKey: IntervalKey }) {
  // The interval is looked up by key, the same one the sheet around this content was given.
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const data =
    getChartData(
      intervalSelectedIndex,
      allSessionRPEByDate,
      allSessionRPEByDateGroupedByWeek,
      allSessionRPEByDateGroupedByMonth,
    ) ?? []
  // Header and chart take the same two props, so they are bundled once. The array is empty, not
  // undefined, when there is no series for the interval.
  const shown = { intervalSelectedIndex, data }
  return (
    <WellnessSheetContent
      header={<SessionRPEHeader {...shown} />}
      data={data}
      chart={<SessionRPEScatterChart {...shown} />}
    >
      <SessionRPESummary data={data} />
      <AboutSessionRPE />
    </WellnessSheetContent>
  )
}

interface ShownEfforts {
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

/**
 * The description names the interval, as the average alone would not tell which period it covers.
 */
const SessionRPEHeader = ({ intervalSelectedIndex, data }: ShownEfforts) => (
  <SheetValue
    value={writeTenths(averageOf(data))}
    suffix="sRPE"
    suffixColor="onSurfaceVariant"
    description={intervalIndexToString(intervalSelectedIndex)}
  />
)

/**
 * The axis runs from 5 to 10 in steps of 1 and does not start at zero, so heights in this chart
 * must not be read as proportions.
 */
function SessionRPEScatterChart(shown: ShownEfforts) {
  const { colors } = useAppTheme()
  return (
    <ScatterChart
      {...shown}
      minYDomain={5}
      maxYDomain={10}
      yAxisInterval={1}
      circleRadius={2}
      circleFillColor={colors.secondaryDataMiddle}
      accessibilityLabel="Session RPE"
    />
  )
}

function SessionRPESummary({ data }: Pick<ShownEfforts, 'data'>) {
  // The shares are already percentages: the largest is written with a % sign as it is, without
  // multiplying by 100.
  const { shares, largest } = getEffortShares(data)
  // In an empty period there may be no largest share. The optional access keeps the sentence from
  // throwing, and a dash takes the place of the range.
  return (
    <TextSection
      title="Summary"
      paragraphs={[
        `${writeTenths(largest?.value)}% of your training sessions are in the ${largest?.range ?? '-'} sRPE range.`,
      ]}
    >
      <HorizontalStackedBarChart
        data={shares}
        backgroundColor="surfaceContainerHighest"
        height={24}
        barBorderRadius={4}
      />
    </TextSection>
  )
}

const AboutSessionRPE = () => (
  <TextSection
    title="About Session RPE"
    paragraphs={[
      'Athletes can rate the perceived exertion of an individual set, but they can do the same thing for training sessions in their entirety.',
      'Utilizing session RPE can give you a glimpse into your overall workout difficulty.',
      'This is another area where individuality shines: some athletes do better with high session RPE (sRPE) less frequently, while others do better with lower sRPE more often.',
    ]}
  />
)
