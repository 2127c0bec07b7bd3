/*
 * Draws readiness from 0 to 100 as a filled curve with a dot on each point, and marks the lowest
 * and highest with L and H. The area chart hands its points and scales to the drawing function,
 * which lays the dots and then the two marks over the curve. The order counts: SVG paints later
 * elements on top, so the white marks cover the green dots.
 */
import { Circle, Text as SvgText } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import { AreaChart, type AreaPlot } from '../kit/charts/AreaChart'
import { Scatter } from '../kit/charts/ScatterChart'
import type { AnalyticsInterval, ChartPoint } from '../kit/periods'
import { highestOf, lowestOf } from './series'

const TOP = '#98CD80'
const BOTTOM = '#427B27'

/** From a point to the baseline of its letter. */
const ABOVE = -12
/**
 * Larger than the distance above because letters rise from their baseline towards the point.
 * Positive is down in SVG.
 */
const BELOW = 24

interface ReadinessAreaChartProps {
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

export function ReadinessAreaChart(shown: ReadinessAreaChartProps) {
  const { colors } = useAppTheme()
  return (
    <AreaChart
      {...shown}
      yAxisInterval={20}
      maxYDomain={100}
      curveColor={colors.success}
      gradientColor1={TOP}
      gradientOpacity1={0.7}
      gradientColor2={BOTTOM}
      gradientOpacity2={0.5}
      accessibilityLabel="Readiness"
    >
      {({ data, x, y }) => {
        // With the axis at y = 200, a lowest point at 170 gets its L below (194 < 200), and one at
        // 180 gets it above (204). A lone point is both lowest and highest, so its L always goes
        // below, where it cannot cover the H.
        const lowest = lowestOf(data)
        // At the bottom of the plot it would stand in the labels of the axis.
        const hasRoomBelow = data.length === 1 || y(lowest?.value ?? 0) + BELOW < y(0)
        return (
          <>
            <Scatter
              {...{ data, x, y }}
              circleRadius={4}
              circleFillColor={TOP}
              circleStrokeColor={colors.surfaceContainer}
              circleStrokeWidth={3.5}
            />
            <Extreme {...{ x, y }} point={lowest} letter="L" offset={hasRoomBelow ? BELOW : ABOVE} />
            <Extreme {...{ x, y }} point={highestOf(data)} letter="H" offset={ABOVE} />
          </>
        )
      }}
    </AreaChart>
  )
}

interface ExtremeProps extends Pick<AreaPlot, 'x' | 'y'> {
  point: ChartPoint | undefined
  letter: string
  /** Of the letter's baseline. */
  offset: number
}

function Extreme({ point, letter, offset, x, y }: ExtremeProps) {
  const { colors } = useAppTheme()
  // Without data there is no extreme to mark.
  if (!point) return null
  const [cx, cy] = [x(point.date), y(point.value)]
  return (
    <>
      <Circle cx={cx} cy={cy} r={4} fill="white" stroke={colors.surfaceContainer} strokeWidth={3} />
      <SvgText
        x={cx}
        y={cy + offset}
        fill={colors.onSurfaceVariant}
        fontFamily={SFCompactText.Regular400}
        fontSize={16}
        textAnchor="middle"
      >
        {letter}
      </SvgText>
    </>
  )
}
