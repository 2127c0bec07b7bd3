/*
 * Draws the chips of a week as stacked columns, and the day names as a separate strip. Both parts
 * take their horizontal positions from `blockGraphLayout`, so they line up only when given the
 * same `data` and `width`. While the graph is being edited, chips glide to new positions instead
 * of jumping.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'
import type { MicrocycleGraphDay } from '#/model/microcycleGraph'
import { LabelLargeText } from '#/theme/Text'
import { BAR_HEIGHT, blockGraphLayout } from './blockGraphLayout'
import { Chip } from './Chip'

interface StackedBarGraphProps {
  data: readonly MicrocycleGraphDay[]
  width: number
  selectedIndex: number
  isEdited: boolean
}

export function StackedBarGraph({ data, width, selectedIndex, isEdited }: StackedBarGraphProps) {
  const { barWidth, height, x, y } = blockGraphLayout(data, width)
  // Switching `isEdited` changes the component type, so React mounts the whole graph anew.
  // `GlidingPlace` is defined at module level to keep one identity between renders; created in
  // here, it would remount each time and never glide.
  const Place = isEdited ? GlidingPlace : View
  // The key holds the container's text rather than its index, so a chip that moves up or down its
  // column stays the same view and can glide. Texts must therefore be unique within a column.
  return (
    <Place style={{ width, height }}>
      {data.map(({ exercises }, column) =>
        exercises.map(({ text, movementCode, color, textColor, label, numberOfExercises }, index) => (
          <Place
            key={`${column}_${text}`}
            style={[styles.placed, { left: x(column), top: y(column, index), width: barWidth }]}
          >
            <Chip
              movementCode={movementCode}
              color={color}
              textColor={textColor}
              label={label}
              numberOfExercises={numberOfExercises}
              selectedIndex={selectedIndex}
              width={barWidth}
            />
          </Place>
        )),
      )}
    </Place>
  )
}

const GlidingPlace = ({ style, children }: ViewProps) => (
  <Animated.View style={[glide, style]}>{children}</Animated.View>
)

/**
 * Covers just the four properties the layout sets, so other style changes take effect at once.
 */
const glide = {
  transitionProperty: ['left' as const, 'top' as const, 'width' as const, 'height' as const],
  transitionDuration: 300,
}

/** The days above their columns. */
export function XLabelList({ data, width }: Pick<StackedBarGraphProps, 'data' | 'width'>) {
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

/**
 * The labels are positioned absolutely and give their parent no height, so the strip sets its own.
 */
const styles = StyleSheet.create({
  labels: { height: BAR_HEIGHT },
  placed: { position: 'absolute' },
})
