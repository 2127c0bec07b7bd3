/*
 * Draws mood answers as coloured dots on a scale of 0 to 4, with a legend that gives each level's
 * share in percent. The shares are computed once from the points shown and feed both the legend
 * and the text for screen readers. The usual labels of the y axis give way to words at its two
 * ends. Dots in the chart and in the legend get their ring from the same darkening, so they look
 * alike.
 */
import { Circle, G, Line, Text as SvgText } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { mix, rgba } from '#/theme/color'
import { SFCompactText } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import { AxisText } from '../kit/charts/Chart'
import { LABEL_INSET } from '../kit/charts/dimensions'
import { ScatterChart } from '../kit/charts/ScatterChart'
import type { AnalyticsInterval, ChartPoint } from '../kit/periods'
import { getMoodColor, getMoodShares } from './moodLevels'
import { writeFullTenths } from './series'

const ROW_HEIGHT = 40
/**
 * Room for five rows, one for each whole value from 0 to 4: 5 * 40 = 200. More levels from
 * getMoodShares would run past this height.
 */
const LEGEND_HEIGHT = 5 * ROW_HEIGHT

/** Darker than the dot: the palest moods would be lost on a white card. */
const darken = (color: string) => rgba(mix(0.7, color, 'black'), 0.35)
const getRingColor = (value: number) => darken(getMoodColor(value))

interface MoodScatterChartProps {
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

export function MoodScatterChart(shown: MoodScatterChartProps) {
  // Shares of the period's points, not of the whole history, so they change with the interval.
  const shares = getMoodShares(shown.data)
  return (
    <ScatterChart
      {...shown}
      minYDomain={0}
      maxYDomain={4}
      yAxisInterval={1}
      overridesYAxisLabels
      circleRadius={3}
      circleFillColor={getMoodColor}
      circleStrokeColor={getRingColor}
      circleStrokeWidth={4}
      accessibilityLabel={shares
        .map(({ label, share }) => `${label}: ${writeFullTenths(share)} %`)
        .join(', ')}
      legendFrameHeight={LEGEND_HEIGHT}
      legends={({ width }) =>
        shares.map((level, row) => (
          <G key={level.label} y={row * ROW_HEIGHT}>
            <LegendRow {...level} width={width} />
          </G>
        ))
      }
    >
      {({ y, chartDimensions: { chartAreaWidth }, meta: { xOffset } }) => {
        // Only the ends of the scale are named. AxisWords puts its baselines 2 above and 13 below
        // the level's height, 15 apart, so that the two words straddle it.
        const x = chartAreaWidth - xOffset + 1.5 * spacing.s
        return (
          <>
            <AxisWords x={x} y={y(0)} second="Low" />
            <AxisWords x={x} y={y(4)} second="High" />
          </>
        )
      }}
    </ScatterChart>
  )
}

/** The column holds one word a line. */
const AxisWords = ({ x, y, second }: { x: number; y: number; second: string }) => (
  <>
    <AxisText x={x} y={y - 2}>
      Very
    </AxisText>
    <AxisText x={x} y={y + 13}>
      {second}
    </AxisText>
  </>
)

interface LegendRowProps {
  label: string
  color: string
  share: number
  width: number
}

function LegendRow({ label, color, share, width }: LegendRowProps) {
  const { colors } = useAppTheme()
  // SVG places text by its baseline: 40 / 2 + 5.5 = 25.5 brings letters of size 16 about level
  // with the dot, whose centre is at 20.
  const text = {
    y: ROW_HEIGHT / 2 + 5.5,
    fill: colors.onSurface,
    fontFamily: SFCompactText.Regular400,
    fontSize: 16,
  }
  return (
    <>
      <Line x1={1} x2={width - 1} stroke={rgba(colors.outlineVariant, 0.65)} strokeWidth={1} />
      <Circle
        cx={LABEL_INSET}
        cy={ROW_HEIGHT / 2}
        r={3}
        fill={color}
        stroke={darken(color)}
        strokeWidth={4}
      />
      <SvgText {...text} x={2 * LABEL_INSET}>
        {label}
      </SvgText>
      <SvgText {...text} x={width - LABEL_INSET} textAnchor="end" opacity={0.65}>
        {`${writeFullTenths(share)} %`}
      </SvgText>
    </>
  )
}
