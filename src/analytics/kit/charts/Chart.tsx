import type { ReactNode } from 'react'
import { G, Line, Svg, Text as SvgText } from 'react-native-svg'
import { roundDecimals } from '#/model/numbers'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import { Frame } from '#/ui/charts/Frame'
import { YAxisBorder } from '#/ui/charts/YAxisBorder'
import type { ChartPoint } from '../periods'
import { LABEL_INSET, type ChartDimensions } from './dimensions'
import type { Scale, TimeScale } from './scales'
import type { AxisLabel } from './xAxis'

interface Bounds {
  min: number
  max: number
  /** Between two labels. */
  yAxisInterval: number
}

const countSteps = ({ min, max, yAxisInterval }: Bounds, frequency = 1) => {
  const count = Math.round(((max - min) / yAxisInterval) * frequency) + 1
  if (!Number.isSafeInteger(count) || count < 1) throw new Error(`Invalid number of labels: ${count}`)
  return count
}

interface AxisTextProps {
  x: number
  y: number
  anchor?: 'start' | 'middle'
  fontSize?: number
  children: string
}

const FONT_SIZE = 13.5
/** Of a digit, as a share of its height. */
const DIGIT_WIDTH = 0.6

/** A label in a chart. */
export function AxisText({ x, y, anchor = 'start', fontSize = FONT_SIZE, children }: AxisTextProps) {
  const { colors } = useAppTheme()
  return (
    <SvgText
      x={x}
      y={y}
      fill={colors.onSurfaceVariant}
      opacity={0.65}
      fontFamily={SFCompactText.Regular400}
      fontSize={fontSize}
      textAnchor={anchor}
    >
      {children}
    </SvgText>
  )
}

interface ChartProps extends Bounds {
  dimensions: ChartDimensions
  /** Grid lines between two labels, with the label's own. */
  minorAxisGridLineFrequency?: number
  y: Scale
  /** The plot brings labels of its own. */
  overridesYAxisLabels?: boolean
  /** What a screen reader says of it. */
  accessibilityLabel?: string
  legends?: (dimensions: ChartDimensions) => ReactNode
  /** The plot; its y = 0 is the top of the plot area. */
  children?: ReactNode
}

/** What all time charts share: grid, labels at the right, outline. */
export function Chart({
  dimensions,
  minorAxisGridLineFrequency = 2,
  y,
  overridesYAxisLabels = false,
  accessibilityLabel,
  legends,
  children,
  ...bounds
}: ChartProps) {
  const { colors } = useAppTheme()
  const { width, height, yAxisFrameWidth, chartAreaTop, chartAreaWidth, legendFrameHeight } = dimensions
  const { min, max, yAxisInterval } = bounds
  const lines = Array.from({ length: countSteps(bounds, minorAxisGridLineFrequency) }, (_, line) =>
    y(min + (line * yAxisInterval) / minorAxisGridLineFrequency),
  )
  const labels = overridesYAxisLabels
    ? []
    : Array.from({ length: countSteps(bounds) }, (_, label) => roundDecimals(max - label * yAxisInterval, 3))
  const labelInset = 1.5 * spacing.s
  const digits = Math.max(...labels.map(label => String(label).length))
  const widestDigit = (yAxisFrameWidth - labelInset - spacing.xs) / digits
  return (
    <Svg
      width={width}
      height={height + legendFrameHeight}
      fill="none"
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
    >
      <YAxisBorder width={width} height={height} yAxisFrameWidth={yAxisFrameWidth} />
      <G y={chartAreaTop} opacity={0.38}>
        {lines.map(line => (
          <Line
            key={line}
            x1={1}
            x2={chartAreaWidth}
            y1={line}
            y2={line}
            stroke={colors.outlineVariant}
            strokeWidth={0.5}
          />
        ))}
      </G>
      {labels.map(label => (
        <AxisText
          key={label}
          x={width - yAxisFrameWidth + labelInset}
          y={chartAreaTop + spacing.xs + y(label)}
          fontSize={Math.min(FONT_SIZE, widestDigit / DIGIT_WIDTH)}
        >
          {String(label)}
        </AxisText>
      ))}
      <G y={chartAreaTop}>{children}</G>
      {legends && <G y={height}>{legends(dimensions)}</G>}
      <Frame width={width} height={height + legendFrameHeight} />
    </Svg>
  )
}

interface XAxisLabelsProps {
  data: readonly AxisLabel[]
  x: TimeScale
  /** Where the plot ends, above the labels. */
  plotHeight: number
  xOffset?: number
}

export const XAxisLabels = ({ data, x, plotHeight, xOffset = 0 }: XAxisLabelsProps) =>
  data.map(({ date, label }) => (
    <AxisText key={date.getTime()} x={x(date) + xOffset} y={plotHeight + 1.5 * LABEL_INSET} anchor="middle">
      {label}
    </AxisText>
  ))

/** The texts that single points bring along, above the plot. */
export const XAxisTopLabels = ({ data, x }: { data: readonly ChartPoint[]; x: TimeScale }) =>
  data.map(
    ({ date, topLabel }) =>
      topLabel && (
        <AxisText key={date.getTime()} x={x(date) + spacing.s} y={-spacing.s}>
          {topLabel}
        </AxisText>
      ),
  )

interface YAxisDescriptionLabelsProps {
  max?: number
  y: Scale
  /** Words at shares of `max`. */
  data: readonly { percentage: number; label: string }[]
}

/** Words for the levels of a chart, inside the plot of an area chart. */
export function YAxisDescriptionLabels({ max = 0, y, data }: YAxisDescriptionLabelsProps) {
  const { colors } = useAppTheme()
  return data.map(({ percentage, label }) => {
    const text = {
      x: spacing.s - LABEL_INSET,
      y: y(percentage * max) - spacing.xs,
      fontFamily: SFCompactText.Regular400,
      fontSize: 13,
    }
    return (
      <G key={label} opacity={0.65}>
        {/* Keeps it readable on a curve. */}
        <SvgText {...text} stroke={colors.surfaceContainerHighest} strokeWidth={3}>
          {label}
        </SvgText>
        <SvgText {...text} fill={colors.onSurface}>
          {label}
        </SvgText>
      </G>
    )
  })
}
