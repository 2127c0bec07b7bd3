/*
 * Plots the latest weighed days as dots joined by a line. The newest points are cut off the end of
 * the data, rounded, and turned into places once the layout has told the width. With too few
 * points a notice replaces the plot. Points are spaced evenly by their index, so the dates have no
 * part in the drawing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Polyline, Rect } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import type { BodyweightPoint } from './bodyweightPoints'
import { NotEnoughData } from './SummaryCard'

const HEIGHT = 100
const MARGIN = { left: 30, right: 10 }
const MOST_POINTS = 7
const FEWEST_POINTS = 5
/** In the lifter's unit, above and below the points. */
const EXTRA_ROOM = 10
/**
 * Reaches from width - 21 to the right edge, which puts its middle about where the latest point
 * stands, at width - 10.
 */
const BAND_WIDTH = 21

/** The last weighed days side by side, whatever lies between them. The latest stands in a band. */
export function BodyWeightScatterPlot({ data }: { data: readonly BodyweightPoint[] }) {
  const { colors } = useAppTheme()
  const [width, setWidth] = useState(0)
  const values = data.slice(-MOST_POINTS).map(({ y }) => Math.round(y))
  if (values.length < FEWEST_POINTS) return <NotEnoughData />

  // The added room keeps the range at 20 or more, so equal weights don't divide by zero but lie at
  // half height. For 80 to 85 the range is 70 to 95, which puts 85 at y 40 and 80 at y 60.
  const [lowest, highest] = [Math.min(...values) - EXTRA_ROOM, Math.max(...values) + EXTRA_ROOM]
  // FEWEST_POINTS keeps the divisor at 4 or more. Seven points in a width of 280 stand 40 apart.
  const step = (width - MARGIN.left - MARGIN.right) / (values.length - 1)
  const points = values.map((value, index) => ({
    x: MARGIN.left + index * step,
    y: (HEIGHT * (highest - value)) / (highest - lowest),
  }))
  return (
    <View style={styles.plot} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <Svg width={width} height={HEIGHT}>
          <Rect
            x={width - BAND_WIDTH}
            width={BAND_WIDTH}
            height={HEIGHT}
            rx={4}
            fill={colors.inverseTintLighter}
          />
          <Polyline
            points={points.map(({ x, y }) => `${x},${y}`).join(' ')}
            fill="none"
            stroke={colors.primary}
          />
          {points.map(({ x, y }) => (
            <Circle
              key={x}
              cx={x}
              cy={y}
              r={5}
              fill={colors.primary}
              stroke={colors.surface}
              strokeWidth={2}
            />
          ))}
        </Svg>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ plot: { height: HEIGHT } })
