import { StyleSheet, View } from 'react-native'
import type { MicrocycleGraphDay } from '#/model/microcycleGraph'
import { LabelLargeText } from '#/theme/Text'
import { BAR_HEIGHT, blockGraphLayout } from './blockGraphLayout'
import { Chip } from './Chip'

interface StackedBarGraphProps {
  data: readonly MicrocycleGraphDay[]
  width: number
  selectedIndex: number
}

export function StackedBarGraph({ data, width, selectedIndex }: StackedBarGraphProps) {
  const { barWidth, height, x, y } = blockGraphLayout(data, width)
  return (
    <View style={{ width, height }}>
      {data.map(({ exercises }, column) =>
        exercises.map(({ movementCode, color, textColor, label, numberOfExercises }, index) => (
          <Chip
            key={`${column}_${index}`}
            movementCode={movementCode}
            color={color}
            textColor={textColor}
            label={label}
            numberOfExercises={numberOfExercises}
            selectedIndex={selectedIndex}
            style={[styles.placed, { left: x(column), top: y(column, index), width: barWidth }]}
          />
        )),
      )}
    </View>
  )
}

/** The days above their columns. */
export function XLabelList({ data, width }: Omit<StackedBarGraphProps, 'selectedIndex'>) {
  const { barWidth, x } = blockGraphLayout(data, width)
  return (
    <View style={styles.labels}>
      {data.map(({ day }, column) => (
        <View key={column} style={[styles.placed, { left: x(column), width: barWidth }]}>
          <LabelLargeText semanticColor="labelSecondary" textAlign="center">
            {day}
          </LabelLargeText>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  labels: { height: BAR_HEIGHT },
  placed: { position: 'absolute' },
})
