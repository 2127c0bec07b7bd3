/*
 * Draws one bar for each day and, after an empty slot, one for the average, with a line across
 * them all at the average's height. Every height comes from the same scale, calculateHeight with
 * the highest day as its maximum, so bars and line can be compared. The bars are drawn in a
 * flipped group that counts upwards, while the texts are views outside it, placed from the top.
 * Slots of equal width keep the letters of the days under their bars.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { G, Line, Rect } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { mix } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { LabelExtraSmallText } from '#/theme/Text'
import {
  AVERAGE_LINE_GAP,
  AVERAGE_LINE_STROKE_WIDTH,
  AVERAGE_TEXT_HEIGHT,
  AXIS_HEIGHT,
  BAR_GAP,
  BAR_WIDTH,
  calculateHeight,
  CHART_HEIGHT,
  type CalorieDay,
} from './calorieDays'

/**
 * From the left edge of one bar to that of the next, 18.
 */
const PITCH = BAR_WIDTH + BAR_GAP
/** Five digits, also in larger text. They may reach into the gap beside the chart. */
const AVERAGE_TEXT_WIDTH = 2 * PITCH
/** The texts stand in boxes of their own size. */
const MOST_MAGNIFIED = 1.2

interface CaloriesBarChartProps {
  /** The oldest first. */
  data: readonly CalorieDay[]
  /**
   * Printed as it stands, so the caller rounds it.
   */
  averageCalories: number
  /** Above 0. */
  maxCalories: number
}

/** The days' calories, cut by the line of their average, which stands beside them as a bar of its own. */
export function CaloriesBarChart({ data, averageCalories, maxCalories }: CaloriesBarChartProps) {
  const { colors } = useAppTheme()
  // The two extra slots are the empty one and that of the average. Seven days need 8 + 9 * 18 =
  // 170.
  const width = BAR_GAP + (data.length + 2) * PITCH
  const averageHeight = calculateHeight(averageCalories, maxCalories)
  // The middle of the line, which lies a gap above the average's own bar: at a height of 30 it is
  // 30 + 2 + 0.5 = 32.5. The text beside it is outside the flipped group, so its top is counted
  // down from CHART_HEIGHT.
  const averageLine = averageHeight + AVERAGE_LINE_GAP + AVERAGE_LINE_STROKE_WIDTH / 2
  // With seven days the first bar starts at 8 and the average, in slot 8, at 152.
  const placeOf = (slot: number) => BAR_GAP + slot * PITCH
  return (
    <View style={styles.chart}>
      <View style={[styles.average, { top: CHART_HEIGHT - averageLine - AVERAGE_TEXT_HEIGHT / 2 }]}>
        <AxisText>{averageCalories}</AxisText>
      </View>
      <Svg width={width} height={CHART_HEIGHT}>
        {/* Heights count from the bottom edge. */}
        <G transform={`matrix(1 0 0 -1 0 ${CHART_HEIGHT})`}>
          {data.map(({ timestamp, calories }, index) => (
            <Bar
              key={timestamp}
              x={placeOf(index)}
              width={BAR_WIDTH}
              height={calculateHeight(calories, maxCalories)}
              averageHeight={averageHeight}
              fill={colors.onSecondaryContainer}
              belowAverageFill={mix(0.5, colors.white, colors.secondaryDataMiddle)}
            />
          ))}
          <Bar
            x={placeOf(data.length + 1)}
            width={BAR_WIDTH}
            height={averageHeight}
            averageHeight={averageHeight}
            fill={colors.secondaryDataMiddle}
          />
          <Line
            x1={0}
            x2={width}
            y1={averageLine}
            y2={averageLine}
            stroke={colors.outline}
            strokeWidth={AVERAGE_LINE_STROKE_WIDTH}
          />
        </G>
      </Svg>
      <View style={styles.axis}>
        {data.map(({ timestamp, day }, index) => (
          <View key={timestamp} style={[styles.day, { left: placeOf(index) }]}>
            <AxisText>{day[0]}</AxisText>
          </View>
        ))}
        <View style={[styles.averageName, { left: placeOf(data.length + 1) - BAR_WIDTH }]}>
          <AxisText>AVG</AxisText>
        </View>
      </View>
    </View>
  )
}

const AxisText = ({ children }: { children?: string | number }) => (
  <LabelExtraSmallText
    semanticColor="onSurfaceVariant"
    textAlign="center"
    numberOfLines={1}
    maxFontSizeMultiplier={MOST_MAGNIFIED}
  >
    {children}
  </LabelExtraSmallText>
)

interface BarProps {
  x: number
  y?: number
  width: number
  height: number
  averageHeight: number
  fill: string
  /**
   * Falls back to fill, as for the average's bar, which has a single part.
   */
  belowAverageFill?: string
}

/** What is above the average stands apart from what is below it. */
function Bar({ x, y = 0, width, height, averageHeight, fill, belowAverageFill = fill }: BarProps) {
  // Zero or less for a day up to the average, which then gets the lower part alone.
  const above = height - averageHeight
  // The upper part is pushed up by this 5, not shortened by it. With a height of 50 and an average
  // of 30 the parts run from 0 to 30 and from 35 to 55. The highest bar, 75, therefore ends at 80,
  // the full height of the chart.
  const gap = 2 * AVERAGE_LINE_GAP + AVERAGE_LINE_STROKE_WIDTH
  const shape = { x, width, rx: 2 }
  return (
    <>
      <Rect {...shape} y={y} height={Math.min(height, averageHeight) - y} fill={belowAverageFill} />
      {above > 0 && <Rect {...shape} y={averageHeight + gap} height={above} fill={fill} />}
    </>
  )
}

const styles = StyleSheet.create({
  chart: { marginLeft: 1.25 * PITCH },
  average: {
    position: 'absolute',
    left: -AVERAGE_TEXT_WIDTH,
    width: AVERAGE_TEXT_WIDTH,
    height: AVERAGE_TEXT_HEIGHT,
    alignItems: 'flex-end',
    paddingRight: 2,
  },
  axis: { height: AXIS_HEIGHT, marginTop: spacing.xs },
  day: { position: 'absolute', width: BAR_WIDTH },
  averageName: { position: 'absolute', width: 3 * BAR_WIDTH },
})
