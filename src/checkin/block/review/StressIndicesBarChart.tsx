/*
 * Draws a small bar chart scaled to its own largest value, so bars can be compared within one
 * chart but not between two. Screen readers skip it.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'

const BAR_WIDTH = 6
const BAR_GAP = 4
const CHART_HEIGHT = 50
const CORNER_RADIUS = BAR_WIDTH / 2
/** Lower values would be too flat to see. */
const LOWEST_BAR = 2

/**
 * For values 1, 4 and 8 the maximum is 8: the 1 is lifted to 2 and gets a height of 12.5, the
 * others get 25 and 50.
 */
const calculateHeight = (value: number, maximum: number) =>
  (Math.max(value, LOWEST_BAR) / maximum) * CHART_HEIGHT

/** A bar for each value, the last one lit up. */
export function StressIndicesBarChart({ data }: { data: readonly number[] }) {
  const { colors } = useAppTheme()
  // Including LOWEST_BAR keeps the divisor above zero, and no lifted bar can outgrow the chart.
  const maximum = Math.max(LOWEST_BAR, ...data)
  return (
    <View aria-hidden style={styles.chart}>
      {data.map((value, index) => (
        <View
          key={index}
          style={[
            styles.bar,
            {
              height: calculateHeight(value, maximum),
              backgroundColor: index === data.length - 1 ? colors.primary : colors.onSurface,
            },
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'flex-end', gap: BAR_GAP, height: CHART_HEIGHT },
  bar: { width: BAR_WIDTH, borderRadius: CORNER_RADIUS },
})
