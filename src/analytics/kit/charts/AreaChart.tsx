/*
 * Draws dated points as a smooth curve over a gradient-filled area, with axes around it. AreaChart
 * derives the scales from the selected interval and the data's range, then shares them with the
 * grid, the area, the labels and the caller's own drawing, so that all of them line up. Later
 * elements paint over earlier ones: the area comes first, then the cover below the plot, the
 * labels, and last what children returns.
 */
import { area, curveCatmullRom, line } from 'd3-shape'
import { useId, type ReactNode } from 'react'
import { Circle, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import type { AnalyticsInterval, ChartPoint } from '../periods'
import { Chart, XAxisLabels } from './Chart'
import { CHART_WIDTH } from './chartWidth'
import { getChartDimensions, LABEL_INSET, type ChartDimensions } from './dimensions'
import { getYDomain, linearScale, timeScale, type Scale, type TimeScale, type YDomain } from './scales'
import { getXAxisData, getXAxisDomains } from './xAxis'

interface AreaLook {
  /** Of the line above the area; absent: there is none. */
  curveColor?: string
  gradientColor1?: string
  gradientOpacity1?: number
  gradientColor2?: string
  gradientOpacity2?: number
}

interface AreaProps extends AreaLook {
  data: readonly ChartPoint[]
  min: number
  x: TimeScale
  y: Scale
}

const CURVE_WIDTH = 3

/** The curve through the points, and what lies under it. */
function Area({
  data,
  min,
  x,
  y,
  curveColor,
  gradientColor1 = '#FFFFFF',
  gradientOpacity1 = 0.5,
  gradientColor2 = '#7E7E7E',
  gradientOpacity2 = 1,
}: AreaProps) {
  const gradient = useId() // a web page has one of each name
  if (!data.length) return null
  const getX = ({ date }: ChartPoint) => x(date)
  const getY = ({ value }: ChartPoint) => y(value)
  // An alpha of 0 gives the uniform Catmull-Rom spline. It passes through every point but can
  // swing beyond them in between, even below min.
  const curve = curveCatmullRom.alpha(0)
  // The area's lower edge lies at min, the bottom of the plot, and not at the value 0.
  const filled = area<ChartPoint>().x(getX).y0(y(min)).y1(getY).curve(curve)(data)
  const [only, second] = data
  const stroked = line<ChartPoint>().x(getX).y(getY).curve(curve)(data)
  return (
    <>
      <LinearGradient
        id={gradient}
        gradientUnits="userSpaceOnUse"
        x1={181.725}
        y1={20.3628}
        x2={181.725}
        y2={171.5}
      >
        <Stop offset={0} stopColor={gradientColor1} stopOpacity={gradientOpacity1} />
        <Stop offset={1} stopColor={gradientColor2} stopOpacity={gradientOpacity2} />
      </LinearGradient>
      <Path d={filled ?? ''} fill={`url(#${gradient})`} />
      {curveColor && <Path d={stroked ?? ''} stroke={curveColor} strokeWidth={CURVE_WIDTH} />}
      {/* A curve through a single point has no length. */}
      {curveColor && only && !second && (
        <Circle cx={getX(only)} cy={getY(only)} r={1.5 * CURVE_WIDTH} fill={curveColor} />
      )}
    </>
  )
}

/**
 * What children gets to draw with. Its coordinates are those of the inset group, so x(date) and
 * y(value) land on the curve without adding the inset.
 */
export interface AreaPlot {
  max: number
  x: TimeScale
  y: Scale
  data: readonly ChartPoint[]
  chartDimensions: ChartDimensions
}

interface AreaChartProps extends YDomain, AreaLook {
  intervalSelectedIndex?: AnalyticsInterval
  /** In the order of their dates. */
  data: readonly ChartPoint[] | undefined
  minorAxisGridLineFrequency?: number
  accessibilityLabel?: string
  /** More drawing in the plot. */
  children?: (plot: AreaPlot) => ReactNode
}

export function AreaChart({
  intervalSelectedIndex = 0,
  data,
  minorAxisGridLineFrequency,
  accessibilityLabel,
  children,
  minYDomain,
  maxYDomain,
  yAxisInterval,
  ...look
}: AreaChartProps) {
  const { colors } = useAppTheme()
  // Without points there is nothing to draw, not even axes; a caller that wants to keep the place
  // has to fill it, as ChartSpace does.
  if (!data?.length) return null
  const dimensions = getChartDimensions(CHART_WIDTH)
  const { chartAreaWidth, chartAreaHeight, chartAreaTop, height } = dimensions
  const inset = LABEL_INSET
  // The group is moved right by one inset, so the range is shorter by two to leave the same room
  // at the right.
  const x = timeScale(getXAxisDomains(intervalSelectedIndex), [1, chartAreaWidth - 2 * inset])
  const { min, max } = getYDomain(data, { minYDomain, maxYDomain, yAxisInterval })
  // The range is reversed because y grows downwards in SVG: min lies at the full height and max at
  // 0.
  const y = linearScale([min, max], [chartAreaHeight, 0])
  return (
    <Chart
      dimensions={dimensions}
      min={min}
      max={max}
      yAxisInterval={yAxisInterval}
      minorAxisGridLineFrequency={minorAxisGridLineFrequency}
      y={y}
      accessibilityLabel={accessibilityLabel}
    >
      <G x={inset}>
        <Area data={data} min={min} x={x} y={y} {...look} />
        {/* Covers what falls below the plot, under the labels. */}
        <Rect
          x={-inset}
          y={chartAreaHeight}
          width={chartAreaWidth}
          height={height - chartAreaHeight - chartAreaTop}
          fill={colors.surfaceContainerHighest}
        />
        <XAxisLabels data={getXAxisData(intervalSelectedIndex)} x={x} plotHeight={chartAreaHeight} />
        {children?.({ max, x, y, data, chartDimensions: dimensions })}
      </G>
    </Chart>
  )
}
