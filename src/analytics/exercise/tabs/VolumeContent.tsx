/*
 * Shows the reps and the tonnage of each day in the chosen interval, and compares its total
 * tonnage with that of the interval before. Records are cut by day, grouped into charted sets and
 * summed per day in the chosen unit. The daily points then go to the charts, while the totals go
 * to the comparison. Everything is derived again on each render, so a new interval or unit takes
 * effect at once.
 */
import { HighlightedContent, RegularContent, Section } from '../../kit/blocks'
import { intervalIndexToComparisonString, type AnalyticsInterval, type ChartPoint } from '../../kit/periods'
import { useInterval } from '../../kit/useInterval'
import { getChartDomain } from './chartDomain'
import { DataAreaChart } from './DataAreaChart'
import { findRecords, getPeriodStart, moveToLocalDays } from './loggedRecords'
import { SheetValue } from '../../kit/SheetValue'
import type { TabContentProps } from './TabContentProps'
import { TitledSection } from '../../kit/TitledSection'
import { UnitOption } from './UnitOption'
import { useAnalyticsUnit } from './useProfileUnitSelectionPreference'
import {
  calculateAggregateVolumeDataByDate,
  calculateTotalRepsDataByDate,
  transformHeaviestForIndividualVolumeBottomSheetData,
} from './volumeData'
import { AboutVolume, OneMonthComparisonChart } from './VolumeSections'

interface DailyChartProps {
  name: string
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

/**
 * The sums arrive dated at midnight UTC and are moved to local midnight here, just before drawing.
 * The axis bounds are multiples of 100, unless the lowest and highest day are equal.
 */
const DailyChart = ({ data, ...chart }: DailyChartProps) => (
  <DataAreaChart
    {...chart}
    {...getChartDomain(data, 100)}
    colorFamily="primary"
    data={moveToLocalDays(data)}
  />
)

type SectionProps = Omit<DailyChartProps, 'name'>

/**
 * The number above the chart is that of the day with the most reps, not the total. Without days it
 * stays undefined, because `Math.max()` of nothing is -Infinity.
 */
const NumberOfLiftsChart = (props: SectionProps) => (
  <Section>
    <SheetValue
      value={props.data.length ? Math.max(...props.data.map(({ value }) => value)) : undefined}
      suffix="Reps"
      description="Number of Lifts (NL)"
    />
    <DailyChart {...props} name="Repetitions by day" />
  </Section>
)

const TonnageChart = (props: SectionProps) => (
  <TitledSection title="Tonnage">
    <DailyChart {...props} name="Tonnage by day" />
  </TitledSection>
)

/**
 * Rounds once, after adding: days of 10.4 and 10.4 give 21, though the chart shows each as 10.
 */
const getTotal = (days: readonly ChartPoint[]) =>
  Math.round(days.reduce((total, { value }) => total + value, 0))

/** How much work went into an exercise. */
export function VolumeContent({ intervalKey, exercise }: TabContentProps) {
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const unit = useAnalyticsUnit()
  const start = getPeriodStart(intervalSelectedIndex)
  const readDays = (first: string, next?: string) =>
    transformHeaviestForIndividualVolumeBottomSheetData(findRecords(exercise?.heaviest, first, next), unit)
  const days = readDays(start)
  const tonnage = calculateAggregateVolumeDataByDate(days)
  // Two periods back up to, but without, `start`, so no day counts twice. With seven days ending
  // on April 8, the current period begins on April 2 and the previous one covers March 26 to April
  // 1.
  const previousDays = readDays(getPeriodStart(intervalSelectedIndex, 2), start)
  return (
    <>
      <HighlightedContent>
        <NumberOfLiftsChart
          intervalSelectedIndex={intervalSelectedIndex}
          data={calculateTotalRepsDataByDate(days)}
        />
        <TonnageChart
          intervalSelectedIndex={intervalSelectedIndex}
          data={tonnage.map(day => ({ ...day, value: Math.round(day.value) }))}
        />
      </HighlightedContent>
      <RegularContent>
        <OneMonthComparisonChart
          comparisonTimeFrame={intervalIndexToComparisonString(intervalSelectedIndex)}
          current={getTotal(tonnage)}
          previous={getTotal(calculateAggregateVolumeDataByDate(previousDays))}
          unit={unit}
        />
        <AboutVolume />
        <UnitOption />
      </RegularContent>
    </>
  )
}
