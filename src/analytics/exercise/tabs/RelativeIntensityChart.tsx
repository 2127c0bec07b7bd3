/*
 * Puts the period's average relative intensity, with its label from the scale, above an area chart
 * of the data points. The average arrives as text and is parsed back into a number for the header.
 */
import { Section } from '../../kit/blocks'
import type { AnalyticsInterval, ChartPoint } from '../../kit/periods'
import { DataAreaChart, type ChartDomain } from './DataAreaChart'
import { getScaleLabel, type ScaleLevel } from './intensityScale'
import { SheetValue } from '../../kit/SheetValue'

interface RelativeIntensityChartProps extends ChartDomain {
  intervalSelectedIndex: AnalyticsInterval
  /** "80.5"; "-" is shown for what is no number. */
  averageRelativeIntensityRounded: string
  data: readonly ChartPoint[] | undefined
  yAxisDescriptionsLabels: readonly ScaleLevel[]
}

/** How hard training was against the most one can do for its reps. Nothing for a period without sets. */
export function RelativeIntensityChart({
  averageRelativeIntensityRounded,
  data,
  yAxisDescriptionsLabels,
  ...chart
}: RelativeIntensityChartProps) {
  // Covers both undefined and empty data, and takes the header away along with the chart.
  if (!data?.length) return null
  return (
    <Section>
      <RelativeIntensityHeader averageRelativeIntensityRounded={averageRelativeIntensityRounded} />
      <DataAreaChart
        {...chart}
        name="Relative intensity"
        colorFamily="tertiary"
        data={data}
        yAxisDescriptionLabels={yAxisDescriptionsLabels}
      />
    </Section>
  )
}

function RelativeIntensityHeader({
  averageRelativeIntensityRounded,
}: Pick<RelativeIntensityChartProps, 'averageRelativeIntensityRounded'>) {
  // "80.5" gives 80.5, while "-" gives NaN.
  const average = Number.parseFloat(averageRelativeIntensityRounded)
  // Guards value and suffix together, so neither a lone percent sign nor a label for NaN can
  // appear.
  const isKnown = Number.isFinite(average)
  return (
    <SheetValue
      value={isKnown ? average : undefined}
      suffix={isKnown ? `% ${getScaleLabel(average)}` : undefined}
      description="Relative Intensity"
    />
  )
}
