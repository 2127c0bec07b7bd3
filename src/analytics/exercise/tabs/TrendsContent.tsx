/*
 * Builds the trends tab from two lists of the exercise's records, both cut to the selected period
 * and converted with the same unit. The highest estimated maxes feed the scatter with its trend
 * line, and the heaviest sets feed a day-by-day %1RM chart. An explanation and the unit option
 * close the tab.
 */
import { roundToIncrement } from '#/model/rounding'
import { HighlightedContent, RegularContent } from '../../kit/blocks'
import type { AnalyticsInterval, ChartPoint } from '../../kit/periods'
import { useInterval } from '../../kit/useInterval'
import { DataAreaChart } from './DataAreaChart'
import { EstimatedMaxScatter } from './EstimatedMaxScatter'
import { AREA_CHART_Y_AXIS_DESCRIPTION_LABELS } from './intensityScale'
import { createDayPoints, findRecords, getMeanValue, getPeriodStart, moveToLocalDays } from './loggedRecords'
import type { TabContentProps } from './TabContentProps'
import { TextCard } from '../../kit/TextCard'
import { TitledSection } from '../../kit/TitledSection'
import { transformHeaviestData, transformMaxesData, transformResultData } from './trendsData'
import { UnitOption } from './UnitOption'
import { useAnalyticsUnit } from './useProfileUnitSelectionPreference'

/**
 * The axis, colours and name are fixed in the chart below, so only the period and the points vary.
 */
interface PercentOneRmChartProps {
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

/**
 * Uses the same 50 to 100 axis and scale labels as the relative intensity chart.
 */
const PercentOneRmChart = (props: PercentOneRmChartProps) => (
  <TitledSection title="%1RM">
    <DataAreaChart
      {...props}
      name="Percent of the one-rep max, day by day"
      colorFamily="secondary"
      minYDomain={50}
      maxYDomain={100}
      interval={10}
      yAxisDescriptionLabels={AREA_CHART_Y_AXIS_DESCRIPTION_LABELS}
    />
  </TitledSection>
)

/**
 * The line break and the blank line are part of the text, so indenting the second paragraph would
 * show up on screen.
 */
const ABOUT_TRENDS = `Often times, the direction your estimated max is heading tells a story about where your actual lift max is heading.

And if you’re continually handling heavier loads in training, chances are we have good reason to believe that your 1RM is also heading upward.`

const AboutTrends = () => (
  <TitledSection title="About Trends">
    <TextCard text={ABOUT_TRENDS} />
  </TitledSection>
)

/** Where the max of an exercise is heading. */
export function TrendsContent({ intervalKey, exercise }: TabContentProps) {
  const { intervalSelectedIndex } = useInterval(intervalKey)
  // Read once and handed to both transformations and the scatter, so values and suffix can't
  // disagree.
  const unit = useAnalyticsUnit()
  const start = getPeriodStart(intervalSelectedIndex)
  // Still unrounded here. Rounding comes last, after the unit is settled, as its step depends on
  // it: 102.3 becomes 102.5 in kilograms but 102 in pounds.
  const maxes = transformResultData(
    transformMaxesData(findRecords(exercise?.highestEstimatedMaxes, start)),
    unit,
  )
  // Single sets at first; they are combined into day points through `getMeanValue` before
  // `moveToLocalDays` gets them.
  const days = transformHeaviestData(findRecords(exercise?.heaviest, start), unit)
  return (
    <>
      <HighlightedContent>
        <EstimatedMaxScatter
          intervalSelectedIndex={intervalSelectedIndex}
          unitType={unit}
          data={maxes.map(max => ({ ...max, value: roundToIncrement(max.value, unit === 'kg' ? 0.5 : 1) }))}
        />
        <PercentOneRmChart
          intervalSelectedIndex={intervalSelectedIndex}
          data={moveToLocalDays(createDayPoints(days, getMeanValue))}
        />
      </HighlightedContent>
      <RegularContent>
        <AboutTrends />
        <UnitOption />
      </RegularContent>
    </>
  )
}
