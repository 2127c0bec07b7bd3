/*
 * Shows the highest estimated max of the period as a headline and plots all of them below it, with
 * a straight trend line on top. The headline is left undefined for an empty period, since
 * `Math.max` of nothing would be -Infinity. The chart hands its scales and data to the line, so
 * dots and line share the same coordinates.
 */
import { Line } from 'react-native-svg'
import type { WeightUnit } from '#/model/exerciseTypes'
import { useAppTheme } from '#/theme/appTheme'
import { Section } from '../../kit/blocks'
import type { AreaPlot } from '../../kit/charts/AreaChart'
import { ScatterChart } from '../../kit/charts/ScatterChart'
import type { AnalyticsInterval, ChartPoint } from '../../kit/periods'
import { getChartDomain } from './chartDomain'
import { SheetValue } from '../../kit/SheetValue'
import { fitTrendLine } from './trendsData'

interface EstimatedMaxScatterProps {
  intervalSelectedIndex: AnalyticsInterval
  /**
   * Only labels the headline; the values must already be in this unit.
   */
  unitType: WeightUnit
  /** The oldest first. */
  data: readonly ChartPoint[]
}

/** Every estimated max of the period, and where they are heading. */
export function EstimatedMaxScatter({ intervalSelectedIndex, unitType, data }: EstimatedMaxScatterProps) {
  const { colors } = useAppTheme()
  // The interval is split off because the chart takes it under another name, while the limits are
  // spread as they are.
  const { interval, ...domain } = getChartDomain(data, 10)
  return (
    <Section>
      <SheetValue
        value={data.length ? Math.max(...data.map(({ value }) => value)) : undefined}
        suffix={unitType}
        description="Estimated 1RM"
      />
      <ScatterChart
        {...domain}
        accessibilityLabel="Estimated maxes, set by set"
        intervalSelectedIndex={intervalSelectedIndex}
        data={data}
        yAxisInterval={interval}
        circleFillColor={colors.secondaryDataMiddle}
      >
        {plot => <LinearRegressionLine {...plot} />}
      </ScatterChart>
    </Section>
  )
}

function LinearRegressionLine({ x, y, data }: Pick<AreaPlot, 'x' | 'y' | 'data'>) {
  const { colors } = useAppTheme()
  const line = fitTrendLine(data)
  // Without a fitted line the dots stand alone.
  if (!line) return null
  // The line is straight, so its two ends are enough: dates go through `x`, values through `y`.
  const { start, end } = line
  return (
    <Line
      x1={x(start.date)}
      y1={y(start.value)}
      x2={x(end.date)}
      y2={y(end.value)}
      stroke={colors.outline}
      strokeWidth={1}
    />
  )
}
