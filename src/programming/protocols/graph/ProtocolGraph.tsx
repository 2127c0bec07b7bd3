/*
 * Turns a set group's progression into a graph with a column for each week: number, reps and a
 * labelled point on the curve. The width measured by onLayout goes through placeWeeks, whose
 * columns place the frame, both rows and the curve's labels alike. The drawing is one image to a
 * screen reader, which gets the weeks as a sentence.
 */
import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { useProtocolsSetDataContext } from '#/program/slots/ProtocolsSetDataProvider'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { Text, type TextProps } from '#/theme/Text'
import { Curve } from './Curve'
import { formatWeekReps, formatWeekValue, HEIGHT, placeValues, placeWeeks, ROW_HEIGHT } from './graphRules'
import { RollingNumber } from './RollingNumber'

/** The weeks of a block with a set group's reps and, as a curve, its RPE or its share of the max. */
export function ProtocolGraph() {
  const { setsData, currentWeek } = useProtocolsSetDataContext()
  // Zero until the first layout, and nothing is drawn before that: all weeks would stand at the
  // same place, in columns without width.
  const [width, setWidth] = useState(0)
  const { baseReps, repProgression, graphRpeProgressionData: values } = setsData
  // The override alone isn't enough: without a base percentage the graph stays with RPE.
  const isPercentage = setsData.usingPercentageOverride && setsData.basePercentage !== null
  const reps = repProgression.map(step => formatWeekReps(baseReps, step))
  const labels = values.map(value => formatWeekValue(value, isPercentage))
  // For three weeks in a width of 294 the middles are 70, 170 and 270, and each column is 58 wide.
  const { xs, columnWidth } = placeWeeks(values.length, width)
  // Expects an index below values.length, since xs has one entry for each value. That also bounds
  // repProgression's length and currentWeek, which counts from 1. Week 2 of the example above
  // begins at 170 - 29 = 141.
  const column = (index: number) => ({
    position: 'absolute' as const,
    left: xs[index]! - columnWidth / 2,
    width: columnWidth,
  })
  return (
    <View
      role="img"
      aria-label={labels.map((label, index) => `Week ${index + 1}: ${reps[index]} ${label}`).join(', ')}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.graph}
    >
      {width > 0 && (
        <>
          {currentWeek > 0 && <WeekFrame style={column(currentWeek - 1)} />}
          <View style={styles.row}>
            <Label semanticColor="labelSecondary">WK</Label>
            {xs.map((_, index) => (
              <Label key={index} semanticColor="labelSecondary" textAlign="center" style={column(index)}>
                {index + 1}
              </Label>
            ))}
          </View>
          <View style={styles.row}>
            <Label>REPS</Label>
            {reps.map((count, index) => (
              <View key={index} style={column(index)}>
                <RollingNumber room={columnWidth}>{count}</RollingNumber>
              </View>
            ))}
          </View>
          <Curve key={values.length} xs={xs} ys={placeValues(values, isPercentage)}>
            {index => (
              <Label textAlign="center" style={column(index)}>
                {labels[index]}
              </Label>
            )}
          </Curve>
          <Label style={styles.axis}>{isPercentage ? '%' : 'RPE'}</Label>
        </>
      )}
    </View>
  )
}

/** As large as the drawing has room for. */
const Label = ({ style, ...text }: TextProps) => (
  <Text allowFontScaling={false} semanticColor="labelPrimary" {...text} style={[styles.label, style]} />
)

/** The week that is trained now. */
function WeekFrame({ style }: { style: ViewStyle }) {
  // Rendered before the rows and the curve, so that it lies behind them. The style passed in
  // brings the column's place and width.
  const { colors } = useAppTheme()
  const look = { borderColor: colors.orange500, backgroundColor: rgba(colors.orange500, 0.1) }
  return <View style={[styles.frame, look, style]} />
}

const styles = StyleSheet.create({
  graph: { height: HEIGHT },
  row: { height: ROW_HEIGHT },
  label: { fontSize: 13.5, lineHeight: ROW_HEIGHT },
  axis: { position: 'absolute', bottom: 0 },
  frame: { height: HEIGHT, borderWidth: 1, borderRadius: 12 },
})
