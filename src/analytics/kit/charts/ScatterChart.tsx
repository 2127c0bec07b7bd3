/*
 * Draws a time chart of circles inside the shared `Chart` frame. `ScatterChart` derives a date
 * scale and a value scale from the period and the data, then passes them to the circles, the axis
 * labels and the optional `children` function. `Scatter` joins circles of the same colours into
 * one path, and as it takes finished scales, it can also draw in the coordinates of another chart.
 */
import type { ReactNode } from 'react'
import { G, Path } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import type { AnalyticsInterval, ChartPoint } from '../periods'
import type { AreaPlot } from './AreaChart'
import { Chart, XAxisLabels, XAxisTopLabels } from './Chart'
import { CHART_WIDTH } from './chartWidth'
import { getChartDimensions, LABEL_INSET, type ChartDimensions } from './dimensions'
import { getYDomain, linearScale, timeScale, type Scale, type TimeScale, type YDomain } from './scales'
import { getXAxisData, getXAxisDomains } from './xAxis'

/** One colour for all points, or one by the point's value. */
type PointColor = string | ((value: number) => string)

interface CircleLook {
  circleRadius?: number
  circleFillColor?: PointColor
  circleStrokeColor?: PointColor
  circleStrokeWidth?: number
}

interface ScatterProps extends CircleLook {
  data: readonly ChartPoint[]
  x: TimeScale
  y: Scale
}

/**
 * Two half circles, because SVG omits an arc whose ends coincide. With a centre at 10 and a radius
 * of 4, the path starts at 6, goes 8 to the right and 8 back. The absolute `M` lets many circles
 * follow each other in one string.
 */
const circle = (cx: number, cy: number, r: number) =>
  `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`

const colorOf = (color: PointColor | undefined, value: number) =>
  typeof color === 'function' ? color(value) : color

/** Hundreds of points are as many elements as they have colours. */
export function Scatter({
  data,
  x,
  y,
  circleRadius = 4,
  circleFillColor,
  circleStrokeColor,
  circleStrokeWidth,
}: ScatterProps) {
  const { colors } = useAppTheme()
  const groups = new Map<string, { fill: string; stroke: string | undefined; path: string }>()
  for (const { date, value } of data) {
    const fill = colorOf(circleFillColor, value) ?? colors.secondaryDataMiddle
    const stroke = colorOf(circleStrokeColor, value)
    // Points share a path only if both fill and stroke agree. A missing stroke becomes the word
    // "undefined" here, while the group keeps the real `undefined` for the element.
    const key = `${fill} ${stroke}`
    const path = (groups.get(key)?.path ?? '') + circle(x(date), y(value), circleRadius)
    groups.set(key, { fill, stroke, path })
  }
  // A `Map` keeps the order of insertion, so the colour that appears first in the data is painted
  // first, and circles of later groups cover it where they overlap.
  return Array.from(groups, ([key, { fill, stroke, path }]) => (
    <Path key={key} d={path} fill={fill} stroke={stroke} strokeWidth={circleStrokeWidth} />
  ))
}

interface ScatterChartProps extends YDomain, CircleLook {
  intervalSelectedIndex?: AnalyticsInterval
  data: readonly ChartPoint[] | undefined
  minorAxisGridLineFrequency?: number
  overridesYAxisLabels?: boolean
  accessibilityLabel?: string
  /**
   * `legends` draws in a band of this height below the chart. Left at 0, the band has no room in
   * the drawing.
   */
  legendFrameHeight?: number
  legends?: (dimensions: ChartDimensions) => ReactNode
  /** `xOffset` is how far the plot lies inside the frame. */
  children?: (plot: AreaPlot & { meta: { xOffset: number } }) => ReactNode
}

/**
 * `circleRadius` is taken out of `look` because the inset needs its default too. Props that are
 * not named here end up in `look` and go on to `Scatter`.
 */
export function ScatterChart({
  intervalSelectedIndex = 0,
  data,
  minorAxisGridLineFrequency,
  overridesYAxisLabels,
  accessibilityLabel,
  legendFrameHeight = 0,
  legends,
  children,
  minYDomain,
  maxYDomain,
  yAxisInterval,
  circleRadius = 4,
  ...look
}: ScatterChartProps) {
  if (!data?.length) return null
  const dimensions = getChartDimensions(CHART_WIDTH, legendFrameHeight)
  const { chartAreaWidth, chartAreaHeight } = dimensions
  // Neither a label nor a circle at the first date is cut by the frame.
  const inset = Math.max(LABEL_INSET, circleRadius + (look.circleStrokeWidth ?? 0) + 0.5 * spacing.m)
  // The plot is moved right by `inset`, so the range gives up that much and another `LABEL_INSET`
  // for the last label. With an inset of 16 and an area 300 wide, it ends at 268, which is 284 in
  // the frame.
  const x = timeScale(getXAxisDomains(intervalSelectedIndex), [1, chartAreaWidth - inset - LABEL_INSET])
  const { min, max } = getYDomain(data, { minYDomain, maxYDomain, yAxisInterval })
  const y = linearScale([min, max], [chartAreaHeight, 0])
  return (
    <Chart
      dimensions={dimensions}
      min={min}
      max={max}
      yAxisInterval={yAxisInterval}
      minorAxisGridLineFrequency={minorAxisGridLineFrequency}
      y={y}
      overridesYAxisLabels={overridesYAxisLabels}
      accessibilityLabel={accessibilityLabel}
      legends={legends}
    >
      <G x={inset}>
        <Scatter data={data} x={x} y={y} circleRadius={circleRadius} {...look} />
        <XAxisLabels data={getXAxisData(intervalSelectedIndex)} x={x} plotHeight={chartAreaHeight} />
        <XAxisTopLabels data={data} x={x} />
        {children?.({ max, x, y, data, chartDimensions: dimensions, meta: { xOffset: inset } })}
      </G>
    </Chart>
  )
}
