/*
 * Draws a time chart of bars inside the shared `Chart` frame. `BarChart` turns the chosen period
 * and the data into one scale for dates and one for values, and hands the same pair to the bars,
 * the axis labels and an optional `children` function. That function also gets the positions of
 * the smallest and the largest finite value, so it can draw on top in the same coordinates.
 */
import type { ReactNode } from 'react'
import { G, Rect } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import type { AnalyticsInterval, ChartPoint } from '../periods'
import { Chart, XAxisLabels, XAxisTopLabels } from './Chart'
import { CHART_WIDTH } from './chartWidth'
import { getChartDimensions, LABEL_INSET, type ChartDimensions } from './dimensions'
import { isFloatEqual } from './floatEqual'
import { getYDomain, linearScale, timeScale, type Scale, type TimeScale, type YDomain } from './scales'
import { getXAxisData, getXAxisDomains } from './xAxis'

interface BarProps {
  data: readonly ChartPoint[]
  x: TimeScale
  y: Scale
  width: number
  fillColor?: string
}

/** A bar for each point, from 0 up. */
function Bar({ data, x, y, width, fillColor }: BarProps) {
  const { colors } = useAppTheme()
  // The y scale runs downwards, so a bar starts at `y(value)` and reaches down to `y(0)`. With a
  // domain of 0 to 150 on a height of 150, a value of 50 starts at 100 and is 50 high. A negative
  // value would give a negative height and gets 0 instead.
  return data.map(({ date, value }, index) => (
    <Rect
      key={index} // a day can have two
      x={x(date)}
      y={y(value)}
      width={width}
      height={Math.max(0, y(0) - y(value))}
      rx={2}
      fill={fillColor ?? colors.onSurfaceVariant}
    />
  ))
}

/** The first of several equal ones; 0 without any number. */
function findExtreme(data: readonly ChartPoint[], pick: (...values: number[]) => number): number {
  // NaN has to go first, as a single one would make the picked extreme NaN, which equals nothing.
  const extreme = pick(...data.flatMap(({ value }) => (Number.isFinite(value) ? value : [])))
  return Math.max(
    0,
    data.findIndex(({ value }) => isFloatEqual(value, extreme)),
  )
}

interface BarPlot {
  minValueIndex: number
  maxValueIndex: number
  x: TimeScale
  y: Scale
  data: readonly ChartPoint[]
  chartDimensions: ChartDimensions
  meta: { barWidth: number }
}

interface BarChartProps extends YDomain {
  intervalSelectedIndex?: AnalyticsInterval
  data: readonly ChartPoint[] | undefined
  minorAxisGridLineFrequency?: number
  barWidth?: number
  barFillColor?: string
  accessibilityLabel?: string
  children?: (plot: BarPlot) => ReactNode
}

export function BarChart({
  intervalSelectedIndex = 0,
  data,
  minorAxisGridLineFrequency,
  barWidth = 6,
  barFillColor,
  accessibilityLabel,
  children,
  ...domain
}: BarChartProps) {
  // Without points, the largest value would be -Infinity, and `Chart` throws on the step count
  // that follows from it.
  if (!data?.length) return null
  const dimensions = getChartDimensions(CHART_WIDTH)
  const { chartAreaWidth, chartAreaHeight } = dimensions
  // The plot is moved right by this inset, so the time range ends two insets early to leave the
  // same room at the right: 48 less than the chart area with an inset of 24.
  const inset = 1.5 * LABEL_INSET
  const x = timeScale(getXAxisDomains(intervalSelectedIndex), [1, chartAreaWidth - 2 * inset])
  const { min, max } = getYDomain(data, domain)
  const y = linearScale([min, max], [chartAreaHeight, 0])
  return (
    <Chart
      dimensions={dimensions}
      min={min}
      max={max}
      yAxisInterval={domain.yAxisInterval}
      minorAxisGridLineFrequency={minorAxisGridLineFrequency}
      y={y}
      accessibilityLabel={accessibilityLabel}
    >
      <G x={inset}>
        <Bar data={data} x={x} y={y} width={barWidth} fillColor={barFillColor} />
        <XAxisLabels
          data={getXAxisData(intervalSelectedIndex)}
          x={x}
          plotHeight={chartAreaHeight}
          xOffset={barWidth / 2}
        />
        <XAxisTopLabels data={data} x={x} />
        {children?.({
          minValueIndex: findExtreme(data, Math.min),
          maxValueIndex: findExtreme(data, Math.max),
          x,
          y,
          data,
          chartDimensions: dimensions,
          meta: { barWidth },
        })}
      </G>
    </Chart>
  )
}
