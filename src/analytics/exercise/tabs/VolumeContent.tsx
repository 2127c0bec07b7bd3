import type { WeightUnit } from '#/model/exerciseTypes'
import { useAppTheme } from '#/theme/appTheme'
import { HighlightedContent, RegularContent, Section } from '../../kit/blocks'
import { HorizontalBarChart } from '../../kit/charts/HorizontalBarChart'
import {
  calculateVolumeTrend,
  intervalIndexToComparisonString,
  type AnalyticsInterval,
  type ChartPoint,
} from '../../kit/periods'
import { useInterval } from '../../kit/useInterval'
import { getChartDomain } from './chartDomain'
import { DataAreaChart } from './DataAreaChart'
import { findRecords, getPeriodStart, moveToLocalDays } from './loggedRecords'
import { SheetValue } from './SheetValue'
import type { TabContentProps } from './TabContentProps'
import { TextCard } from './TextCard'
import { TitledSection } from './TitledSection'
import { UnitOption } from './UnitOption'
import { useAnalyticsUnit } from './useProfileUnitSelectionPreference'
import {
  calculateAggregateVolumeDataByDate,
  calculateTotalRepsDataByDate,
  transformHeaviestForIndividualVolumeBottomSheetData,
} from './volumeData'

interface DailyChartProps {
  name: string
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

const DailyChart = ({ data, ...chart }: DailyChartProps) => (
  <DataAreaChart
    {...chart}
    {...getChartDomain(data, 100)}
    colorFamily="primary"
    data={moveToLocalDays(data)}
  />
)

type SectionProps = Omit<DailyChartProps, 'name'>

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

interface OneMonthComparisonChartProps {
  comparisonTimeFrame: string
  current: number
  previous: number
  unit: WeightUnit
}

const PREVIOUS_COLOR = 'rgba(228, 225, 233, 0.38)'

function OneMonthComparisonChart({
  comparisonTimeFrame,
  current,
  previous,
  unit,
}: OneMonthComparisonChartProps) {
  const { colors } = useAppTheme()
  const trend = calculateVolumeTrend(current, previous)
  return (
    <TitledSection title={comparisonTimeFrame}>
      <TextCard text={`Volume is ${trend} compared to the previous period.`}>
        <HorizontalBarChart
          data={[
            {
              value: current,
              label: `${current} ${unit}`,
              innerLabel: 'Current',
              barColor: colors.inverseSurface,
              innerLabelColor: 'inverseOnSurface',
            },
            {
              value: previous,
              label: `${previous} ${unit}`,
              innerLabel: 'Previous',
              barColor: PREVIOUS_COLOR,
              innerLabelColor: 'onSurface',
            },
          ]}
        />
      </TextCard>
    </TitledSection>
  )
}

const ABOUT_VOLUME = `Training volume is a measure of the overall amount of work you’re doing. We can find use in measuring volume for individual lifts, for body part groups, and for your overall training to help make training decisions.

We differ in significant ways in how much volume we need in order to progress based on genetics, training age, and more. Good research demonstrates that setting volume at the appropriate levels is one of the most fundamental factors to your rate of training progress.`

const AboutVolume = () => (
  <TitledSection title="About Volume">
    <TextCard text={ABOUT_VOLUME} />
  </TitledSection>
)

const getTotal = (days: readonly ChartPoint[]) =>
  Math.round(days.reduce((total, { value }) => total + value, 0))

/** How much work went into an exercise. */
export function VolumeContent({ intervalKey, exercise }: TabContentProps) {
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const unit = useAnalyticsUnit()
  const start = getPeriodStart(intervalSelectedIndex)
  const readDays = (from: Date, to?: Date) =>
    transformHeaviestForIndividualVolumeBottomSheetData(findRecords(exercise?.heaviest, from, to), unit)
  const days = readDays(start)
  const tonnage = calculateAggregateVolumeDataByDate(days)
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
