/*
 * Measures its container and hands each option the width of one column. With two or more columns,
 * `SideBySide` watches for words that are too long and then switches to a single column.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'
import { SideBySide } from './WholeWords'

interface OptionColumnsProps {
  role?: ViewProps['role']
  'aria-label'?: string
  columns: number
  gap: SpacingType
  style?: StyleProp<ViewStyle>
  /** Draws the options, each in the given style. */
  children: (optionStyle: ViewStyle | undefined) => ReactNode
}

/** Options one below the other or in equal columns, as long as their words fit into these. */
export const OptionColumns = (options: OptionColumnsProps) =>
  options.columns < 2 ? (
    <Columns {...options} />
  ) : (
    <SideBySide>{isStacked => <Columns {...options} columns={isStacked ? 1 : options.columns} />}</SideBySide>
  )

function Columns({ role, 'aria-label': label, columns, gap, style, children }: OptionColumnsProps) {
  // Nothing is drawn before the first layout, since a column's width would come out negative or
  // zero.
  const [width, setWidth] = useState(0)
  const inColumns = columns >= 2
  // Rounded down so that a row never exceeds the container and wraps early: width 301, two columns
  // and a gap of 8 give 146 each.
  const option = inColumns
    ? { width: Math.floor((width - (columns - 1) * spacing[gap]) / columns) }
    : undefined
  return (
    <View
      role={role}
      aria-label={label}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={[styles.container, inColumns && styles.wrapped, { gap: spacing[gap] }, style]}
    >
      {width > 0 && children(option)}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { width: '100%' },
  wrapped: { flexDirection: 'row', flexWrap: 'wrap' },
})
