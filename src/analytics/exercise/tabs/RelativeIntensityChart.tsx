import { useAppTheme } from '#/theme/appTheme'
import { Section } from '../../kit/blocks'
import { AreaChart } from '../../kit/charts/AreaChart'
import { YAxisDescriptionLabels } from '../../kit/charts/Chart'
import type { AnalyticsInterval, ChartPoint } from '../../kit/periods'
import { getScaleLabel, type AREA_CHART_Y_AXIS_DESCRIPTION_LABELS } from './intensityScale'
import { SheetValue } from './SheetValue'

interface RelativeIntensityChartProps {
  intervalSelectedIndex: AnalyticsInterval
  /** "80.5"; any other text shows as "-". */
  averageRelativeIntensityRounded: string
  data: readonly ChartPoint[] | undefined
  minYDomain: number
  maxYDomain: number
  yAxisDescriptionsLabels: typeof AREA_CHART_Y_AXIS_DESCRIPTION_LABELS
  /** Between two labels of the y axis. */
  interval: number
}

/** How hard training was against the most one can do for its reps. */
export function RelativeIntensityChart({
  averageRelativeIntensityRounded,
  data,
  yAxisDescriptionsLabels,
  interval,
  ...chart
}: RelativeIntensityChartProps) {
  const { colors } = useAppTheme()
  if (!data?.length) return null
  return (
    <Section>
      <RelativeIntensityHeader averageRelativeIntensityRounded={averageRelativeIntensityRounded} />
      <AreaChart
        {...chart}
        data={data}
        yAxisInterval={interval}
        curveColor={colors.tertiaryDataLow}
        gradientColor1={colors.tertiaryDataHigh}
        gradientOpacity1={0.5}
        gradientColor2={colors.tertiaryDataMiddle}
        gradientOpacity2={0.6}
      >
        {({ max, y }) => <YAxisDescriptionLabels max={max} y={y} data={yAxisDescriptionsLabels} />}
      </AreaChart>
    </Section>
  )
}

function RelativeIntensityHeader({
  averageRelativeIntensityRounded,
}: Pick<RelativeIntensityChartProps, 'averageRelativeIntensityRounded'>) {
  const average = Number.parseFloat(averageRelativeIntensityRounded)
  const isKnown = Number.isFinite(average)
  return (
    <SheetValue
      value={isKnown ? average : undefined}
      suffix={isKnown ? `% ${getScaleLabel(average)}` : '%'}
      description="Relative Intensity"
    />
  )
}
