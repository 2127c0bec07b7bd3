/*
 * Draws a faint grid of six dots, three columns of two, and handles no gesture itself.
 */
import { StyleSheet, View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { Circle } from '../layout/Circle'

/** The grip on what can be dragged. */
export const DragHandle = ({ color }: { color: SemanticColor }) => (
  <View style={styles.handle}>
    {[0, 1, 2].map(column => (
      <View key={column} style={styles.column}>
        <Circle size={3} semanticColor={color} />
        <Circle size={3} semanticColor={color} />
      </View>
    ))}
  </View>
)

/**
 * Used between the columns and between the dots of a column, so the grid is evenly spaced both
 * ways.
 */
const gap = 1.5 * spacing.xxs

/**
 * `alignSelf: 'stretch'` makes the handle as tall as the row it stands in.
 */
const styles = StyleSheet.create({
  handle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap,
    padding: spacing.s,
    opacity: 0.2,
  },
  column: { gap },
})
